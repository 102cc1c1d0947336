/*
 * Carries a project through its editing form, from the bill that fills it to the saved change that
 * empties it. Starting loads the bill, settles how much may be edited and writes project, bill,
 * steps and input in one go. Each later input is merged into the form and, where the price depends
 * on it, sent off for a new bill. Saving works from that same input, hands the updated project to
 * the research store and then resets the form. Replies can arrive late or out of order, so two
 * counters let only the newest start and the newest price write their result.
 */
import {
  axiosEditResearch,
  axiosEditResearchToZeroReward,
  axiosGetResearchBill,
  axiosIssueResearchBill,
} from '@/Api/researches'
import { newestOnly } from '@/Helper/newestOnly'
import { showBlackToast } from '@/Helper/toast'
import {
  BlankResearch,
  BlankResearchBill,
  getCouponRate,
  type Research,
  type ResearchBill,
} from '@/Model/research'
import { createGlobalStore, whenMemberLeaves } from '@/Store/globalStore'
import { useResearchStore } from './researchStore'
import {
  changesPrice,
  getBillRequest,
  getEditDefaults,
  type ResearchUploadInput,
  toDeadline,
  toRegistration,
} from './researchUploadInput'

type ResearchEditStep = 'UPLOAD_METHOD' | 'BASIC_INFO' | 'DETAIL_INFO'

/** The whole record of the project, with the form's fields in place of its own. */
export type ResearchEditInput = Omit<Partial<Research>, keyof ResearchUploadInput> & ResearchUploadInput

interface ResearchEditScreenStore {
  /** A confirmed project may change its description alone. */
  editScope: 'FULL' | 'CONTENT'
  /**
   * Stays after `clearStates`; the next start replaces it, and a leaving member resets it to the
   * blank project.
   */
  editingResearch: Research
  /** What was paid before is being extended, for which no coupon counts. */
  isExtension: boolean
  /**
   * True from the press that saves until the form is cleared or the save gets no reply. Meanwhile
   * `editResearch` gives null.
   */
  inProgress: boolean
  allResearchEditSteps: ResearchEditStep[]
  researchEditStep: ResearchEditStep
  researchEditModalVisible: boolean
  researchEditModalType?: 'BLOCK_EXIT'
  /** The platform's price for the newest input. */
  bill: ResearchBill
  researchEditInput: ResearchEditInput
  linkValid: boolean
  collectPersonalInfo: boolean

  /** Fills the form from the project and its bill. Without a bill it stays as it was. */
  handleResearchEditStart: (research: Research) => Promise<void>
  extractResearchInput: (sources: { research: Research; bill: ResearchBill }) => ResearchEditInput
  /** False leaves the press to others. */
  handleBackButton: () => boolean
  setResearchEditStep: (step: ResearchEditStep) => void
  goNextStep: () => void
  goPrevStep: () => void
  setStepToDetailInfo: () => void
  setResearchUploadModalVisible: (visible: boolean) => void
  showResearchEditModal: (type: 'BLOCK_EXIT') => void
  getResearchBill: (input: ResearchEditInput) => Promise<void>
  /** Merges the part, and asks for the new price when it names a field on which that depends. */
  setResearchEditInput: (part: Partial<ResearchEditInput>) => void
  setCollectPersonalInfo: (collect: boolean) => void
  /** Gives null when nothing was changed. */
  editResearch: () => Promise<{ updatedResearch: Research } | null>
  clearStates: () => void
}

const steps = {
  FULL: ['UPLOAD_METHOD', 'BASIC_INFO', 'DETAIL_INFO'],
  CONTENT: ['BASIC_INFO'],
} satisfies Record<string, ResearchEditStep[]>

/**
 * Each call turns the checks handed out before it stale. Calling one and ignoring its result
 * therefore cancels whatever is still awaited.
 */
const askForStart = newestOnly()
const askForBill = newestOnly()

/**
 * A function, so that `getEditDefaults` runs anew at each reset. `editScope` and `editingResearch`
 * are left out, and a reset doesn't touch them.
 */
const getBlankForm = () => ({
  isExtension: false,
  inProgress: false,
  allResearchEditSteps: steps.FULL,
  researchEditStep: steps.FULL[0],
  researchEditModalVisible: false,
  researchEditModalType: undefined,
  bill: BlankResearchBill,
  researchEditInput: getEditDefaults(),
  linkValid: false,
  collectPersonalInfo: false,
})

export const useResearchEditScreenStore = createGlobalStore<ResearchEditScreenStore>((set, get) => ({
  ...getBlankForm(),
  editScope: 'FULL',
  editingResearch: BlankResearch,

  handleResearchEditStart: async research => {
    // Taken before the request leaves. A later start, or `clearStates` during the wait, makes it
    // stale, so a late bill can't refill the form.
    const isNewest = askForStart()
    const reply = await axiosGetResearchBill({ researchId: research._id, confirmed: false })
    if (!reply?.bill || !isNewest()) return
    // Prices asked for in between belong to the form before this one.
    askForBill()
    const editScope = research.confirmed ? 'CONTENT' : 'FULL'
    // Scope, steps and current step have to change together, since moving between pages looks the
    // current step up in the list. A confirmed project gets BASIC_INFO as its single page, any
    // other begins at UPLOAD_METHOD.
    set({
      editingResearch: research,
      isExtension: reply.bill.type === 'EXTEND',
      editScope,
      allResearchEditSteps: steps[editScope],
      researchEditStep: steps[editScope][0],
      researchEditInput: get().extractResearchInput({ research, bill: reply.bill }),
      bill: reply.bill,
      linkValid: true,
      collectPersonalInfo: Boolean(
        research.personalInfoProcessorEmail || research.personalInfoProcessorPhoneNumber,
      ),
    })
  },

  // The project is spread first, so what the bill says about method, goal, deadline and time wins
  // over the project's own fields. The other fallbacks fill in for null or undefined alone: an
  // empty list or a stored `false` stays.
  extractResearchInput: ({ research, bill }) => ({
    ...research,
    uploadMethod: bill.uploadMethod,
    goalParticipants: bill.goalParticipants ?? 0,
    deadline: toDeadline(bill.deadline),
    credit: bill.uploadMethod === 'MANUAL_REWARD' ? (bill.userReceivingCredit ?? 200) : 200,
    estimatedTime: bill.estimatedTime,
    validLink: research.link,
    usePersonalInfoPurposeForElsePurpose: research.usePersonalInfoPurposeForElsePurpose ?? false,
    personalInfoProcessorContact: research.personalInfoProcessorContact ?? '',
    personalInfoProcessorUsagePeriod: research.personalInfoProcessorUsagePeriod ?? '',
    personalInfoProcessorCollectItems: research.personalInfoProcessorCollectItems ?? '',
    personalInfoProcessorCollectPurpose: research.personalInfoProcessorCollectPurpose ?? '',
    useAdvancedTargeting: research.useAdvancedTargeting ?? false,
    advancedTarget: research.advancedTarget ?? '',
    targetGenders: research.targetGenders ?? [],
    targetAgeGroups: research.targetAgeGroups ?? [],
    targetMinAge: research.targetMinAge ?? 25,
    targetMaxAge: research.targetMaxAge ?? 50,
    subEmail: research.subEmail ?? '',
  }),

  handleBackButton: () => {
    const { editScope, researchEditStep, allResearchEditSteps, goPrevStep } = get()
    // Asking for the first page here keeps `goPrevStep` from opening its exit dialog. On
    // DETAIL_INFO the press is used up and leads to BASIC_INFO.
    if (editScope === 'CONTENT' || researchEditStep === allResearchEditSteps[0]) return false
    goPrevStep()
    return true
  },

  setResearchEditStep: researchEditStep => set({ researchEditStep }),
  goNextStep: () => {
    const { allResearchEditSteps, researchEditStep } = get()
    // On the last page the index runs past the end, as 2 + 1 = 3 of three steps, and the form
    // stays where it is.
    const next = allResearchEditSteps[allResearchEditSteps.indexOf(researchEditStep) + 1]
    if (next) set({ researchEditStep: next })
  },
  goPrevStep: () => {
    const { allResearchEditSteps, researchEditStep, showResearchEditModal } = get()
    // On the first page this reads index -1, which is undefined in an array, and so the exit
    // dialog opens.
    const previous = allResearchEditSteps[allResearchEditSteps.indexOf(researchEditStep) - 1]
    if (previous) set({ researchEditStep: previous })
    else showResearchEditModal('BLOCK_EXIT')
  },
  setStepToDetailInfo: () => set({ researchEditStep: 'DETAIL_INFO' }),
  setResearchUploadModalVisible: researchEditModalVisible => set({ researchEditModalVisible }),
  showResearchEditModal: researchEditModalType =>
    set({ researchEditModalType, researchEditModalVisible: true }),

  getResearchBill: async input => {
    // The check is taken before the wait, so of several quick changes only the last may set the
    // bill. A request that fails keeps the price shown so far.
    const isNewest = askForBill()
    const { editingResearch, isExtension } = get()
    const rate = isExtension ? undefined : getCouponRate(editingResearch.appliedCoupon, input)
    const reply = await axiosIssueResearchBill(getBillRequest(input, rate))
    if (reply?.bill && isNewest()) set({ bill: reply.bill })
  },

  setResearchEditInput: part => {
    // The merged input goes to the bill request directly, as the state receives it only further
    // down. With the CONTENT scope no price is asked for.
    const researchEditInput = { ...get().researchEditInput, ...part }
    if (get().editScope === 'FULL' && changesPrice(part, { edited: true }))
      get().getResearchBill(researchEditInput)
    set({ researchEditInput })
  },

  setCollectPersonalInfo: collectPersonalInfo => set({ collectPersonalInfo }),

  editResearch: async () => {
    // Nothing is awaited between this test and the flag, so two quick presses can't both get
    // through.
    if (get().inProgress) return null
    set({ inProgress: true })
    const { editScope, editingResearch, researchEditInput: input } = get()
    const researchId = editingResearch._id
    const edit = { researchId, ...toRegistration(input) }
    // Outside ZERO_REWARD the scope decides what is sent: the whole registration for FULL, the id
    // and the content for CONTENT.
    const reply = await (input.uploadMethod === 'ZERO_REWARD'
      ? axiosEditResearchToZeroReward(edit)
      : axiosEditResearch(editScope === 'FULL' ? edit : { researchId, content: input.content }))
    // The input is kept, and with the flag released the member can send it again.
    if (!reply) {
      set({ inProgress: false })
      return null
    }
    await useResearchStore.getState().spreadResearchEdited(reply.updatedResearch)
    // Only now the form may be sent again: it is another one.
    get().clearStates()
    showBlackToast({ text1: '프로젝트가 수정되었습니다.' })
    return reply
  },

  clearStates: () => {
    // Both counters move on before the form is emptied, so a bill still on its way can't write
    // into the blank form.
    askForStart()
    askForBill()
    set(getBlankForm())
  },
}))

// The project goes too, so the next member doesn't find the one opened before.
whenMemberLeaves(() => {
  useResearchEditScreenStore.getState().clearStates()
  useResearchEditScreenStore.setState({ editingResearch: BlankResearch })
})
