/*
 * Answers what a newcomer asks before signing up, and then creates the account. The earlier routes
 * only advise: POST /v1/users checks the address, the nickname and the code or outside login
 * again, so nothing said before is relied on. An e-mail account needs /users/unauthorized first,
 * because the sign-up demands the code issued there under 'SIGNUP'. All state lives in world,
 * where addresses are looked up in lower case.
 */
import { Hono } from 'hono'
import type { AccountType } from '@/Model/user'
import {
  emailText,
  flag,
  listOf,
  newPasswordText,
  nicknameText,
  oneOf,
  optional,
  passwordText,
  readBody,
  readQuery,
  text,
} from '../../http/input'
import { refuse } from '../../http/refuse'
import { earnings } from '../../rules/charges'
import { demandCode, forgetCode, mailCode } from '../../rules/codes'
import { book } from '../../rules/ledger'
import { createMember, demandFreeNickname, drawNickname, isNicknameFree } from '../../rules/members'
import { hashPassword } from '../../rules/passwords'
import { openSession } from '../../rules/session'
import { takeOverVisit } from '../../rules/visitors'
import type { Member, World } from '../../world'
import { emotionText } from '../routine'

/**
 * DANAL and KGINICIS members read as e-mail accounts in messages. Being a Record over AccountType,
 * the table has to gain a label whenever a type is added.
 */
const accountNames: Record<AccountType, string> = {
  EMAIL: '이메일',
  KAKAO: '카카오',
  APPLE: 'Apple',
  DANAL: '이메일',
  KGINICIS: '이메일',
}

/** From the first question about a name to the new account. */
export const signingUpRoutes = (world: World) => {
  const routes = new Hono()

  routes.get('/users/available', context => {
    const { nickname } = readQuery(context, { nickname: nicknameText })
    return context.json(isNicknameFree(world, nickname))
  })

  routes.get('/v1/users/available', context => {
    const { email } = readQuery(context, { email: emailText })
    // The map is asked in lower case, so an address differing only in capitals counts as taken.
    return context.json({ result: !world.membersByEmail.has(email.toLowerCase()) })
  })

  routes.get('/users/nickname/random', context => context.json(drawNickname(world)))

  /** Whether a Kakao or Apple account leads to a login or a sign-up. */
  const statusOf = (service: 'KAKAO' | 'APPLE', own: Member | undefined, email?: string) => {
    // A member found by the service's own id wins over one found by address. So an Apple member
    // whose address is missing or different still gets LOGIN.
    const holder = own ?? world.membersByEmail.get(email?.toLowerCase() ?? '')
    if (!holder) return { action: 'SIGNUP', errorMessage: '' }
    if (holder.user.accountType === service) return { action: 'LOGIN', errorMessage: '' }
    // For example, a Kakao login with the address of a DANAL member ends here, and the message
    // names '이메일'.
    const errorMessage = `이미 ${accountNames[holder.user.accountType]} 계정으로 가입한 이메일이에요`
    return { action: 'UNAVAILABLE', errorMessage }
  }

  routes.get('/users/kakao', context => {
    const { email } = readQuery(context, { email: optional(emailText) })
    // Kakao gives no id to search by, so without an address there is nothing to decide on and the
    // answer below is UNAVAILABLE.
    if (email) return context.json(statusOf('KAKAO', undefined, email))
    return context.json({
      action: 'UNAVAILABLE',
      errorMessage: '이메일이 있는 카카오 계정으로 로그인해 주세요',
    })
  })

  routes.get('/users/apple', context => {
    const { email, appleUserId } = readQuery(context, { email: optional(emailText), appleUserId: text() })
    return context.json(statusOf('APPLE', world.membersByAppleId.get(appleUserId), email))
  })

  routes.post('/users/unauthorized', async context => {
    const { email } = await readBody(context, { email: emailText })
    // Wants an @ and, after it, a dot with characters on both sides: 'a@b' is refused.
    if (!/^\S+@\S+\.\S+$/.test(email)) refuse('유효한 이메일 형식이 아닙니다.')
    if (world.membersByEmail.has(email.toLowerCase())) refuse('이미 가입한 이메일이에요')
    mailCode(world, 'SIGNUP', email)
    return context.json({})
  })

  routes.post('/v1/users', async context => {
    // Which of the optional fields are needed depends on accountType; that is settled by the
    // checks below, not by this shape.
    const input = await readBody(context, {
      accountType: oneOf(['EMAIL', 'KAKAO', 'APPLE']),
      email: emailText,
      nickname: nicknameText,
      nicknameChangable: optional(flag),
      password: optional(passwordText),
      authCode: optional(text()),
      kakaoAccessToken: optional(text()),
      appleUserId: optional(text()),
      appleAuthCode: optional(text()),
      fcmToken: optional(text()),
      emotion: optional(emotionText),
      voteNonMemberParticipationIds: optional(listOf(text({ min: 0 }), { max: 10_000 })),
    })
    const { accountType, email, nickname, appleUserId = '' } = input
    // Checked outside the shape because only an e-mail account needs one; a password sent with the
    // other types is ignored.
    const password = accountType === 'EMAIL' ? newPasswordText(input.password) : undefined
    // Hashing is the last await in this handler. Moved below the checks, it would let another
    // request in between them and addMember.
    const hash = password && (await hashPassword(password))

    // Everything from here on happens at once: two sign-ups can't take the same address.
    // Whoever lost the answer to the first try learns of the account before anything is said of a used-up code.
    if (world.membersByEmail.has(email.toLowerCase())) refuse('이미 가입한 이메일이에요. 로그인해 주세요')
    if (accountType === 'EMAIL') demandCode(world, 'SIGNUP', email, input.authCode ?? '')
    // An unknown token gives undefined, which equals no address, so it is refused like a token of
    // another account.
    if (accountType === 'KAKAO' && world.outside.kakaoAccounts.get(input.kakaoAccessToken ?? '') !== email) {
      refuse('카카오 로그인을 다시 해 주세요')
    }
    if (accountType === 'APPLE') {
      // The code has to lead to the very Apple id that the body names, since that id is stored
      // with the member.
      const signedIn = world.outside.appleSignIns.get(input.appleAuthCode ?? '')
      if (!signedIn || signedIn !== appleUserId) refuse('Apple 로그인을 다시 해 주세요')
      if (world.membersByAppleId.has(appleUserId)) refuse('이미 가입한 Apple 계정이에요')
    }
    demandFreeNickname(world, nickname)

    // The hash is already made, so password merely hands it over. For types without a password or
    // an Apple id the spreads add no key at all.
    const member = createMember(world, {
      user: { accountType, email, nickname, nicknameChangable: input.nicknameChangable ?? false },
      ...(hash && { password: async () => hash }),
      ...(accountType === 'APPLE' && { appleUserId }),
    })
    world.addMember(member)
    // Forgotten only once the account exists: done earlier, a sign-up refused over its nickname
    // would need a new code.
    forgetCode(world, 'SIGNUP', email)
    const { activities } = member
    activities.dailyContentSetting = { contents: ['FORTUNE', 'VOTE', 'EMOTION'] }
    if (input.emotion) {
      activities.dailyEmotions = [
        { _id: world.newId(), dateString: world.today(), mainEmotion: input.emotion },
      ]
      // The app has promised it for this first record.
      book(world, member, {
        type: 'RECORD_DAILY_EMOTION',
        reason: '오늘의 감정 기록',
        amount: earnings.dailyEmotion,
      })
    }
    // Has to come before the answer is put together, which reads the member's activities as this
    // call leaves them.
    takeOverVisit(world, member, input.voteNonMemberParticipationIds ?? [], input.fcmToken)

    return context.json({
      jwt: openSession(world, member),
      newUserInfo: {
        newUser: member.user,
        newUserProperty: member.property,
        newUserNotificationSetting: member.notificationSetting,
      },
      newDailyContentSetting: activities.dailyContentSetting,
      newDailyEmotion: activities.dailyEmotions[0],
      researchParticipations: activities.researchParticipations,
      advancedProperties: activities.advancedProperties,
    })
  })

  return routes
}
