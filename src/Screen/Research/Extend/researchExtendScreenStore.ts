import {
  axiosFindPaidResearchBill,
  axiosGetExtendingResearchBill,
  axiosGetResearchBill,
  type ResearchExtension,
} from '@/Api/researches'
import { now } from '@/Helper/clock'
import { newestOnly } from '@/Helper/newestOnly'
import { showBlackToast } from '@/Helper/toast'
import type { UploadMethod } from '@/Model/enumerations'
import {
  type AfterPaymentAction,
  BlankResearch,
  BlankResearchBill,
  type Research,
  type ResearchBill,
} from '@/Model/research'
import { createGlobalStore, whenMemberLeaves } from '@/Store/globalStore'
import { useBenefitStore } from '@/Store/Member/benefitStore'
import { concludePayment, refreshProjectAndBalance } from '@/Store/Research/researchPayment'
import { useResearchStore } from '@/Store/Research/researchStore'
import { inSevenDays } from '@/Store/Research/researchUploadInput'

type ResearchExtendStep = 'UPLOAD_METHOD' | 'EXTEND_INFO' | 'CONFIRM'
export const allResearchExtendSteps: ResearchExtendStep[] = ['UPLOAD_METHOD', 'EXTEND_INFO', 'CONFIRM']

interface ResearchExtendInput {
  /** On top of what was ordered before. */
  additionalGoalParticipants: number
  deadline: Date
  /** What a participant receives. */
  credit: number
  /** Absent until the author chooses one. */
  uploadMethod?: UploadMethod
}

/** Without a paid bill only the project's own method is known. */
type LastPaidBill = Partial<ResearchBill> & Pick<ResearchBill, 'uploadMethod'>

interface ResearchExtendScreenStore {
  extendingResearch: Research
  lastPaidBill: LastPaidBill
  onSucceedPaymentProps: AfterPaymentAction
  /** An extension is being ordered, or the wizard still asks what was paid last: until then nothing can be ordered. */
  inProgress: boolean
  allResearchExtendSteps: ResearchExtendStep[]
  researchExtendStep: ResearchExtendStep
  researchExtendModalVisible: boolean
  researchExtendModalType?: 'BLOCK_EXIT'
  /** The platform's price for the newest input. */
  bill: ResearchBill
  /** What that price is for: an older input while the newest has no answer. */
  pricedInput?: ResearchExtendInput
  researchExtendInput: ResearchExtendInput

  /** Fills the wizard from what was paid last. False: it can't go on. */
  handleResearchExtendStart: (opening: {
    research: Research
    onSucceedPaymentProps: AfterPaymentAction
  }) => Promise<boolean>
  /** Merges the part, and asks for the new price when it names a field on which that depends. */
  setResearchUploadInput: (part: Partial<ResearchExtendInput>) => void
  getResearchBill: (input: ResearchExtendInput) => Promise<void>
  goNextStep: () => void
  goPrevStep: () => void
  setResearchExtendStep: (step: ResearchExtendStep) => void
  showResearchExtendModal: (type: 'BLOCK_EXIT') => void
  setResearchUploadModalVisible: (visible: boolean) => void
  /** False leaves the press to others. */
  handleBackButton: () => boolean
  /** Asks for an inspection, since the method is another one than was paid last. */
  extendWithOtherMethod: () => Promise<Ordered>
  /** Issues the bill, which is to be paid next. */
  issueResearchBill: () => Promise<Ordered>
  clearStates: () => void
}

/** "PAID": the author has paid for an extension meanwhile, and hears of it instead. */
type Ordered = boolean | 'PAID'

/** The ways in which a project can be extended. */
export const getExtendMethods = ({ dataCollectionType }: Research): UploadMethod[] =>
  dataCollectionType === 'DATA_SURVEY' ? ['PAYMENT', 'MANUAL_REWARD', 'PAYMENT_PUBLISH'] : ['PAYMENT_PUBLISH']

/** No extension ends before the time that is paid. Who closes a project gives that up, and nobody pays for a free one. */
const notBeforePaidEnd = (time: Date, { closed, uploadMethod, deadline = '' }: Research) => {
  const paidEnd = closed || uploadMethod === 'ZERO_REWARD' ? 0 : Date.parse(deadline) || 0
  return new Date(Math.max(time.getTime(), paidEnd))
}

export const getEarliestDeadline = (research: Research) => notBeforePaidEnd(now(), research)

/** On these the price depends. Naming one in a change counts, whether or not its value is another. */
const pricedFields = ['uploadMethod', 'additionalGoalParticipants', 'deadline', 'credit']

const defaultCredit = 200

const askForStart = newestOnly()
const askForBill = newestOnly()

const getBlankWizard = () => ({
  extendingResearch: BlankResearch,
  inProgress: false,
  researchExtendStep: allResearchExtendSteps[0],
  researchExtendModalVisible: false,
  researchExtendModalType: undefined,
  bill: BlankResearchBill,
  pricedInput: undefined,
  researchExtendInput: { additionalGoalParticipants: 0, deadline: inSevenDays(), credit: defaultCredit },
})

export const useResearchExtendScreenStore = createGlobalStore<ResearchExtendScreenStore>((set, get) => {
  const toExtension = (input: ResearchExtendInput, uploadMethod: UploadMethod): ResearchExtension => ({
    researchId: get().extendingResearch._id,
    previousResearch: get().extendingResearch,
    uploadMethod,
    credit: input.credit,
    deadline: input.deadline.toISOString(),
    goalParticipants: input.additionalGoalParticipants,
  })
  const { getState: getBenefits } = useBenefitStore

  /**
   * Runs one order at a time, and none that would buy a second extension: the author may have left the payment of the
   * first one before it was told as made.
   */
  const order = async (run: (extension: ResearchExtension) => Promise<boolean>): Promise<Ordered> => {
    const { inProgress, extendingResearch, researchExtendInput: input, lastPaidBill } = get()
    if (inProgress || !input.uploadMethod) return false
    const extension = toExtension(input, input.uploadMethod)
    set({ inProgress: true })
    const paid = await axiosFindPaidResearchBill(extendingResearch._id)
    let ordered: Ordered = false
    if (paid === 'NO_ANSWER')
      showBlackToast({ text1: '결제 상태를 확인하지 못했습니다.\n잠시 후 다시 시도해 주세요.' })
    else if (paid?._id === lastPaidBill._id) ordered = await run(extension)
    else {
      concludePayment(extendingResearch._id)
      ordered = 'PAID'
    }
    // The wizard may be another project's by now.
    if (get().extendingResearch === extendingResearch) set({ inProgress: false })
    return ordered
  }

  return {
    ...getBlankWizard(),
    lastPaidBill: BlankResearchBill,
    onSucceedPaymentProps: { pop: 2, navigateAction: 'GO_BACK' },
    allResearchExtendSteps,

    handleResearchExtendStart: async ({ research, onSucceedPaymentProps }) => {
      const isNewest = askForStart()
      set({ ...getBlankWizard(), inProgress: true, extendingResearch: research, onSucceedPaymentProps })
      const reply = await axiosGetResearchBill({ researchId: research._id, paid: true, confirmed: true })
      if (!isNewest()) return true
      if (!reply) return false
      const lastPaidBill = reply.bill ?? { uploadMethod: research.uploadMethod ?? 'PAYMENT_PUBLISH' }
      const { uploadMethod } = lastPaidBill
      get().setResearchUploadInput({
        uploadMethod: getExtendMethods(research).includes(uploadMethod) ? uploadMethod : undefined,
        credit: (reply.bill?.userReceivingCredit ?? research.credit) || defaultCredit,
        deadline: notBeforePaidEnd(inSevenDays(), research),
      })
      set({ lastPaidBill, inProgress: false })
      return true
    },

    setResearchUploadInput: part => {
      const researchExtendInput = { ...get().researchExtendInput, ...part }
      if (pricedFields.some(field => field in part)) get().getResearchBill(researchExtendInput)
      set({ researchExtendInput })
    },

    getResearchBill: async input => {
      const isNewest = askForBill()
      const reply = await axiosGetExtendingResearchBill({
        ...toExtension(input, input.uploadMethod ?? 'PAYMENT_PUBLISH'),
        create: false,
        benefits: getBenefits().benefits,
      })
      if (reply?.bill && isNewest()) set({ bill: reply.bill, pricedInput: input })
    },

    goNextStep: () => {
      const next = allResearchExtendSteps[allResearchExtendSteps.indexOf(get().researchExtendStep) + 1]
      if (next) set({ researchExtendStep: next })
      const { pricedInput, researchExtendInput, getResearchBill } = get()
      // Nobody is to confirm the price of other conditions.
      if (next === 'CONFIRM' && pricedInput !== researchExtendInput) getResearchBill(researchExtendInput)
    },
    goPrevStep: () => {
      const previous = allResearchExtendSteps[allResearchExtendSteps.indexOf(get().researchExtendStep) - 1]
      if (previous) set({ researchExtendStep: previous })
      else get().showResearchExtendModal('BLOCK_EXIT')
    },
    setResearchExtendStep: researchExtendStep => set({ researchExtendStep }),
    showResearchExtendModal: researchExtendModalType =>
      set({ researchExtendModalType, researchExtendModalVisible: true }),
    setResearchUploadModalVisible: researchExtendModalVisible => set({ researchExtendModalVisible }),
    handleBackButton: () => {
      if (get().researchExtendStep === allResearchExtendSteps[0]) return false
      get().goPrevStep()
      return true
    },

    extendWithOtherMethod: () =>
      order(async extension => {
        if (!(await useResearchStore.getState().extendResearchWithOtherMethod(extension))) return false
        showBlackToast({ text1: '프로젝트 재등록 검수가 요청되었습니다.' })
        // The lists that everybody sees would go on offering what is under inspection now.
        refreshProjectAndBalance(extension.researchId)
        return true
      }),

    issueResearchBill: () =>
      order(async extension => {
        const request = { ...extension, create: true, benefits: getBenefits().benefits }
        return Boolean(await axiosGetExtendingResearchBill(request))
      }),

    clearStates: () => {
      askForStart()
      askForBill()
      set(getBlankWizard())
    },
  }
})

whenMemberLeaves(() => useResearchExtendScreenStore.getState().clearStates())
