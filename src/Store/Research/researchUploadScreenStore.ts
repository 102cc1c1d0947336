/*
 * Holds the form for registering a project, the step on show and the price for what was entered.
 * Edits are merged by `setResearchUploadInput`, which asks for a new bill when they touch the
 * price. `uploadResearch` then sends a new registration or a repeated one, passes the reply on to
 * `useResearchStore` and shows the last step. Three variables beside the store tell late answers
 * apart from current ones and an untouched form from a used one. `clearStates` renews them
 * together with the state, also when the member leaves.
 */
import {
  axiosEditResearch,
  axiosGetResearchCouponInfo,
  axiosIssueResearchBill,
  axiosUploadResearch,
} from '@/Api/researches'
import { newestOnly } from '@/Helper/newestOnly'
import { PROJECT_LOGS } from '@/Model/logs/project'
import {
  BlankResearch,
  BlankResearchBill,
  type Research,
  type ResearchBill,
  type ResearchCoupon,
} from '@/Model/research'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { createGlobalStore, whenMemberLeaves } from '@/Store/globalStore'
import { rememberMember } from '@/Store/Member/rememberMember'
import { useResearchStore } from './researchStore'
import {
  changesPrice,
  getBillRequest,
  getUploadDefaults,
  inSevenDays,
  type ResearchUploadInput,
  toDeadline,
  toRegistration,
} from './researchUploadInput'

/**
 * `COMPLETE` isn't part of `allResearchUploadSteps`, so `goNextStep` can't reach it;
 * `uploadResearch` sets it after a success.
 */
export type ResearchUploadStep = 'PAYMENT_METHOD' | 'BASIC_INFO' | 'DETAIL_INFO' | 'COMPLETE'
type ResearchUploadModalType = 'BLOCK_EXIT' | 'CONTINUE' | 'CONFIRM_UPLOAD_ZERO_REWARD'

/** An example of how rare the wanted participants are, and the factor that it puts on the shown price. */
export interface SampleMultiplier {
  content: string
  multiplier: number
}
/**
 * The factor 1 leaves the shown price as it is.
 */
export const noSampleMultiplier: SampleMultiplier = { content: '', multiplier: 1 }

/**
 * The two are told apart by which key is present.
 */
type UploadReply = { newResearch: Research } | { updatedResearch: Research }

interface ResearchUploadScreenStore {
  /** The project that is registered once more; empty for a new one. */
  reuploadingResearchId: string
  /**
   * True while a registration is under way; `uploadResearch` then gives null instead of sending
   * another.
   */
  inProgress: boolean
  allResearchUploadSteps: ResearchUploadStep[]
  researchUploadStep: ResearchUploadStep
  researchUploadModalVisible: boolean
  researchUploadModalType?: ResearchUploadModalType
  sampleMultiplier: SampleMultiplier
  /** The platform's price for the newest input. */
  bill: ResearchBill
  researchUploadInput: ResearchUploadInput
  collectPersonalInfo: boolean
  couponCode: string
  appliedCoupon?: ResearchCoupon
  uploadedResearch: Research

  setResearchUploadStep: (step: ResearchUploadStep) => void
  /** Prepares a free project to be registered again as a paid one. */
  setReuploadingResearch: (research: Research) => void
  handleResearchUploadStart: () => void
  /** Always takes the press. */
  handleBackButton: () => boolean
  goNextStep: () => void
  goPrevStep: () => void
  setStepToDetailInfo: () => void
  setResearchUploadModalVisible: (visible: boolean) => void
  showResearchUploadModal: (type: ResearchUploadModalType) => void
  setSampleMultiplier: (sample: SampleMultiplier) => void
  getResearchBill: (input: ResearchUploadInput) => Promise<void>
  /** Merges the part, and asks for the new price when it names a field on which that depends. */
  setResearchUploadInput: (part: Partial<ResearchUploadInput>) => void
  setCollectPersonalInfo: (collect: boolean) => void
  setCouponCode: (code: string) => void
  applyCoupon: () => Promise<void>
  unapplyCoupon: () => void
  /** Gives null when nothing was registered. */
  uploadResearch: (options: { showConfirmModal: boolean }) => Promise<UploadReply | null>
  uploadResearchWithoutImages: () => Promise<UploadReply | null>
  reuploadResearch: () => Promise<UploadReply | null>
  clearStates: () => void
}

const askForBill = newestOnly()
/** A form that is cleared meanwhile hears no more of what was sent from it. */
const beginForm = newestOnly()
/**
 * The check that belongs to the present form. An action copies it before its request:
 * `clearStates` puts a new one here, and the copy then answers false. Reading this variable only
 * after the request would ask the new form's check and let the old answer in.
 */
let isSameForm = beginForm()

/** As long as the form holds this very record, nobody has written anything. */
let blankInput = getUploadDefaults()

/**
 * A function, so that it picks up the present `blankInput`. The optional fields are named with
 * undefined because `set` merges: left out, an old coupon would survive the clearing.
 */
const getBlankForm = () => ({
  reuploadingResearchId: '',
  inProgress: false,
  researchUploadStep: 'PAYMENT_METHOD' as const,
  researchUploadModalVisible: false,
  researchUploadModalType: undefined,
  sampleMultiplier: noSampleMultiplier,
  bill: BlankResearchBill,
  researchUploadInput: blankInput,
  collectPersonalInfo: false,
  couponCode: '',
  appliedCoupon: undefined,
  uploadedResearch: BlankResearch,
})

export const useResearchUploadScreenStore = createGlobalStore<ResearchUploadScreenStore>((set, get) => ({
  ...getBlankForm(),
  allResearchUploadSteps: ['PAYMENT_METHOD', 'BASIC_INFO', 'DETAIL_INFO'],

  setResearchUploadStep: researchUploadStep => set({ researchUploadStep }),

  // The payment method is left open for the author to choose, and credit and goal start from fixed
  // values. A free project's deadline isn't taken over but set seven days ahead; another one's is
  // kept if it can be read as a date. The contact and the other processor fields start empty. The
  // input is set directly, so no bill is asked for here.
  setReuploadingResearch: research =>
    set({
      reuploadingResearchId: research._id,
      researchUploadInput: {
        uploadMethod: undefined,
        credit: 200,
        goalParticipants: 100,
        estimatedTime: research.estimatedTime,
        deadline: research.uploadMethod === 'ZERO_REWARD' ? inSevenDays() : toDeadline(research.deadline),
        useAdvancedTargeting: research.useAdvancedTargeting ?? false,
        advancedTarget: research.advancedTarget ?? '',
        useGenderScreening: research.useGenderScreening,
        targetGenders: research.targetGenders ?? [],
        useAgeScreening: research.useAgeScreening,
        manuallySelectAge: research.manuallySelectAge,
        targetMinAge: research.targetMinAge ?? 25,
        targetMaxAge: research.targetMaxAge ?? 50,
        targetAgeGroups: research.targetAgeGroups ?? [],
        useKoreanAge: research.useKoreanAge,
        validLink: research.link,
        originalLink: research.originalLink ?? research.link,
        title: research.title,
        content: research.content,
        purpose: research.purpose,
        type: research.type,
        organization: research.organization,
        usePersonalInfoPurpose: research.usePersonalInfoPurpose,
        usePersonalInfoPurposeForPrizeDraw: research.usePersonalInfoPurposeForPrizeDraw,
        usePersonalInfoPurposeForElsePurpose: research.usePersonalInfoPurposeForElsePurpose,
        personalInfoProcessorContact: '',
        personalInfoProcessorUsagePeriod: '',
        personalInfoProcessorCollectItems: '',
        personalInfoProcessorCollectPurpose: '',
        subEmail: research.subEmail ?? '',
      },
    }),

  handleResearchUploadStart: () => {
    // The app may have been open for days: the week until the deadline begins with the form.
    if (get().researchUploadInput === blankInput) {
      // The variable and the state must hold the same object, since the test above goes by
      // identity. With a copy, an untouched form would count as written in.
      blankInput = getUploadDefaults()
      set({ researchUploadInput: blankInput })
    }
    if (get().researchUploadStep !== 'PAYMENT_METHOD') get().showResearchUploadModal('CONTINUE')
  },

  handleBackButton: () => {
    if (get().researchUploadStep !== 'COMPLETE') get().goPrevStep()
    // Even on the last step, where the press does nothing, so that it can't lead back into a form
    // that was already sent.
    return true
  },

  goNextStep: () => {
    const { allResearchUploadSteps: steps, researchUploadStep: step, researchUploadInput: input } = get()
    // `indexOf` would give -1 for this step, and -1 + 1 = 0 would lead back to the first one.
    if (step === 'COMPLETE') return
    // Without rewards there is nothing to tell on the page between.
    const next = steps[steps.indexOf(step) + (input.uploadMethod === 'ZERO_REWARD' ? 2 : 1)]
    // From the first step, 0 + 1 leads to `BASIC_INFO` and, without rewards, 0 + 2 to
    // `DETAIL_INFO`. From `DETAIL_INFO`, at 2, both sums lie past the end and nothing changes.
    if (next) set({ researchUploadStep: next })
  },

  goPrevStep: () => {
    const { allResearchUploadSteps: steps, researchUploadStep: step, researchUploadInput: input } = get()
    if (step === steps[0]) return get().showResearchUploadModal('BLOCK_EXIT')
    // Mirrors the jump in `goNextStep`: 2 - 1 would show the page that was skipped on the way
    // here.
    if (step === 'DETAIL_INFO' && input.uploadMethod === 'ZERO_REWARD')
      return set({ researchUploadStep: 'PAYMENT_METHOD' })
    const previous = steps[steps.indexOf(step) - 1]
    if (previous) set({ researchUploadStep: previous })
  },

  setStepToDetailInfo: () => set({ researchUploadStep: 'DETAIL_INFO' }),
  setResearchUploadModalVisible: researchUploadModalVisible => set({ researchUploadModalVisible }),
  showResearchUploadModal: researchUploadModalType =>
    set({ researchUploadModalType, researchUploadModalVisible: true }),
  setSampleMultiplier: sampleMultiplier => set({ sampleMultiplier }),

  getResearchBill: async input => {
    const isNewest = askForBill()
    const reply = await axiosIssueResearchBill(getBillRequest(input, get().appliedCoupon?.priceDiscountRate))
    // A failed request keeps the last bill, and an answer for older input can't replace one for
    // newer input.
    if (reply?.bill && isNewest()) set({ bill: reply.bill })
  },

  setResearchUploadInput: part => {
    const researchUploadInput = { ...get().researchUploadInput, ...part }
    // The merged input is handed over because the state still holds the old one here. The request
    // isn't awaited, so the form shows the edit at once and the price follows.
    if (changesPrice(part)) get().getResearchBill(researchUploadInput)
    set({ researchUploadInput })
  },

  setCollectPersonalInfo: collectPersonalInfo => set({ collectPersonalInfo }),
  setCouponCode: couponCode => set({ couponCode }),

  applyCoupon: async () => {
    const isStillOpen = isSameForm
    const appliedCoupon = await axiosGetResearchCouponInfo(get().couponCode)
    // A code that brings no coupon leaves one applied earlier in place.
    if (!appliedCoupon || !isStillOpen()) return
    // Must come before the choice of method below, since the bill requested there reads the
    // discount rate from the state.
    set({ appliedCoupon })
    const { allowingUploadMethods: methods = [] } = appliedCoupon
    // A coupon for a single method settles the choice, which also asks for the discounted price.
    // With none or several, the author's choice stays.
    if (methods.length === 1) get().setResearchUploadInput({ uploadMethod: methods[0] })
  },
  unapplyCoupon: () => set({ appliedCoupon: undefined, couponCode: '' }),

  uploadResearch: async ({ showConfirmModal }) => {
    // This call only opens the question and sends nothing; the registration needs a second call
    // without the flag.
    if (showConfirmModal) {
      get().showResearchUploadModal('CONFIRM_UPLOAD_ZERO_REWARD')
      return null
    }
    if (get().inProgress) return null
    set({ inProgress: true })
    const isStillOpen = isSameForm
    const isSameMember = rememberMember()
    const { reuploadingResearchId, reuploadResearch, uploadResearchWithoutImages } = get()
    // Which request is sent depends on whether `setReuploadingResearch` has left an id.
    const reply = await (reuploadingResearchId ? reuploadResearch() : uploadResearchWithoutImages())
    if (!reply || !isSameMember()) {
      // If the form was cleared meanwhile, `inProgress` belongs to the new one, whose own
      // registration may be running.
      if (isStillOpen()) set({ inProgress: false })
      return reply
    }

    makeFirebaseLogEvent(PROJECT_LOGS.upload.complete)
    const { spreadResearchUpdated, spreadResearchUploaded } = useResearchStore.getState()
    // The reply decides here, not the id in the form. An updated project is replaced in the lists,
    // while a new one also reloads the project tab, which is awaited before the last step shows.
    const isUpdate = 'updatedResearch' in reply
    const uploadedResearch = isUpdate ? reply.updatedResearch : reply.newResearch
    if (isUpdate) spreadResearchUpdated(uploadedResearch)
    else await spreadResearchUploaded(uploadedResearch)
    // Only with the last step: a press in between would register, and charge, once more.
    if (isStillOpen())
      set({
        uploadedResearch,
        researchUploadModalVisible: false,
        researchUploadStep: 'COMPLETE',
        inProgress: false,
      })
    return reply
  },

  // The trimmed link stands after the spread so that it replaces the untrimmed one. Without a
  // coupon its id is undefined.
  uploadResearchWithoutImages: () => {
    const { researchUploadInput: input, appliedCoupon } = get()
    return axiosUploadResearch({
      ...toRegistration(input),
      originalLink: input.originalLink.trim(),
      researchCouponId: appliedCoupon?._id,
    })
  },

  reuploadResearch: () => {
    const { researchUploadInput: input, reuploadingResearchId } = get()
    return axiosEditResearch({
      researchId: reuploadingResearchId,
      reupload: true,
      ...toRegistration(input),
      originalLink: input.originalLink.trim(),
    })
  },

  // `askForBill` is called only to outdate bills still under way. `blankInput` has to be renewed
  // before `getBlankForm` reads it, so that the week until the deadline starts now and the form
  // counts as untouched.
  clearStates: () => {
    askForBill()
    isSameForm = beginForm()
    blankInput = getUploadDefaults()
    set(getBlankForm())
  },
}))

// The next member starts with an empty form, and an upload still under way can't set its last
// step.
whenMemberLeaves(() => useResearchUploadScreenStore.getState().clearStates())
