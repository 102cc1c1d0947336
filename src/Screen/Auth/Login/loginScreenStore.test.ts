/*
 * Runs the login store against the test platform and checks its two races: a stored address that
 * arrives after typing has begun, and a second login during the first.
 */
import { expect, test } from 'vitest'
import { setStorage } from '@/Helper/storage'
import { useUserStore } from '@/Store/Member/userStore'
import { shownText, startPlatform } from '@/Store/testPlatform'
import { useLoginScreenStore } from './loginScreenStore'

const platform = startPlatform()
/**
 * Called anew for each look, because a kept state object would go on showing the old inputs.
 */
const login = useLoginScreenStore.getState

test('the address of the last login is offered, but never over one that is being typed', async () => {
  await setStorage('EMAIL', 'member@tolvane.example')
  await login().setInitialInput()
  expect(login().inputs).toEqual({ email: 'member@tolvane.example', password: '' })

  login().clearStates()
  // Not awaited, so that the typing falls between the start of the read and its result.
  const offering = login().setInitialInput()
  login().setInputs({ email: 'n' })
  await offering
  expect(login().inputs.email).toBe('n')
  login().clearStates()
})

test('a second press waits for the first, and only linked accounts get their token on', async () => {
  // The space after the address is trimmed before the request; the one after the password further
  // down is kept and makes it wrong.
  login().setInputs({ email: 'member@tolvane.example ', password: 'tolvane1234' })
  expect(await Promise.all([login().login(), login().login()])).toEqual([
    { success: true },
    { success: false },
  ])
  expect(platform.countRequests('POST v1/auth/login')).toBe(1)

  login().setInputs({ email: 'linked@tolvane.example', password: 'tolvane1234 ' })
  expect(await login().login()).toEqual({ success: false })
  expect(shownText()).toBe('비밀번호가 올바르지 않아요')
  login().setInputs({ password: 'tolvane1234' })
  expect(await login().login()).toEqual({ success: true, jwt: useUserStore.getState().jwt })
})
