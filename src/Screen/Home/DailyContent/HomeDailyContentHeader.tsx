/*
 * Draws the top of a daily content page: a row of pills for the day's progress, then the date with
 * the page's label and the credit still to be had. Counts, records and the current page come from
 * the daily content context, the label from the operation constants, so it must be rendered inside
 * DailyContentScreenProvider.
 */
import { StyleSheet, View } from 'react-native'
import { CreditDisplayBox } from '@/Component/Credit'
import { H1 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { getUnifiedDateNumber } from '@/Helper/serviceDay'
import { font } from '@/Resource/font'
import { useDynamicOperationConstant } from '@/Store/Constants/dynamicOperationConstant'
import { useReading } from '@/Store/useReading'
import { useDailyContentContext } from './DailyContentScreenProvider'

/** How far the day has come, and what the page still earns; 0 hides the amount. */
export const HomeDailyContentHeader = ({ credit }: { credit: number }) => {
  // With 4 contents of which 2 are completed, places 0 and 1 are filled and places 2 and 3 stay
  // grey. Pills fill from the left, whichever contents were completed.
  const { page, recordsOf, dailyContentNumbers, completedDailyContentNumbers } = useDailyContentContext()
  const contents = useDynamicOperationConstant(state => state.DAILY_CONTENTS)
  const date = useReading(() => {
    const today = getUnifiedDateNumber()
    return `${today.month}월 ${today.date}일`
  })
  // A page that the constants don't list gets an empty label instead of failing.
  const label = contents.find(({ value }) => value === page)?.label ?? ''
  // Every record of the page must be there: with [true, false] the amount is still shown, with
  // [true, true] it disappears.
  const isDone = recordsOf[page].every(Boolean)

  return (
    <View style={styles.header}>
      <View
        role="progressbar"
        aria-valuenow={completedDailyContentNumbers}
        aria-valuemax={dailyContentNumbers}
        aria-label="오늘의 루틴"
        style={styles.pills}
      >
        {Array.from({ length: dailyContentNumbers }, (_, place) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: pills are told apart by their place alone
            key={place}
            style={[styles.pill, place < completedDailyContentNumbers && styles.filled]}
          />
        ))}
      </View>
      <View style={styles.row}>
        <H1 role="heading" style={styles.title}>{`${date} · ${label}`}</H1>
        {credit !== 0 && !isDone && <CreditDisplayBox credit={credit} />}
      </View>
    </View>
  )
}

const { grey, purple } = themeColors()
const styles = StyleSheet.create({
  header: { paddingHorizontal: moderateScale(20), paddingBottom: moderateScale(12) },
  pills: { flexDirection: 'row', gap: 4 },
  pill: { width: 24, height: 6, borderRadius: 3, backgroundColor: grey.disabled },
  filled: { backgroundColor: purple.main },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: moderateScale(44),
    marginTop: moderateScale(4),
  },
  title: { ...font.semibold, color: grey.main },
})
