/*
 * Draws the required description of whom the data is to be collected from, as an underlined field
 * whose text is held by the form around it.
 */
import { View } from 'react-native'
import { NewLinedTextInput } from '@/Component/Input'
import { themeColors } from '@/Component/Theme/theme'
import type { InputProps } from '../formProps'
import { ResearchInputHeader } from '../ResearchInputHeader'
import { fieldStyles } from './fieldStyles'

interface Props extends InputProps {
  target: string
  setTarget: (target: string) => void
}

/**
 * The text is passed on untrimmed and stops at 120 characters. The line takes its blue as soon as
 * the text isn't empty.
 */
export const ResearchTargetInput = ({ target, setTarget, style }: Props) => (
  <View style={style}>
    <ResearchInputHeader text="데이터 수집 대상 (타겟)" required />
    <NewLinedTextInput
      active={target !== ''}
      activeBorderColor={themeColors().blue.main}
      style={fieldStyles.field}
      props={{
        accessibilityLabel: '데이터 수집 대상 (타겟)',
        placeholder: '쇼핑몰 이용 경험이 있는 MZ세대 여성',
        maxLength: 120,
        value: target,
        onChangeText: setTarget,
      }}
    />
  </View>
)
