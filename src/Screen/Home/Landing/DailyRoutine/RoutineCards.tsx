/*
 * Draws the daily routine as a sideways row of cards. RoutineCards reads the day's contents, what
 * is done and the alarm setting from the stores, and listRoutineCards turns them into an ordered
 * list of types with a participated flag. Each entry becomes an AccomplishedCard or a ContentCard,
 * and both pass their texts and press handler to Card, which holds the shared layout. A press is
 * logged first and then changes the notification setting, opens a modal or navigates.
 */
import type { ReactElement } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { CreditSymbol } from '@/Component/Symbol'
import { H1 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import { useWindowWidth } from '@/Device/windowSize'
import { moderateScale } from '@/Helper/scale'
import { getUnifiedDateNumber } from '@/Helper/serviceDay'
import type { DailyContentType } from '@/Model/operation'
import { type AppNavigation, useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { getContentsDoneToday } from '@/Store/dailyContentState'
import { useUserStore } from '@/Store/Member/userStore'
import { useOperationStore } from '@/Store/operationStore'
import { useReading } from '@/Store/useReading'
import { getParticipatableVotes } from '@/Store/Vote/voteEligibility'
import { useHomeLandingStore } from '../HomeLandingScreenProvider'
import { getAccomplishmentState } from '../homeLandingToday'
import { saveHomeLandingLog } from '../saveHomeLandingLog'
import { areRoutineAlarmsOn, listRoutineCards, routineAlarms } from './routineCards'

/** One card for each part of the routine, and one that praises the day once all are done. */
export const RoutineCards = () => {
  // The fallback stands outside the selector, because a fresh [] made inside it would be a
  // different array at each call. Without a setting no content card is listed.
  const contents = useOperationStore(state => state.dailyContentSetting?.contents) ?? []
  const done = useReading(getContentsDoneToday)
  const isAccomplished = useReading(() => getAccomplishmentState().didAllTodayDailyContents)
  // True only when each flag in routineAlarms is exactly true, so one alarm that is off or
  // undecided makes the whole answer false.
  const isAlarmOn = useUserStore(state => areRoutineAlarmsOn(state.userNotificationSetting))
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {listRoutineCards({ contents, done, isAccomplished, isAlarmOn }).map(({ type, participated }) =>
        type === 'ACCOMPLISHED' ? (
          <AccomplishedCard key={type} participated={participated} />
        ) : (
          <ContentCard key={type} type={type} participated={participated} />
        ),
      )}
    </ScrollView>
  )
}

/**
 * Here `participated` says that the alarms are on, not that the day is done: listRoutineCards
 * fills it from isAlarmOn. The one flag picks the button's text, its look and which of the two
 * handlers runs.
 */
const AccomplishedCard = ({ participated }: { participated: boolean }) => {
  const store = useHomeLandingStore()
  const turnOn = () => {
    saveHomeLandingLog('TURN_ON_NOTIFICATION')
    // Passes the very object whose keys areRoutineAlarmsOn checks, so what is switched on here and
    // what counts as on stay in step.
    useUserStore.getState().setUserNotificationSetting(routineAlarms)
  }
  // Only asks: the setting isn't touched here, and the card keeps its look while the modal is
  // open.
  const askToTurnOff = () => {
    saveHomeLandingLog('TURN_OFF_NOTIFICATION')
    store.getState().showModal({ modalType: 'CONFIRM_TURNOFF_NOTIFICATION' })
  }
  return (
    <Card
      participated={participated}
      keepTextStyle
      title="오늘 루틴을 완료했어요👏🏻"
      Content={
        // Rows of their own: with the typeface still to come, one line would break where it doesn't later.
        <View style={styles.promise}>
          <H1 style={styles.promiseText}>7일 연속 참여하면</H1>
          <View style={styles.gift}>
            <H1 style={[styles.promiseText, styles.orange]}>{'최대 '}</H1>
            <CreditSymbol size={16} color="#FF8F1F" />
            <H1 style={[styles.promiseText, styles.orange]}>1,000</H1>
            <H1 style={styles.promiseText}>{' 지급!'}</H1>
          </View>
        </View>
      }
      buttonText={participated ? '알림 받는 중' : '알림 설정'}
      onPress={participated ? askToTurnOff : turnOn}
    />
  )
}

/**
 * `title` belongs to the open card, the two WhenDone texts to the finished one. The open card's
 * button needs no entry, since the types share RewardText.
 */
interface ContentTexts {
  title: string
  titleWhenDone: string
  buttonWhenDone: string
  /** Where a part that is done leads, when not to its own page. */
  openWhenDone?: (navigation: AppNavigation) => void
}

/**
 * Builds the texts of all types and picks one by `type`, so the date in the fortune's title is
 * read again at each render. A missing or empty voteTitle leaves the vote's title on one line
 * instead of ending it with a bare line break.
 */
const getTexts = (type: DailyContentType, voteTitle?: string): ContentTexts => {
  const { month, date } = getUnifiedDateNumber()
  return {
    SLEEP: {
      title: '기상·취침 관리\n잊지 않게 알림 드릴게요!',
      titleWhenDone: '오늘의 기상·취침 기록\n참여 완료!',
      buttonWhenDone: '오늘 기상·취침 보기',
    },
    FORTUNE: {
      title: `${month}월 ${date}일\n오늘의 내 운세는?`,
      titleWhenDone: '오늘의 운세\n참여 완료!',
      buttonWhenDone: '다시 확인하기',
    },
    VOTE: {
      title: voteTitle ? `랜덤 투표\n${voteTitle}` : '랜덤 투표',
      titleWhenDone: '오늘의 투표\n참여 완료!',
      buttonWhenDone: '내 기록 보기',
      // The vote is the only type that sets this; for the others lookAgain falls back to openPage.
      openWhenDone: (navigation: AppNavigation) => navigation.navigate('MypageParticipatedVoteScreen'),
    },
    EMOTION: {
      title: '감정 기록하기\n오늘 기분이 어떠신가요?',
      titleWhenDone: '오늘의 감정기록\n참여 완료!',
      buttonWhenDone: '내 기록 보기',
    },
  }[type]
}

const ContentCard = ({ type, participated }: { type: DailyContentType; participated: boolean }) => {
  const navigation = useAppNavigation()
  // Hooks can't be called conditionally, so the type is tested inside the reading. An empty list
  // of votes gives undefined through `?.`, which getTexts accepts.
  const voteTitle = useReading(() =>
    type === 'VOTE' ? getParticipatableVotes().participatableVotes[0]?.title : undefined,
  )
  const { title, titleWhenDone, buttonWhenDone, openWhenDone } = getTexts(type, voteTitle)
  const openPage = () => navigation.navigate('HomeDailyContentScreen', { page: type })

  // This branch has to stay below the hooks: the card is keyed by type, so the same instance lives
  // on when its part gets done, and the order of hooks must not change.
  if (!participated) {
    const participate = () => {
      // FORTUNE logs GOTO_FORTUNE_PAGE here and GOTO_FORTUNE_PAGE_AFTER_ACTION from lookAgain,
      // which tells first visits from later ones.
      saveHomeLandingLog(`GOTO_${type}_PAGE`)
      openPage()
    }
    return <Card title={title} ButtonText={<RewardText />} onPress={participate} />
  }
  const lookAgain = () => {
    saveHomeLandingLog(`GOTO_${type}_PAGE_AFTER_ACTION`)
    if (openWhenDone) openWhenDone(navigation)
    else openPage()
  }
  return <Card participated title={titleWhenDone} buttonText={buttonWhenDone} onPress={lookAgain} />
}

/**
 * A row of pieces, since the coin stands between words and can't be part of a string.
 */
const RewardText = () => (
  <View style={styles.reward}>
    <H1 style={styles.rewardText}>참여하고</H1>
    <CreditSymbol size={16} color={themeColors().grey.white} style={styles.coin} />
    <H1 style={styles.rewardText}>10 받기</H1>
  </View>
)

/**
 * `ButtonText` wins over `buttonText` when both are given; a caller has to give one of them for
 * the button to have a label.
 */
interface CardProps {
  participated?: boolean
  /** The title stays dark when the card is done. */
  keepTextStyle?: boolean
  title: string
  Content?: ReactElement
  buttonText?: string
  ButtonText?: ReactElement
  onPress: () => void
}

/**
 * The space between pushes the button to the bottom, so the buttons line up when the row stretches
 * its cards to one height. `done` comes after `card` in the style list because later styles win;
 * it changes colours only, so a finished card keeps its size.
 */
const Card = ({
  participated = false,
  keepTextStyle = false,
  title,
  Content,
  buttonText,
  ButtonText,
  onPress,
}: CardProps) => {
  // Three quarters of the window, so that the next card peeks in. A window of 390 gives 292; with
  // 12 of padding and a gap of 12, 74 of the next card stay in sight.
  const width = Math.floor(useWindowWidth() * 0.75)
  return (
    <View style={[styles.card, participated && styles.done, { width }]}>
      <View>
        <H1
          props={{ numberOfLines: 2 }}
          style={[styles.title, participated && !keepTextStyle && styles.doneTitle]}
        >
          {title}
        </H1>
        {Content}
      </View>
      <RadiusButtonV3
        TextComponent={ButtonText ?? buttonText}
        color="PURPLE"
        variant={participated ? 'INVERTED' : 'SOLID'}
        onPress={onPress}
        style={styles.button}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { gap: 12, marginTop: 20, paddingHorizontal: 12 },
  card: {
    justifyContent: 'space-between',
    gap: 20,
    padding: 20,
    borderWidth: 1,
    borderColor: '#F3F6FB',
    borderRadius: 20,
    backgroundColor: '#F3F6FB',
  },
  done: { borderColor: themeColors().grey.disabled, backgroundColor: themeColors().grey.white },
  title: {
    ...font.bold,
    fontSize: moderateScale(20),
    lineHeight: moderateScale(30),
    textAlign: 'center',
    color: '#37373E',
  },
  doneTitle: { color: '#727582' },
  promise: { alignItems: 'center', marginTop: 8 },
  gift: { flexDirection: 'row', alignItems: 'center' },
  promiseText: { ...font.semibold, fontSize: moderateScale(16), color: themeColors().grey.mild },
  orange: { color: themeColors().orange.text },
  button: { minHeight: 48 },
  reward: { flexDirection: 'row', alignItems: 'center' },
  rewardText: { ...font.semibold, fontSize: moderateScale(16), color: themeColors().grey.white },
  coin: { marginLeft: 4, marginRight: 2 },
})
