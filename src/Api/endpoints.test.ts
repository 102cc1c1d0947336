/*
 * Runs endpoint functions against a platform started inside the test, and compares their answers
 * with what `platform.world` holds. Tests put odd ids into that world, make a call fail or log a
 * member in, and then look at the value returned and at the text shown to the user. The check on
 * unread answers works through types alone.
 */
import { File as FileOfPlatform } from 'node:buffer'
import { expect, expectTypeOf, test, vi } from 'vitest'
import { shownText, startPlatform } from '../Store/testPlatform'
import type { Call } from './client'
import { axiosGetNoticeById } from './operation'
import { axiosCheckEmailAvailable, axiosCheckNicknameAvailable } from './users'
import { axiosGetVoteById, axiosUploadVoteWithImages } from './votes'

type Endpoints = typeof import('./auth') &
  typeof import('./bootstrap') &
  typeof import('./commerce') &
  typeof import('./operation') &
  typeof import('./partners') &
  typeof import('./payments') &
  typeof import('./researches') &
  typeof import('./share') &
  typeof import('./users') &
  typeof import('./votes')

/** The names of those that give what came back without a word of `answer`. */
type Unread = {
  /**
   * Parameters of type `never[]` let a function with any parameters match. A promise of a plain
   * body has no `unread` and gives `never`, which vanishes from the union of names.
   */
  [Name in keyof Endpoints]: Endpoints[Name] extends (...given: never[]) => Call<unknown> ? Name : never
}[keyof Endpoints]

const platform = startPlatform()

test('no endpoint function gives an answer that nobody has looked at', () => {
  // The compiler says so.
  expectTypeOf<Unread>().toBeNever()
})

test('ids, addresses and names reach the platform as they are', async () => {
  // Every sign here that means something in an address must arrive as text: "%20" travels as
  // "%2520", so decoding once gives "%20" back and not a space.
  const _id = '공지/1?a=b&c+d%20#e'
  const [notice] = platform.world.notices
  platform.world.notices.push({ ...notice, _id })
  expect(await axiosGetNoticeById(_id)).toMatchObject({ _id })

  const { user } = platform.member('member')
  // A bare "+" in a query is commonly read as a space. The taken address would then look free, and
  // the first expectation fail.
  platform.world.membersByEmail.set('a+b&c@tolvane.example', platform.member('member'))
  expect(await axiosCheckEmailAvailable('a+b&c@tolvane.example')).toBe(false)
  expect(await axiosCheckEmailAvailable('a b&c@tolvane.example')).toBe(true)
  expect(await axiosCheckNicknameAvailable(user.nickname)).toBe(false)
})

test('a vote that is gone is told apart from a platform that is down', async () => {
  // The array is filled in order, so `shownText` is asked only after the call has ended.
  expect([await axiosGetVoteById('gone'), shownText()]).toEqual(['DELETED', undefined])
  platform.operate('fail-calls', { kind: 'ERROR', calls: 1, path: 'votes/vote-brunch' })
  expect(await axiosGetVoteById('vote-brunch')).toBeNull()
  expect(shownText()).toMatch(/^서버 에러입니다/)
})

test('a vote goes up with its pictures', async () => {
  await platform.logIn('member')
  const form = new FormData()
  const fields = {
    category: 'FOOD',
    title: '점심 & 저녁?',
    aiSuggested: '"false"',
    allowMultiChoice: 'true',
    options: JSON.stringify([{ content: '김밥', image: '김밥 1.png' }, { content: '라면' }]),
  }
  for (const [name, value] of Object.entries(fields)) form.append(name, value)
  form.append('optionImages', new File(['picture'], '김밥 1.png', { type: 'image/png' }))

  // The platform runs in the test's own browser, whose files aren't those that a server receives.
  vi.stubGlobal('File', FileOfPlatform)
  // The form's file was made before the stub, with the browser's own class.
  const reply = await axiosUploadVoteWithImages(form)
  vi.unstubAllGlobals()
  expect(reply).toMatchObject({
    newVote: {
      title: '점심 & 저녁?',
      allowMultiChoice: true,
      options: [{ content: '김밥', imageUrl: expect.any(String) }, { content: '라면' }],
    },
  })
  // The stored bytes are read back, since an `imageUrl` alone doesn't prove that the picture
  // arrived.
  const [picture] = platform.world.uploads.values()
  expect(new TextDecoder().decode(picture.content)).toBe('picture')
})
