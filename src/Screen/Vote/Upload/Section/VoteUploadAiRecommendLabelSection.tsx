/*
 * Shows a fixed line that tells the writer about the AI suggestion, with a picture beside it; it
 * reads no state and takes no presses.
 */
import { StyleSheet, View } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { CategoryBotPicture } from '@/Resource/CategoryBotPicture'

export const VoteUploadAiRecommendLabelSection = () => (
  <SectionContainer>
    <View style={styles.box}>
      <CategoryBotPicture size={20} />
      <H4 style={styles.text}>AI 추천으로 제목부터 선택지까지 쉽게 완성하세요.</H4>
    </View>
  </SectionContainer>
)

/**
 * The text's flex of 1 makes it wrap in the space beside the picture instead of running out of the
 * box.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(8),
    padding: moderateScale(12),
    borderRadius: 10,
    backgroundColor: themeColors().purple.mild,
  },
  text: { flex: 1, color: themeColors().purple.text },
})
