import {
  axiosExitResearchTrial,
  axiosGetResearchBill,
  axiosGetResearchById,
  axiosScrapResearch,
  axiosUnscrapResearch,
  axiosViewResearch,
} from '@/Api/researches'
import { isAuthor } from '@/Helper/isAuthor'
import { newestOnly } from '@/Helper/newestOnly'
import { isResearchAchieveGoal } from '@/Helper/researchState'
import { BlankResearch, type Research } from '@/Model/research'
import { useAppStore } from '@/Store/appStore'
import { createGlobalStore } from '@/Store/globalStore'
import { useAdvancedPropertyStore } from '@/Store/Member/advancedPropertyStore'
import { doesUserMetBasicConditions } from '@/Store/Member/participationConditions'
import { useUserStore } from '@/Store/Member/userStore'
import { rememberResearches } from './rememberResearches'
import { useResearchDetailAuthorStore } from './researchDetailAuthorStore'
import { useResearchDetailCommentStore } from './researchDetailCommentStore'
import { useResearchDetailReportStore } from './researchDetailReportStore'
import { isWelcomeProject } from './researchFacts'
import { useResearchStore } from './researchStore'

export type ResearchDetailModalType =
  | 'ALREADY_DELETED'
  | 'BEFORE_PAID'
  | 'ACHIEVE_GOAL'
  | 'REQUEST_INSPECTION'
  | 'BEFORE_CONFIRM'
  | 'WELCOME_PROJECT'
  | 'ASK_PROPERTY'
  | 'INDUCE_LOGIN_WELCOME'
  | 'INDUCE_LOGIN'
  | 'ZERO_REWARD_CAUTION'
  | 'UNAVAILABLE'
  | 'REPORT_SUCCEED'
  | 'COMMENT'
  | 'REPORT'
  | 'REPORT_COMMENT'
  | 'SHARE'
  | 'CAUTIONS'
  | 'CLOSE'
  | 'DELETE'
  | 'UNABLE_TO_DELETE'
  | 'PULLUP'
  | 'UNSCRAP'
  | 'CONTINUE_PARTICIPATE'
  | 'INVALID_INFO'
  | 'SEND_PARTICIPATION_LINK'
  | 'UNABLE_TO_EDIT'

/** What the screen was opened with. */
interface ResearchDetailParams {
  research?: Research & { selectedValues?: string[] }
  researchId?: string
  silent?: boolean
  sharerId?: string
  scrollToBottom?: boolean
}

/** One opening of a project, told from every other: what was asked for an earlier one no longer counts. */
interface Opening {
  researchId: string
  /** The screen that opened it, when it says so. */
  screenKey?: string
  /** The answer that the viewer gave to the screening question on the project's card. */
  selectedValues?: string[]
}

interface ResearchDetailScreenStore {
  opening?: Opening
  researchDetail: Research
  /** For the author: the project's bill is confirmed. */
  researchRecentBillConfirmed: boolean
  loading: boolean
  /** The last load brought nothing. */
  failed: boolean
  /** A scrap is being set or taken back. */
  inProgress: boolean
  /**
   * By screen, who looked when it had loaded once: later loads are silent. For somebody who has logged in or been
   * certified since, the next one is the first again.
   */
  screenAccessed: Record<string, string>
  sharerId?: string
  researchDetailModalVisible: boolean
  researchDetailModalType?: ResearchDetailModalType
  flatListRef: { current: { scrollToEnd: () => void } | null }

  setResearchDetail: (research: Research) => void
  /** Shows a changed project, if it is the open one. */
  replaceResearchDetail: (research: Research) => void
  setResearchRecentBillConfirmed: (confirmed: boolean) => void
  setSharerId: (sharerId?: string) => void
  /** Who closes what is asked before the form gives up the place that waits for them. */
  setResearchDetailModalVisible: (visible: boolean) => void
  showResearchDetailModal: (type: ResearchDetailModalType) => void
  changeResearchDetailModalType: (type: ResearchDetailModalType) => void
  /** Hides what was asked before the form, since the member goes on into it. */
  goOnToForm: () => void

  /** For the screen, each time it gains focus. */
  setScreenInfo: (params: ResearchDetailParams, screenKey?: string) => Promise<void>
  /** Loads the project and, unless silent, opens the modal that greets this viewer. */
  updateResearchDetail: (researchId: string, options?: { silent?: boolean }) => Promise<void>
  silentlyUpdateResearchDetail: (researchId?: string) => Promise<void>
  /** Nobody calls it: `getAuthorGreeting` and `getViewerGreeting` decide which modal greets. */
  checkAndShowResearchDetailModal: (research: Research, options?: { silent?: boolean }) => void
  viewResearch: () => Promise<void>
  scrapResearch: () => Promise<void>
  unscrapResearch: () => Promise<boolean>
  /** For the screen that closes. Nothing happens when another one has opened by then. */
  clearStates: (screenKey?: string) => void
}

/** For answers that belong to the open project: `const isStillOpen = rememberOpening()`, wait, ask it. */
export const rememberOpening = () => {
  const { opening } = useResearchDetailScreenStore.getState()
  return () => useResearchDetailScreenStore.getState().opening === opening
}

/** Who looks, as far as it decides about the way in. */
const getViewer = () => {
  const { user, isCertified } = useUserStore.getState()
  return `${user._id} ${isCertified()}`
}

const isGone = ({ deleted, blocked }: Research) => deleted || blocked

/** They ask whoever wants to take part, for whom a place waits meanwhile. */
const beforeForm: ResearchDetailModalType[] = ['CAUTIONS', 'CONTINUE_PARTICIPATE']

const passesLoginAndCertificate = () => {
  const { checkLoginAndShowModal, checkCertificateAndShowModal } = useAppStore.getState()
  return (
    checkLoginAndShowModal('RESEARCH_PARTICIPATE') && checkCertificateAndShowModal('RESEARCH_PARTICIPATE')
  )
}

/** The modal that greets the project's author. */
const getAuthorGreeting = (
  research: Research,
  isBillConfirmed: boolean,
): ResearchDetailModalType | undefined => {
  if (research.confirmed && isBillConfirmed) {
    if (!research.paid) return 'BEFORE_PAID'
    return isResearchAchieveGoal(research) ? 'ACHIEVE_GOAL' : undefined
  }
  if (!research.onInspection) return undefined
  return research.inspectionRequestable ? 'REQUEST_INSPECTION' : 'BEFORE_CONFIRM'
}

/** Whether the answer to a question decides if the member may take part. */
export const hasQuestionFor = (research: Research) =>
  doesUserMetBasicConditions(research) &&
  useAdvancedPropertyStore
    .getState()
    .doesUserHaveToAnswerAdvancedPropertyQuestions({ conditions: research.advancedConditions })

/**
 * The modal that greets anybody else: the last thing that stands between them and taking part. The app-wide modal may
 * say it instead.
 */
const getViewerGreeting = (research: Research): ResearchDetailModalType | undefined => {
  const { advancedConditions: conditions, useGenderScreening, useAgeScreening } = research
  let greeting: ResearchDetailModalType | undefined
  if ((useGenderScreening || useAgeScreening) && !passesLoginAndCertificate()) return undefined

  const isWelcome = isWelcomeProject(research)
  if (!isWelcome && conditions) {
    if (!passesLoginAndCertificate()) return undefined
    const { getRequiredWelcomeProjectOrder } = useAdvancedPropertyStore.getState()
    if (getRequiredWelcomeProjectOrder({ conditions }) !== undefined) return 'WELCOME_PROJECT'
    if (hasQuestionFor(research)) greeting = 'ASK_PROPERTY'
  }
  if (!useUserStore.getState().isLoggedIn()) greeting = isWelcome ? 'INDUCE_LOGIN_WELCOME' : 'INDUCE_LOGIN'
  if (research.uploadMethod === 'ZERO_REWARD') greeting = 'ZERO_REWARD_CAUTION'
  if (!research.paid || !research.confirmed) greeting = 'UNAVAILABLE'
  return greeting
}

export const useResearchDetailScreenStore = createGlobalStore<ResearchDetailScreenStore>((set, get) => {
  const askForLoad = newestOnly()

  const resetOpening = () => {
    get().setResearchDetailModalVisible(false)
    set({
      sharerId: undefined,
      inProgress: false,
      loading: false,
      failed: false,
      researchDetail: BlankResearch,
      researchRecentBillConfirmed: false,
    })
    useResearchDetailAuthorStore.getState().clearResearchAuthorStates()
    useResearchDetailCommentStore.getState().clearResearchDetailCommentStates()
    useResearchDetailReportStore.getState().clearResearchReportStates()
  }

  /**
   * Brings the project as it is now, and for its author the state of its bill. Only loads for the open project are seen
   * as loading.
   */
  const load = async (researchId: string, take: (research: Research) => void) => {
    const isStillOpen = rememberOpening()
    const isNewest = askForLoad()
    const { takeIn } = rememberResearches()
    set({ loading: true, failed: false })
    const research = await axiosGetResearchById(researchId)
    if (research && research !== 'DELETED') {
      takeIn(research, take)
      if (isStillOpen() && isAuthor(useUserStore.getState().user._id, research.authorId)) {
        const reply = await axiosGetResearchBill({ researchId })
        if (reply && isStillOpen()) set({ researchRecentBillConfirmed: reply.bill?.confirmed === true })
      }
    }
    if (isStillOpen() && isNewest()) set({ loading: false, failed: !research })
    return { research, isStillOpen }
  }

  return {
    researchDetail: BlankResearch,
    researchRecentBillConfirmed: false,
    loading: false,
    failed: false,
    inProgress: false,
    screenAccessed: {},
    researchDetailModalVisible: false,
    flatListRef: { current: null },

    setResearchDetail: researchDetail => set({ researchDetail }),
    replaceResearchDetail: research => {
      if (research._id === (get().opening?.researchId ?? get().researchDetail._id))
        set({ researchDetail: research })
    },
    setResearchRecentBillConfirmed: researchRecentBillConfirmed => set({ researchRecentBillConfirmed }),
    setSharerId: sharerId => set({ sharerId }),
    setResearchDetailModalVisible: researchDetailModalVisible => {
      const { researchDetailModalVisible: wasVisible, researchDetailModalType: type, researchDetail } = get()
      const isTurnedDown = wasVisible && !researchDetailModalVisible && type && beforeForm.includes(type)
      if (isTurnedDown) axiosExitResearchTrial({ researchId: researchDetail._id })
      set({ researchDetailModalVisible })
    },
    showResearchDetailModal: researchDetailModalType =>
      set({ researchDetailModalType, researchDetailModalVisible: true }),
    changeResearchDetailModalType: researchDetailModalType => set({ researchDetailModalType }),
    goOnToForm: () => set({ researchDetailModalVisible: false }),

    setScreenInfo: async ({ research, researchId, silent, sharerId, scrollToBottom }, screenKey = '') => {
      const id = research?._id ?? researchId
      if (!id) return
      const { opening } = get()
      if (opening?.researchId !== id || opening.screenKey !== screenKey) {
        resetOpening()
        set({ opening: { researchId: id, screenKey, selectedValues: research?.selectedValues }, sharerId })
        if (research) set({ researchDetail: research })
      }
      const isStillOpen = rememberOpening()
      const viewer = getViewer()
      await Promise.all([
        get().updateResearchDetail(id, { silent: silent || get().screenAccessed[screenKey] === viewer }),
        useResearchDetailCommentStore.getState().getResearchDetailComments(id, { scrollToBottom }),
        useUserStore.getState().isLoggedIn() && useUserStore.getState().refreshAdvancedProperties(),
      ])
      if (isStillOpen() && !get().failed)
        set({ screenAccessed: { ...get().screenAccessed, [screenKey]: viewer } })
    },

    updateResearchDetail: async (researchId, { silent } = {}) => {
      const { spreadDeletedResearch, spreadResearchUpdated } = useResearchStore.getState()
      const { research, isStillOpen } = await load(researchId, found => {
        if (!isGone(found)) spreadResearchUpdated(found)
      })
      if (!research) return
      if (research === 'DELETED' || isGone(research)) {
        if (isStillOpen()) get().showResearchDetailModal('ALREADY_DELETED')
        return spreadDeletedResearch(researchId)
      }
      if (silent || !isStillOpen()) return
      const greeting = isAuthor(useUserStore.getState().user._id, research.authorId)
        ? getAuthorGreeting(research, get().researchRecentBillConfirmed)
        : getViewerGreeting(research)
      if (greeting) get().showResearchDetailModal(greeting)
    },

    silentlyUpdateResearchDetail: async (researchId = get().researchDetail._id) => {
      await load(researchId, useResearchStore.getState().spreadResearchUpdated)
    },

    checkAndShowResearchDetailModal: (research, { silent } = {}) => {
      if (silent) return
      const { showResearchDetailModal } = get()
      if (isAuthor(useUserStore.getState().user._id, research.authorId)) {
        if (isResearchAchieveGoal(research)) showResearchDetailModal('ACHIEVE_GOAL')
        if (!research.paid) showResearchDetailModal('BEFORE_PAID')
        if (!research.confirmed) showResearchDetailModal('BEFORE_CONFIRM')
        return
      }
      const { advancedConditions: conditions, useGenderScreening, useAgeScreening } = research
      if ((useGenderScreening || useAgeScreening) && !passesLoginAndCertificate()) return
      if (conditions) {
        if (!useAppStore.getState().checkLoginAndShowModal('RESEARCH_PARTICIPATE')) return
        const { doesUserHaveToAnswerAdvancedPropertyQuestions } = useAdvancedPropertyStore.getState()
        if (doesUserHaveToAnswerAdvancedPropertyQuestions({ conditions }))
          showResearchDetailModal('ASK_PROPERTY')
      }
      if (!research.paid || !research.confirmed) showResearchDetailModal('UNAVAILABLE')
    },

    viewResearch: async () => {
      const researchId = get().researchDetail._id
      const { researchViews, appendResearchView } = useResearchStore.getState()
      if (!researchId || !useUserStore.getState().isLoggedIn()) return
      if (researchViews.some(view => view.researchId === researchId)) return
      const view = await axiosViewResearch(researchId)
      if (view) appendResearchView(view)
    },

    scrapResearch: async () => {
      if (!useAppStore.getState().checkLoginAndShowModal('RESEARCH_SCRAP') || get().inProgress) return
      const isStillOpen = rememberOpening()
      set({ inProgress: true })
      const reply = await axiosScrapResearch(get().researchDetail._id)
      if (reply) {
        const { updatedResearch: research, newResearchScrap } = reply
        useResearchStore.getState().spreadResearchScrapped({ research, newResearchScrap })
      }
      if (isStillOpen()) set({ inProgress: false })
    },

    unscrapResearch: async () => {
      if (get().inProgress) return false
      const isStillOpen = rememberOpening()
      set({ inProgress: true })
      const reply = await axiosUnscrapResearch(get().researchDetail._id)
      if (reply) useResearchStore.getState().spreadResearchUnscrapped(reply.updatedResearch)
      if (isStillOpen()) set({ inProgress: false })
      return Boolean(reply)
    },

    clearStates: (screenKey = '') => {
      const { [screenKey]: _, ...screenAccessed } = get().screenAccessed
      set({ screenAccessed })
      if (screenKey !== (get().opening?.screenKey ?? '')) return
      set({ opening: undefined })
      resetOpening()
    },
  }
})

useResearchStore.subscribe(({ changedResearch }, before) => {
  if (changedResearch && changedResearch !== before.changedResearch)
    useResearchDetailScreenStore.getState().replaceResearchDetail(changedResearch)
})
