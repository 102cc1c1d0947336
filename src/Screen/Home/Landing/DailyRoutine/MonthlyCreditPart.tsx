/*
 * Shows a logged-in member the current month's income and, where a handler is given, the switch
 * between week and months. The sum comes from the earnings through `getThisMonthIncome`. Which
 * calendar is on show is held by the section above: a press only calls `onToggleCalendar`, and the
 * new value returns as `showWeekCalendar`.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { CaretSymbolV2, CreditSymbol } from '@/Component/Symbol'
import { H2 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { getUnifiedDateNumber } from '@/Helper/serviceDay'
import { toLocaleString } from '@/Helper/text'
import { font } from '@/Resource/font'
import { useUserStore } from '@/Store/Member/userStore'
import { getThisMonthIncome, useEarnings } from '../income'

const { grey, orange } = themeColors()

interface Props {
  /**
   * Sets the caret and `aria-expanded`: while the week is shown the caret points down and the
   * months count as collapsed.
   */
  showWeekCalendar: boolean
  /** Left out where there is no calendar yet. */
  onToggleCalendar?: () => void
}

/** What the month has brought a member so far, and the switch to the months. */
export const MonthlyCreditPart = ({ showWeekCalendar, onToggleCalendar }: Props) => {
  // The selector calls `isLoggedIn`, so the component follows its result and not the function,
  // which may stay the same.
  const isMember = useUserStore(state => state.isLoggedIn())
  const { thisMonthIncome } = getThisMonthIncome(useEarnings())
  // Stands below the hooks, which must run in every render. Someone not logged in gets no switch
  // to the months either.
  if (!isMember) return null
  return (
    <SectionContainer style={styles.part}>
      <H2 style={styles.heading}>{`${getUnifiedDateNumber().month}월 얻은 크레딧`}</H2>
      <View style={styles.row}>
        <View style={styles.income}>
          <CreditSymbol size={26} color="#FF8F1F" />
          <H2 style={styles.amount}>{toLocaleString(thisMonthIncome)}</H2>
        </View>
        {onToggleCalendar && (
          <TouchableOpacity
            role="button"
            aria-expanded={!showWeekCalendar}
            onPress={onToggleCalendar}
            style={styles.switch}
          >
            <H2 style={styles.switchText}>달력보기</H2>
            <CaretSymbolV2 size={20} color="#AAB2C1" direction={showWeekCalendar ? 'DOWN' : 'UP'} />
          </TouchableOpacity>
        )}
      </View>
    </SectionContainer>
  )
}

/**
 * The switch is at least 44 high, so the small text and caret are easy to hit.
 */
const styles = StyleSheet.create({
  part: { marginBottom: 12 },
  heading: { ...font.semibold, color: '#5D5F6D' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  income: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(6) },
  amount: { ...font.bold, fontSize: moderateScale(28), color: orange.text },
  switch: { flexDirection: 'row', alignItems: 'center', minHeight: 44, marginRight: -4 },
  switchText: { color: grey.mild },
})
