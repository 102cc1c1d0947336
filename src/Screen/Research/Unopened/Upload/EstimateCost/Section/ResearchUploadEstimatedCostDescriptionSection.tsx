/*
 * Static introduction of the cost estimate: one sentence on what the page is for, then a blue note
 * that explains the asterisk on required answers. It takes no props and reads no store, so it
 * looks the same for each project.
 */
import { StyleSheet, Text } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

export const ResearchUploadEstimatedCostDescriptionSection = () => (
  <SectionContainer style={styles.section}>
    <Text lineBreakStrategyIOS="hangul-word" style={styles.text}>
      프로젝트 등록 전 조건에 따른 등록 비용을 미리 알 수 있는 비용 계산 페이지입니다.
    </Text>
    <Text style={[styles.text, styles.note]}>* 표시는 필수 응답 항목입니다.</Text>
  </SectionContainer>
)

/**
 * The component above uses these constants only when it is drawn, and by then the whole module has
 * run, so they may stand below it.
 */
const { grey, blue } = themeColors()
const styles = StyleSheet.create({
  section: {
    gap: moderateScale(6),
    paddingBottom: moderateScale(16),
    borderBottomWidth: 1,
    borderBottomColor: blue.pastel,
  },
  text: { ...font.regular, fontSize: moderateScale(13), lineHeight: moderateScale(19), color: grey.main },
  note: { color: blue.text },
})
