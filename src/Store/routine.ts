/*
 * Makes the operation store's actions for the daily routine: fortune, emotion, sleep, the chosen
 * contents and the record of a finished day. Taking part in a content, recording an emotion and
 * recording sleep follow one path: send the request, put the answer into the store, then ask
 * checkDailyAccomplishmentAchieved whether the day is now complete. The entry must be stored
 * before that check. The finished day on its way to the server is kept in a variable outside the
 * store, so that several callers share one request, and logout drops it along with the lists.
 */
import type { ReplyOf } from '@/Api/answer'
import {
  axiosAchieveDailyAccomplishment,
  axiosCheckDailyAccomplishmentCredit,
  axiosCreateDailyContentSetting,
  axiosCreateDailySleep,
  axiosGetDailyRoutineCalendarData,
  axiosGetMonthlyEmotions,
  axiosGetTodayZodiacFortune,
  axiosParticipateDailyContent,
  axiosUpdateDailyEmotion,
} from '@/Api/operation'
import { getUnifiedDateString } from '@/Helper/serviceDay'
import type { DailyContentType, ZodiacFortune } from '@/Model/operation'
import { rememberMember } from '@/Store/Member/rememberMember'
import { rememberUserProperty } from '@/Store/Member/rememberUserInfo'
import { useUserStore } from '@/Store/Member/userStore'
import { getContentsDoneToday, inviteToDailyContent, isRoutineDone } from './dailyContentState'
import { refreshCredit } from './Member/creditHistoryStore'
import { noFortune, type OperationStore } from './operationStore'

export interface RoutineActions {
  getUserDidTodayAccomplishment: () => boolean
  getParticipateDailyFortuneToday: () => boolean
  getParticipateDailyEmotionToday: () => boolean

  getTodayFortune: (birthYear: number) => Promise<ZodiacFortune | null>
  participateDailyContent: (request: { birthYear: number }) => Promise<void>
  updateDailyEmotion: (
    request: Parameters<typeof axiosUpdateDailyEmotion>[0] & {
      onDailyAccomplishment?: () => void
      /** Whether the member still sees where they recorded it: an invitation opens nowhere else. */
      isStillOnTop?: () => boolean
    },
  ) => Promise<boolean>
  createDailySleep: (request: {
    type: 'WAKEUP' | 'SLEEP'
    calledAt: string
    onDailyAccomplishment?: () => void
  }) => Promise<{ succeed: false } | ({ succeed: true } & ReplyOf<typeof axiosCreateDailySleep>)>
  createDailyContentSetting: (request: {
    contents: DailyContentType[]
  }) => Promise<ReplyOf<typeof axiosCreateDailyContentSetting> | null>
  /** Nobody calls it: the login brings every emotion. */
  getMonthlyEmotions: (query: Parameters<typeof axiosGetMonthlyEmotions>[0]) => Promise<void>
  /**
   * Records the day once every chosen content is done; true when that happened just now. Whoever asks while the record is
   * on its way gets the same answer.
   */
  checkDailyAccomplishmentAchieved: () => Promise<boolean>
  checkDailyAccomplishmentCredit: (dailyAccomplishmentId: string) => Promise<boolean>

  /** The platform may have recorded a day as finished without the app hearing of it. */
  getFinishedDays: (since: number) => Promise<void>

  logout: () => void
}

/** A fortune names some years of one animal, which comes every twelve years. */
const isForYear = ({ details }: ZodiacFortune, birthYear: number) =>
  Object.keys(details).some(year => (Number(year) - birthYear) % 12 === 0)

/** The finished day that is on its way to the server. */
let recording: Promise<boolean> | undefined

/**
 * Keeps the order and length of the list. An item whose id is not there is not added.
 */
const replaceById = <Item extends { _id: string }>(items: Item[], item: Item) =>
  items.map(other => (other._id === item._id ? item : other))

/** The operation store's own part on the routine, in a file of its own. */
export function makeRoutine(
  set: (part: Partial<OperationStore>) => void,
  get: () => OperationStore,
): RoutineActions {
  return {
    // The day is worked out at each call, so the answer turns false on a new day without anything
    // being reset.
    getUserDidTodayAccomplishment: () =>
      get().dailyAccomplishments.some(({ dateString }) => dateString === getUnifiedDateString()),
    getParticipateDailyFortuneToday: () => getContentsDoneToday().FORTUNE,
    getParticipateDailyEmotionToday: () => getContentsDoneToday().EMOTION,

    getTodayFortune: async birthYear => {
      // Today's fortune is used again for any birth year of the same animal. One that names 1990
      // also serves 2002, since -12 leaves no remainder by 12, but not 1995, where -5 does.
      const { todayFortune: known } = get()
      if (known.date === getUnifiedDateString() && isForYear(known, birthYear)) return known
      const fortune = await axiosGetTodayZodiacFortune(birthYear)
      if (!fortune) return null
      // Without a date the check above would not know this fortune for today's, and each call
      // would ask the server again.
      const todayFortune = { ...fortune, date: fortune.date ?? getUnifiedDateString() }
      set({ todayFortune })
      return todayFortune
    },

    participateDailyContent: async request => {
      const { newest } = rememberUserProperty()
      const reply = await axiosParticipateDailyContent(request)
      if (!reply) return
      // The list is read after the wait, so entries added in the meantime are kept.
      set({
        dailyContentParticipations: [...get().dailyContentParticipations, reply.newDailyContentParticipation],
      })
      useUserStore.getState().setUserProperty(newest(reply.updatedUserProperty))
      await get().checkDailyAccomplishmentAchieved()
    },

    // The two callbacks are taken out here, so that only the fields of the request itself go to
    // the server.
    updateDailyEmotion: async ({ onDailyAccomplishment, isStillOnTop, ...request }) => {
      const reply = await axiosUpdateDailyEmotion(request)
      // The next try after a lost answer says nothing of the credit.
      if (reply?.newCreditHistory || !request.dailyEmotionId) refreshCredit()
      // Comes after the refresh, because an emotion whose answer got lost may still have been
      // recorded and paid for.
      if (!reply) return false
      const { updatedDailyEmotion, newCreditHistory } = reply
      const { dailyEmotions } = get()
      // An edit keeps its place in the list. A new emotion goes to the end, and any copy with the
      // same id is dropped first, so a repeated send that returns the same record leaves one
      // entry.
      set({
        dailyEmotions: request.dailyEmotionId
          ? replaceById(dailyEmotions, updatedDailyEmotion)
          : [...dailyEmotions.filter(({ _id }) => _id !== updatedDailyEmotion._id), updatedDailyEmotion],
      })
      // The member gets the celebration or the invitation, never both. The invitation needs a
      // fresh credit and an emotion that was not recorded as part of the daily content.
      const achieved = await get().checkDailyAccomplishmentAchieved()
      if (achieved) onDailyAccomplishment?.()
      else if (newCreditHistory && !request.participateOnDailyContent) inviteToDailyContent({ isStillOnTop })
      return true
    },

    createDailySleep: async ({ type, calledAt, onDailyAccomplishment }) => {
      // Without a setting both times are undefined, and the call fails before anything is sent.
      const { wakeupTime, sleepTime } = get().dailyContentSetting ?? {}
      if (wakeupTime === undefined || sleepTime === undefined) return { succeed: false }
      const reply = await axiosCreateDailySleep({
        type,
        calledAt,
        dailyContentSetting: { wakeupTime, sleepTime },
      })
      // Asked for even when no answer came, as the server may have booked the sleep all the same.
      refreshCredit()
      if (!reply) return { succeed: false }
      // The newest sleep goes first, while participations and finished days are added at the end.
      set({ dailySleeps: [reply.newDailySleep, ...get().dailySleeps] })
      if (await get().checkDailyAccomplishmentAchieved()) onDailyAccomplishment?.()
      return { succeed: true, ...reply }
    },

    createDailyContentSetting: async request => {
      const reply = await axiosCreateDailyContentSetting(request)
      if (!reply) return null
      set({ dailyContentSetting: reply.newDailyContentSetting })
      return reply
    },

    getMonthlyEmotions: async query => {
      await axiosGetMonthlyEmotions(query)
    },

    checkDailyAccomplishmentAchieved: async () => {
      if (recording) return recording
      // Asked only after recording: a day still on its way is not in the list yet, and without the
      // check above it would be sent twice.
      if (get().getUserDidTodayAccomplishment() || !isRoutineDone()) return false
      const record = async () => {
        const signupAt = useUserStore.getState().userProperty.createdAt
        const reply = await axiosAchieveDailyAccomplishment({ signupAt })
        if (!reply) return false
        set({ dailyAccomplishments: [...get().dailyAccomplishments, reply.newDailyAccomplishment] })
        return true
      }
      // Clears only its own promise. After a logout the variable may be empty or hold the next
      // member's record, which must stay. The callback runs later than the assignment below, so
      // mine is set by then, and a failed request frees the way for another try.
      const mine = record().finally(() => {
        if (recording === mine) recording = undefined
      })
      recording = mine
      return mine
    },

    checkDailyAccomplishmentCredit: async dailyAccomplishmentId => {
      const reply = await axiosCheckDailyAccomplishmentCredit({ dailyAccomplishmentId })
      // The gift for the seventh day is paid only now.
      refreshCredit()
      if (!reply) return false
      // checked comes after the spread, so it is true whatever the answer says.
      const checked = { ...reply.updatedDailyAccomplishment, checked: true }
      set({ dailyAccomplishments: replaceById(get().dailyAccomplishments, checked) })
      return true
    },

    getFinishedDays: async since => {
      const isSameMember = rememberMember()
      // The range runs from the day of since up to today.
      const reply = await axiosGetDailyRoutineCalendarData({
        startDateString: getUnifiedDateString(since),
        endDateString: getUnifiedDateString(),
      })
      if (!reply) {
        // A gift may wait there: the next visit asks again.
        if (isSameMember()) set({ newsAskedAt: since })
        return
      }
      const { dailyAccomplishments: known } = get()
      // Only days with an unknown id are added: with a known and a, b in the reply, b alone joins.
      // The stored copy of a wins, so a mark such as checked is not overwritten.
      const unheard = reply.dailyAccomplishments.filter(({ _id }) => !known.some(day => day._id === _id))
      set({ dailyAccomplishments: [...known, ...unheard] })
    },

    logout: () => {
      // The next member's day is another one.
      recording = undefined
      set({
        dailyAccomplishments: [],
        dailyContentParticipations: [],
        dailyEmotions: [],
        dailySleeps: [],
        todayFortune: noFortune,
        dailyContentSetting: undefined,
        newsAskedAt: 0,
      })
    },
  }
}
