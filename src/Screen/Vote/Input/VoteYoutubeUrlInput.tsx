/*
 * Shows the video link in one line, or a prompt while there is none. It can't be typed into, and a
 * press is passed to the caller, who opens the place for typing.
 */
import { StyleSheet, TouchableOpacity } from 'react-native'
import { H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { getFieldLook } from './fieldLook'

/**
 * url may be empty, in which case the prompt stands in its place. A link that can't be edited is
 * shown in the placeholder's colour as well.
 */
interface Props {
  editable: boolean
  url: string
  onPress: () => void
}

/** Looks like a field, and opens the sheet in which the link is typed. */
export const VoteYoutubeUrlInput = ({ editable, url, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    disabled={!editable}
    activeOpacity={0.8}
    onPress={onPress}
    style={[styles.row, getFieldLook(Boolean(url), editable)]}
  >
    <H3 numberOfLines={1} style={[styles.text, !(url && editable) && styles.placeholder]}>
      {`🔗  ${url || '동영상 링크를 입력해주세요.'}`}
    </H3>
  </TouchableOpacity>
)

/**
 * The row sets a border's width but not its colour, which is left to getFieldLook.
 */
const { grey } = themeColors()
const styles = StyleSheet.create({
  row: {
    justifyContent: 'center',
    minHeight: moderateScale(44),
    paddingHorizontal: moderateScale(12),
    borderWidth: 1,
    borderRadius: 10,
  },
  text: { color: grey.deep },
  placeholder: { color: grey.mild },
})
