/*
 * Holds the cost calculator's state in a store of its own for each opened screen and keeps its
 * price in step with the conditions. A section changes the input through
 * setResearchCalculateInput, which merges the part through the reducer and then sends the whole
 * input off to be priced; the reply lands in bill. Requests may overlap, and only the newest one
 * may write its result. The sections read the state and the setters through useCalculateContext.
 */
import { type ReactNode, useEffect } from 'react'
import { createStore } from 'zustand'
import { axiosGetResearchCouponInfo, axiosIssueResearchBill } from '@/Api/researches'
import { newestOnly } from '@/Helper/newestOnly'
import { createScreenStore } from '@/Helper/screenStore'
import {
  type CalculatorInput,
  getBillRequest,
  type ResearchUploadInput,
} from '@/Store/Research/researchUploadInput'
import type { SampleMultiplier } from '@/Store/Research/researchUploadScreenStore'
import {
  type CalculatorAction,
  type CalculatorState,
  calculatorReducer,
  getInitialCalculator,
} from './calculatorReducer'

interface Calculator extends CalculatorState {
  /** Merges the part, and asks for the new price. */
  setResearchCalculateInput: (part: Partial<CalculatorInput>) => void
  /** Merges the part alone. */
  presetCalculatorInput: (part: Partial<CalculatorInput>) => void
  getResearchBill: () => Promise<void>
  setSampleMultiplier: (sample: SampleMultiplier) => void
  setCouponCode: (code: string) => void
  applyCoupon: () => Promise<void>
  /** The typed code stays. */
  unapplyCoupon: () => void
}

export const createCalculator = (initialInput?: Partial<ResearchUploadInput>) =>
  createStore<Calculator>()((set, get) => {
    // Reads the state anew at each dispatch, so several dispatches in a row build on each other.
    const dispatch = (action: CalculatorAction) => set(calculatorReducer(get(), action))
    const askForBill = newestOnly()
    return {
      ...getInitialCalculator(initialInput),

      setResearchCalculateInput: part => {
        // The merge has to come first, because getResearchBill builds its request from the input
        // in the store.
        get().presetCalculatorInput(part)
        get().getResearchBill()
      },
      presetCalculatorInput: part => dispatch({ type: 'UPDATE_INPUT', payload: part }),

      getResearchBill: async () => {
        const isNewest = askForBill()
        dispatch({ type: 'SET_PROGRESS', payload: true })
        const reply = await axiosIssueResearchBill(getBillRequest(get().input))
        // An overtaken request leaves without touching anything, so inProgress stays true until
        // the newest one is answered.
        if (!isNewest()) return
        // A reply without a bill keeps the earlier price, yet the progress still ends below.
        if (reply?.bill) dispatch({ type: 'UPDATE_BILL', payload: reply.bill })
        dispatch({ type: 'SET_PROGRESS', payload: false })
      },

      setSampleMultiplier: sample => dispatch({ type: 'SET_MULTIPLIER', payload: sample }),
      setCouponCode: code => dispatch({ type: 'SET_COUPON_CODE', payload: code }),
      applyCoupon: async () => {
        const coupon = await axiosGetResearchCouponInfo(get().couponCode)
        if (coupon) dispatch({ type: 'SET_APPLIED_COUPON', payload: coupon })
      },
      // The missing payload sets appliedCoupon to undefined.
      unapplyCoupon: () => dispatch({ type: 'SET_APPLIED_COUPON' }),
    }
  })

const [CalculatorProvider, useCalculateContext, useCalculatorStore] = createScreenStore({
  create: createCalculator,
  missing: 'useCalculator must be used within ResearchCalculateProvider',
})

export { useCalculateContext }

interface Props {
  /** The conditions to start from; with them the first price is asked for at once. */
  initialInput?: Partial<ResearchUploadInput>
  children: ReactNode
}

/** The cost calculator's state, for as long as it is open. */
export const ResearchCalculateProvider = ({ initialInput, children }: Props) => (
  <CalculatorProvider opening={initialInput}>
    {initialInput && <FirstBill />}
    {children}
  </CalculatorProvider>
)

/**
 * Renders nothing; it is a component because the store can only be reached from below the
 * provider.
 */
const FirstBill = () => {
  const store = useCalculatorStore()
  useEffect(() => {
    store.getState().getResearchBill()
  }, [store])
  return null
}
