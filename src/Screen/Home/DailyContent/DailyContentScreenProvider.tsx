/*
 * Holds the state and actions of the daily routine's screen and joins them with the stores that
 * know the member's day. The provider creates a screen store around the navigation object and
 * passes the page, the minute and the next content down through a second context. Pages read both
 * through `useDailyContentContext`, which adds today's records and totals. An action that changes
 * the page sets a route parameter, so the new page comes back in as a prop of the provider.
 */
import { createContext, type ReactNode, useContext } from 'react'
import { createStore } from 'zustand'
import { axiosUpdateUserDeprioritizedCategories } from '@/Api/users'
import { createModalState, type ModalState } from '@/Helper/modalState'
import { createScreenStore } from '@/Helper/screenStore'
import { getMinuteOfDay, getUnifiedDateString } from '@/Helper/serviceDay'
import { useClockReading } from '@/Helper/useClockReading'
import { HOME_DAILYCONTENT_LOGS } from '@/Model/logs/dailyContent'
import type { DailyContentType } from '@/Model/operation'
import { BlankVote, type Vote, type VoteParticipationRequest } from '@/Model/vote'
import { type AppNavigation, useAppNavigation } from '@/Navigation/navigation'
import { useAppStore } from '@/Store/appStore'
import { getDailyContentState, useDailyContentState } from '@/Store/dailyContentState'
import { saveActionLog } from '@/Store/eventLogging'
import { rememberUserProperty } from '@/Store/Member/rememberUserInfo'
import { useUserStore } from '@/Store/Member/userStore'
import { useOperationStore } from '@/Store/operationStore'
import { useReading } from '@/Store/useReading'
import { getParticipatableVotes } from '@/Store/Vote/voteEligibility'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { findNextPage } from './nextPage'

export type DailyContentModalType =
  | 'BLOCK_EXIT'
  | 'COMPLETE_SLEEP_TIME_SETUP'
  | 'SET_NOTIFICATION'
  | 'REMIND_PERMISSION'
  | 'VOTE_CONTENT_IMAGE'
  | 'VOTE_OPTION_IMAGE'

/** Where a picture viewer opens. */
interface DailyContentModalProps {
  contentImageIndex?: number
  optionImageIndex?: number
}

interface DailyContentScreen extends ModalState<DailyContentModalType, DailyContentModalProps> {
  /** A vote or an emotion is being sent. */
  participating: boolean
  /** What the vote page shows; blank until there is one. */
  todayVote: Vote

  gotoDailyContent: (page: DailyContentType) => void
  /** The member is done here for now. */
  leave: () => Promise<void>
  /**
   * Replaces this screen, so going back from the completion screen does not return here.
   */
  gotoCheckDailyAccomplishment: () => void
  setupSleepTime: (times: {
    wakeupTime: number
    sleepTime: number
  }) => ReturnType<ReturnType<typeof useOperationStore.getState>['updateDailyContentSetting']>
  /**
   * The store only keeps the vote it is handed; `getNextVote` picks one without showing it, so the
   * caller has to pass it on to this.
   */
  setTodayVote: (vote: Vote) => void
  /** The votes that can still be answered, one after another and round again. */
  getNextVote: () => Vote | undefined
  participateTodayVote: (
    request: VoteParticipationRequest,
  ) => ReturnType<ReturnType<typeof useVoteStore.getState>['participateVote']>
  gotoTodayParticipatedVoteDetail: (voteId: string) => void
  gotoMonthlyEmotion: () => void
  /** Whether it was saved. */
  updateTodayEmotion: (emotion: { dailyEmotionId?: string; mainEmotion: string }) => Promise<boolean>
  updateUserDeprioritizedCategories: (vote: Vote) => Promise<void>
}

const { sleep_page, vote_page, emotion_page } = HOME_DAILYCONTENT_LOGS

const SECOND = 1_000

const createDailyContentScreen = (navigation: AppNavigation) =>
  createStore<DailyContentScreen>()((set, get) => {
    // Lives in the closure and not in the state, since moving it on should not re-render anything.
    // It lasts as long as the screen's store.
    let nextVotePlace = 0

    return {
      ...createModalState<DailyContentModalType, DailyContentModalProps>(set, get),
      participating: false,
      todayVote: BlankVote,

      // Only the parameter changes, so the screen is not pushed again and its store keeps the
      // modal, the vote and the place in the round.
      gotoDailyContent: page => navigation.setParams({ page }),
      leave: async () => {
        // The request that records the finished day may have got no answer: the screen then stays for its gift.
        const { checkDailyAccomplishmentAchieved } = useOperationStore.getState()
        if (!(await checkDailyAccomplishmentAchieved())) navigation.goBack()
      },
      gotoCheckDailyAccomplishment: () => navigation.replace('OperationCompleteDailyContentScreen'),

      setupSleepTime: async times => {
        // A failed login check ends here with `null`, before any request; callers must be ready
        // for that as well as for an empty reply.
        if (!useAppStore.getState().checkLoginAndShowModal('DAILY_CONTENT')) return null
        const reply = await useOperationStore.getState().updateDailyContentSetting({
          dailyContentSetting: times,
          // The modal hangs on the credit callback and not on the reply, so a saved setting alone
          // does not open it.
          onCredit: () => get().showModal({ modalType: 'COMPLETE_SLEEP_TIME_SETUP' }),
        })
        if (reply) saveActionLog(sleep_page.confirm_sleep_time)
        return reply
      },

      setTodayVote: todayVote => set({ todayVote }),
      // The list is read afresh on each call and may have shrunk since the last. With three votes
      // the places run 0, 1, 2, then 3 is out of range and the round starts at 0; a remembered
      // place of 2 in a list of two also falls back to 0. An empty list gives `undefined` and
      // leaves the place alone.
      getNextVote: () => {
        const { participatableVotes } = getParticipatableVotes()
        if (participatableVotes.length === 0) return undefined
        const place = nextVotePlace < participatableVotes.length ? nextVotePlace : 0
        nextVotePlace = place + 1
        return participatableVotes[place]
      },
      participateTodayVote: async request => {
        saveActionLog(vote_page.participate_vote)
        set({ participating: true })
        // The added flag comes after the spread, so it holds whatever the request says.
        const outcome = await useVoteStore
          .getState()
          .participateVote({ ...request, participateOnDailyContent: true })
        set({ participating: false })
        return outcome
      },
      gotoTodayParticipatedVoteDetail: voteId => {
        saveActionLog(vote_page.goto_vote_detail)
        navigation.navigate('VoteDetailScreen', { voteId })
      },

      gotoMonthlyEmotion: () => {
        saveActionLog(emotion_page.goto_emotion_calendar)
        navigation.navigate('OperationDailyEmotionScreen')
      },
      updateTodayEmotion: async emotion => {
        if (!useAppStore.getState().checkLoginAndShowModal('DAILY_CONTENT')) return false
        // An id means that today's record is being changed; without one the emotion is a first
        // record, and the log differs accordingly.
        saveActionLog(emotion.dailyEmotionId ? emotion_page.update_emotion : emotion_page.participate_emotion)
        // Both readings are taken before the request, so they describe the day as it stood before
        // this emotion was saved.
        const { nextContent } = getDailyContentState()
        const nextPage = findNextPage('EMOTION', getMinuteOfDay())
        set({ participating: true })
        const saved = await useOperationStore
          .getState()
          .updateDailyEmotion({ ...emotion, participateOnDailyContent: true })
        set({ participating: false })
        // The page moves on only after a successful save, with a next page found and an earlier
        // `nextContent` other than `EMOTION`. Otherwise the member stays, and the caller learns
        // the result from the returned value.
        if (saved && nextPage && nextContent !== 'EMOTION') get().gotoDailyContent(nextPage)
        return saved
      },

      updateUserDeprioritizedCategories: async ({ category, _id }) => {
        // Taken before the request goes out; the reply passes through `newest` on its way into the
        // user store.
        const { newest } = rememberUserProperty()
        try {
          // The value joins category and vote id with a colon, so category `A` and id `7` are sent
          // as `A:7`.
          const reply = await axiosUpdateUserDeprioritizedCategories({
            voteDeprioritizedCategory: `${category}:${_id}`,
          })
          if (reply) useUserStore.getState().setUserProperty(newest(reply.updatedUserProperty))
        } catch {
          // Only a wish: the next votes come as before.
        }
      },
    }
  })

const [ScreenProvider, useScreen] = createScreenStore({
  create: createDailyContentScreen,
  missing: 'DailyContent Context가 제공되지 않았습니다.',
})

interface Place {
  /** The content on show. */
  page: DailyContentType
  /** Now, since midnight. */
  minute: number
  nextDailyContent?: DailyContentType
}

/**
 * The default is what a reader outside the provider would get, so it says nothing about the real
 * day.
 */
const PlaceContext = createContext<Place>({ page: 'SLEEP', minute: 0 })

interface Props {
  /** The content on show. It changes in place, and all else lives on. */
  page: DailyContentType
  children: ReactNode
}

export const DailyContentScreenProvider = ({ page, children }: Props) => {
  const navigation = useAppNavigation()
  const minute = useClockReading(getMinuteOfDay, SECOND)
  // Depends on the page as well as the clock: the next content can change while the member stays
  // on one page.
  const nextDailyContent = useReading(() => findNextPage(page, minute))
  return (
    <ScreenProvider opening={navigation}>
      <PlaceContext value={{ page, minute, nextDailyContent }}>{children}</PlaceContext>
    </ScreenProvider>
  )
}

/**
 * `SLEEP` has no text, so the hook's `nextDailyContentText` is undefined for it, just as when
 * nothing comes next.
 */
const nextTexts: Partial<Record<DailyContentType, string>> = {
  FORTUNE: '운세 확인하고 10크레딧 더 모아볼까요?',
  VOTE: '이어서 오늘 투표하면 크레딧 더 받아요 ↓',
  EMOTION: '오늘의 감정도 같이 기록해 보세요',
}

/**
 * Compares service-day strings, and gives `undefined` when today has no entry.
 */
const findOfToday = <Item extends { dateString: string }>(items: Item[]) =>
  items.find(({ dateString }) => dateString === getUnifiedDateString())

/** The screen's own state, and where the member stands in today's routine. */
export const useDailyContentContext = () => {
  const screen = useScreen()
  const place = useContext(PlaceContext)
  const { nextDailyContent } = place
  const day = useDailyContentState()
  const contents = useReading(() => useOperationStore.getState().dailyContentSetting?.contents ?? [])
  const accomplishment = useReading(() => findOfToday(useOperationStore.getState().dailyAccomplishments))
  const todayDailyEmotion = useReading(() => findOfToday(useOperationStore.getState().dailyEmotions))

  // `SLEEP` has two records and the others one each, which is why the total below is 4 with it and
  // 3 without: both fit a routine of three contents. With `SLEEP`, `FORTUNE` and `VOTE`, getting
  // up and the fortune done make 2 of 4. Contents outside the member's routine are not counted.
  const recordsOf: Record<DailyContentType, boolean[]> = {
    SLEEP: [day.participateTodayWakeup, day.participateTodaySleep],
    FORTUNE: [day.participateTodayFortune],
    VOTE: [day.participateTodayVote],
    EMOTION: [day.participateTodayEmotion],
  }

  // The spreads come first, so a key named below them would override one of the same name from the
  // screen or the place.
  return {
    ...screen,
    ...place,
    contents,
    recordsOf,
    remainCredit: day.remainCredit,
    participateTodayWakeup: day.participateTodayWakeup,
    participateTodaySleep: day.participateTodaySleep,
    participateDailyFortuneToday: day.participateTodayFortune,
    participateVoteToday: day.participateTodayVote,
    participateDailyEmotionToday: day.participateTodayEmotion,
    todayDailyEmotion,
    /** The day is complete, and its gift not yet taken. */
    didNotCheckTodayDailyAccomplishment: Boolean(accomplishment && !accomplishment.checked),
    /** Getting up and going to bed count apart. */
    dailyContentNumbers: contents.includes('SLEEP') ? 4 : 3,
    completedDailyContentNumbers: contents.flatMap(content => recordsOf[content]).filter(Boolean).length,
    nextDailyContentText: nextDailyContent && nextTexts[nextDailyContent],
    // With nothing left to do, the same button leaves, which first checks whether the day has been
    // completed.
    gotoNextDailyContent: () =>
      nextDailyContent ? screen.gotoDailyContent(nextDailyContent) : screen.leave(),
  }
}
