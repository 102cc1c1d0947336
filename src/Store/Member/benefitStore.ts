/*
 * Keeps the member's benefits and answers what they grant. Validity is judged once, when the list
 * is set, so a benefit that expires later stays until the next `setBenefits` or until the member
 * leaves.
 */
import { now } from '@/Helper/clock'
import type { Benefit } from '@/Model/user'
import { createGlobalStore, whenMemberLeaves } from '@/Store/globalStore'

interface BenefitStore {
  /** Those that were valid when they were set. */
  benefits: Benefit[]
  setBenefits: (benefits: Benefit[]) => void
  clearBenefitStates: () => void
  getBooleanBenefit: (field: string) => boolean
  /** The best value that any benefit grants, 0 without one. */
  getMaxValueBenefit: (field: string) => number
}

/**
 * The start is inclusive and the end exclusive: at the very moment of `validAt` a benefit counts,
 * at that of `expiredAt` it no longer does. A missing date leaves that side open.
 */
const isValidAt =
  (moment: Date) =>
  ({ validAt, expiredAt }: Benefit) =>
    (!validAt || new Date(validAt) <= moment) && (!expiredAt || new Date(expiredAt) > moment)

export const useBenefitStore = createGlobalStore<BenefitStore>((set, get) => ({
  benefits: [],
  setBenefits: benefits => set({ benefits: benefits.filter(isValidAt(now())) }),
  clearBenefitStates: () => set({ benefits: [] }),
  getBooleanBenefit: field => get().benefits.some(benefit => benefit[field] === true),
  getMaxValueBenefit: field =>
    Math.max(
      0,
      ...get().benefits.map(benefit => {
        const value = benefit[field]
        return typeof value === 'number' ? value : 0
      }),
    ),
}))

whenMemberLeaves(() => useBenefitStore.getState().clearBenefitStates())
