/*
 * Runs the sign-up store without a screen, against a test platform that can hold back and count
 * requests. The cases cover late nickname answers, the random nickname, the number of screens left
 * at the end, and the back key.
 */
import { expect, test, vi } from 'vitest'
import { appNavigation } from '@/Navigation/navigation'
import type { StackRoutes } from '@/Navigation/routes'
import { shownText, startPlatform } from '@/Store/testPlatform'
import { createSignupScreenStore } from './signupScreenStore'

const platform = startPlatform()

/**
 * The wizard is the store's getState, so each wizard() call reads the state anew; an object kept
 * from an earlier call would be stale.
 */
const begin = (params?: StackRoutes['SignupScreen']) => {
  const navigation = { ...appNavigation, replace: vi.fn(), pop: vi.fn() }
  return { navigation, wizard: createSignupScreenStore({ navigation, params }).getState }
}

const taken = '아침산책'

test('an answer about a nickname that has left the field counts for nothing', async () => {
  const { wizard } = begin()
  const late = platform.slowDown('GET users/available')
  wizard().handleNicknameInputChange(taken)
  await late.asked
  // The blanks are dropped, so the field holds '저녁산책'. This newer input also makes the held-back
  // answer outdated: it may neither stop the spinner nor set nicknameUnique.
  wizard().handleNicknameInputChange(' 저녁 산책 ')
  late.deliver()
  await platform.calm()
  expect(wizard()).toMatchObject({ nickname: '저녁산책', nicknameVerifying: true, nicknameUnique: false })
  await vi.waitFor(() => expect(wizard()).toMatchObject({ nicknameVerifying: false, nicknameUnique: true }))

  // One letter starts no check of its own, yet the spinner stops.
  wizard().handleNicknameInputChange(taken)
  // The check for the full nickname is still waiting and isn't cancelled. Its answer stops the
  // spinner, but the field has changed, so nicknameUnique is left alone.
  wizard().handleNicknameInputChange('아')
  await vi.waitFor(() => expect(wizard().nicknameVerifying).toBe(false))
  // One request for the first nickname, one for the second, and one for the first typed again.
  expect(platform.countRequests('GET users/available')).toBe(3)
})

test('a random nickname comes into the field unless something is typed sooner', async () => {
  const { wizard } = begin()
  await wizard().getRandomNickname()
  const { nickname } = wizard()
  expect(wizard()).toMatchObject({ useRandomNickname: true, nicknameUnique: true })

  const late = platform.slowDown('GET users/nickname/random')
  const drawing = wizard().getRandomNickname()
  await late.asked
  // Typing while the draw is under way makes getRandomNickname drop its answer.
  wizard().handleNicknameInputChange(`${nickname}!`)
  late.deliver()
  await drawing
  expect(wizard()).toMatchObject({ nickname: `${nickname}!`, useRandomNickname: false })
  await vi.waitFor(() => expect(wizard().nicknameVerifying).toBe(false))
  // The exclamation mark is refused here because the nickname was typed and so has to pass
  // isValidNickname.
  await wizard().onPressNicknameStepBottomButton()
  expect(shownText()).toBe('2자 이상의 한글/영문/숫자 조합으로 입력해주세요')
})

// A popWhenSucceed of 0 counts as not given and becomes 1, as it does without params.
test.each([
  [{ popWhenSucceed: 3 }, 3],
  [{ popWhenSucceed: 0 }, 1],
  [undefined, 1],
])('opened with %j, %i leave, whatever becomes of the certification', (params, popped) => {
  const { wizard, navigation } = begin(params)
  wizard().gotoCertificate()
  expect(navigation.replace).toHaveBeenCalledWith('IamportCertificateScreen', {
    callbackType: 'CERTIFICATE',
    popWhenCanceled: popped,
    popWhenSucceed: popped,
  })
  wizard().skipCertification()
  expect(navigation.pop).toHaveBeenCalledWith(popped)
})

// An undefined last column means that handleBackbutton returns false and the step stays. Where it
// equals the first column, the key is taken but nothing moves.
test.each([
  ['EMAIL', 'EMAIL', undefined],
  ['AUTH_CODE', 'EMAIL', 'EMAIL'],
  ['EMAIL_VERIFY_COMPLETE', 'EMAIL', 'EMAIL_VERIFY_COMPLETE'],
  ['PASSWORD', 'EMAIL', 'PASSWORD'],
  ['NICKNAME', 'EMAIL', 'PASSWORD'],
  ['NICKNAME', 'KAKAO', undefined],
] as const)('from %s of an %s account the back key leads to %s', (step, accountType, previous) => {
  const { wizard } = begin({ initialSignupState: { accountType } })
  wizard().updateInput({ step })
  expect(wizard().handleBackbutton()).toBe(previous !== undefined)
  expect(wizard().step).toBe(previous ?? step)
})
