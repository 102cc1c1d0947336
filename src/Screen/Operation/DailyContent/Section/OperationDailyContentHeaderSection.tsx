/*
 * Draws the title and subtitle at the top of the daily content screen. Login arrives as a prop,
 * attendance and the fortune's date come from the daily content context, and the three cases of
 * visitor, attended and not yet attended each have their own texts and colour. The day is worked
 * out ahead of the texts because two of the cases put it in their wording.
 */
import { StyleSheet, View } from 'react-native'
import { H1, H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { now } from '@/Helper/clock'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useDynamicOperationConstant } from '@/Store/Constants/dynamicOperationConstant'
import { useReading } from '@/Store/useReading'
import { useDailyContentContext } from '../DailyContentScreenProvider'

interface Props {
  loggedIn: boolean
}

/** "3월 7일": the fortune's day, else the phone's. */
const useFortuneDay = () => {
  const { dailyFortune } = useDailyContentContext()
  const today = useReading(() => `${now().getMonth() + 1}월 ${now().getDate()}일`)
  // The year is dropped and the other two parts are used as they stand, so '2026-3-7' gives '3월
  // 7일'. With no date, or one lacking a part, the phone's day steps in.
  const [, month, date] = dailyFortune.date?.split('-') ?? []
  return month && date ? `${month}월 ${date}일` : today
}

export const OperationDailyContentHeaderSection = ({ loggedIn }: Props) => {
  const { participated } = useDailyContentContext()
  const day = useFortuneDay()
  const credit = useDynamicOperationConstant(state => state.DAILY_CONTENT_CREDIT)
  const getTexts = () => {
    // Login is checked before attendance, so a visitor gets the invitation whatever participated
    // says.
    if (!loggedIn) {
      return {
        title: `${day} 오늘의 운세`,
        text: '로그인하고, 나의 띠 운세도 확인해 보세요',
        style: styles.purple,
      }
    }
    return participated
      ? {
          title: `출석 완료!\n${credit}크레딧이 지급되었어요`,
          text: `${day} 오늘의 운세는?`,
          style: styles.purple,
        }
      : {
          title: '톨바네 출석하고\n매일 크레딧 받아가세요!',
          text: '출석 체크 시 오늘의 운세를 확인할 수 있어요',
          style: styles.grey,
        }
  }
  const { title, text, style } = getTexts()
  return (
    <View style={styles.header}>
      <H1 role="heading" style={styles.title}>
        {title}
      </H1>
      <H2 style={[styles.text, style]}>{text}</H2>
    </View>
  )
}

const { grey, purple } = themeColors()
const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: moderateScale(8) },
  title: {
    ...font.bold,
    fontSize: moderateScale(20),
    lineHeight: moderateScale(29),
    textAlign: 'center',
  },
  text: { textAlign: 'center' },
  purple: { color: purple.text },
  grey: { color: grey.mild },
})
