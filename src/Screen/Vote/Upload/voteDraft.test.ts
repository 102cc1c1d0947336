/*
 * Checks the pure rules of a draft, with no store or server behind them. The small builders below
 * make a complete, valid draft, and each case changes one thing in it, so the fault that comes
 * back can only stem from that change. The cost test needs no draft, just an input and the default
 * prices.
 */
import { expect, test } from 'vitest'
import type { PickedImage } from '@/Device/contract'
import { voteConstants } from '@/Model/constants/vote'
import { BlankVoteUploadInput, type VoteUploadOption } from '@/Model/voteUpload'
import { getUploadCost, getUploadFault, type VoteDraft } from './voteDraft'

const LIMIT = 16 * 1024 * 1024
/**
 * Without a size, fileSize is undefined, which getImageSize counts as 0.
 */
const picture = (fileSize?: number): PickedImage => ({ uri: 'u', type: 'image/png', fileName: 'n', fileSize })
const category = { ...BlankVoteUploadInput.category, value: 'LIFE', label: '일상' }
const options = (...contents: string[]): VoteUploadOption[] =>
  contents.map((content, index) => ({ index, content }))

/**
 * The title falls back through ??, so an empty one stays empty and can be tested.
 */
const draft = (change: Partial<VoteDraft> & { title?: string } = {}): VoteDraft => ({
  voteUploadInput: { ...BlankVoteUploadInput, title: change.title ?? '제목', category },
  contentImages: [],
  options: options('산', '바다'),
  ...change,
})

test.each<[string, VoteDraft, string | undefined]>([
  ['a title of blanks', draft({ title: ' ' }), '제목을 입력해주세요'],
  ['no title', draft({ title: '' }), '제목을 입력해주세요'],
  ['a blank third option', draft({ options: options('산', '바다', ' ') }), undefined],
  ['one option with a text', draft({ options: options('산', ' ') }), '투표 항목을 2개 이상 입력해주세요'],
  [
    'texts that differ in blanks',
    draft({ options: options('큰 산', '큰산') }),
    '투표 항목 내용이 중복되었습니다',
  ],
  [
    'a picture on one of two options',
    draft({ options: [{ index: 0, content: '산', image: picture() }, ...options('바다')] }),
    '모든 선택지에 사진을 업로드해주세요',
  ],
  ['pictures up to the limit', draft({ contentImages: [picture(LIMIT), picture()] }), undefined],
  [
    'pictures beyond the limit',
    draft({ contentImages: [picture(17_000_000)] }),
    '전체 사진 용량은 16MB 를 초과할 수 없습니다\n현재 사진 용량: 16.2MB',
  ],
])('a vote with %s', (_, written, fault) => {
  // At exactly LIMIT a draft passes; 17,000,000 bytes are 16.21 MB, cut to 16.2 for the message.
  expect(getUploadFault(written, LIMIT)).toBe(fault)
})

test('anonymity is free where everybody is anonymous, and costs add up', () => {
  const input = { ...BlankVoteUploadInput, anonymous: true, challenge: true, category }
  expect(getUploadCost(input, voteConstants)).toEqual({
    requiredCredit: 200,
    reasons: ['챌린지 투표 업로드', '익명 투표 업로드'],
  })
  // The category's own anonymity drops that charge, so of 200 the challenge's 100 remains.
  expect(
    getUploadCost({ ...input, category: { ...category, anonymous: true } }, voteConstants).requiredCredit,
  ).toBe(100)
})
