/*
 * Joins a text field and a button that lead to the same onSearch, whether by the keyboard's search
 * key or a press. It keeps no state: text and progress come from the caller, and searching merely
 * swaps the magnifier for a spinner and marks the button busy.
 */
import { ActivityIndicator, StyleSheet, type TextInputProps, TouchableOpacity, View } from 'react-native'
import { BlackTextInput } from '@/Component/Input'
import { MagnifierSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'

/**
 * Further input props reach the field after the defaults and may replace them, onSubmitEditing
 * included; a style doesn't, as the field's own comes last.
 */
interface Props extends TextInputProps {
  label: string
  value: string
  onChangeText: (text: string) => void
  searching: boolean
  /**
   * Can be called while searching is true, too.
   */
  onSearch: () => void
}

/** Who shall get the credit is looked for here. */
export const ReceiverSearch = ({ label, searching, onSearch, ...field }: Props) => (
  <View style={styles.row}>
    <BlackTextInput
      accessibilityLabel={label}
      autoCapitalize="none"
      autoCorrect={false}
      returnKeyType="search"
      selectionColor={themeColors().purple.main}
      onSubmitEditing={onSearch}
      {...field}
      style={styles.field}
    />
    <TouchableOpacity
      role="button"
      aria-label="찾기"
      aria-busy={searching}
      activeOpacity={0.8}
      onPress={onSearch}
      style={styles.button}
    >
      {searching ? (
        <ActivityIndicator size="small" color={themeColors().purple.main} />
      ) : (
        <MagnifierSymbol size={24} color={themeColors().purple.main} />
      )}
    </TouchableOpacity>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  field: {
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    paddingHorizontal: moderateScale(14),
    fontSize: moderateScale(14),
  },
  button: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
})
