/*
 * Celebrates a finished daily routine and claims its gift as it opens. The day to show is picked
 * once at mount and kept by id, while its record is read live from the operation store. The
 * claim's outcome, together with whether a gift still waits on that record, decides between a
 * spinner, a retry guide and the celebration. The bottom part works on its own: it closes the
 * screen and offers to turn notifications on while they are off.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { EmptyGuide, FullViewPage } from '@/Component/Container'
import { CelebrateLottie, CreditSymbol } from '@/Component/Symbol'
import { H1, H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { getUnifiedDateString } from '@/Helper/serviceDay'
import { findWaitingGift, isGiftWaiting, isSeventhDay } from '@/Helper/seventhDay'
import { showNotificationToast } from '@/Helper/toast'
import { useBusy } from '@/Helper/useBusy'
import type { DailyAccomplishment } from '@/Model/operation'
import { useAppNavigation } from '@/Navigation/navigation'
import { CrownPicture } from '@/Resource/CrownPicture'
import { font } from '@/Resource/font'
import { StackedCoinsPicture } from '@/Resource/StackedCoinsPicture'
import { useUserStore } from '@/Store/Member/userStore'
import { useOperationStore } from '@/Store/operationStore'

/**
 * The bound belongs to the large side: 999 gets the coins, 1000 gets the crown.
 */
const LARGE_CREDIT = 1000

/** A gift that waits comes before today. */
const findFinishedDay = () => {
  // Read without subscribing, since this runs only once, as the initial value of the screen's
  // state.
  const { dailyAccomplishments } = useOperationStore.getState()
  const today = getUnifiedDateString()
  const finished =
    findWaitingGift(dailyAccomplishments) ??
    dailyAccomplishments.find(({ dateString }) => dateString === today)
  // With a gift waiting from yesterday, id is yesterday's and isOver is true, so the button says
  // just "확인". With today's record, or with none at all, isOver is false and the button speaks of
  // today's routine.
  return { id: finished?._id, isOver: finished !== undefined && finished.dateString !== today }
}

/** A day's routine is done: its gift is taken by opening this screen. */
export const OperationCompleteDailyContentScreen = () => {
  // What it opened with stays on show, also with the gift taken or past 07:00.
  const [{ id, isOver }] = useState(findFinishedDay)
  // Looked up by id and not by date, so the same day stays found after the date changes, and an
  // updated credit shows at once.
  const accomplishment = useOperationStore(state => state.dailyAccomplishments.find(({ _id }) => _id === id))
  /** Undefined until the server has answered. */
  const [claimed, setClaimed] = useState<boolean>()
  // Only the seventh day's gift is paid here; all else the member has already.
  const isGiftMissing = !claimed && accomplishment && isGiftWaiting(accomplishment)

  // Runs on opening and again from the retry button. It is called for a day without a waiting gift
  // too, but then the celebration shows without waiting for the answer.
  const claim = async () => {
    if (!accomplishment) return
    // Back to undefined, so that a retry shows the spinner again in place of the failure guide.
    setClaimed(undefined)
    setClaimed(await useOperationStore.getState().checkDailyAccomplishmentCredit(accomplishment._id))
  }
  // An effect event sees the current claim without being a dependency, so the effect below can
  // keep its empty list and doesn't claim again on later renders.
  const start = useEffectEvent(() => {
    claim()
  })
  useEffect(() => start(), [])

  // The order of the checks matters: no record shows nothing, a waiting gift without an answer
  // shows the spinner, a waiting gift with a failed claim shows the retry, and the rest
  // celebrates. Once claimed is true, the celebration shows even if the record still counts as
  // waiting.
  const getContent = () => {
    if (!accomplishment) return null
    if (isGiftMissing && claimed === undefined)
      return <ActivityIndicator size="large" color={themeColors().purple.main} style={styles.waiting} />
    if (isGiftMissing)
      return <EmptyGuide title="랜덤 선물을 받지 못했어요" button={{ text: '다시 시도', onPress: claim }} />
    return (
      <View style={styles.middle}>
        <CreditImage {...accomplishment} />
        <Title {...accomplishment} />
        <Content {...accomplishment} />
      </View>
    )
  }

  // The animation is held back while a gift is missing, so nothing is celebrated before the claim
  // has succeeded.
  return (
    <FullViewPage
      Background={accomplishment && !isGiftMissing && <CelebrateLottie />}
      PageContent={getContent()}
      BottomPart={<BottomPart closingText={isOver ? '확인' : '오늘의 루틴 완료'} />}
    />
  )
}

/**
 * A record without a credit counts as 0 and therefore as small.
 */
const isSmall = ({ credit = 0 }: DailyAccomplishment) => credit < LARGE_CREDIT

const CreditImage = (accomplishment: DailyAccomplishment) =>
  isSmall(accomplishment) ? <StackedCoinsPicture height={84} /> : <CrownPicture size={160} />

/**
 * The symbol and the text come as a fragment, so they become direct children of the caller's row
 * and wrap together with the words around them.
 */
const Amount = ({ text, small = false }: { text: string; small?: boolean }) => {
  const Text = small ? H2 : H1
  return (
    <>
      <CreditSymbol size={small ? 16 : 26} color="#FF8F1F" />
      <Text style={[small ? styles.text : styles.title, styles.orange]}>{text}</Text>
    </>
  )
}

/**
 * On the seventh day the amount comes from the record itself, so it must be shown after the claim
 * has settled. Other days show a fixed 30, whatever the record holds.
 */
const Title = (accomplishment: DailyAccomplishment) =>
  isSeventhDay(accomplishment) ? (
    <View style={styles.lines}>
      <H1 role="heading" style={styles.title}>
        7일 연속 참여 완료
      </H1>
      <View style={styles.line}>
        <Amount text={String(accomplishment.credit ?? 0)} />
        <H1 style={styles.title}>을 받았어요!</H1>
      </View>
    </View>
  ) : (
    <View role="heading" style={styles.line}>
      <H1 style={styles.title}>{'총 '}</H1>
      <Amount text="30" />
      <H1 style={styles.title}>을 받았어요!</H1>
    </View>
  )

/** Two lines, the second with the largest gift where there is one to come. */
const Content = (accomplishment: DailyAccomplishment) => {
  // Whoever got the largest gift isn't told of a larger one. A seventh day with a credit of 300,
  // say, goes on to the lines below.
  if (isSeventhDay(accomplishment) && !isSmall(accomplishment))
    return <H2 style={styles.text}>{'이 기세 그대로 계속 도전해서\n크레딧 부자가 되어보세요'}</H2>
  // The second line is cut in two because the amount, with its symbol, stands between the parts.
  const [first, before, after] = isSeventhDay(accomplishment)
    ? ['다음은 더 클지도 몰라요', '매일 도전해서 ', '의 주인공이 되어보세요']
    : ['이렇게 7일 연속 참여하면', '최대 ', '을 받을 수 있어요']
  return (
    <View style={styles.lines}>
      <H2 style={styles.text}>{first}</H2>
      <View style={styles.line}>
        <H2 style={styles.text}>{before}</H2>
        <Amount small text="1,000" />
        <H2 style={styles.text}>{after}</H2>
      </View>
    </View>
  )
}

/**
 * With notifications off there are two buttons, and the closing one steps back to the inverted
 * look. With them on, it is the only one and is solid.
 */
const BottomPart = ({ closingText }: { closingText: string }) => {
  const { goBack } = useAppNavigation()
  const appPush = useUserStore(state => state.userNotificationSetting.appPush)
  const [saving, run] = useBusy()

  // Run through useBusy, whose flag shows the button as loading while the setting is saved.
  const turnOnAlarm = () =>
    run(async () => {
      // If the setting wasn't saved, the screen stays open and no success is announced, so the
      // member can press again.
      if (!(await useUserStore.getState().setUserNotificationSetting({ appPush: true }))) return
      showNotificationToast({ text1: '알림 설정을 완료했어요' })
      goBack()
    })

  return (
    <View style={styles.foot}>
      {!appPush && (
        <RadiusButtonV3
          color="PURPLE"
          text="놓치지 않게 알림 받기"
          loading={saving}
          onPress={turnOnAlarm}
          style={styles.button}
        />
      )}
      <RadiusButtonV3
        color="PURPLE"
        variant={appPush ? 'SOLID' : 'INVERTED'}
        text={closingText}
        onPress={goBack}
        style={styles.button}
      />
    </View>
  )
}

const { grey, orange } = themeColors()
const styles = StyleSheet.create({
  waiting: { flex: 1 },
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(20),
    paddingBottom: 100,
  },
  lines: { alignItems: 'center', gap: moderateScale(4) },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  title: { ...font.bold, fontSize: moderateScale(22), lineHeight: moderateScale(32), color: grey.black },
  text: { lineHeight: moderateScale(22), color: grey.mild, textAlign: 'center' },
  orange: { marginLeft: 2, ...font.bold, color: orange.text },
  foot: { gap: moderateScale(8), padding: moderateScale(20), paddingBottom: moderateScale(12) },
  button: { minHeight: moderateScale(48) },
})
