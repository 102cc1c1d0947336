/** What registering or extending a project costs, in won. */
import { DAY, HOUR } from '@/Model/durations'
import type { UploadMethod } from '@/Model/enumerations'
import { BlankResearchBill, type ResearchBill } from '@/Model/research'
import type { Benefit } from '@/Model/user'

interface PricedProject {
  uploadMethod: UploadMethod
  /** How many participants this bill buys. */
  goalParticipants: number
  estimatedTime: number
  /** What the author gives each participant, for "MANUAL_REWARD". */
  credit: number
  /** The project runs from the first time to the second. */
  prevDeadline: string
  deadline: string
  useGenderScreening?: boolean
  useAgeScreening?: boolean
  useAdvancedTargeting?: boolean
  usePersonalInfoPurposeForElsePurpose?: boolean
  /** Percent. */
  couponDiscountRate?: number
}

/** The author's phone tells the deadline, and may be some minutes ahead. */
const grace = HOUR / 6

/** Paying the whole price with credits makes larger projects cheaper. */
const wholeCreditDiscount = { from: 10_000, price: 2_000 }
const studentDiscount = 6_000

const freeMethods: UploadMethod[] = ['ZERO_REWARD', 'PARTNER_EXCLUSIVE']

/** What a participant receives. "PAYMENT" pays by the minute, "PAYMENT_PUBLISH" only publishes the project. */
export const rewardOf = ({
  uploadMethod,
  estimatedTime,
  credit,
}: Pick<PricedProject, 'uploadMethod' | 'estimatedTime' | 'credit'>) => {
  if (uploadMethod === 'PAYMENT') return Math.max(estimatedTime, 1) * 100
  return uploadMethod === 'MANUAL_REWARD' ? credit : 0
}

/** "PAYMENT_PUBLISH" is sold by the hundred, with a week for each; more time alone counts as one. */
const hundredsOf = ({ goalParticipants }: PricedProject) => Math.max(Math.ceil(goalParticipants / 100), 1)

const basicPriceOf = (project: PricedProject) => {
  const { uploadMethod, goalParticipants, estimatedTime } = project
  if (uploadMethod === 'PAYMENT') return goalParticipants * (300 + Math.max(estimatedTime, 1) * 200)
  return uploadMethod === 'MANUAL_REWARD' ? 20_000 : hundredsOf(project) * 15_000
}

/** For what goes beyond the first week, or weeks: every day begun, or every week. */
const extraDeadlinePriceOf = (project: PricedProject) => {
  const days = (Date.parse(project.deadline) - Date.parse(project.prevDeadline) - grace) / DAY
  return project.uploadMethod === 'PAYMENT_PUBLISH'
    ? Math.max(Math.ceil(days - 7 * hundredsOf(project)), 0) * 1_000
    : Math.max(Math.ceil(days / 7) - 1, 0) * 2_000
}

export const priceProject = (project: PricedProject, benefits: Benefit[]) => {
  const isFree = freeMethods.includes(project.uploadMethod)
  const basicPrice = isFree ? 0 : basicPriceOf(project)
  /** "PAYMENT_PUBLISH" costs the same whoever is asked for. */
  const share = (isAsked: boolean | undefined, percent: number) =>
    isAsked && project.uploadMethod !== 'PAYMENT_PUBLISH' ? Math.floor((basicPrice * percent) / 100) : 0

  const parts = {
    basicPrice,
    rewardPrice: project.uploadMethod === 'MANUAL_REWARD' ? project.credit * project.goalParticipants : 0,
    genderScreeningPrice: share(project.useGenderScreening, 10),
    ageScreeningPrice: share(project.useAgeScreening, 10),
    advancedScreeningPrice: share(project.useAdvancedTargeting, 30),
    extraDeadlinePrice: isFree ? 0 : extraDeadlinePriceOf(project),
    personalInfoPurposeForElsePurposePrice:
      project.usePersonalInfoPurposeForElsePurpose && !isFree ? 10_000 : 0,
  }
  const initialPrice = Object.values(parts).reduce((sum, price) => sum + price, 0)

  const partnerRate = Math.max(0, ...benefits.map(benefit => benefit.paymentResearchDiscountRate ?? 0))
  const isStudentPrice =
    project.uploadMethod === 'PAYMENT_PUBLISH' &&
    benefits.some(({ discountPaymentPublishResearch }) => discountPaymentPublishResearch)
  const couponDiscountRate = project.couponDiscountRate ?? 0
  const discounts = {
    couponDiscount: Math.floor((initialPrice * couponDiscountRate) / 100),
    partnerDiscount: Math.floor((initialPrice * partnerRate) / 100),
    studentDiscount: isStudentPrice ? studentDiscount : 0,
  }
  const discount = Object.values(discounts).reduce((sum, price) => sum + price, 0)
  const finalPriceWithoutVAT = Math.max(initialPrice - discount, 0)
  const creditPaymentExtraDiscount =
    finalPriceWithoutVAT >= wholeCreditDiscount.from ? wholeCreditDiscount.price : 0
  const VAT = Math.floor(finalPriceWithoutVAT / 10)

  return {
    ...BlankResearchBill,
    ...parts,
    ...discounts,
    uploadMethod: project.uploadMethod,
    goalParticipants: project.goalParticipants,
    estimatedTime: project.estimatedTime,
    prevDeadline: project.prevDeadline,
    deadline: project.deadline,
    userReceivingCredit: rewardOf(project),
    initialPrice,
    couponDiscountRate,
    couponDiscountPrice: discounts.couponDiscount,
    finalPriceWithoutVAT,
    VAT,
    finalPrice: finalPriceWithoutVAT + VAT,
    allowCreditDiscount: finalPriceWithoutVAT > 0,
    creditPaymentAmount: finalPriceWithoutVAT - creditPaymentExtraDiscount,
    creditPaymentExtraDiscount,
  } satisfies ResearchBill
}

/** What is left to pay in money once the author has spent some credits on the bill. */
export const priceAfterCredits = (bill: ResearchBill, credits: number) => {
  const isWhole = credits >= bill.creditPaymentAmount
  const extraDiscount = isWhole ? bill.creditPaymentExtraDiscount : 0
  const withoutVAT = Math.max(bill.finalPriceWithoutVAT - credits - extraDiscount, 0)
  return withoutVAT + Math.floor(withoutVAT / 10)
}
