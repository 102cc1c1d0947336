import { StyleSheet, TouchableOpacity } from 'react-native'
import { H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { getFieldLook } from './fieldLook'

/** Looks like a field, and opens the sheet in which the link is typed. */
export const VoteYoutubeUrlInput = ({ url, onPress }: { url: string; onPress: () => void }) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.8}
    onPress={onPress}
    style={[styles.row, getFieldLook(Boolean(url))]}
  >
    <H3 numberOfLines={1} style={[styles.text, !url && styles.placeholder]}>
      {`🔗  ${url || '동영상 링크를 입력해주세요.'}`}
    </H3>
  </TouchableOpacity>
)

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
