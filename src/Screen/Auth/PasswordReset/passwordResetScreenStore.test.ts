/*
 * Runs the password reset store against a test platform whose answers can be held back, to cover a
 * resend that falls into a running check.
 */
import { expect, test } from 'vitest'
import { startPlatform } from '@/Store/testPlatform'
import { usePasswordResetScreenStore } from './passwordResetScreenStore'

const platform = startPlatform()
const reset = usePasswordResetScreenStore.getState

test('a code stays good when another one is asked for while it is being checked', async () => {
  reset().setEmailInput('member@tolvane.example')
  await reset().transmitAuthCode()
  reset().setAuthCodeInput(platform.world.mails[0].content)
  const late = platform.slowDown('POST auth/password/code/verify')
  const verifying = reset().verifyAuthCode()
  await late.asked
  // Returns at once because authCodeVerifing is set. Otherwise it would empty authCodeInput, and
  // the reset below would go out without the code.
  await reset().transmitAuthCode()
  late.deliver()
  await verifying
  reset().setPasswordInput('brand new')
  expect(await reset().resetPassword()).toBe(true)
})
