/*
 * Pairs a nested switch with a text field that is mounted only while the switch is on. Nothing is
 * stored here: both values come from `input`, and each change goes out through `setInput` as an
 * object holding just the field that changed.
 */
import { StyleSheet, View } from 'react-native'
import { NewLinedTextInput } from '@/Component/Input'
import { themeColors } from '@/Component/Theme/theme'
import type { FormProps, InputProps } from '../formProps'
import { fieldStyles } from '../Input/fieldStyles'
import { SwitchHeader } from '../ResearchInputHeader'

interface Props extends FormProps, InputProps {
  title?: string
}

/** Wanted participants that only words can describe. Without the switch the words stay, unused. */
export const ResearchAdvancedTargetInput = ({
  title = '특정 조건을 충족하는 대상만',
  input: { useAdvancedTargeting, advancedTarget },
  setInput,
  style,
}: Props) => (
  <View style={style}>
    <SwitchHeader
      nested
      text={title}
      checked={useAdvancedTargeting}
      onPress={() => setInput({ useAdvancedTargeting: !useAdvancedTargeting })}
    />
    {useAdvancedTargeting && (
      <NewLinedTextInput
        active={advancedTarget !== ''}
        activeBorderColor={themeColors().blue.main}
        style={[fieldStyles.field, styles.field]}
        props={{
          accessibilityLabel: title,
          placeholder: '쇼핑몰 이용 경험이 있는',
          maxLength: 120,
          value: advancedTarget,
          // Passes the text on as typed, without trimming. Clearing the field makes `active` false
          // but leaves the switch on.
          onChangeText: text => setInput({ advancedTarget: text }),
        }}
      />
    )}
  </View>
)

const styles = StyleSheet.create({ field: { textAlign: 'right' } })
