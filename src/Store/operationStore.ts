import type { ReplyOf } from '@/Api/answer'
import { axiosGetStoreProducts, axiosUpdateDailyContentSetting } from '@/Api/operation'
import { now } from '@/Helper/clock'
import { didDatePassedDeadline, getFutureISOTime, isOfToday } from '@/Helper/serviceDay'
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
import { refreshCredit } from '@/Store/Member/creditHistoryStore'
import { useUserStore } from '@/Store/Member/userStore'
import { useResearchStore } from '@/Store/Research/researchStore'
import { useAppStore } from './appStore'
import { createGlobalStore, whenMemberLeaves } from './globalStore'
import { makeRoutine, type RoutineActions } from './routine'

export interface OperationStore extends RoutineActions {
  banners: Banner[]
  events: Event[]
  notices: Notice[]
  /** The names of notices whose row on the home tab was opened on this device. Undefined until the device was asked. */
  openedNoticeRows?: string[]
  products: Product[]
  storeProducts: ReplyOf<typeof axiosGetStoreProducts>
  pincruxAdvertisements: PincruxAdvertisement[]
  /** None for a visitor, or for a member who has set neither a routine nor sleep times yet. */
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

  updateDailyContentSetting: (request: {
    dailyContentSetting: DailyContentSetting
    onCredit?: () => void
  }) => Promise<ReplyOf<typeof axiosUpdateDailyContentSetting> | null>
  /** Loads the credit and the projects of a member anew, at most every ten minutes. */
  refreshNews: () => void
}

const NEWS_INTERVAL = 600_000

export const noFortune: ZodiacFortune = { date: '', general: '', details: {} }

/** The name under which the device remembers a notice, if that one has a row on the home tab. */
const getRowName = ({ row }: Notice) =>
  row?.showOnHomeLanding && row.name && isServerNamedKeyFree(row.name) ? row.name : undefined

const findOpenedRows = async (notices: Notice[]) => {
  const names = notices.map(getRowName).filter(name => name !== undefined)
  const marks = await Promise.all(names.map(getStringKeyStorage))
  return names.filter((_, place) => marks[place] !== null)
}

/** In place of whatever reminds now: it may come from another member. */
const remindOfSleep = async ({ contents, wakeupTime, sleepTime }: DailyContentSetting = {}) => {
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
  ...makeRoutine(set, get),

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

  updateDailyContentSetting: async ({ dailyContentSetting: changes, onCredit }) => {
    const reply = await axiosUpdateDailyContentSetting({ dailyContentSetting: changes })
    if (reply?.newCreditHistory || changes.wakeupTime !== undefined) refreshCredit()
    if (!reply) return null
    const { newCreditHistory, newDailySleeps } = reply
    // The reply may lack what was sent, or what stays as it was.
    const updatedDailyContentSetting = {
      ...get().dailyContentSetting,
      ...changes,
      ...reply.updatedDailyContentSetting,
    }
    set({ dailyContentSetting: updatedDailyContentSetting })
    if (newCreditHistory) onCredit?.()
    if (newDailySleeps) set({ dailySleeps: [...newDailySleeps, ...get().dailySleeps] })
    await remindOfSleep(updatedDailyContentSetting)
    return { ...reply, updatedDailyContentSetting }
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
}))

whenMemberLeaves(() => cancelDailySleepNotifications().catch(() => {}), 'REMINDERS')
whenMemberLeaves(() => useOperationStore.getState().logout(), 'ROUTINE')
