/*
 * Checks the texts that stand around a comment: the writer's name, the demographic label, the
 * writer's choice and the reason for hiding. Several inputs meet more than one rule at once, so
 * the expected text also fixes which rule wins.
 */
import { expect, test } from 'vitest'
import { getDemographicLabel, getHiddenText, getWriterChoice, getWriterName } from './commentTexts'

const operator = { nickname: '운영자', userType: 'ADMIN' } as const

// The rows follow the order of the checks in `getWriterName`. The first comment is the viewer's,
// the vote author's and an operator's all at once, and being the viewer's own wins.
test.each([
  [
    'her own comment, also as author and operator',
    { authorId: 'viewer', author: operator },
    'viewer',
    '내 댓글',
  ],
  ['an operator, also as author', { authorId: 'other', author: operator }, 'other', '운영팀'],
  ['the author', { authorId: 'other', author: { nickname: '수달' } }, 'other', '글쓴이'],
  ['anybody else', { authorId: 'other', author: { nickname: '수달' } }, 'author', '수달'],
  ['somebody who left', { authorId: 'other' }, 'author', '(삭제된 사용자)'],
])('a member reads who wrote it: %s', (_, comment, voteAuthorId, name) => {
  expect(getWriterName(comment, { viewerId: 'viewer', voteAuthorId })).toBe(name)
})

// Only an anonymous comment on an open vote may not be signed as the author's. Its name then comes
// from the nickname in the data; the function doesn't make it up.
test.each([
  [false, false, '글쓴이'],
  [false, true, '익명'],
  [true, false, '글쓴이'],
  [true, true, '글쓴이'],
])('the author (hidden: %s) signs a comment (anonymous: %s) as %s', (voteAnonymous, anonymous, name) => {
  const comment = { authorId: 'author', author: { nickname: anonymous ? '익명' : '수달' }, anonymous }
  expect(getWriterName(comment, { viewerId: 'viewer', voteAuthorId: 'author', voteAnonymous })).toBe(name)
})

// Each writer would also pass the later check for author or operator, so this fails if the block
// is checked after them.
test.each([
  ['the author', {}],
  ['an operator', operator],
])('a blocked writer is named by nothing, also as %s', (_, author) => {
  const reading = { viewerId: 'viewer', voteAuthorId: 'other', writerBlocked: true }
  expect(getWriterName({ authorId: 'other', author }, reading)).toBe('차단한 사용자')
})

test('a visitor wrote nothing and no vote', () => {
  expect(getWriterName({ authorId: '' }, { viewerId: '', voteAuthorId: '' })).toBe('(삭제된 사용자)')
})

test.each([
  [{ gender: 'FEMALE', ageGroup: 'THIRTY' }, '30대 여성'],
  [{ gender: 'MALE', ageGroup: 'FORTY' }, '40대 남성'],
  [{ gender: 'FEMALE' }, '미인증'],
  [{ ageGroup: 'THIRTY' }, '미인증'],
])('%o is shown as %s', (writer, label) => {
  expect(getDemographicLabel(writer)).toBe(label)
})

const options = [{ content: '빵' }, { content: '국물' }, { content: '커피' }]

// The order of the indexes counts, not that of the options: [2, 0] gives option 2 and one more.
// Index 7 lies outside the three options and gives undefined, as an empty or missing list does.
test.each([
  [[2, 0], { content: '커피', more: 1 }],
  [[1], { content: '국물', more: 0 }],
  [[], undefined],
  [undefined, undefined],
  [[7], undefined],
])('who chose %o stands behind %o', (selectedOptionIndexes, choice) => {
  expect(getWriterChoice({ selectedOptionIndexes }, { options })).toEqual(choice)
})

test('a comment that nobody may read says the most final reason', () => {
  expect(getHiddenText({ deleted: true, blocked: true }, true)).toBe('(댓글 삭제됨)')
  expect(getHiddenText({ blocked: true }, true)).toBe('(블락 처리된 댓글입니다)')
  expect(getHiddenText({}, true)).toBe('(차단한 사용자의 댓글입니다)')
  expect(getHiddenText({}, false)).toBeUndefined()
})
