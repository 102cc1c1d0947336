/*
 * Shows a count table as a ring with the total in its middle and a legend at its side. The sums,
 * the order and the percentages come from summariseGroups. The ring and the legend walk the same
 * groups in the same order, so one index gives a slice and its legend row the same colour.
 */
import { StyleSheet, View } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { H3, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { useWindowWidth } from '@/Device/windowSize'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { type CountTable, summariseGroups } from '../countParticipations'
import { Donut } from './Donut'

const { grey, purple } = themeColors()
/**
 * Four are enough, as summariseGroups returns at most the three largest groups and the rest. Donut
 * uses the colour as the key of a slice, so no two may be equal.
 */
const colors = [purple.main, purple.light, purple.pastel, purple.inactive]

export const VoteStatisticsSummarySection = ({ result }: { result: CountTable }) => {
  // Follows the window, cut to whole pixels: a width of 393 gives 157.
  const size = Math.floor(useWindowWidth() * 0.4)
  // With no votes the groups are still listed, each with 0 and 0%, and the ring shows its empty
  // colour.
  const { total, groups } = summariseGroups(result)
  return (
    <SectionContainer style={styles.section}>
      <View>
        <Donut
          size={size}
          slices={groups.map(({ count }, place) => ({ value: count, color: colors[place] }))}
          emptyColor={grey.inactive}
        />
        <View style={styles.middle}>
          <H4 style={styles.total}>투표 참여자</H4>
          <H4 style={styles.total}>{`(총 ${total}명)`}</H4>
        </View>
      </View>
      <View style={styles.legend}>
        {groups.map(({ label, count, percent }, place) => (
          <View key={label} style={styles.row}>
            <View style={[styles.dot, { backgroundColor: colors[place] }]} />
            <H3 style={styles.label}>{label}</H3>
            <H3 style={styles.count}>{`${count}명 (${percent}%)`}</H3>
          </View>
        ))}
      </View>
    </SectionContainer>
  )
}

/**
 * The middle lies over the ring without taking up room, since it fills the ring's own wrapper. In
 * a legend row the count takes the free width and aligns right, so the figures end on one line.
 */
const styles = StyleSheet.create({
  section: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(20),
    marginVertical: moderateScale(12),
  },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  total: { ...font.medium, color: grey.main },
  legend: { flex: 1, gap: moderateScale(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(6) },
  dot: { width: 10, height: 10, borderRadius: 5 },
  label: { color: grey.main },
  count: { flex: 1, ...font.semibold, color: grey.deep, textAlign: 'right' },
})
