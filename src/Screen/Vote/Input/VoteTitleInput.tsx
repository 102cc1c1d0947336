/*
 * A controlled field for the title of a vote, up to 120 characters. The caller keeps the text and
 * decides what a blank title means.
 */
import { BorderedTextInput } from '@/Component/Input'
import { themeColors } from '@/Component/Theme/theme'
import { getFieldLook } from './fieldLook'

interface Props {
  editable: boolean
  title: string
  setTitle: (title: string) => void
}

export const VoteTitleInput = ({ editable, title, setTitle }: Props) => {
  // A single blank already counts as filled here, though the check before saving trims it away.
  const look = getFieldLook(Boolean(title), editable)
  return (
    <BorderedTextInput
      activeBorderColor={look.borderColor}
      inactiveBorderColor={look.borderColor}
      style={[look, !editable && { color: themeColors().grey.mild }]}
      props={{
        value: title,
        onChangeText: setTitle,
        editable,
        maxLength: 120,
        placeholder: '제목을 입력해주세요',
        selectionColor: themeColors().purple.main,
        accessibilityLabel: '제목',
      }}
    />
  )
}
