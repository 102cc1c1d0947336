import { createStore } from 'zustand'
import {
  axiosExitResearchTrial,
  axiosGetResearchById,
  axiosResearchParticipateTimeExceed,
  axiosUpdateResearchTrial,
  axiosUpdateResearchTrialEngagedAt,
} from '@/Api/researches'
import type { WebViewHandle, WebViewLoad, WebViewMessage } from '@/Device/contract'
import { now } from '@/Helper/clock'
import { showBlackToast } from '@/Helper/toast'
import { PROJECT_LOGS } from '@/Model/logs/project'
import { BlankResearch, type Research, type ResearchParticipationResult } from '@/Model/research'
import type { AppNavigation } from '@/Navigation/navigation'
import type { StackRoutes } from '@/Navigation/routes'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useUserStore } from '@/Store/Member/userStore'
import { useResearchStore } from '@/Store/Research/researchStore'
import { getPageScript } from './pageScript'
import { createTimers, type Later } from './timers'

export type ResearchParticipateModalType =
  | ResearchParticipationResult
  | 'LOADING'
  | 'BLOCK_EXIT'
  | 'RESPONSE_UPDATED'
  | 'EXTEND_PARTICIPATE_TIME'
  | 'EXCEED_MAX_TIME'
  | 'SUBMITTING'

export interface Participation {
  modalVisible: boolean
  modalType?: ResearchParticipateModalType
  /** The form's address. Without one there is no page yet. */
  researchLink?: string
  /** The project itself didn't arrive. */
  failed: boolean
  participatingResearch: Research
  webViewRef: { current: WebViewHandle | null }

  setModalVisible: (visible: boolean) => void
  showModal: (type: ResearchParticipateModalType) => void
  setParticipatingResearchInfo: () => Promise<void>
  getInjectedJS: () => string
  onWebViewLoadEnd: (load: WebViewLoad) => void
  onWebViewMessage: (message: Pick<WebViewMessage, 'text'>) => void
  /** "연장하기" */
  extendResearchParticipate: () => void
  /** Whether there is a form whose answers would be lost. */
  isAnswering: () => boolean
  /** The popup that offers more time counts down by itself. */
  cancelExceedTimer: () => void
  handleExceedTimeLimit: () => Promise<void>
  /** The way back: after it nothing but a submission counts. */
  leave: () => void
  /** The screen has closed: nothing shows or moves any more, but a submission on its way still counts. */
  close: () => void
}

interface Opening {
  params: StackRoutes['ResearchParticipateScreen']
  navigation: Pick<AppNavigation, 'goBack' | 'replace'>
  /** Runs something later; a test has hands of its own. */
  later?: Later
}

/** The page's own last steps after it has loaded. */
const SETTLING_TIME = 1000
/** How long the offer of more time stays open. */
const GRACE_TIME = 10_000

/** Follows somebody through an outside form: when they began, whether they are still there, and when they sent it. */
export const createParticipation = ({ params, navigation, later }: Opening) =>
  createStore<Participation>()((set, get) => {
    const researchId = params.researchId ?? params.researchDetail?._id ?? ''
    const timers = createTimers<'START' | 'CHECK' | 'EXCEED' | 'EXIT'>(later)
    let startedAt = now().getTime()
    let lastEngagedAt = startedAt
    let firstLoadHandled = false
    let submitStarted = false
    /** The answers are in, or changed: nobody is asked whether they are still there. */
    let answered = false
    let exceeded = false
    /** The way back has begun: from here on only a submission counts. */
    let leaving = false
    let closed = false

    const hideModal = () => set({ modalVisible: false, modalType: undefined })
    const uncover = () => {
      if (get().modalType === 'LOADING') set({ modalVisible: false })
    }
    const leave = () => {
      leaving = true
      navigation.goBack()
    }

    const sendBack = (text1: string) => {
      showBlackToast({ text1 })
      leave()
    }

    const sendIds = (id: string) => {
      const { _id: userId } = useUserStore.getState().user
      // The form may stand anywhere: many services lead on to another address.
      get().webViewRef.current?.postMessage(`researchId_${id}&userId_${userId}`, '*')
    }

    const watchFor = (time: number) => {
      timers.set('CHECK', time, checkUserEngaged)
      timers.set('EXCEED', time + GRACE_TIME, () => get().handleExceedTimeLimit())
    }

    const checkUserEngaged = () => {
      const { maxLeaveTime } = get().participatingResearch
      if (!maxLeaveTime) return
      const idle = now().getTime() - lastEngagedAt
      if (idle > maxLeaveTime) {
        get().showModal('EXTEND_PARTICIPATE_TIME')
        axiosUpdateResearchTrial({ researchId })
        return
      }
      watchFor(maxLeaveTime - idle)
      axiosUpdateResearchTrialEngagedAt({
        researchId,
        lastEngagedAt: new Date(lastEngagedAt).toISOString(),
      })
    }

    const startClock = () => {
      uncover()
      startedAt = now().getTime()
      lastEngagedAt = startedAt
      const { maxLeaveTime } = get().participatingResearch
      if (maxLeaveTime) watchFor(maxLeaveTime)
    }

    const showResult = (result: ResearchParticipationResult) => {
      const { WELCOME_PROJECT_INFOS } = useDynamicResearchConstant.getState()
      const isWelcomeProject = WELCOME_PROJECT_INFOS.some(info => info.researchId === researchId)
      if (isWelcomeProject && result === 'SUCCESS' && !params.blockSkipToDailyRoutine)
        return navigation.replace('ResearchCompleteWelcomeProjectScreen')

      const { completeToast } = get().participatingResearch.participateOptions ?? {}
      if (result !== 'SUCCESS' || !completeToast) return get().showModal(result)

      hideModal()
      showBlackToast({ text1: completeToast.text, visibilityTime: completeToast.duration })
      if (completeToast.autoExitTimeout) timers.set('EXIT', completeToast.autoExitTimeout, leave)
    }

    const submit = async () => {
      if (submitStarted) return
      submitStarted = true
      answered = true
      timers.cancelAll()
      if (!leaving) get().showModal('SUBMITTING')
      const consumedTime = now().getTime() - startedAt
      const { participatingResearch } = get()
      const result = await useResearchStore
        .getState()
        .participateResearch(participatingResearch, consumedTime)
      if (!leaving && !closed) showResult(result)
    }

    const messages: Record<string, () => void> = {
      formClosed: () => {
        useResearchStore.getState().reportResearchClosed(get().participatingResearch._id)
        sendBack('프로젝트 작성자가 해당 폼을 마감하였습니다')
      },
      engaging: () => {
        lastEngagedAt = now().getTime()
      },
      requestInfo: () => sendIds(researchId),
      responseUpdated: () => {
        answered = true
        timers.cancelAll()
        get().showModal('RESPONSE_UPDATED')
      },
    }

    return {
      modalVisible: true,
      modalType: 'LOADING',
      failed: false,
      participatingResearch: BlankResearch,
      webViewRef: { current: null },

      setModalVisible: modalVisible => set({ modalVisible }),
      showModal: modalType => set({ modalType, modalVisible: true }),

      setParticipatingResearchInfo: async () => {
        set({ failed: false })
        const { researchDetail: known } = params
        const research = known?.link ? known : await axiosGetResearchById(researchId)
        if (!research || research === 'DELETED' || !research.link) {
          set({ failed: true })
          return uncover()
        }
        set({ researchLink: research.link, participatingResearch: research })
      },

      getInjectedJS: () => getPageScript(get().participatingResearch),

      isAnswering: () => Boolean(get().researchLink) && !answered && !exceeded,

      onWebViewLoadEnd: load => {
        // Nobody would learn that the answers were sent. The thanks after them may stand anywhere.
        if (load.good && load.sealed && !answered && !leaving)
          return sendBack('브라우저에서는 이 폼의 제출 여부를 확인할 수 없어요.\n휴대폰 앱에서 참여해 주세요')
        if (!load.good) uncover()
        // A form that never arrived can't be idled away: the clock waits for one that did.
        if (load.good && !firstLoadHandled) {
          firstLoadHandled = true
          if (!answered) timers.set('START', SETTLING_TIME, startClock)
        }
        if (useUserStore.getState().user._id) sendIds(get().participatingResearch._id)
      },

      onWebViewMessage: ({ text }) => {
        if (text === 'formSubmitted') submit()
        else if (!leaving && Object.hasOwn(messages, text)) messages[text]()
      },

      extendResearchParticipate: () => {
        const { maxLeaveTime } = get().participatingResearch
        if (!maxLeaveTime) return
        hideModal()
        watchFor(maxLeaveTime)
        axiosUpdateResearchTrialEngagedAt({ researchId, lastEngagedAt: now().toISOString() })
      },

      cancelExceedTimer: () => timers.cancel('EXCEED'),

      handleExceedTimeLimit: async () => {
        if (exceeded || submitStarted) return
        exceeded = true
        timers.cancelAll()
        makeFirebaseLogEvent(PROJECT_LOGS.participate.exceed)
        get().showModal('EXCEED_MAX_TIME')
        const reply = await axiosResearchParticipateTimeExceed({ researchId })
        // A submission that came meanwhile has taken its place.
        if (reply && !submitStarted)
          useResearchStore.getState().appendResearchParticipation(reply.newResearchParticipation)
      },

      leave,

      close: () => {
        closed = true
        timers.cancelAll()
        if (!submitStarted) axiosExitResearchTrial({ researchId })
      },
    }
  })
