import { getResearchAuthorStatus, isResearchFull } from '@/Helper/researchState'
import { getEarliestDeadline, type useResearchExtendScreenStore } from './researchExtendScreenStore'

type Wizard = Pick<
  ReturnType<typeof useResearchExtendScreenStore.getState>,
  'extendingResearch' | 'lastPaidBill' | 'researchExtendInput'
>

const isDataSurvey = ({ extendingResearch }: Wizard) => extendingResearch.dataCollectionType === 'DATA_SURVEY'

/** Another method than was paid last has to be inspected before anybody pays for it. */
export const needsInspection = ({ lastPaidBill, researchExtendInput }: Wizard) =>
  researchExtendInput.uploadMethod !== lastPaidBill.uploadMethod

/** Whether the author sets what participants receive. No other method leaves it to them. */
export const asksForCredit = (wizard: Wizard) =>
  isDataSurvey(wizard) &&
  wizard.researchExtendInput.uploadMethod === 'MANUAL_REWARD' &&
  needsInspection(wizard)

const hasValidReward = (wizard: Wizard) => {
  const { credit } = wizard.researchExtendInput
  return !asksForCredit(wizard) || (credit > 0 && credit % 100 === 0)
}

/** Whether more people can join than before. More time lets nobody into a full project. */
const letsMoreIn = ({ extendingResearch, researchExtendInput }: Wizard) =>
  researchExtendInput.additionalGoalParticipants > 0 ||
  (!isResearchFull(extendingResearch) &&
    researchExtendInput.deadline > getEarliestDeadline(extendingResearch))

/** Whether the extension can be ordered as it is. */
export const isWholeExtension = (wizard: Wizard) => {
  const { additionalGoalParticipants: added } = wizard.researchExtendInput
  return (
    (needsInspection(wizard) ? added >= 10 : letsMoreIn(wizard)) && added % 10 === 0 && hasValidReward(wizard)
  )
}

/** What the author has to know of the extension: what asking for it stops, or why there is nothing to order yet. */
export const getExtensionNotice = (wizard: Wizard) => {
  const { extendingResearch } = wizard
  if (!hasValidReward(wizard)) return '보상은 100크레딧 단위로 정해 주세요'
  if (needsInspection(wizard)) {
    return getResearchAuthorStatus(extendingResearch).text === 'ONGOING'
      ? '요청하면 검수와 결제가 끝날 때까지 참여자 모집이 멈춰요'
      : undefined
  }
  if (letsMoreIn(wizard)) return undefined
  return isResearchFull(extendingResearch)
    ? '데이터 수를 늘려 주세요'
    : '데이터 수를 늘리거나 마감일을 늦춰 주세요'
}
