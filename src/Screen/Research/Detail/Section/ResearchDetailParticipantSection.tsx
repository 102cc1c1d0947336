import { StyleSheet, Text, View } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import Svg, { Path, Rect } from '@/Device/svg'
import { countParticipants } from '@/Helper/researchState'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useResearchDetailScreenStore } from '@/Store/researchDetailScreenStore'
import { researchDetailScreenStyles } from '../researchDetailScreenStyles'

/** How many have taken part, the operators' own tries included. */
export const ResearchDetailParticipantSection = () => {
  const participants = useResearchDetailScreenStore(
    ({ researchDetail }) => countParticipants(researchDetail) + (researchDetail.adminParticipantsNum ?? 0),
  )
  return (
    <View style={[styles.section, researchDetailScreenStyles.boundary]}>
      <View style={styles.badge}>
        <ParticipantsIcon />
      </View>
      <Text style={styles.text}>
        <Text style={styles.number}>{participants}</Text> 명이 이 프로젝트에 참여했어요!
      </Text>
    </View>
  )
}

/** A page with a fold at its foot and a check mark. */
const ParticipantsIcon = () => (
  <Svg width={17} height={17} viewBox="0 0 17 17" fill="none">
    <Rect x={3} y={1.5} width={11} height={14} rx={2} fill="#2467CE" />
    <Path d="M3 12h11v1.5a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2z" fill="#8BBFF5" />
    <Path
      d="M6 6.8l1.8 1.8L11.2 5.2"
      stroke="white"
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)

const { blue, grey } = themeColors()
const styles = StyleSheet.create({
  section: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: moderateScale(20),
    paddingHorizontal: moderateScale(20),
  },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    marginRight: moderateScale(8),
    borderRadius: 12,
    backgroundColor: blue.pastel,
  },
  text: { ...font.medium, flexShrink: 1, fontSize: moderateScale(13), color: grey.deep },
  number: { ...font.bold, fontSize: moderateScale(17), color: blue.text },
})
