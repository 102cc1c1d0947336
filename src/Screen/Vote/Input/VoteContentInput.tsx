/*
 * A controlled field for the long text of a vote, up to 4000 characters over several lines. The
 * caller keeps the text and gets every change through setContent.
 */
import { StyleSheet } from 'react-native'
import { BorderedTextInput } from '@/Component/Input'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { getFieldLook } from './fieldLook'

interface Props {
  editable: boolean
  content: string
  setContent: (content: string) => void
}

export const VoteContentInput = ({ editable, content, setContent }: Props) => {
  // The look depends on whether there is text and whether it may be edited. Its border colour is
  // given for both the active and the inactive state, so focus alone doesn't change it.
  const look = getFieldLook(Boolean(content), editable)
  return (
    <BorderedTextInput
      activeBorderColor={look.borderColor}
      inactiveBorderColor={look.borderColor}
      style={[styles.field, look, !editable && { color: themeColors().grey.mild }]}
      props={{
        value: content,
        onChangeText: setContent,
        editable,
        multiline: true,
        maxLength: 4000,
        placeholder: '내용을 입력해 주세요',
        selectionColor: themeColors().purple.main,
        accessibilityLabel: '내용',
      }}
    />
  )
}

const styles = StyleSheet.create({
  field: { minHeight: 160, lineHeight: moderateScale(20), textAlignVertical: 'top' },
})
