import type { ReplyOf } from '@/Api/answer'
import {
  axiosAchieveDailyAccomplishment,
  axiosCheckDailyAccomplishmentCredit,
  axiosCreateDailyContentSetting,
  axiosCreateDailySleep,
  axiosGetDailyRoutineCalendarData,
  axiosGetMonthlyEmotions,
  axiosGetStoreProducts,
  axiosGetTodayZodiacFortune,
  axiosParticipateDailyContent,
  axiosUpdateDailyContentSetting,
  axiosUpdateDailyEmotion,
} from '@/Api/operation'
import { now } from '@/Helper/clock'
import { didDatePassedDeadline, getFutureISOTime, getUnifiedDateString, isOfToday } from '@/Helper/serviceDay'
import { cancelDailySleepNotifications, createDailySleepNotification } from '@/Helper/sleepReminders'
import {
  getStorage,
  getStringKeyStorage,
  isServerNamedKeyFree,
  setStorage,
  setStringKeyStorage,
} from '@/Helper/storage'
import type { Product } from '@/Model/commerce'
import {
  type Banner,
  BlankEvent,
  type DailyAccomplishment,
  type DailyContentParticipation,
  type DailyContentSetting,
  type DailyContentType,
  type DailyEmotion,
  type DailySleep,
  type Event,
  type InitialData,
  type Notice,
  type PincruxAdvertisement,
  type WeeklyIdol,
  type ZodiacFortune,
} from '@/Model/operation'
import type { UserActivities } from '@/Model/user'
import { useCreditHistoryStore } from '@/Store/Member/creditHistoryStore'
import { rememberMember } from '@/Store/Member/rememberMember'
import { rememberUserProperty } from '@/Store/Member/rememberUserInfo'
import { useUserStore } from '@/Store/Member/userStore'
import { useResearchStore } from '@/Store/Research/researchStore'
import { useAppStore } from './appStore'
import { getContentsDoneToday, inviteToDailyContent, isRoutineDone } from './dailyContentState'
import { createGlobalStore, whenMemberLeaves } from './globalStore'

interface OperationStore {
  banners: Banner[]
  events: Event[]
  notices: Notice[]
  /** The names of notices whose row on the home tab was opened on this device. Undefined until the device was asked. */
  openedNoticeRows?: string[]
  products: Product[]
  storeProducts: ReplyOf<typeof axiosGetStoreProducts>
  pincruxAdvertisements: PincruxAdvertisement[]
  /** None for a visitor, or for a member who chose no routine yet. */
  dailyContentSetting?: DailyContentSetting
  weeklyIdol: WeeklyIdol | null
  todayFortune: ZodiacFortune
  dailyContentParticipations: DailyContentParticipation[]
  dailyEmotions: DailyEmotion[]
  dailyAccomplishments: DailyAccomplishment[]
  dailySleeps: DailySleep[]
  sawGuide: boolean
  /** When the login, or home since then, has asked for what others can change. */
  newsAskedAt: number
  /** What the modal of type "EVENT" shows. */
  appModalEvent: Event

  /** Ends when the device has told what was opened of it: the home tab then knows its notice at once. */
  setInitialOperationData: (data: InitialData) => Promise<void>
  setOperationActivities: (activities: UserActivities) => Promise<void>
  setSignupOperationData: (data: {
    newDailyEmotion?: DailyEmotion
    newDailyContentSetting?: DailyContentSetting
  }) => void
  /** Nobody calls it: the store is a page of the platform. */
  getStoreProducts: () => Promise<void>
  findUnopenedNoticeRow: () => Notice | undefined
  openNoticeRow: (notice: Notice) => void
  /** Nobody calls it: home shows its events as modals. */
  getHomeLandingEvent: () => Event
  setSawGuide: (sawGuide: boolean) => void
  /** Nobody calls it: the guide opens to whoever asks for it. */
  getSawGuide: () => Promise<boolean>

  /** Opens the first event that is due; each shows once in 24 hours. */
  checkAndShowAppEventModal: (isWanted?: () => boolean) => Promise<boolean>
  onPressCloseEventModalForever: () => Promise<void>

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
  updateDailyContentSetting: (request: {
    dailyContentSetting: Partial<DailyContentSetting>
    onCredit?: () => void
  }) => Promise<ReplyOf<typeof axiosUpdateDailyContentSetting> | null>
  /** Nobody calls it: the login brings every emotion. */
  getMonthlyEmotions: (query: Parameters<typeof axiosGetMonthlyEmotions>[0]) => Promise<void>
  /**
   * Records the day once every chosen content is done; true when that happened just now. Whoever asks while the record is
   * on its way gets the same answer.
   */
  checkDailyAccomplishmentAchieved: () => Promise<boolean>
  checkDailyAccomplishmentCredit: (dailyAccomplishmentId: string) => Promise<boolean>

  /** Loads the credit and the projects of a member anew, at most every ten minutes. */
  refreshNews: () => void
  /** The platform may have recorded a day as finished without the app hearing of it. */
  getFinishedDays: (since: number) => Promise<void>

  logout: () => void
}

const NEWS_INTERVAL = 600_000

const noFortune: ZodiacFortune = { date: '', general: '', details: {} }

/** A fortune names some years of one animal, which comes every twelve years. */
const isForYear = ({ details }: ZodiacFortune, birthYear: number) =>
  Object.keys(details).some(year => (Number(year) - birthYear) % 12 === 0)

/** Follows whatever pays, also when no answer came: the server may have done it. */
const refreshCredit = () => {
  useCreditHistoryStore.getState().getNewerCreditHistories()
}

/** The finished day that is on its way to the server. */
let recording: Promise<boolean> | undefined

const replaceById = <Item extends { _id: string }>(items: Item[], item: Item) =>
  items.map(other => (other._id === item._id ? item : other))

/** The name under which the device remembers a notice, if that one has a row on the home tab. */
const getRowName = ({ row }: Notice) =>
  row?.showOnHomeLanding && row.name && isServerNamedKeyFree(row.name) ? row.name : undefined

const findOpenedRows = async (notices: Notice[]) => {
  const names = notices.map(getRowName).filter(name => name !== undefined)
  const marks = await Promise.all(names.map(getStringKeyStorage))
  return names.filter((_, place) => marks[place] !== null)
}

/** In place of whatever reminds now: it may come from another member. */
const remindOfSleep = async ({ contents, wakeupTime, sleepTime }: Partial<DailyContentSetting> = {}) => {
  try {
    if (!contents?.includes('SLEEP') || wakeupTime === undefined || sleepTime === undefined)
      return await cancelDailySleepNotifications()
    await createDailySleepNotification({ type: 'WAKEUP', time: wakeupTime, forceUpdate: true })
    await createDailySleepNotification({ type: 'SLEEP', time: sleepTime, forceUpdate: true })
  } catch (error) {
    // The routine itself was saved; only the phone's scheduler refused.
    console.log('Sleep reminders:', error)
  }
}

export const useOperationStore = createGlobalStore<OperationStore>((set, get) => ({
  banners: [],
  events: [],
  notices: [],
  products: [],
  storeProducts: [],
  pincruxAdvertisements: [],
  weeklyIdol: null,
  todayFortune: noFortune,
  dailyContentParticipations: [],
  dailyEmotions: [],
  dailyAccomplishments: [],
  dailySleeps: [],
  sawGuide: false,
  newsAskedAt: 0,
  appModalEvent: BlankEvent,

  setInitialOperationData: async ({ banners, events, notices, products, pincruxAdvertisements }) => {
    set({ banners, events, notices, products, pincruxAdvertisements })
    set({ openedNoticeRows: await findOpenedRows(notices) })
  },

  setOperationActivities: async ({
    dailyAccomplishments,
    dailyContentParticipations,
    dailyEmotions,
    dailySleeps,
    dailyContentSetting,
  }) => {
    set({
      dailyAccomplishments,
      dailyContentParticipations,
      dailyEmotions,
      dailySleeps,
      dailyContentSetting,
      todayFortune: noFortune,
      newsAskedAt: now().getTime(),
    })
    await remindOfSleep(dailyContentSetting)
  },

  setSignupOperationData: ({ newDailyEmotion, newDailyContentSetting }) => {
    set({
      ...(newDailyEmotion && { dailyEmotions: [newDailyEmotion] }),
      dailyContentSetting: newDailyContentSetting,
      newsAskedAt: now().getTime(),
    })
    remindOfSleep(newDailyContentSetting)
  },

  getStoreProducts: async () => {
    const storeProducts = await axiosGetStoreProducts()
    if (storeProducts) set({ storeProducts })
  },

  findUnopenedNoticeRow: () => {
    const { notices, openedNoticeRows } = get()
    return notices.find(notice => {
      const name = getRowName(notice)
      return name && openedNoticeRows && !openedNoticeRows.includes(name)
    })
  },

  openNoticeRow: notice => {
    const name = getRowName(notice)
    if (!name) return
    setStringKeyStorage(name, 'true')
    set({ openedNoticeRows: [...(get().openedNoticeRows ?? []), name] })
  },

  getHomeLandingEvent: () => BlankEvent,

  setSawGuide: sawGuide => {
    setStorage('SAW_GUIDE', JSON.stringify(sawGuide))
    set({ sawGuide })
  },
  getSawGuide: async () => (await getStorage('SAW_GUIDE')) === 'true',

  checkAndShowAppEventModal: async isWanted => {
    const candidates = get().events.filter(
      ({ closed, showOnLanding, name }) => !closed && showOnLanding && name && isServerNamedKeyFree(name),
    )
    for (const event of candidates) {
      const hiddenUntil = await getStringKeyStorage(event.name)
      if (!didDatePassedDeadline({ deadline: hiddenUntil ?? undefined, defaultValue: true })) continue
      await setStringKeyStorage(event.name, getFutureISOTime({ hour: 24 }))
      set({ appModalEvent: event })
      useAppStore.getState().showAppModal('EVENT', undefined, { isWanted })
      return true
    }
    return false
  },

  onPressCloseEventModalForever: async () => {
    useAppStore.getState().setAppModalVisible(false)
    const { name } = get().appModalEvent
    if (name) await setStringKeyStorage(name, getFutureISOTime({ year: 100 }))
  },

  getUserDidTodayAccomplishment: () =>
    get().dailyAccomplishments.some(({ dateString }) => dateString === getUnifiedDateString()),
  getParticipateDailyFortuneToday: () => getContentsDoneToday().FORTUNE,
  getParticipateDailyEmotionToday: () => getContentsDoneToday().EMOTION,

  getTodayFortune: async birthYear => {
    const { todayFortune: known } = get()
    if (known.date === getUnifiedDateString() && isForYear(known, birthYear)) return known
    const todayFortune = await axiosGetTodayZodiacFortune(birthYear)
    if (todayFortune) set({ todayFortune })
    return todayFortune
  },

  participateDailyContent: async request => {
    const { newest } = rememberUserProperty()
    const reply = await axiosParticipateDailyContent(request)
    if (!reply) return
    set({
      dailyContentParticipations: [...get().dailyContentParticipations, reply.newDailyContentParticipation],
    })
    useUserStore.getState().setUserProperty(newest(reply.updatedUserProperty))
    await get().checkDailyAccomplishmentAchieved()
  },

  updateDailyEmotion: async ({ onDailyAccomplishment, isStillOnTop, ...request }) => {
    const reply = await axiosUpdateDailyEmotion(request)
    // The next try after a lost answer says nothing of the credit.
    if (reply?.newCreditHistory || !request.dailyEmotionId) refreshCredit()
    if (!reply) return false
    const { updatedDailyEmotion, newCreditHistory } = reply
    const { dailyEmotions } = get()
    set({
      dailyEmotions: request.dailyEmotionId
        ? replaceById(dailyEmotions, updatedDailyEmotion)
        : [...dailyEmotions.filter(({ _id }) => _id !== updatedDailyEmotion._id), updatedDailyEmotion],
    })
    const achieved = await get().checkDailyAccomplishmentAchieved()
    if (achieved) onDailyAccomplishment?.()
    else if (newCreditHistory && !request.participateOnDailyContent) inviteToDailyContent({ isStillOnTop })
    return true
  },

  createDailySleep: async ({ type, calledAt, onDailyAccomplishment }) => {
    const { wakeupTime, sleepTime } = get().dailyContentSetting ?? {}
    if (wakeupTime === undefined || sleepTime === undefined) return { succeed: false }
    const reply = await axiosCreateDailySleep({
      type,
      calledAt,
      dailyContentSetting: { wakeupTime, sleepTime },
    })
    refreshCredit()
    if (!reply) return { succeed: false }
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

  updateDailyContentSetting: async ({ dailyContentSetting: changes, onCredit }) => {
    const reply = await axiosUpdateDailyContentSetting({ dailyContentSetting: changes })
    if (reply?.newCreditHistory || changes.wakeupTime !== undefined) refreshCredit()
    if (!reply) return null
    const { updatedDailyContentSetting, newCreditHistory, newDailySleeps } = reply
    set({ dailyContentSetting: updatedDailyContentSetting })
    if (newCreditHistory) onCredit?.()
    if (newDailySleeps) set({ dailySleeps: [...newDailySleeps, ...get().dailySleeps] })
    await remindOfSleep(updatedDailyContentSetting)
    return reply
  },

  getMonthlyEmotions: async query => {
    await axiosGetMonthlyEmotions(query)
  },

  checkDailyAccomplishmentAchieved: async () => {
    if (recording) return recording
    if (get().getUserDidTodayAccomplishment() || !isRoutineDone()) return false
    const record = async () => {
      const signupAt = useUserStore.getState().userProperty.createdAt
      const reply = await axiosAchieveDailyAccomplishment({ signupAt })
      if (!reply) return false
      set({ dailyAccomplishments: [...get().dailyAccomplishments, reply.newDailyAccomplishment] })
      return true
    }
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
    set({
      dailyAccomplishments: replaceById(get().dailyAccomplishments, reply.updatedDailyAccomplishment),
    })
    return true
  },

  refreshNews: () => {
    const time = now().getTime()
    const { newsAskedAt, getFinishedDays } = get()
    if (!useUserStore.getState().isLoggedIn() || time - newsAskedAt < NEWS_INTERVAL) return
    set({ newsAskedAt: time })
    refreshCredit()
    if (!isOfToday(newsAskedAt)) getFinishedDays(newsAskedAt)
    const { uploadedResearches, getAllUploadedResearches } = useResearchStore.getState()
    if (uploadedResearches.length > 0) getAllUploadedResearches()
  },

  getFinishedDays: async since => {
    const isSameMember = rememberMember()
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
}))

whenMemberLeaves(() => cancelDailySleepNotifications().catch(() => {}), 'REMINDERS')
whenMemberLeaves(() => useOperationStore.getState().logout(), 'ROUTINE')
