/*
 * Draws one titled block of bars with the sum of its counts beside the title. Titles and values
 * are paired by index. A bar's colour comes from the rank of its value within this block, while
 * its length follows a scale handed in from outside.
 */
import { StyleSheet, View } from 'react-native'
import { H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { rankValues } from '../countParticipations'
import { Bar } from './Bar'

interface Props {
  /** The group's title. */
  standard: string
  barTitles: string[]
  barValues: number[]
  /**
   * Not the maximum of this block alone: the caller gives its blocks the same number, so that
   * lengths compare between them.
   */
  maxValue: number
}

const { grey, purple } = themeColors()
/**
 * Indexed by rank. Values outside the three largest have rank -1, which finds no entry here and
 * falls back to the inactive purple.
 */
const colors = [purple.text, purple.main2, purple.light]

/** Left out when nobody is in it. */
export const BarGruop = ({ standard, barTitles, barValues, maxValue }: Props) => {
  const total = barValues.reduce((sum, value) => sum + value, 0)
  if (total === 0) return null
  const ranks = rankValues(barValues)
  return (
    <View style={styles.group}>
      <H3 style={styles.title}>
        {standard}
        <H3 style={styles.total}>{`  (총 ${total}명)`}</H3>
      </H3>
      {barValues.map((value, place) => (
        <Bar
          // biome-ignore lint/suspicious/noArrayIndexKey: bars stand in the order of options or groups
          key={place}
          title={barTitles[place]}
          value={value}
          maxValue={maxValue}
          color={colors[ranks[place]] ?? purple.inactive}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  group: { gap: moderateScale(10) },
  title: { ...font.bold, color: grey.deep },
  total: { ...font.regular, color: grey.mild },
})
