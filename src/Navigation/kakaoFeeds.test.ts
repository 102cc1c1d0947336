/*
 * Sends project messages and checks the last feed recorded in `window.tolvane.seen.kakaoFeeds`.
 */
import { expect, test } from 'vitest'
import { BlankResearch } from '@/Model/research'
import { startPlatform } from '@/Store/testPlatform'
import { shareResearchOnKakaoFeed } from './kakaoFeeds'

startPlatform()

// Text of 60 characters stays whole. One more, and 56 characters plus three dots remain, 59 in
// all.
test.each([
  ['글'.repeat(60), '글'.repeat(60)],
  ['글'.repeat(61), `${'글'.repeat(56)}...`],
])('a message tells of a project in 60 characters at most', async (content, description) => {
  await shareResearchOnKakaoFeed({ research: { ...BlankResearch, title: '수면 습관', content } })
  expect(window.tolvane?.seen?.kakaoFeeds?.at(-1)).toMatchObject({ title: '수면 습관', description })
})

test('a gift tells neither its project nor its words', async () => {
  const research = { ...BlankResearch, title: '수면 습관', content: '비밀' }
  await shareResearchOnKakaoFeed({ research, message: '고마워', buttonTitle: '보기', isGiftShare: true })
  const words = { title: '선물 확인하기', buttonTitle: '선물 확인하기' }
  expect(window.tolvane?.seen?.kakaoFeeds?.at(-1)).toMatchObject(words)
  // Searching the whole feed as JSON covers the link and the image address too, not just the
  // texts.
  expect(JSON.stringify(window.tolvane?.seen?.kakaoFeeds?.at(-1))).not.toMatch(/고마워|비밀|수면/)
})
