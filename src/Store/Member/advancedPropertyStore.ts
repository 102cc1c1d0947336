import { axiosCreateAdvancedProperties, type NewAdvancedProperties } from '@/Api/users'
import type { AdvancedCondition, AdvancedProperty, PropertyQuestion } from '@/Model/conditions'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { createGlobalStore, whenMemberLeaves } from '@/Store/globalStore'
import { getWelcomeProjectOrder } from '@/Store/Research/welcomeProject'
import { useUserStore } from './userStore'

type Conditions = AdvancedCondition[] | null | undefined

interface AdvancedPropertyStore {
  /** Newest first: the first answer to a question counts. */
  advancedProperties: AdvancedProperty[]

  setAdvancedProperties: (advancedProperties: AdvancedProperty[]) => void
  clearAdvancedPropertyStates: () => void
  /** Sends answers to the server; false when it didn't take them. */
  updateAdvancedProperty: (answers: NewAdvancedProperties) => Promise<boolean>

  /** Whether the member may take part, must answer first, or is excluded. */
  getAdvancedConditionsState: (question: {
    conditions: Conditions
  }) => 'FULLFILL_CONDITIONS' | 'NEED_ANSWER' | 'UNFULLFILL_CONDITIONS'
  doesUserHaveToAnswerAdvancedPropertyQuestions: (question: JudgedAnswers) => boolean
  /** The condition whose question comes next. */
  getAnswerRequiringCondition: (question: JudgedAnswers) => AdvancedCondition | undefined
  doesUserMetAdvancedConditions: (question: JudgedAnswers & { strict?: boolean }) => boolean
  /** The welcome project that collects the answers still missing. */
  getRequiredWelcomeProjectOrder: (question: { conditions: Conditions }) => number | undefined
}

/** Without `properties` the member's own answers are judged. */
interface JudgedAnswers {
  conditions: Conditions
  properties?: AdvancedProperty[]
}

/** One without values is none: the question is asked again. */
export const answerTo = ({ key }: AdvancedCondition, properties: AdvancedProperty[]) =>
  properties.find(property => property.key === key && property.values)

/** A question that came without its options asks nobody. */
const canBeAnswered = ({ question }: AdvancedCondition) => !question || Boolean(question.options)

export const holdsOneOf = ({ values }: AdvancedProperty, wanted: string[] = []) =>
  values.some(value => wanted.includes(value))

/** The checks differ in whether an answer given at the very moment of `requiredUpdateDate` still counts. */
const isOutdated = (
  { updatedAt }: AdvancedProperty,
  { requiredUpdateDate }: AdvancedCondition,
  atThatMoment: 'outdated' | 'current',
) => {
  if (!updatedAt || !requiredUpdateDate) return false
  const age = Date.parse(requiredUpdateDate) - Date.parse(updatedAt)
  return atThatMoment === 'outdated' ? age >= 0 : age > 0
}

const needsRenewal = (
  answer: AdvancedProperty,
  condition: AdvancedCondition,
  atThatMoment: 'outdated' | 'current',
) => isOutdated(answer, condition, atThatMoment) || holdsOneOf(answer, condition.updateRequiringValues)

/**
 * Who asks which judgement on screened content; they differ in what a missing or an outdated answer means.
 *
 * | function | asked by |
 * |---|---|
 * | `doesUserMetAdvancedConditions` (of this store) | lists and cards of projects, home |
 * | `getAnswerRequiringCondition`, `getRequiredWelcomeProjectOrder` | cards of projects, and the modals that greet on one |
 * | `doesUserHaveToAnswerAdvancedPropertyQuestions` | what a project's screen shows, and its modals |
 * | `getAdvancedConditionsState` | the buttons at the foot of a project's screen |
 * | `getAdvancedConditionState` | the categories of votes |
 * | `doesUserMetAdvancedConditions`, `getStatusForGivenAdvancedConditions` (`participationConditions`) | nobody |
 */
export const useAdvancedPropertyStore = createGlobalStore<AdvancedPropertyStore>((set, get) => ({
  advancedProperties: [],

  setAdvancedProperties: advancedProperties => set({ advancedProperties }),
  clearAdvancedPropertyStates: () => set({ advancedProperties: [] }),

  updateAdvancedProperty: async answers => {
    const reply = await axiosCreateAdvancedProperties(answers)
    if (!reply) return false
    set({ advancedProperties: [...reply.newAdvancedProperties, ...get().advancedProperties] })
    return true
  },

  getAdvancedConditionsState: ({ conditions }) => {
    for (const condition of conditions ?? []) {
      const answer = answerTo(condition, get().advancedProperties)
      if (!answer || needsRenewal(answer, condition, 'outdated'))
        return condition.strict ? 'UNFULLFILL_CONDITIONS' : 'NEED_ANSWER'
      if (!holdsOneOf(answer, condition.allowingValues)) return 'UNFULLFILL_CONDITIONS'
    }
    return 'FULLFILL_CONDITIONS'
  },

  doesUserHaveToAnswerAdvancedPropertyQuestions: ({ conditions, properties = get().advancedProperties }) => {
    if (!conditions?.length) return false
    if (!useUserStore.getState().isLoggedIn()) return true
    let hasQuestion = false
    for (const condition of conditions) {
      const answer = answerTo(condition, properties)
      if (answer && !needsRenewal(answer, condition, 'current')) {
        if (!holdsOneOf(answer, condition.allowingValues)) return false
      } else if (condition.strict) return false
      else if (canBeAnswered(condition)) hasQuestion = true
    }
    return hasQuestion
  },

  getAnswerRequiringCondition: ({ conditions, properties = get().advancedProperties }) =>
    conditions?.find(condition => {
      const answer = answerTo(condition, properties)
      return canBeAnswered(condition) && (!answer || needsRenewal(answer, condition, 'current'))
    }),

  doesUserMetAdvancedConditions: ({ conditions, properties = get().advancedProperties, strict }) =>
    (conditions ?? []).every(condition => {
      const answer = answerTo(condition, properties)
      return answer && !isOutdated(answer, condition, 'current')
        ? holdsOneOf(answer, condition.allowingValues)
        : !condition.strict && !strict
    }),

  getRequiredWelcomeProjectOrder: ({ conditions }) => {
    const { WELCOME_PROJECT_INFOS } = useDynamicResearchConstant.getState()
    const findProject = ({ key }: AdvancedCondition) =>
      WELCOME_PROJECT_INFOS.find(info => info.advancedPropertyKeys?.includes(key))
    const orders = (conditions ?? [])
      .filter(condition => !answerTo(condition, get().advancedProperties))
      .flatMap(condition => findProject(condition) ?? [])
      .map(getWelcomeProjectOrder)
    return orders.length ? Math.max(...orders) : undefined
  },
}))

whenMemberLeaves(() => useAdvancedPropertyStore.getState().clearAdvancedPropertyStates())

interface AdvancedConditionState {
  showContent: boolean
  participatable: boolean
  propertyQuestion?: PropertyQuestion
}

/** What a screen shows of screened content. Reads the stores at the moment of the call. */
export const getAdvancedConditionState = (conditions: Conditions): AdvancedConditionState => {
  const { advancedProperties } = useAdvancedPropertyStore.getState()
  const { WELCOME_PROJECT_INFOS } = useDynamicResearchConstant.getState()

  for (const condition of conditions ?? []) {
    const answer = answerTo(condition, advancedProperties)
    if (answer && !needsRenewal(answer, condition, 'outdated')) {
      if (holdsOneOf(answer, condition.allowingValues)) continue
      return { showContent: true, participatable: false }
    }
    if (WELCOME_PROJECT_INFOS.some(info => info.advancedPropertyKeys?.includes(condition.key)))
      return { showContent: false, participatable: false }
    if (condition.strict) return { showContent: true, participatable: false }
    return { showContent: false, participatable: false, propertyQuestion: condition.question }
  }
  return { showContent: true, participatable: true }
}
