/*
 * Decides whether a project's written part is complete: its texts, a survey's time and the use of
 * personal data.
 */
import { namesDataProcessor } from '@/Segment/ResearchForm/conditionRules'
import type { ResearchUploadInput } from '@/Store/Research/researchUploadInput'

/**
 * Passes if no data is asked for. A prize draw needs no processor details; another purpose does.
 */
const saysWhatHappensToData = (input: ResearchUploadInput) =>
  !input.usePersonalInfoPurpose ||
  input.usePersonalInfoPurposeForPrizeDraw ||
  (input.usePersonalInfoPurposeForElsePurpose && namesDataProcessor(input))

/** Whether a project can be registered with what its author has written. */
export const hasWholeDescription = (input: ResearchUploadInput) => {
  // An empty string or undefined in any of these eight fails the check.
  const { originalLink, validLink, title, content, purpose, type, organization, subEmail } = input
  return (
    [originalLink, validLink, title, content, purpose, type, organization, subEmail].every(Boolean) &&
    (type !== 'SURVEY' || input.estimatedTime > 0) &&
    saysWhatHappensToData(input)
  )
}
