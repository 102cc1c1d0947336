/*
 * Defines the calculator's state and the pure transitions between its versions.
 * getInitialCalculator builds the first state, and the store passes each action through
 * calculatorReducer, which returns a copy with one field replaced. Requests and their order are
 * the store's business; here inProgress is just a flag that it sets.
 */
import { BlankResearchBill, type ResearchBill, type ResearchCoupon } from '@/Model/research'
import {
  type CalculatorInput,
  getCalculatorDefaults,
  type ResearchUploadInput,
  toDeadline,
} from '@/Store/Research/researchUploadInput'
import { noSampleMultiplier, type SampleMultiplier } from '@/Store/Research/researchUploadScreenStore'

export interface CalculatorState {
  /** The conditions that are priced. */
  input: CalculatorInput
  /** The platform's price for the newest of them. */
  bill: ResearchBill
  sampleMultiplier: SampleMultiplier
  couponCode: string
  appliedCoupon?: ResearchCoupon
  /** The newest price is still on its way. */
  inProgress: boolean
}

/**
 * Later spreads win: given conditions replace the defaults, and the deadline is converted last so
 * that the raw one can't overwrite it. Called with nothing, it yields the defaults and a blank
 * bill.
 */
export const getInitialCalculator = (initialInput: Partial<ResearchUploadInput> = {}): CalculatorState => ({
  input: { ...getCalculatorDefaults(), ...initialInput, deadline: toDeadline(initialInput.deadline) },
  bill: BlankResearchBill,
  sampleMultiplier: noSampleMultiplier,
  couponCode: '',
  inProgress: false,
})

export type CalculatorAction =
  | { type: 'UPDATE_INPUT'; payload: Partial<CalculatorInput> }
  | { type: 'UPDATE_BILL'; payload: ResearchBill }
  | { type: 'SET_MULTIPLIER'; payload: SampleMultiplier }
  | { type: 'SET_COUPON_CODE'; payload: string }
  | { type: 'SET_APPLIED_COUPON'; payload?: ResearchCoupon }
  | { type: 'SET_PROGRESS'; payload: boolean }

export const calculatorReducer = (state: CalculatorState, action: CalculatorAction): CalculatorState => {
  switch (action.type) {
    case 'UPDATE_INPUT':
      // Merges one level deep. A key that is present with undefined overwrites the old value,
      // which is how a chosen upload method is cleared.
      return { ...state, input: { ...state.input, ...action.payload } }
    case 'UPDATE_BILL':
      return { ...state, bill: action.payload }
    case 'SET_MULTIPLIER':
      return { ...state, sampleMultiplier: action.payload }
    case 'SET_COUPON_CODE':
      return { ...state, couponCode: action.payload }
    case 'SET_APPLIED_COUPON':
      // Without a payload this removes the coupon; couponCode is a separate field and keeps its
      // text.
      return { ...state, appliedCoupon: action.payload }
    case 'SET_PROGRESS':
      return { ...state, inProgress: action.payload }
    default:
      // Returns the same object, so an unknown action changes nothing.
      return state
  }
}
