/*
 * Holds the state and actions of the daily fortune screen in a store made for each opening of it.
 * Participation isn't kept in that store: it is derived from the records in the operation store,
 * by comparing their date with today's service date. Taking part sends the birth year, then
 * refreshes the credit and loads the fortune again. The context hook joins the screen's store with
 * live readings of whether the member has taken part and has voted today.
 */
import { createStore } from 'zustand'
import { now } from '@/Helper/clock'
import { createScreenStore } from '@/Helper/screenStore'
import { getUnifiedDateString, isOfToday } from '@/Helper/serviceDay'
import { OPERATION_LOGS } from '@/Model/logs/dailyContent'
import type { DailyContent, ZodiacFortune } from '@/Model/operation'
import type { AppNavigation } from '@/Navigation/navigation'
import { useAppStore } from '@/Store/appStore'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { refreshCredit } from '@/Store/Member/creditHistoryStore'
import { useUserStore } from '@/Store/Member/userStore'
import { useOperationStore } from '@/Store/operationStore'
import { useReading } from '@/Store/useReading'
import { useVoteStore } from '@/Store/Vote/voteStore'

interface DailyContentScreen {
  dailyContent?: DailyContent
  dailyFortune: ZodiacFortune
  getTodayDailyFortune: () => Promise<void>
  onPressParticipateDailyContent: () => Promise<void>
  onPressGotoCommunity: () => void
  onPressGotoExternalFortuneTellingSite: () => void
}

const { participate, goto_comm_lnd } = OPERATION_LOGS.daily_content

/**
 * Yesterday's record no longer matches once the service date moves on, so nothing has to be reset
 * for a new day.
 */
const findParticipation = () =>
  useOperationStore.getState().dailyContentParticipations.find(({ date }) => date === getUnifiedDateString())

const didParticipate = () => findParticipation() !== undefined

/** Whose fortune is read: the one that was read today already, the member's own, or this year's. */
export const getBirthYear = () =>
  findParticipation()?.birthYear ||
  Number(useUserStore.getState().userProperty.birthday?.slice(0, 4)) ||
  now().getFullYear()

/**
 * Navigation is handed in on creation, because the actions run outside React and can't call hooks.
 */
const createDailyContentScreen = (navigation: AppNavigation) =>
  createStore<DailyContentScreen>()((set, get) => {
    // A plain variable and not store state: it only guards the action, and no component has to
    // render for it.
    let participating = false
    return {
      dailyFortune: { date: '', general: '', details: {} },

      getTodayDailyFortune: async () => {
        // A birthday starting with "1994" gives 1994. Without a birthday Number(undefined) is NaN,
        // which is falsy, so getBirthYear falls through to the current year.
        const dailyFortune = await useOperationStore.getState().getTodayFortune(getBirthYear())
        // Without a reply the earlier fortune stays on show.
        if (dailyFortune) set({ dailyFortune })
      },

      onPressParticipateDailyContent: async () => {
        if (!useAppStore.getState().checkCertificateAndShowModal('DAILY_FORTUNE')) return
        makeFirebaseLogEvent(participate)
        // The flag covers a second press while the request is running; the record covers presses
        // after it has been stored.
        if (participating || didParticipate()) return
        participating = true
        await useOperationStore.getState().participateDailyContent({ birthYear: getBirthYear() })
        participating = false
        refreshCredit()
        // It may have failed when the screen opened.
        get().getTodayDailyFortune()
      },

      onPressGotoCommunity: () => {
        makeFirebaseLogEvent(goto_comm_lnd)
        navigation.navigate('CommunityLandingScreen', { initialTab: 'HOT' })
        // Not awaited, so moving to the community doesn't wait for it. A member who has already
        // taken part is turned back by the check inside.
        get().onPressParticipateDailyContent()
      },
      onPressGotoExternalFortuneTellingSite: () =>
        navigation.navigate('OperationExternalFortuneTellerScreen'),
    }
  })

const [Provider, useScreen] = createScreenStore({
  create: createDailyContentScreen,
  missing: 'DailyContent 콘텍스트가 제공되지 않았습니다.',
})

export const DailyContentScreenProvider = Provider

/**
 * The two flags are worked out from other stores, so they are read through useReading and laid
 * over what the screen's own store gives.
 */
export const useDailyContentContext = () => {
  const screen = useScreen()
  const participated = useReading(didParticipate)
  const voteParticipated = useReading(() =>
    useVoteStore.getState().voteParticipations.some(({ createdAt }) => isOfToday(createdAt)),
  )
  return { ...screen, participated, voteParticipated }
}
