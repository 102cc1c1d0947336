/*
 * Checks the texts for the third welcome project: a later one required, the same one required, and
 * today's already answered.
 */
import { expect, test } from 'vitest'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { getWelcomeProjectTexts } from './getWelcomeProjectTexts'

/**
 * Skips the first two entries. The order of this one is 3, so 5 lies above it and 3 doesn't.
 */
const [, , third] = useDynamicResearchConstant.getState().WELCOME_PROJECT_INFOS

test.each([
  [5, false, '5일 친해진 후 확인할 수 있는 프로젝트예요!\n세 번째 프로젝트에 먼저 답변해 주세요'],
  [3, false, '톨바네와 친해진 후 참여 가능 여부를\n확인 할 수 있는 프로젝트입니다.'],
  [5, true, "톨바네와 5일차까지 친해진 후 참여 가능 여부를 확인할 수 있는 프로젝트입니다.'"],
])('the third day, and project %i is asked for (taken today: %s)', (required, participated, guideText) => {
  const titleText = participated ? '질문 3개에 답변하셨군요!' : third.question
  expect(getWelcomeProjectTexts({ projectInfo: third, participated }, required)).toEqual({
    titleText,
    guideText,
  })
})
