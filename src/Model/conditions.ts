import type { AgeGroup, Gender } from '@/Model/enumerations'

/** Facts about an account that qualify it for a project or a vote. A record without fields qualifies everybody. */
export interface BasicConditions {
  /** Everyone qualifies, whatever the other fields say. */
  allowAll?: boolean
  restrictNonMemberParticipation?: boolean
  /** "major.minor.patch" */
  minAppVersion?: string
  /** "android", "ios", or "web", which lets every device qualify. */
  OS?: string[]
  student?: boolean
  /** The status that the member must have, true or false. */
  foreigner?: boolean
  useAgeScreening?: boolean
  /** True screens by the ages below, otherwise `targetAgeGroups` counts. */
  manuallySelectAge?: boolean
  /** Inclusive; 0 means no bound, as it does for the highest age. */
  targetMinAge?: number
  targetMaxAge?: number
  useKoreanAge?: boolean
  targetAgeGroups?: AgeGroup[]
  useGenderScreening?: boolean
  targetGenders?: Gender[]
  /** The member must hold at least one of these keys. */
  additionalPropertyKeys?: string[]
  /** The member must hold all of these keys. */
  requiredPropertyKeys?: string[]
}

export interface PropertyQuestion {
  content: string
  options: { content: string; value: string }[]
  /** How many options may be chosen: 1 when absent or 0. */
  minChoiceNum?: number
  maxChoiceNum?: number
}

/** One screening question with the answers that qualify. */
export interface AdvancedCondition {
  key: string
  allowingValues?: string[]
  /** Answers that oblige the member to answer again. */
  updateRequiringValues?: string[]
  /** An answer given before this time must be given again. */
  requiredUpdateDate?: string
  /** A member without an answer doesn't qualify, instead of being asked. */
  strict?: boolean
  question?: PropertyQuestion
}

/** The member's answer to the screening question with the same `key`. */
export interface AdvancedProperty {
  key: string
  values: string[]
  updatedAt?: string
}
