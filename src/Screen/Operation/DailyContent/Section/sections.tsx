/*
 * Supplies the heading, picture, buttons and guide lines of the daily content screen, each as a
 * component that chooses its content by the loggedIn prop. The heading and the picture also follow
 * participated from the context, so attending changes both. The buttons are for visitors and the
 * guide is for members, so the two don't show together. The credit amount in the heading and in
 * the guide comes from one constant through useCredit.
 */
import { StyleSheet, View } from 'react-native'
import { RadiusButtonNew, RadiusButtonV2 } from '@/Component/Button'
import { H1, H2, H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { now } from '@/Helper/clock'
import { moderateScale } from '@/Helper/scale'
import { useBusy } from '@/Helper/useBusy'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { useDynamicOperationConstant } from '@/Store/dynamicOperationConstant'
import { useReading } from '@/Store/useReading'
import { useDailyContentContext } from '../DailyContentScreenProvider'
import { StampPicture, TarotPicture } from './pictures'

interface Props {
  loggedIn: boolean
}

/** "3월 7일": the fortune's day, else the phone's. */
const useFortuneDay = () => {
  const { dailyFortune } = useDailyContentContext()
  // getMonth counts from 0, so March is 2 and needs the 1 added to read 3월.
  const today = useReading(() => `${now().getMonth() + 1}월 ${now().getDate()}일`)
  // Month and day are kept and the year is dropped: '2026-3-7' becomes '3월 7일'. An empty date
  // splits into a single part, which leaves month undefined and lets the phone's day stand in.
  const [, month, date] = dailyFortune.date.split('-')
  return month && date ? `${month}월 ${date}일` : today
}

const useCredit = () => useDynamicOperationConstant(state => state.DAILY_CONTENT_CREDIT)

export const OperationDailyContentHeaderSection = ({ loggedIn }: Props) => {
  const { participated } = useDailyContentContext()
  const day = useFortuneDay()
  const credit = useCredit()
  const getTexts = () => {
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

export const OperationDailyContentImageSection = ({ loggedIn }: Props) => {
  const { participated, onPressParticipateDailyContent } = useDailyContentContext()
  const [attending, run] = useBusy()
  // A visitor falls in here as well, so the attendance button is never drawn without a login.
  if (!loggedIn || participated) {
    return (
      <View style={styles.frame}>
        <TarotPicture />
      </View>
    )
  }
  return (
    <View style={styles.stamp}>
      <StampPicture />
      <RadiusButtonV2
        color="PURPLE"
        priority="PRIMARY"
        text="출석하기"
        loading={attending}
        onPress={() => run(onPressParticipateDailyContent)}
        style={styles.button}
      />
    </View>
  )
}

export const OperationDailyContentButtonsSection = ({ loggedIn }: Props) => {
  const { navigate, goBack } = useAppNavigation()
  // The hook runs before this return, since React needs the same hooks in the same order on each
  // render, even when loggedIn changes in between.
  if (loggedIn) return null
  return (
    <View style={styles.buttons}>
      <RadiusButtonNew
        color="PURPLE"
        text="나만의 운세 보러가기"
        onPress={() => navigate('AuthLandingScreen')}
      />
      <RadiusButtonNew color="PURPLE" priority="SECONDARY" text="다음에 보기" onPress={goBack} />
    </View>
  )
}

export const OperationDailyContentGuideSection = ({ loggedIn }: Props) => {
  const credit = useCredit()
  // The refresh hour is fixed text while the credit is read from the constant, so a change of the
  // constant alters just the third line. Each line is also its own key, so no two may read alike.
  if (!loggedIn) return null
  return (
    <View style={styles.guide}>
      {[
        '1일 1톨바네는 매일 오전 7시에 갱신됩니다.',
        '매일 1회 참여 가능합니다.',
        `참여 시 ${credit}크레딧이 지급됩니다.`,
      ].map(line => (
        <H3 key={line} style={styles.line}>{`•  ${line}`}</H3>
      ))}
    </View>
  )
}

/**
 * The components above can use styles although it is declared below them, because they first
 * render after the whole module has run.
 */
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
  frame: { alignSelf: 'center', padding: moderateScale(16), borderRadius: 200, backgroundColor: '#F7F8FA' },
  stamp: { alignItems: 'center', gap: moderateScale(20) },
  button: { alignSelf: 'stretch' },
  buttons: { gap: moderateScale(8) },
  guide: { gap: moderateScale(6), padding: moderateScale(16), borderRadius: 12, backgroundColor: '#F7F8FA' },
  line: { color: grey.mild },
})
