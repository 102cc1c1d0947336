import type { StyleProp, ViewStyle } from 'react-native'
import type { CalculatorInput } from '@/Store/Research/researchUploadInput'

/** What an input is given that edits several fields: the whole form, and what merges a part into it. */
export interface FormProps {
  input: CalculatorInput
  setInput: (part: Partial<CalculatorInput>) => void
}

export interface InputProps {
  /** Of the box around label and field. */
  style?: StyleProp<ViewStyle>
}
