/*
 * Checks which missing answers keep a project from being registered. Each row patches a complete
 * description and says whether the result still counts as whole.
 */
import { expect, test } from 'vitest'
import { getUploadDefaults, type ResearchUploadInput } from '@/Store/Research/researchUploadInput'
import { hasWholeDescription } from './hasWholeDescription'

/**
 * Has no estimated time, so the row with an empty patch relies on the upload defaults for one
 * above 0.
 */
const described = {
  originalLink: 'https://a.example',
  validLink: 'https://a.example',
  title: '제목',
  content: '소개',
  purpose: 'ETC',
  type: 'SURVEY',
  organization: '개인',
  subEmail: 'author@tolvane.example',
}
const processor = {
  personalInfoProcessorContact: '010',
  personalInfoProcessorUsagePeriod: '7일',
  personalInfoProcessorCollectItems: '이름',
  personalInfoProcessorCollectPurpose: '인터뷰',
}
const asks = { usePersonalInfoPurpose: true }

// The patch is spread last and wins: { estimatedTime: 0 } fails for the SURVEY set above, but
// passes once the type is INTERVIEW.
test.each<[part: Partial<ResearchUploadInput>, isWhole: boolean]>([
  [{}, true],
  [{ subEmail: '' }, false],
  [{ estimatedTime: 0 }, false],
  [{ estimatedTime: 0, type: 'INTERVIEW' }, true],
  [asks, false],
  [{ ...asks, usePersonalInfoPurposeForPrizeDraw: true }, true],
  [{ ...asks, usePersonalInfoPurposeForElsePurpose: true }, false],
  [{ ...asks, usePersonalInfoPurposeForElsePurpose: true, ...processor }, true],
])('a project with %o can be registered: %s', (part, isWhole) =>
  expect(hasWholeDescription({ ...getUploadDefaults(), ...described, ...part })).toBe(isWhole),
)
