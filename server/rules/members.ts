/*
 * Builds the record of a new member, looks members up by email, and makes and checks nicknames.
 * createMember only returns the record: until a caller puts it into the world's maps,
 * findMemberByEmail and the nickname checks don't see it. Nothing here reserves a nickname either,
 * so one that was free can be taken before the caller stores it.
 */
import { randomInt } from 'node:crypto'
import {
  BlankUser,
  BlankUserActivities,
  BlankUserNotificationSetting,
  type User,
  type UserProperty,
} from '@/Model/user'
import { refuse } from '../http/refuse'
import type { Member, World } from '../world'

type Start = Partial<Omit<Member, 'user' | 'property'>> & {
  user: Partial<User> & Pick<User, 'email' | 'nickname'>
  property?: Partial<UserProperty>
}

/** A member with nothing done yet; `start` says what is already known. */
export const createMember = (world: World, { user, property, ...start }: Start): Member => {
  // The user and the property share this id and time: both are spread in after the given values
  // there, so a different `property._id` can't slip in.
  const _id = user._id ?? world.newId()
  const createdAt = user.createdAt ?? world.stamp()
  return {
    user: { ...BlankUser, ...user, _id, createdAt },
    property: {
      lastLoggedInAt: createdAt,
      hasAlreadyExchanged: false,
      ...property,
      _id,
      createdAt,
    },
    notice: { lastCheck: '', checkedNoticeIds: [] },
    // What comes from now on is news.
    notificationSetting: { ...BlankUserNotificationSetting, lastCheck: createdAt },
    relation: { blockedUserIds: [] },
    activities: structuredClone(BlankUserActivities),
    orders: [],
    organisations: [],
    phoneNumber: '',
    usedCoupons: new Set(),
    likes: [],
    actionLog: [],
    ...start,
  }
}

/** The benefit of a student once the verification is done. */
export const verifiedStudent = {
  type: 'STUDENT-VERIFICATION',
  onProgress: false,
  discountPaymentPublishResearch: true,
}

export const findMemberByEmail = (world: World, email: string) =>
  world.membersByEmail.get(email.trim().toLowerCase())

const moods = [
  '느긋한',
  '반짝이는',
  '다정한',
  '씩씩한',
  '포근한',
  '용감한',
  '졸린',
  '명랑한',
  '수줍은',
  '든든한',
]
const animals = ['올빼미', '수달', '고양이', '펭귄', '다람쥐', '고래', '너구리', '참새', '판다', '여우']

/** A nickname that nobody has. */
export const drawNickname = (world: World): string => {
  // randomInt leaves out its upper bound, so the number is 0 to 9999 and there are 10 × 10 ×
  // 10,000 names; a taken one is drawn again.
  const nickname = `${moods[randomInt(moods.length)]}${animals[randomInt(animals.length)]}${randomInt(10_000)}`
  return world.membersByNickname.has(nickname) ? drawNickname(world) : nickname
}

const isNicknameAllowed = (nickname: string) => /^[가-힣ㄱ-ㅎㅏ-ㅣa-zA-Z0-9]{2,}$/.test(nickname)

export const isNicknameFree = (world: World, nickname: string) =>
  isNicknameAllowed(nickname) && !world.membersByNickname.has(nickname)

export const demandFreeNickname = (world: World, nickname: string) => {
  // The form comes first because isNicknameFree is also false for a malformed name, which would
  // then be called taken.
  if (!isNicknameAllowed(nickname)) refuse('닉네임은 2자 이상의 한글/영문/숫자로 지어 주세요')
  if (!isNicknameFree(world, nickname)) refuse('이미 사용 중인 닉네임입니다')
}
