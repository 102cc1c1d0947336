/*
 * Tells in one sentence, beside a round badge, how many have taken part. The sum is made inside
 * the store selector from the helper's count and a separate count of admin participants, so other
 * changes to the project cause no render here.
 */
import { StyleSheet, Text, View } from 'react-native'
import { ParticipantsBookIcon } from '@/Component/Icon'
import { themeColors } from '@/Component/Theme/theme'
import { countParticipants } from '@/Helper/researchState'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { researchDetailScreenStyles } from '../researchDetailScreenStyles'

/** How many have taken part, the operators' own tries included. */
export const ResearchDetailParticipantSection = () => {
  // A missing admin count has to become 0, or the sum would be NaN. With 12 from the helper and 3
  // admins the sentence says 15. A sum of 0 is shown as well.
  const participants = useResearchDetailScreenStore(
    ({ researchDetail }) => countParticipants(researchDetail) + (researchDetail.adminParticipantsNum ?? 0),
  )
  // The number is a Text of its own within the sentence, so it can be larger and coloured and
  // still wrap with the rest.
  return (
    <View style={[styles.section, researchDetailScreenStyles.boundary]}>
      <View style={styles.badge}>
        <ParticipantsBookIcon />
      </View>
      <Text style={styles.text}>
        <Text style={styles.number}>{participants}</Text> 명이 이 프로젝트에 참여했어요!
      </Text>
    </View>
  )
}

const { blue, grey } = themeColors()
/**
 * The badge is a circle because its radius of 12 is half of its 24; a new size needs a new radius.
 * `flexShrink` lets the sentence wrap beside the badge instead of running out of the row.
 */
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
