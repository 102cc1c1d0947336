/*
 * Runs the real upload store against a simulated platform and compares what the author sees with
 * the votes that ended up there. The cases turn on the gap between the two: an answer that gets
 * lost, a refusal, or words written while the vote is on its way. Platform and store are shared by
 * the whole module, so votes are counted from where a test begins and read newest first.
 */
import { expect, test } from 'vitest'
import { BlankVoteUploadInput } from '@/Model/voteUpload'
import { shownText, startPlatform } from '@/Store/testPlatform'
import { useVoteUploadStore } from './voteUploadStore'

const platform = startPlatform()
const draft = useVoteUploadStore.getState

const writeFirstVersion = () => {
  const category = { ...BlankVoteUploadInput.category, value: 'FOOD', label: '음식' }
  draft().setVoteUploadInput({ category, title: '첫 제목' })
  // setOptions hands out the keys 0 and 1, which updateOptionContent(1) relies on below.
  draft().setOptions([{ content: '가' }, { content: '나' }])
}
/**
 * Touches the title and content alone, so haveSameFixedParts still holds and an edit can bring the
 * vote up to date.
 */
const writeOn = () => draft().setVoteUploadInput({ title: '새 제목', content: '더 쓴 내용' })

const firstVersion = ['첫 제목', '', '가', '나']
const writtenOn = ['새 제목', '더 쓴 내용', '가', '나']
/** Newest first. */
const readUploaded = (count: number) =>
  platform
    .member('member')
    .activities.uploadedVotes.slice(0, count)
    .map(({ title, content, options }) => [title, content, ...options.map(option => option.content)])

/** The draft stays, and the next press sends it as a vote of its own. */
const expectSecondVote = async (version: string[]) => {
  expect(shownText()).toContain('처음 보낸 투표가 이미 올라갔습니다')
  // The first vote is no longer remembered as unanswered, so this press sends without searching
  // for it.
  expect(await draft().uploadVote()).not.toBeNull()
  expect(readUploaded(2)).toEqual([version, firstVersion])
}

test.each<[string, boolean, string[], () => void]>([
  ['words follow', true, writtenOn, writeOn],
  [
    'words follow, though their answer is lost, too',
    true,
    writtenOn,
    () => {
      writeOn()
      platform.loseAnswer('PATCH v1/votes')
    },
  ],
  [
    'other options need a vote of their own',
    false,
    ['첫 제목', '', '가', '다'],
    () => draft().updateOptionContent(1, '다'),
  ],
  [
    'so do words once somebody has voted',
    false,
    writtenOn,
    () => {
      writeOn()
      // With a voter, catchUp returns null before it tries any edit.
      Object.assign(platform.member('member').activities.uploadedVotes[0], { nonMemberParticipantsNum: 1 })
    },
  ],
])('after a vote whose answer was lost, %s', async (_, follows, version, change) => {
  await platform.logIn('member')
  const { length } = platform.member('member').activities.uploadedVotes
  writeFirstVersion()
  // The first loss leaves open whether the vote is up, the second spoils the search that follows
  // at once. So the upload fails, but unansweredVote is kept for the next press.
  platform.loseAnswer('POST v1/votes/images')
  platform.loseAnswer('GET v1/votes')
  expect(await draft().uploadVote()).toBeNull()
  expect(shownText()).toBe('투표 업로드에 실패했습니다')
  change()
  const vote = await draft().uploadVote()
  // One more, not two: the lost vote did arrive, and the second press found it instead of sending
  // it again.
  expect(platform.member('member').activities.uploadedVotes).toHaveLength(length + 1)
  if (!follows) return expectSecondVote(version)
  expect(vote).toMatchObject({ title: version[0] })
  expect(readUploaded(1)).toEqual([version])
})

test('a challenge that has ended costs nothing, and the draft goes up without it', async () => {
  await platform.logIn('member')
  const { user } = platform.member('member')
  const { credit } = user
  Object.assign(platform.world.constants.vote?.onGoingEvent ?? {}, { endAt: '2030-03-04T11:00:00.000Z' })
  writeFirstVersion()
  draft().setVoteUploadInput({ challenge: true })
  // The price depends on the challenge setting alone, not on the event's end, so confirmation is
  // still asked for.
  expect(await draft().uploadVote()).toBeNull()
  expect(draft().voteUploadModalType).toBe('CONFIRM_USE_CREDIT')
  expect(await draft().uploadVote({ skipValidationCheck: true })).toBeNull()
  expect(shownText()).toBe('챌린지가 끝났어요. 챌린지 없이 올려 주세요')
  // The refusal has switched the challenge off, so this press costs nothing and needs no
  // confirmation.
  expect(await draft().uploadVote()).not.toBeNull()
  expect([readUploaded(1), user.credit]).toEqual([[firstVersion], credit])
})

test.each([true, false])('what is written while a vote is being sent is saved: %s', async isSaved => {
  await platform.logIn('member')
  writeFirstVersion()
  const slow = platform.slowDown('POST v1/votes/images')
  const uploading = draft().uploadVote()
  // By now the form is made; words written earlier would simply be part of it.
  await slow.asked
  writeOn()
  // Set up after the pictures' call was asked, so the one failure meets the edit that follows.
  if (!isSaved) platform.operate('fail-calls', { kind: 'ERROR', calls: 1, path: 'v1/votes' })
  slow.deliver()
  const vote = await uploading
  if (!isSaved) return expectSecondVote(writtenOn)
  expect(vote).toMatchObject({ title: '새 제목' })
  expect(readUploaded(1)).toEqual([writtenOn])
})
