import { now } from '@/Helper/clock'
import { getUnifiedDateString, isOfToday } from '@/Helper/serviceDay'
import { findWaitingGift } from '@/Helper/seventhDay'
import { DAY } from '@/Model/durations'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { getDailyContentState } from '@/Store/dailyContentState'
import { useAdvancedPropertyStore } from '@/Store/Member/advancedPropertyStore'
import { useOperationStore } from '@/Store/operationStore'
import { useResearchStore } from '@/Store/Research/researchStore'
import { getTodayWelcomePlace } from '@/Store/Research/welcomeProject'

export const getYesterday = () => getUnifiedDateString(new Date(now().getTime() - DAY))

/** Where the member stands in the routine: today's record, the streak and its gift. */
export const getAccomplishmentState = () => {
  const { dailyAccomplishments } = useOperationStore.getState()
  const find = (day: string) => dailyAccomplishments.find(({ dateString }) => dateString === day)
  const todayAccomplishment = find(getUnifiedDateString())
  const gift = findWaitingGift(dailyAccomplishments)
  return {
    todayAccomplishment,
    didAllTodayDailyContents: todayAccomplishment !== undefined,
    /** The streak stands until today is over. */
    consecutiveDays: (todayAccomplishment ?? find(getYesterday()))?.consecutiveDays ?? 0,
    /** A seventh day brings a gift, which waits until the completion screen has shown it. */
    showCheck7DayAccomplishmentCredit: gift !== undefined,
    isGiftOfToday: gift !== undefined && gift === todayAccomplishment,
  }
}

const getWelcomeResearchState = () => {
  const { researchParticipations, specialWelcomeResearch } = useResearchStore.getState()
  const constants = useDynamicResearchConstant.getState()
  const ids = constants.WELCOME_RESEARCH_IDS
  const { doesUserMetAdvancedConditions } = useAdvancedPropertyStore.getState()

  const todayWelcomeResearchIndex = getTodayWelcomePlace(ids, researchParticipations)
  const participateTodayWelcomeResearch = researchParticipations.some(
    ({ researchId, createdAt }) => ids.includes(researchId) && isOfToday(createdAt),
  )
  const participateSpecialWelcomeResearch = researchParticipations.some(
    ({ researchId }) => researchId === constants.SPECIAL_WELCOME_RESEARCH_ID,
  )
  return {
    todayWelcomeResearchIndex,
    participateTodayWelcomeResearch,
    participateAllWelcomeResearchesToday:
      participateTodayWelcomeResearch && todayWelcomeResearchIndex + 1 === ids.length,
    participateSpecialWelcomeResearch,
    canParticipateSpecialWelcomeResearch:
      todayWelcomeResearchIndex === constants.SPECIAL_WELCOME_RESEARCH_CONDITIONS.index &&
      participateTodayWelcomeResearch &&
      !participateSpecialWelcomeResearch &&
      doesUserMetAdvancedConditions({ conditions: specialWelcomeResearch.advancedConditions }),
  }
}

/**
 * Where the member stands today, in the routine and in the series of welcome projects. Nobody calls it: home's sections
 * read `getAccomplishmentState`.
 */
export const getHomeLandingToday = () => ({
  ...getDailyContentState(),
  ...getAccomplishmentState(),
  ...getWelcomeResearchState(),
})
