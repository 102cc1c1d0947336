import { createStore } from 'zustand'
import { axiosCheckPromotionUsable, axiosCreateResearchOrder } from '@/Api/payments'
import { axiosFindPaidResearchBill, axiosGetResearchBill, axiosPayResearchWithCredit } from '@/Api/researches'
import { createModalState, type ModalState } from '@/Helper/modalState'
import { oneAtATime } from '@/Helper/oneAtATime'
import { showBlackToast } from '@/Helper/toast'
import {
  type AfterPaymentAction,
  BlankResearchBill,
  type Research,
  type ResearchBill,
} from '@/Model/research'
import type { AppNavigation } from '@/Navigation/navigation'
import type { PaymentRouteParams } from '@/Navigation/routes'
import { useUserStore } from '@/Store/Member/userStore'
import { concludePayment, refreshProjectAndBalance, tellOpenPayment } from '@/Store/Research/researchPayment'
import { getCreditProblem, readCredit, takeOffCredit } from './paymentRules'

export type PaymentMethod = 'card' | 'trans'

type PaymentAction = 'PAY' | 'LOOK_UP'

export interface PaymentOrder extends ModalState<'TERM', object> {
  /** "LOOK_UP": whether there is anything left to pay, for which nobody has to wait. */
  inProgress: PaymentAction | false
  research: Research
  bill: ResearchBill
  /** Always a whole number. */
  creditAmount: string
  paymentMethod?: PaymentMethod
  promotionCodeInput: string
  /** What the platform said of the code. It changes no price yet. */
  promotion?: Record<string, unknown>
  agreeServiceUse: boolean
  agreeOrderCondition: boolean

  /** For the screen, whenever it comes into view. */
  comeIntoView: () => Promise<void>
  getRecentResearchBill: () => Promise<void>
  setCreditAmount: (typed: string) => void
  setPaymentMethod: (method: PaymentMethod) => void
  setPromotionCodeInput: (code: string) => void
  applyPromotion: () => Promise<void>
  toggleAgreeServiceUse: () => void
  toggleAgreeOrderCondition: () => void
  /** Pays with credits alone, or goes on to the gateway. */
  onPressBottomButton: () => Promise<void>
}

type Inputs = Pick<PaymentOrder, 'bill' | 'creditAmount'>

/** The bill with what the author spends on it in credits. */
export const getFinalBill = ({ bill, creditAmount }: Inputs) => takeOffCredit(bill, Number(creditAmount))

export const getCreditInvalidReason = ({ bill, creditAmount }: Inputs) =>
  getCreditProblem({
    credit: Number(creditAmount),
    balance: useUserStore.getState().user.credit,
    limit: bill.creditPaymentAmount,
  })

/** Whether the button at the foot can be pressed. */
export const isAvailable = (state: PaymentOrder) =>
  state.bill._id !== '' &&
  !state.inProgress &&
  state.agreeServiceUse &&
  state.agreeOrderCondition &&
  (getFinalBill(state).finalPrice <= 0 || state.paymentMethod !== undefined) &&
  !getCreditInvalidReason(state)

interface Opening {
  research: Research
  actionAfterPaymentSucceed?: AfterPaymentAction
  navigation: AppNavigation
  isStillOnTop: () => boolean
}

export const createPaymentOrder = ({
  research,
  actionAfterPaymentSucceed: afterwards = { pop: 2, navigateAction: 'GO_BACK' },
  navigation,
  isStillOnTop,
}: Opening) =>
  createStore<PaymentOrder>()((set, get) => {
    const researchId = research._id
    /** Money may have left from here. From then on only the platform knows whether it has arrived. */
    let isSent = false
    /** With this the gateway was opened last. */
    let gatewayMethod: PaymentMethod | undefined

    /** "NO_ANSWER" matters only once something was sent; null: there is still something to pay. */
    const findPaidBill = async () => {
      const paid = await axiosFindPaidResearchBill(researchId)
      if (paid === 'NO_ANSWER') return isSent ? paid : null
      return paid?._id === get().bill._id ? paid : null
    }

    /** Shown only: the goal is what this very bill buys. More time alone leaves it as it was. */
    const getBilledResearch = (): Research => ({
      ...research,
      goalParticipants: get().bill.goalParticipants || research.goalParticipants,
      confirmedEstimatedTime: get().bill.estimatedTime,
    })

    const getGatewayPayment = (orderId: string, price: number): PaymentRouteParams => ({
      pay_method: gatewayMethod ?? '',
      reason: get().bill.reason,
      orderId,
      price,
      buyer_email: research.subEmail ?? useUserStore.getState().user.email,
      research: getBilledResearch(),
      onSucceedPaymentProps: afterwards,
    })

    const getCreditPayment = (shownResearch: Research): PaymentRouteParams => ({
      pay_method: 'credit',
      reason: get().bill.reason,
      orderId: '',
      price: 0,
      buyer_email: '',
      research: shownResearch,
      onSucceedPaymentProps: { pop: 0, navigateAction: 'GO_TO_RESEARCH' },
    })

    /** The order leaves, and with it the wizard from which it was opened. */
    const finish = (payment: PaymentRouteParams, paidResearch?: Research) => {
      const isSeen = isStillOnTop()
      navigation.pop(afterwards.pop - 1)
      if (isSeen) {
        const opener = navigation.getTopRoute()?.name
        // Credits alone lead on to the project, so the screen that opened all this has done its part. Tabs always stay.
        if (payment.pay_method === 'credit' && opener !== 'LandingBottomTabNavigator')
          navigation.replace('PaymentSucceedScreen', payment)
        else navigation.navigate('PaymentSucceedScreen', payment)
      }
      concludePayment(researchId, paidResearch)
    }

    /** True when nothing may be paid now: it was paid already, or nobody can tell. */
    const settle = (found: Awaited<ReturnType<typeof findPaidBill>>) => {
      if (!found) return false
      if (found === 'NO_ANSWER') tellOpenPayment()
      else if (found.amount > 0) finish(getGatewayPayment(found.orderId, found.amount))
      else finish(getCreditPayment(getBilledResearch()))
      return true
    }

    const alone = oneAtATime<PaymentAction>(set, get)

    const payWithCredit = async (credit: number) => {
      isSent = true
      const payment = { credit, researchId, researchBillId: get().bill._id }
      const reply = await axiosPayResearchWithCredit(payment, findPaidBill)
      if (!reply || reply === 'NO_ANSWER' || !('updatedResearch' in reply)) settle(reply)
      else finish(getCreditPayment(reply.updatedResearch), reply.updatedResearch)
    }

    const goToGateway = async (amount: number, creditAmount: number) => {
      const { bill, paymentMethod } = get()
      const order = { amount, creditAmount, researchBillId: bill._id, researchId }
      const reply = await axiosCreateResearchOrder(order, findPaidBill)
      if (!reply || reply === 'NO_ANSWER' || !('newOrder' in reply)) return settle(reply)
      if (!isStillOnTop()) return
      isSent = true
      gatewayMethod = paymentMethod
      const { _id, amount: price } = reply.newOrder
      navigation.navigate('IamportPaymentScreen', getGatewayPayment(_id, price))
    }

    return {
      ...createModalState(set, get),
      inProgress: false,
      research,
      bill: BlankResearchBill,
      creditAmount: '0',
      promotionCodeInput: '',
      agreeServiceUse: false,
      agreeOrderCondition: false,

      comeIntoView: async () => {
        if (get().bill._id === '') await get().getRecentResearchBill()
        else await alone('LOOK_UP', async () => settle(await findPaidBill()))
      },

      getRecentResearchBill: async () => {
        const reply = await axiosGetResearchBill({ researchId, confirmed: true, paid: false })
        if (reply?.bill) return set({ bill: reply.bill })
        // Whoever offered the payment may not know yet that it was made.
        const present = reply && (await refreshProjectAndBalance(researchId))
        const isSeen = isStillOnTop()
        navigation.goBack()
        if (present?.paid && !research.paid) concludePayment(researchId, present)
        else if (isSeen)
          showBlackToast({
            text1:
              '프로젝트 결제 정보를 받아오지 못했습니다.\n문제가 지속되는 경우, 고객 센터를 통해 문의해 주세요',
            visibilityTime: 5_000,
          })
      },

      setCreditAmount: typed => set({ creditAmount: readCredit(typed, get().creditAmount) }),
      setPaymentMethod: paymentMethod => set({ paymentMethod }),
      setPromotionCodeInput: code => set({ promotionCodeInput: code.toUpperCase() }),
      applyPromotion: async () => {
        const promotion = await axiosCheckPromotionUsable(get().promotionCodeInput)
        if (promotion) set({ promotion })
      },
      toggleAgreeServiceUse: () => set({ agreeServiceUse: !get().agreeServiceUse }),
      toggleAgreeOrderCondition: () => set({ agreeOrderCondition: !get().agreeOrderCondition }),

      onPressBottomButton: async () => {
        if (!isAvailable(get())) return
        await alone('PAY', async () => {
          if (isSent && settle(await findPaidBill())) return
          const { finalPrice, creditDiscount } = getFinalBill(get())
          if (finalPrice <= 0) await payWithCredit(creditDiscount)
          else await goToGateway(finalPrice, creditDiscount)
        })
      },
    }
  })
