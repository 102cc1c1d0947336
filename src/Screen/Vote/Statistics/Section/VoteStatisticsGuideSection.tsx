/*
 * Shows a fixed notice: a small chart icon beside a heading and a line saying that the result
 * covers only verified members. It takes no props and holds no state, so it stays the same
 * whichever breakdown is open.
 */
import { StyleSheet, View } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { H3, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import Svg, { Rect } from '@/Device/svg'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

const { grey } = themeColors()

/**
 * In each bar y and height add up to 18 (11 + 7, 7 + 11, 2 + 16), which stands all three on one
 * baseline. SVG counts y downwards, so a taller bar needs a smaller y.
 */
const RisingBars = () => (
  <Svg width={20} height={20} viewBox="0 0 20 20" fill={grey.main} aria-hidden>
    <Rect x={2} y={11} width={4} height={7} rx={1} />
    <Rect x={8} y={7} width={4} height={11} rx={1} />
    <Rect x={14} y={2} width={4} height={16} rx={1} />
  </Svg>
)

export const VoteStatisticsGuideSection = () => (
  <SectionContainer>
    <View style={styles.box}>
      <RisingBars />
      <View style={styles.texts}>
        <H3 style={styles.bold}>통계 결과 분석</H3>
        <H4 style={styles.text}>본인인증 톨바너만 포함한 신뢰성 있는 결과에요!</H4>
      </View>
    </View>
  </SectionContainer>
)

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    padding: moderateScale(14),
    borderRadius: 10,
    backgroundColor: grey.inactive,
  },
  texts: { flex: 1, gap: moderateScale(2) },
  bold: { ...font.bold, color: grey.deep },
  text: { color: grey.main },
})
