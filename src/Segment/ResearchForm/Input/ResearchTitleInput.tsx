/*
 * Draws the required title field of a project and keeps square brackets out of what is typed.
 */
import { View } from 'react-native'
import { BorderedTextInput } from '@/Component/Input'
import type { InputProps } from '../formProps'
import { lockedLook } from '../lockedLook'
import { ResearchInputHeader } from '../ResearchInputHeader'
import { fieldStyles } from './fieldStyles'

interface Props extends InputProps {
  editable?: boolean
  title: string
  setTitle: (title: string) => void
}

/** Brackets mark what the platform puts before a title. */
const bracket = /[[\]]/

export const ResearchTitleInput = ({ editable = true, title, setTitle, style }: Props) => (
  <View style={style}>
    <ResearchInputHeader text="프로젝트 제목" required />
    <BorderedTextInput
      active={title !== ''}
      style={[fieldStyles.field, !editable && lockedLook]}
      props={{
        accessibilityLabel: '프로젝트 제목',
        placeholder: '제목을 입력해주세요',
        maxLength: 120,
        editable,
        value: title,
        // Refuses the whole edit and doesn't strip the brackets: pasting "[A] B" over "B" leaves
        // "B". As `setTitle` isn't called, `value` stays as it was and the field falls back to it.
        onChangeText: text => {
          if (!bracket.test(text)) setTitle(text)
        },
      }}
    />
  </View>
)
