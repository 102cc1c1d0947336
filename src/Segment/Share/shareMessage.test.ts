/*
 * Pins the text that getShareMessage builds around its limit: 59 characters stay whole, 60 already
 * gain dots, and a project's target of 61 is left uncut.
 */
import { expect, test } from 'vitest'
import { BlankResearch } from '@/Model/research'
import { BlankVote } from '@/Model/vote'
import { getShareMessage } from './shareMessage'

test.each([
  ['a vote of 59 characters whole', { ...BlankVote, content: '가'.repeat(59) }, '가'.repeat(59)],
  ['a vote of 60 with dots', { ...BlankVote, content: '가'.repeat(60) }, `${'가'.repeat(60)}...`],
  ["a project's target, however long", { ...BlankResearch, target: '가'.repeat(61) }, '가'.repeat(61)],
])('a friend reads %s', (_, item, content) => {
  expect(getShareMessage({ ...item, title: '점심' })).toBe(`[점심]\n${content}`)
})
