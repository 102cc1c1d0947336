import { now } from '@/Helper/clock'
import type { useResearchExtendScreenStore } from './researchExtendScreenStore'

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

/** Whether the extension can be ordered as it is. */
export const isWholeExtension = (wizard: Wizard) => {
  const { additionalGoalParticipants: added, deadline, credit } = wizard.researchExtendInput
  return (
    (!needsInspection(wizard) || added >= 10) &&
    (added > 0 || deadline > now()) &&
    added % 10 === 0 &&
    (!asksForCredit(wizard) || (credit > 0 && credit % 100 === 0))
  )
}
