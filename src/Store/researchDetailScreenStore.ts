/*
 * Keeps the one project that the detail screen shows, loads it and picks the modal that greets its
 * viewer. setScreenInfo is the way in: for a new project or screen it resets this store and the
 * author, comment and report stores, notes a new opening, then loads project, comments and member
 * properties side by side. A loaded project is handed to the research store to spread, not set
 * here directly. Answers may come late, so what belongs to the screen is checked against the
 * opening, and scraps and views against the member.
 */
import { create } from 'zustand'
import {
  axiosGetResearchBill,
  axiosGetResearchById,
  axiosScrapResearch,
  axiosUnscrapResearch,
  axiosViewResearch,
} from '@/Api/researches'
import { isAuthor } from '@/Helper/isAuthor'
import { isResearchAchieveGoal } from '@/Helper/researchState'
import { BlankResearch, type Research } from '@/Model/research'
import { useAdvancedPropertyStore } from './advancedPropertyStore'
import { useAppStore } from './appStore'
import { useDynamicResearchConstant } from './dynamicResearchConstant'
import { doesUserMetBasicConditions } from './participationConditions'
import { rememberMember } from './rememberMember'
import { useResearchDetailAuthorStore } from './researchDetailAuthorStore'
import { useResearchDetailCommentStore } from './researchDetailCommentStore'
import { useResearchDetailReportStore } from './researchDetailReportStore'
import { useResearchStore } from './researchStore'
import { useUserStore } from './userStore'

/**
 * This store itself picks only from ALREADY_DELETED down to UNAVAILABLE; it never sets the later
 * ones on its own.
 */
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
export interface ResearchDetailParams {
  /**
   * One of research and researchId is needed, and research wins when both are given. It is shown
   * at once, while the fresh copy loads.
   */
  research?: Research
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
}

interface ResearchDetailScreenStore {
  opening?: Opening
  researchDetail: Research
  /** For the author: the project's bill is confirmed. */
  researchRecentBillConfirmed: boolean
  loading: boolean
  /** A scrap is being set or taken back. */
  inProgress: boolean
  /** It has loaded once since it opened; later loads are silent. */
  screenAccessed: boolean
  sharerId?: string
  researchDetailModalVisible: boolean
  researchDetailModalType?: ResearchDetailModalType
  flatListRef: { current: { scrollToEnd: () => void } | null }

  setResearchDetail: (research: Research) => void
  /** Shows a changed project, if it is the open one. */
  replaceResearchDetail: (research: Research) => void
  setResearchRecentBillConfirmed: (confirmed: boolean) => void
  setSharerId: (sharerId?: string) => void
  setResearchDetailModalVisible: (visible: boolean) => void
  showResearchDetailModal: (type: ResearchDetailModalType) => void
  changeResearchDetailModalType: (type: ResearchDetailModalType) => void

  /** For the screen, each time it gains focus. */
  setScreenInfo: (params: ResearchDetailParams, screenKey?: string) => Promise<void>
  /** Loads the project and, unless silent, opens the modal that greets this viewer. */
  updateResearchDetail: (researchId: string, options?: { silent?: boolean }) => Promise<void>
  silentlyUpdateResearchDetail: (researchId?: string) => Promise<void>
  checkAndShowResearchDetailModal: (research: Research, options?: { silent?: boolean }) => void
  viewResearch: () => Promise<void>
  scrapResearch: () => Promise<void>
  unscrapResearch: () => Promise<boolean>
  /** For the screen that closes. Nothing happens when another one has opened by then. */
  clearStates: (screenKey?: string) => void
}

/** For answers that belong to the open project: `const isStillOpen = rememberOpening()`, wait, ask it. */
export const rememberOpening = () => {
  // Compared as an object, not by id: opening the same project anew makes another object, so
  // answers to the earlier opening no longer count. With nothing open before and after, both sides
  // are undefined and the check passes.
  const { opening } = useResearchDetailScreenStore.getState()
  return () => useResearchDetailScreenStore.getState().opening === opening
}

/**
 * The certificate is asked for only once the login check has passed, so the two never both speak
 * up.
 */
const passesLoginAndCertificate = () => {
  const { checkLoginAndShowModal, checkCertificateAndShowModal } = useAppStore.getState()
  return (
    checkLoginAndShowModal('RESEARCH_PARTICIPATE') && checkCertificateAndShowModal('RESEARCH_PARTICIPATE')
  )
}

const isWelcomeProject = ({ _id }: Research) => {
  const { WELCOME_RESEARCH_IDS, SPECIAL_WELCOME_RESEARCH_ID } = useDynamicResearchConstant.getState()
  return _id === SPECIAL_WELCOME_RESEARCH_ID || WELCOME_RESEARCH_IDS.includes(_id)
}

/**
 * An unpaid project whose bill and project are both confirmed gives BEFORE_PAID; once paid it
 * gives ACHIEVE_GOAL if the goal is reached, otherwise nothing. When either confirmation is
 * lacking, only a project on inspection greets its author.
 */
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

/** The last thing that stands between this viewer and taking part. The app-wide modal may say it instead. */
const getViewerGreeting = (research: Research): ResearchDetailModalType | undefined => {
  // Returns end the search at once, while the later assignments overwrite each other, so the last
  // one that applies wins.
  const { advancedConditions: conditions, useGenderScreening, useAgeScreening } = research
  let greeting: ResearchDetailModalType | undefined
  // undefined here means that this screen stays quiet, not that the viewer may take part.
  if ((useGenderScreening || useAgeScreening) && !passesLoginAndCertificate()) return undefined

  const isWelcome = isWelcomeProject(research)
  // A welcome project skips the advanced conditions.
  if (!isWelcome && conditions) {
    if (!passesLoginAndCertificate()) return undefined
    const { getRequiredWelcomeProjectOrder, doesUserHaveToAnswerAdvancedPropertyQuestions } =
      useAdvancedPropertyStore.getState()
    // Compared with undefined, so an order of 0 counts too. Returning here puts the welcome
    // project ahead even of UNAVAILABLE.
    if (getRequiredWelcomeProjectOrder({ conditions }) !== undefined) return 'WELCOME_PROJECT'
    if (doesUserMetBasicConditions(research) && doesUserHaveToAnswerAdvancedPropertyQuestions({ conditions }))
      greeting = 'ASK_PROPERTY'
  }
  // From here the order is the priority. For a project without conditions or screening, a visitor
  // who is not logged in starts with INDUCE_LOGIN; a ZERO_REWARD project turns that into
  // ZERO_REWARD_CAUTION, and if it is also unpaid the result is UNAVAILABLE.
  if (!useUserStore.getState().isLoggedIn()) greeting = isWelcome ? 'INDUCE_LOGIN_WELCOME' : 'INDUCE_LOGIN'
  if (research.uploadMethod === 'ZERO_REWARD') greeting = 'ZERO_REWARD_CAUTION'
  if (!research.paid || !research.confirmed) greeting = 'UNAVAILABLE'
  return greeting
}

export const useResearchDetailScreenStore = create<ResearchDetailScreenStore>()((set, get) => {
  // Leaves opening to its callers: setScreenInfo sets a new one right after, clearStates drops it
  // right before.
  const resetOpening = () => {
    set({
      screenAccessed: false,
      sharerId: undefined,
      inProgress: false,
      loading: false,
      researchDetail: BlankResearch,
      researchDetailModalVisible: false,
    })
    useResearchDetailAuthorStore.getState().clearResearchAuthorStates()
    useResearchDetailCommentStore.getState().clearResearchDetailCommentStates()
    useResearchDetailReportStore.getState().clearResearchReportStates()
  }

  /** Loads for the open project only mark that one as loading. */
  const load = async (researchId: string) => {
    const isStillOpen = rememberOpening()
    set({ loading: true })
    const research = await axiosGetResearchById(researchId)
    if (isStillOpen()) set({ loading: false })
    // The check goes back along with the answer because it must date from before the request; one
    // made after the wait would remember whatever is open by then.
    return { research, isStillOpen }
  }

  return {
    researchDetail: BlankResearch,
    researchRecentBillConfirmed: false,
    loading: false,
    inProgress: false,
    screenAccessed: false,
    researchDetailModalVisible: false,
    flatListRef: { current: null },

    setResearchDetail: researchDetail => set({ researchDetail }),
    replaceResearchDetail: research => {
      // The opening comes first because the project itself may not be here yet: just after a reset
      // for 'b' the blank one is shown, and 'b' must still get in while a late 'a' stays out.
      // Without an opening, the id of the project shown decides.
      if (research._id === (get().opening?.researchId ?? get().researchDetail._id))
        set({ researchDetail: research })
    },
    setResearchRecentBillConfirmed: researchRecentBillConfirmed => set({ researchRecentBillConfirmed }),
    setSharerId: sharerId => set({ sharerId }),
    setResearchDetailModalVisible: researchDetailModalVisible => set({ researchDetailModalVisible }),
    // Type and visibility change in one set, so the modal never appears with the type of the one
    // before. changeResearchDetailModalType leaves the visibility as it is.
    showResearchDetailModal: researchDetailModalType =>
      set({ researchDetailModalType, researchDetailModalVisible: true }),
    changeResearchDetailModalType: researchDetailModalType => set({ researchDetailModalType }),

    setScreenInfo: async ({ research, researchId, silent, sharerId, scrollToBottom }, screenKey) => {
      const id = research?._id ?? researchId
      if (!id) return
      const { opening } = get()
      // Coming back to the same screen and project keeps the opening, so what was loaded stays and
      // no greeting is repeated. The same project on a screen with another key counts as a new
      // opening.
      if (opening?.researchId !== id || opening.screenKey !== screenKey) {
        resetOpening()
        set({ opening: { researchId: id, screenKey } })
      }
      // Must follow the reset, which would blank it again.
      if (research) set({ researchDetail: research })
      // Must follow the new opening above, or the check would remember the one just replaced.
      const isStillOpen = rememberOpening()
      // screenAccessed is read before anything is awaited: false on the first focus, so a greeting
      // may appear, and true on the next, so the load is silent.
      await Promise.all([
        get().updateResearchDetail(id, { silent: silent || get().screenAccessed }),
        useResearchDetailCommentStore.getState().getResearchDetailComments(id, { scrollToBottom }),
        useUserStore.getState().refreshAdvancedProperties(),
      ])
      // Set only when all three are done, so a focus regained in the meantime still counts as the
      // first.
      if (isStillOpen()) set({ sharerId, screenAccessed: true })
    },

    updateResearchDetail: async (researchId, { silent } = {}) => {
      const { research, isStillOpen } = await load(researchId)
      if (!research) return
      const { spreadDeletedResearch, spreadResearchUpdated } = useResearchStore.getState()
      // The server may answer with the word alone or with a project marked deleted or blocked. The
      // lists lose it in each case, even after the viewer has left; the modal needs the screen to
      // be still open.
      if (research === 'DELETED' || research.deleted || research.blocked) {
        if (isStillOpen()) get().showResearchDetailModal('ALREADY_DELETED')
        return spreadDeletedResearch(researchId)
      }
      // Comes before the silent check, since a silent load must refresh the lists too.
      spreadResearchUpdated(research)
      if (silent || !isStillOpen()) return

      let greeting: ResearchDetailModalType | undefined
      if (isAuthor(useUserStore.getState().user._id, research.authorId)) {
        // A second wait, so the opening has to be asked about again after it.
        const reply = await axiosGetResearchBill({ researchId })
        if (!isStillOpen()) return
        // A failed request or a missing bill counts as not confirmed.
        const isBillConfirmed = reply?.bill?.confirmed === true
        set({ researchRecentBillConfirmed: isBillConfirmed })
        greeting = getAuthorGreeting(research, isBillConfirmed)
      } else greeting = getViewerGreeting(research)
      if (greeting) get().showResearchDetailModal(greeting)
    },

    // Without an argument it takes the project shown at the moment of the call. 'DELETED' carries
    // no project, so there is nothing to spread and no modal opens.
    silentlyUpdateResearchDetail: async (researchId = get().researchDetail._id) => {
      const { research } = await load(researchId)
      if (research && research !== 'DELETED') useResearchStore.getState().spreadResearchUpdated(research)
    },

    // Judges the project it is given without loading anything. Each call to show replaces the one
    // before, so an author's project that is both unpaid and unconfirmed ends on BEFORE_CONFIRM.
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
      // Comes last, so it replaces ASK_PROPERTY when both apply.
      if (!research.paid || !research.confirmed) showResearchDetailModal('UNAVAILABLE')
    },

    viewResearch: async () => {
      const researchId = get().researchDetail._id
      const { researchViews, appendResearchView } = useResearchStore.getState()
      // Only members leave a view, and one per project: nothing is sent when researchViews already
      // holds it.
      if (!researchId || !useUserStore.getState().isLoggedIn()) return
      if (researchViews.some(view => view.researchId === researchId)) return
      const isSameMember = rememberMember()
      const view = await axiosViewResearch(researchId)
      if (view && isSameMember()) appendResearchView(view)
    },

    scrapResearch: async () => {
      // The login check comes first, so it can show its modal even while another request runs.
      if (!useAppStore.getState().checkLoginAndShowModal('RESEARCH_SCRAP') || get().inProgress) return
      const isStillOpen = rememberOpening()
      const isSameMember = rememberMember()
      set({ inProgress: true })
      const reply = await axiosScrapResearch(get().researchDetail._id)
      // Two separate questions: a member who has moved on to another project still gets the scrap
      // in the lists, but the flag of the new opening is left alone.
      if (reply && isSameMember()) {
        const { updatedResearch: research, newResearchScrap } = reply
        useResearchStore.getState().spreadResearchScrapped({ research, newResearchScrap })
      }
      if (isStillOpen()) set({ inProgress: false })
    },

    unscrapResearch: async () => {
      if (get().inProgress) return false
      const isStillOpen = rememberOpening()
      const isSameMember = rememberMember()
      set({ inProgress: true })
      const reply = await axiosUnscrapResearch(get().researchDetail._id)
      if (reply && isSameMember()) useResearchStore.getState().spreadResearchUnscrapped(reply.updatedResearch)
      if (isStillOpen()) set({ inProgress: false })
      // Tells whether the server took the scrap back, even if the lists were left alone because
      // the member changed. While another request runs the result is false.
      return Boolean(reply)
    },

    clearStates: screenKey => {
      // If screen B opened before A finished closing, A's key no longer matches and B's project
      // stays. A call without a key clears whatever is open.
      if (screenKey && screenKey !== get().opening?.screenKey) return
      // From here on, checks remembered during the closed opening say no.
      set({ opening: undefined })
      resetOpening()
    },
  }
})
