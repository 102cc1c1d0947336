/*
 * Checks links from both ends. The first test builds a OneLink and a dynamic link for a shared
 * vote and reads them back, so writer and reader have to agree. The second feeds `readOneLink`
 * addresses written by hand: encoded twice, with odd queries, with fields of the wrong type, or
 * not readable at all.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { BlankUser } from '@/Model/user'
import { BlankVote } from '@/Model/vote'
import { getContentDestination } from '@/Navigation/getContentDestination'
import { buildDynamicLink, buildOneLink, readDynamicLink } from '@/Navigation/shareLinks'
import { useUserStore } from '@/Store/Member/userStore'
import { readOneLink } from './readOneLink'

const vote = { ...BlankVote, _id: 'v1' }

// The user store is shared by the whole file, so a sharer left in it would get into later
// destinations.
afterEach(() => useUserStore.setState({ user: BlankUser }))

// Without a member id the two places differ: the link's own `sharerId` parameter says `anonymous`,
// while the destination that is read back has no `sharerId` at all.
test.each([
  ['', { voteId: 'v1' }, 'anonymous'],
  ['m1', { voteId: 'v1', sharerId: 'm1' }, 'm1'],
])('a vote that "%s" shares opens from either link, with its sharer', async (memberId, shared, sharerId) => {
  useUserStore.setState({ user: { ...BlankUser, _id: memberId } })
  const destination = getContentDestination({ vote })

  const oneLink = await buildOneLink({ destination, shareImageUrl: 'https://p.example/a.png' })
  expect(readOneLink(oneLink)).toEqual(shared)
  expect(new URL(oneLink).searchParams.get('sharerId')).toBe(sharerId)
  expect(readDynamicLink(await buildDynamicLink({ destination }))).toEqual(shared)
})

// In the first address `decodeURI` turns `%257B` into `%7B`, and decoding the value turns that
// into a brace. In the third, the second question mark belongs to the value of `af_dp`, so the
// query is joined again after the split. An object whose fields are all dropped gives an empty
// destination, but a list gives none. The last address breaks off inside an escape, so decoding
// throws and the reader returns undefined.
test.each([
  ['https://l.example/?pid=a&deep_link_value=%257B%2522voteId%2522%253A%2522v%2522%257D', { voteId: 'v' }],
  ['https://l.example/?a=&b&deep_link_value={"inAppLink":"CREDIT"}', { inAppLink: 'CREDIT' }],
  ['https://l.example/?af_dp=tolvane://open?a&deep_link_value={"voteId":"v"}', { voteId: 'v' }],
  ['kakao0://kakaolink?kakaoLinkParams=%7B%22voteId%22%3A%22v%22%7D', undefined],
  // Anybody can make a link: only what can be followed stays of it.
  [
    'https://l.example/?deep_link_value={"voteId":7,"researchId":["a"],"noticeId":null,"inAppLink":"CREDIT"}',
    { inAppLink: 'CREDIT' },
  ],
  [
    'https://l.example/?deep_link_value={"researchId":"\\ud800","screenAfterSignup":1}',
    { screenAfterSignup: 1 },
  ],
  ['https://l.example/?deep_link_value={"storeUrlParameter":{"page":7}}', {}],
  [
    'https://l.example/?deep_link_value={"storeUrlParameter":{"page":"7"}}',
    { storeUrlParameter: { page: '7' } },
  ],
  ['https://l.example/?deep_link_value=%5B%22v%22%5D', undefined],
  ['https://l.example/?deep_link_value=%E0%A4%A', undefined],
])('the address %s carries %j', (address, destination) => {
  // `readOneLink` logs what it fails to decode instead of throwing, which would clutter the output
  // here.
  vi.spyOn(console, 'log').mockImplementation(() => {})
  expect(readOneLink(address)).toEqual(destination)
})
