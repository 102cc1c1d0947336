/*
 * Signs members in and out, certifies who they are, and changes or resets their passwords. The
 * password, Kakao and Apple logins each find a member in their own way and then share one helper
 * that opens a session and builds the answer. Tokens, mailed codes and the indexes of members all
 * live in the world object, so a change made by one route is seen by the next request. A forgotten
 * password goes through three routes in order: mail a code, verify it, then reset with the same
 * code.
 */
import { Hono } from 'hono'
import { memberAsking, tokenOf } from '../http/asking'
import { emailText, newPasswordText, passwordText, readBody, text } from '../http/input'
import { refuse } from '../http/refuse'
import { demandCode, forgetCode, isCodeRight, mailCode } from '../rules/codes'
import { book } from '../rules/ledger'
import { findMemberByEmail } from '../rules/members'
import { hashPassword, isPassword } from '../rules/passwords'
import { endSessions, loginResultOf, openSession } from '../rules/session'
import type { Member, World } from '../world'

const codeText = text({ max: 20 })

const certificationCredit = 300

const demandPassword = async (member: Member, password: string) => {
  // The hash sits behind an async function, and accounts made through another service may have
  // none. Such an account gets the same refusal as a wrong password.
  const hash = await member.password?.()
  if (!hash || !(await isPassword(password, hash))) refuse('비밀번호가 올바르지 않아요')
}

export const authRoutes = (world: World) => {
  const routes = new Hono()
  const login = (member: Member) => loginResultOf(world, member, openSession(world, member))

  routes.post('/v1/auth/login', async context => {
    const { email, password } = await readBody(context, { email: emailText, password: passwordText })
    const member = findMemberByEmail(world, email)
    // An account without a password is answered like an unknown email, before any hash is
    // compared.
    if (!member?.password) refuse('이 이메일로 가입한 계정이 없어요')
    await demandPassword(member, password)
    return context.json(login(member))
  })

  routes.post('/auth/kakao-login', async context => {
    const { email, kakaoAccessToken } = await readBody(context, {
      email: emailText,
      kakaoAccessToken: text(),
    })
    // The token has to lead to exactly the email that was sent; an unknown token gives undefined
    // and fails too. Only after that is the email put in lower case, for the lookup in
    // membersByEmail.
    if (world.outside.kakaoAccounts.get(kakaoAccessToken) !== email) refuse('카카오 로그인을 다시 해 주세요')
    const member = world.membersByEmail.get(email.toLowerCase())
    if (member?.user.accountType !== 'KAKAO') refuse('카카오로 가입한 계정이 없어요')
    return context.json(login(member))
  })

  routes.post('/auth/apple-login', async context => {
    const { appleUserId, appleAuthCode } = await readBody(context, {
      appleUserId: text(),
      appleAuthCode: text(),
    })
    // The code must belong to the very Apple id that was sent, since that id alone picks the
    // member below.
    if (world.outside.appleSignIns.get(appleAuthCode) !== appleUserId) refuse('Apple 로그인을 다시 해 주세요')
    const member = world.membersByAppleId.get(appleUserId)
    return context.json(login(member ?? refuse('Apple로 가입한 계정이 없어요')))
  })

  routes.post('/v1/auth/login/jwt', context => {
    const member = memberAsking(world, context)
    // No session is opened here: the answer is built around the token the app already holds, so
    // that token stays in use.
    return context.json(loginResultOf(world, member, tokenOf(context) ?? ''))
  })

  routes.post('/auth/logout', context => {
    world.tokens.delete(tokenOf(context) ?? '')
    return context.json({})
  })

  routes.post('/v1/auth/verify', async context => {
    const { email, authCode } = await readBody(context, { email: emailText, authCode: codeText })
    const result = isCodeRight(world, 'SIGNUP', email, authCode)
    // A wrong code is an ordinary answer with result false, unlike the password routes below,
    // where demandCode is left to refuse.
    return context.json(result ? { result } : { result, errorMessage: '인증번호가 올바르지 않습니다' })
  })

  routes.post('/v1/auth/certificate/danal', async context => {
    const member = memberAsking(world, context)
    const { imp_uid } = await readBody(context, { imp_uid: text() })
    const person = world.outside.certifications.get(imp_uid) ?? refuse('본인인증 정보를 찾을 수 없어요')
    const accounts = world.membersByPerson.get(person.unique_key) ?? []
    // Has to be settled before setPerson ties the key to this member. Both conditions count: a
    // person whose key is on another account gets no credit here, and neither does a member who
    // certifies again. So one person with two accounts is given 300 once, not 600.
    const isNewPerson = accounts.length === 0 && !member.user.unique_key
    const newCreditHistory = isNewPerson
      ? book(world, member, {
          type: 'CERTIFICATE_FOR_FIRST_TIME',
          reason: '첫 본인인증',
          amount: certificationCredit,
        })
      : undefined
    // These are written whether or not credit was given, so certifying again replaces the earlier
    // gender, birthday and phone number.
    member.property.gender = person.gender
    member.property.birthday = person.birthday
    member.phoneNumber = person.phoneNumber
    world.setPerson(member, person.unique_key)
    return context.json({
      updatedUser: member.user,
      updatedUserProperty: member.property,
      newCreditHistory,
    })
  })

  routes.post('/auth/authorize', async context => {
    const member = memberAsking(world, context)
    const { password } = await readBody(context, { password: passwordText })
    await demandPassword(member, password)
    return context.json({})
  })

  routes.post('/auth/password/change', async context => {
    const member = memberAsking(world, context)
    const { password, newPassword } = await readBody(context, {
      password: passwordText,
      newPassword: newPasswordText,
    })
    await demandPassword(member, password)
    const hash = await hashPassword(newPassword)
    // The hash is worked out once and the function merely hands it back. Sessions stay open after
    // a change, while a reset ends them.
    member.password = async () => hash
    return context.json({})
  })

  routes.post('/auth/password/code', async context => {
    const { email } = await readBody(context, { email: emailText })
    const member = findMemberByEmail(world, email)
    if (!member?.password) refuse('이메일로 가입한 계정이 없어요')
    mailCode(world, 'PASSWORD', email)
    return context.json({})
  })

  routes.post('/auth/password/code/verify', async context => {
    const { email, code } = await readBody(context, { email: emailText, code: codeText })
    // The code is checked but not forgotten, because the reset has to present it once more.
    demandCode(world, 'PASSWORD', email, code)
    return context.json({})
  })

  routes.post('/auth/password/reset', async context => {
    const { email, code, newPassword } = await readBody(context, {
      email: emailText,
      code: codeText,
      newPassword: newPasswordText,
    })
    // Hashing is the slow step and comes first. From demandCode to the end nothing is awaited, so
    // a second request with the same code cannot slip in between the check and forgetCode.
    const hash = await hashPassword(newPassword)
    demandCode(world, 'PASSWORD', email, code)
    const member = findMemberByEmail(world, email) ?? refuse('계정을 찾을 수 없어요')
    // Forgotten only once the account is found, so a refusal above leaves the code as it was.
    forgetCode(world, 'PASSWORD', email)
    member.password = async () => hash
    endSessions(world, member)
    return context.json({})
  })

  return routes
}
