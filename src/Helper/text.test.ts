/*
 * Checks the text helpers with tables of input and expected output: amounts, e-mail addresses,
 * nicknames, video addresses, cut texts and the line that says whom a project looks for. A row
 * runs as a test of its own and shares no state with the others, so a new edge case is one more
 * row.
 */
import { expect, test } from 'vitest'
import { BlankResearch, type Research } from '@/Model/research'
import { getDerivedTargetString, getSortedAgeGroups } from './targetText'
import { cutText, getYoutubeVideoId, toLocaleString } from './text'
import { isValidEmail, isValidNickname } from './validate'

// `Number` makes 0 or NaN of the first four amounts; both are falsy and read "0".
test.each([
  [0, '0'],
  [undefined, '0'],
  ['', '0'],
  [Number.NaN, '0'],
  [999, '999'],
  [-1000, '-1,000'],
  ['12345', '12,345'],
  [1234567, '1,234,567'],
])('the amount %s reads "%s"', (amount, text) => {
  expect(toLocaleString(amount)).toBe(text)
})

// Without the `m` flag, `$` matches only at the very end, so a trailing line break is refused.
test.each([
  ['first.last+tag@mail.example.co.kr', true],
  ['member@example', false],
  ['member@exam ple.com', false],
  ['member@home@example.com', false],
  ['회원@example.com', false],
  ['member@example.com\n', false],
])('"%s" as an e-mail address: %s', (text, isValid) => {
  expect(isValidEmail(text)).toBe(isValid)
})

test.each([
  ['ㅋㅋ', true],
  ['하늘24', true],
  ['Ab', true],
  ['별', false],
  ['하 늘', false],
  ['하늘|', false],
  ['하늘\n', false],
])('"%s" as a nickname: %s', (text, isValid) => {
  expect(isValidNickname(text)).toBe(isValid)
})

test.each([
  ['https://www.youtube.com/watch?v=abc-1_2&t=10', 'abc-1_2'],
  ['https://youtu.be/abc?si=1', 'abc'],
  ['https://youtube.com/shorts/abc?feature=share', 'abc'],
  ['http://youtu.be/abc', ''],
  ['https://example.com/https://youtu.be/abc', ''],
  [undefined, ''],
])('the video of %s is "%s"', (address, id) => {
  expect(getYoutubeVideoId(address)).toBe(id)
})

// The owl takes two UTF-16 units: a cut at 2 leaves its first half, which is dropped, while 3
// holds it whole.
test.each([
  ['가나다', 2, '가나'],
  ['가나', 3, '가나'],
  ['가🦉나', 2, '가'],
  ['가🦉나', 3, '가🦉'],
])('of "%s" there is room for %i: "%s"', (text, length, beginning) => {
  expect(cutText(text, length)).toBe(beginning)
})

test('age groups are sorted in a copy, so that a list in a store stays as it is', () => {
  const groups = ['SIXTY', 'FORTY', 'TEEN', 'UNKNOWN']
  expect(getSortedAgeGroups(groups)).toEqual(['UNKNOWN', 'TEEN', 'FORTY', 'SIXTY'])
  expect(groups).toEqual(['SIXTY', 'FORTY', 'TEEN', 'UNKNOWN'])
})

// Rows override single fields of `BlankResearch`, so the 25 and 50 of "everything" are its
// defaults. The blank after "30대" belongs to the expected text.
test.each<[string, Partial<Research>, string]>([
  ['nothing', {}, '누구나'],
  [
    'age groups',
    { useAgeScreening: true, manuallySelectAge: false, targetAgeGroups: ['THIRTY', 'TWENTY'] },
    '20대, 30대 ',
  ],
  [
    'everything',
    {
      useAdvancedTargeting: true,
      advancedTarget: '반려인',
      useAgeScreening: true,
      useGenderScreening: true,
      targetGenders: ['MALE'],
    },
    '반려인 25세 ~ 50세 남성',
  ],
  ['a gender, but none in particular', { useGenderScreening: true }, '누구나'],
])('a project that screens by %s looks for the right people', (_, screening, target) => {
  expect(getDerivedTargetString({ ...BlankResearch, ...screening })).toBe(target)
})
