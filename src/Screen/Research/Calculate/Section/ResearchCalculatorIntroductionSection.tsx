/*
 * Shows two fixed notes as a bulleted list, the second in the warning colour. It reads nothing
 * from the calculator state.
 */
import { StyleSheet, Text, View } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

const { grey, red } = themeColors()
/**
 * Each text also serves as the React key of its row, so no two notes may be equal.
 */
const notes = [
  { text: '프로젝트 조건에 따른 예상 등록 비용을 미리 알 수 있는 페이지\n입니다.', color: grey.black },
  {
    text: '검수 후 소요 시간과 맞춤 조건에 따라 등록 비용에 변동이 있을\n 수 있습니다.',
    color: red.warning,
  },
]

export const ResearchCalculatorIntroductionSection = () => (
  <SectionContainer style={styles.notes}>
    {notes.map(({ text, color }) => (
      <View key={text} style={styles.note}>
        <Text style={[styles.text, { color }]}>• </Text>
        <Text style={[styles.text, styles.filling, { color }]}>{text}</Text>
      </View>
    ))}
  </SectionContainer>
)

/**
 * The filling style gives the text the rest of the row, so wrapped lines align beside the bullet
 * and not under it.
 */
const styles = StyleSheet.create({
  notes: { gap: moderateScale(8) },
  note: { flexDirection: 'row' },
  text: { ...font.regular, fontSize: moderateScale(12), lineHeight: moderateScale(18) },
  filling: { flex: 1 },
})
