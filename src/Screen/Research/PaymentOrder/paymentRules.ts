import type { ResearchBill } from '@/Model/research'

/** What the field of the credits to spend holds after a change: always a whole number, without needless zeros. */
export const readCredit = (typed: string, present: string) => {
  if (typed === '') return '0'
  const credit = Number.parseInt(typed, 10)
  return credit >= 0 ? `${credit}` : present
}

interface CreditUse {
  credit: number
  /** What the author owns. */
  balance: number
  /** The most that the bill takes, `creditPaymentAmount`. */
  limit: number
}

/** Why so many credits can't be spent; undefined when they can. */
export const getCreditProblem = ({ credit, balance, limit }: CreditUse) => {
  if (credit > balance) return '보유 크레딧을 초과하였습니다'
  if (credit > limit) return `최대 ${limit}ⓒ까지 사용할 수 있습니다.`
  if (credit === limit || credit % 100 === 0) return undefined
  return '프로젝트 등록 시 크레딧은 100ⓒ 단위로 사용할 수 있습니다.'
}

/** For "전액 사용". */
export const getAllCredit = ({ balance, limit }: Omit<CreditUse, 'credit'>) =>
  Math.min(Math.floor(balance / 100) * 100, limit)

/** The bill once some credits are taken off. Whoever spends all that it takes gets a further discount. */
export const takeOffCredit = (bill: ResearchBill, credit: number) => {
  const creditPaymentDiscount =
    credit >= bill.creditPaymentAmount ? (bill.creditPaymentExtraDiscount ?? 0) : 0
  const finalPriceWithoutVAT = Math.max(0, bill.finalPriceWithoutVAT - credit - creditPaymentDiscount)
  const VAT = Math.floor(finalPriceWithoutVAT / 10)
  return {
    ...bill,
    creditDiscount: credit,
    creditPaymentDiscount,
    finalPriceWithoutVAT,
    VAT,
    finalPrice: finalPriceWithoutVAT + VAT,
  }
}

/** Older bills call it "UPLOAD_RESEARCH". */
export const isUploadBill = ({ type }: Pick<ResearchBill, 'type'>) =>
  type === 'UPLOAD' || type === 'UPLOAD_RESEARCH'

/** How much of the price that is, in whole percent. */
export const getShare = (part: number, whole: number) => (whole > 0 ? Math.floor((part * 100) / whole) : 0)

/** How many participants the project had, gets and will have: titles with their values. */
export const getGoalRows = (bill: ResearchBill): [title: string, value: string][] => {
  const { prevGoalParticipants = 0, goalParticipants = 0, accGoalParticipants, uploadMethod } = bill
  const hasNoGoal = uploadMethod === 'PARTNER_EXCLUSIVE'
  const rows: [title: string, value: string, isShown: boolean][] = [
    [
      '(이전) 데이터 수',
      `${prevGoalParticipants}명`,
      !isUploadBill(bill) && (hasNoGoal || prevGoalParticipants > 0),
    ],
    [
      '(추가) 데이터 수',
      // More time alone adds nobody, but leaves a project open that has no goal.
      hasNoGoal || !(goalParticipants || accGoalParticipants) ? '무제한' : `${goalParticipants}명`,
      !isUploadBill(bill),
    ],
    [
      '(최종) 데이터 수',
      hasNoGoal ? '무제한' : `${accGoalParticipants}명`,
      hasNoGoal || accGoalParticipants > 0,
    ],
  ]
  return rows.flatMap(([title, value, isShown]) => (isShown ? [[title, value]] : []))
}

type Line = [title: string, amount: number]
const above0 = ([, amount = 0]: [title: string, amount?: number]) => amount > 0

/** What the price is made of. */
export const getCharges = (bill: ResearchBill) => {
  const lines: Line[] = [
    ['기본 금액', bill.basicPrice],
    ['참여자 보상 금액', bill.uploadMethod === 'MANUAL_REWARD' ? bill.rewardPrice : 0],
    ['성별 스크리닝 금액', bill.genderScreeningPrice],
    ['연령 스크리닝 금액', bill.ageScreeningPrice],
    ['고급 스크리닝 금액', bill.advancedScreeningPrice],
    ['마감일 연장 금액', bill.extraDeadlinePrice],
    ['중복 참여 방지 금액', bill.duplicationPreventionPrice],
    ['후속 인터뷰 등을 위한 개인정보 수집 금액', bill.personalInfoPurposeForElsePurposePrice],
    ['기타 추가 금액', bill.etcPrice],
  ]
  return lines.filter(above0)
}

/** What is taken off it. */
export const getDiscounts = (bill: ReturnType<typeof takeOffCredit>, isPartner: boolean) => {
  const partnerShare = getShare(bill.partnerDiscount, bill.initialPrice)
  const lines: Line[] = [
    ['쿠폰 할인', bill.couponDiscount],
    [`${isPartner ? '파트너' : '제휴사'} 회원 혜택 (${partnerShare}%)`, bill.partnerDiscount],
    ['학생 회원 혜택', bill.studentDiscount],
    ['크레딧 사용', bill.creditDiscount],
    ['전액 크레딧 사용 추가 할인', bill.creditPaymentDiscount],
  ]
  return lines.filter(above0)
}
