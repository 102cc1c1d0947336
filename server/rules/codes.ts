/*
 * Makes and checks the six-digit codes that go to an email address for a signup or a new password.
 * There is one code for each purpose and address, and a new one replaces the old together with its
 * failures. Checking doesn't use a code up: it works until it expires, fails too often or is
 * removed by `forgetCode`.
 */
import { randomInt } from 'node:crypto'
import { HOUR } from '@/Model/durations'
import { refuse } from '../http/refuse'
import type { World } from '../world'

type Purpose = 'SIGNUP' | 'PASSWORD'

const subjects = { SIGNUP: '톨바네 회원가입 인증번호', PASSWORD: '톨바네 비밀번호 재설정 인증번호' }
const mostFailures = 10

const keyOf = (purpose: Purpose, email: string) => `${purpose}:${email.toLowerCase()}`

/** "Mails" a new code: it stands on the operator's page. */
export const mailCode = (world: World, purpose: Purpose, email: string) => {
  // The upper bound is left out, so the number runs from 0 to 999999; 42 becomes `000042`.
  const code = `${randomInt(1_000_000)}`.padStart(6, '0')
  const expiresAt = world.now().getTime() + HOUR
  world.codes.set(keyOf(purpose, email), { code, expiresAt, failures: 0 })
  world.mails.unshift({ to: email, subject: subjects[purpose], content: code, sentAt: world.stamp() })
}

/** Whether this is the last code mailed to the address. It stays good for the next step. */
export const isCodeRight = (world: World, purpose: Purpose, email: string, code: string) => {
  const mailed = world.codes.get(keyOf(purpose, email))
  // After ten failures even the right code is turned down, until a new one is mailed.
  if (!mailed || mailed.failures >= mostFailures || world.now().getTime() > mailed.expiresAt) return false
  if (mailed.code !== code.trim()) mailed.failures += 1
  return mailed.code === code.trim()
}

export const demandCode = (world: World, purpose: Purpose, email: string, code: string) => {
  if (!isCodeRight(world, purpose, email, code)) refuse('인증번호가 올바르지 않거나 만료되었어요')
}

export const forgetCode = (world: World, purpose: Purpose, email: string) => {
  world.codes.delete(keyOf(purpose, email))
}
