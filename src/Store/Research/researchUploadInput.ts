/** What an author says about a project, as every form of the app holds it, and how it is handed on. */
import type { ResearchBillRequest, ResearchRegistration } from '@/Api/researches'
import { now } from '@/Helper/clock'
import { getDerivedTargetString, getSortedAgeGroups } from '@/Helper/targetText'
import type { UploadMethod } from '@/Model/enumerations'
import { useBenefitStore } from '@/Store/Member/benefitStore'

type Registered = Omit<
  ResearchRegistration,
  'uploadMethod' | 'manuallySelectAge' | 'deadline' | 'target' | 'researchCouponId'
>

export interface ResearchUploadInput extends Required<Registered> {
  /** Absent until the author chooses one. */
  uploadMethod?: UploadMethod
  deadline: Date
  /** True for a range of ages, false for age groups; absent until the author chooses. */
  manuallySelectAge?: boolean
}

/** What the project is about, which its price doesn't depend on. */
type Description = Pick<ResearchUploadInput, 'title' | 'content' | 'purpose' | 'organization' | 'subEmail'>

/** The cost calculator's form. What it was opened with beyond that, it hands on. */
export type CalculatorInput = Omit<ResearchUploadInput, keyof Description> & Partial<Description>

const SEVEN_DAYS = 604_800_000
export const inSevenDays = () => new Date(now().getTime() + SEVEN_DAYS)

/** The given moment, or seven days from now where a record has none. */
export const toDeadline = (deadline?: Date | string) => {
  const date = new Date(deadline ?? '')
  return Number.isNaN(date.getTime()) ? inSevenDays() : date
}

export const getCalculatorDefaults = (): CalculatorInput => ({
  type: '',
  credit: 300,
  goalParticipants: 100,
  estimatedTime: 3,
  deadline: inSevenDays(),
  useAdvancedTargeting: false,
  advancedTarget: '',
  useGenderScreening: false,
  targetGenders: [],
  useAgeScreening: false,
  manuallySelectAge: true,
  targetMinAge: 25,
  targetMaxAge: 50,
  targetAgeGroups: [],
  useKoreanAge: false,
  originalLink: '',
  validLink: '',
  usePersonalInfoPurpose: false,
  usePersonalInfoPurposeForPrizeDraw: false,
  usePersonalInfoPurposeForElsePurpose: false,
  personalInfoProcessorContact: '',
  personalInfoProcessorUsagePeriod: '',
  personalInfoProcessorCollectItems: '',
  personalInfoProcessorCollectPurpose: '',
})

export const getUploadDefaults = (): ResearchUploadInput => ({
  ...getCalculatorDefaults(),
  title: '',
  content: '',
  purpose: '',
  organization: '',
  subEmail: '',
})

export const getEditDefaults = (): ResearchUploadInput => ({
  ...getUploadDefaults(),
  credit: 200,
  goalParticipants: 0,
  estimatedTime: 0,
})

/** On these the price depends. Naming one in a change counts, whether or not its value is another. */
const pricedFields = [
  'credit',
  'uploadMethod',
  'goalParticipants',
  'type',
  'estimatedTime',
  'deadline',
  'useAdvancedTargeting',
  'useGenderScreening',
  'targetGenders',
  'useAgeScreening',
  'manuallySelectAge',
  'targetMinAge',
  'targetMaxAge',
  'targetAgeGroups',
  'useKoreanAge',
  'usePersonalInfoPurposeForElsePurpose',
] as const satisfies (keyof ResearchUploadInput)[]

/** A project that is there already keeps its price when its type changes. */
export const changesPrice = (part: Partial<ResearchUploadInput>, { edited = false } = {}) =>
  pricedFields.some(field => field in part && !(edited && field === 'type'))

const pick = <Form extends object, Field extends keyof Form>(form: Form, fields: readonly Field[]) =>
  Object.fromEntries(fields.map(field => [field, form[field]])) as Pick<Form, Field>

/** Asks what the platform would charge, without a bill to pay. */
export const getBillRequest = (input: CalculatorInput, couponDiscountRate?: number): ResearchBillRequest => {
  const { getMaxValueBenefit, getBooleanBenefit } = useBenefitStore.getState()
  return {
    ...pick(input, pricedFields),
    create: false,
    researchId: '',
    uploadMethod: input.uploadMethod ?? 'PAYMENT_PUBLISH',
    billType: 'UPLOAD',
    prevGoalParticipants: 0,
    accGoalParticipants: input.goalParticipants,
    prevDeadline: now().toISOString(),
    deadline: toDeadline(input.deadline).toISOString(),
    couponDiscount: 0,
    couponDiscountRate,
    paymentResearchDiscountRate: getMaxValueBenefit('paymentResearchDiscountRate'),
    discountPaymentPublishResearch: getBooleanBenefit('discountPaymentPublishResearch'),
    usePersonalInfoPurposeForElsePurpose: input.usePersonalInfoPurposeForElsePurpose ?? false,
  }
}

/** The form as the server takes it, with what follows from its fields. */
export const toRegistration = <Input extends ResearchUploadInput>(input: Input) => ({
  ...input,
  target: getDerivedTargetString(input),
  targetAgeGroups: getSortedAgeGroups(input.targetAgeGroups),
  deadline: toDeadline(input.deadline).toISOString(),
})

/** What the calculator starts from when it is opened out of an editing form. */
export const extractEditToCalculateState = (input: ResearchUploadInput): CalculatorInput => {
  const fields = Object.keys({ ...getCalculatorDefaults(), uploadMethod: '' })
  return pick(input, fields as (keyof CalculatorInput)[]) as CalculatorInput
}

export const mapCalculateToUploadState = (input: CalculatorInput) => ({ ...input })
export const mapCalculateToEditState = (input: CalculatorInput) => ({ ...input })
