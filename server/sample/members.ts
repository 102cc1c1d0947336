/*
 * Fills the world with sample members, from a newcomer without history to one with weeks of it,
 * and a crowd of neighbours. addSampleMembers creates each account through its helper add, and
 * certified then ties it to a person with a birthday and a phone number. liveThrough and
 * keepRoutine give two of them credits, emotions and daily records, with times counted back from
 * world.now(). Other sample code finds some of these members by their fixed ids, so an id can't be
 * changed here alone.
 */
import type { CommerceOrder } from '@/Model/commerce'
import { blankCommerceOrder } from '@/Model/commerce'
import { here } from '../http/here'
import { timesBefore } from '../rules/ago'
import { book } from '../rules/ledger'
import { createMember, verifiedStudent } from '../rules/members'
import { hashPassword } from '../rules/passwords'
import { serviceDayOf } from '../rules/serviceDay'
import type { Member, World } from '../world'

/** Every sample member who signs in with an e-mail has this password. Its hash is made when first asked for. */
const samplePassword = process.env.SAMPLE_PASSWORD ?? 'tolvane1234'
let sampleHash: Promise<string> | undefined
const password = () => {
  // The promise is kept rather than its result, so callers that come while the hash is still being
  // made share the one computation.
  sampleHash ??= hashPassword(samplePassword)
  return sampleHash
}

const crowd = [
  '초록우산',
  '새벽두시',
  '감자튀김',
  '서울토박이',
  '종이비행기',
  '라떼한잔',
  '자전거탄풍경',
  '달빛서재',
  '월요병말기',
  '고양이집사',
  '주말농부',
  '두부한모',
  '빵굽는사람',
  '파란대문',
  '느린걸음',
  '수박주스',
  '하늘다람쥐',
  '코딩하는곰',
  '여름밤바다',
  '책갈피',
  '김밥천사',
  '우주먼지',
  '오후네시',
  '귤까는중',
]

export const addSampleMembers = (world: World) => {
  const ago = timesBefore(world.now())

  const add = (start: Parameters<typeof createMember>[1]) => {
    // The spread stands after password, so a start that names its own password wins. The Kakao
    // member relies on this when it passes undefined.
    const member = createMember(world, { password, ...start })
    world.addMember(member)
    return member
  }
  const email = (name: string) => `${name}@tolvane.example`
  const people: string[] = []
  // One person may hold several accounts. The phone number follows from the person's place in
  // people, not from the account: 'linked' is the eighth person certified, so both of its accounts
  // get the number ending in 0008. Moving a call of certified therefore changes the numbers of
  // those after it.
  const certified = (member: Member, person: string, gender: 'MALE' | 'FEMALE', birthday: string) => {
    if (!people.includes(person)) people.push(person)
    world.setPerson(member, `sample-${person}`)
    Object.assign(member.property, { gender, birthday })
    member.phoneNumber = `010-0000-${String(people.indexOf(person) + 1).padStart(4, '0')}`
  }

  const member = add({
    user: {
      _id: 'member-certified',
      email: email('member'),
      nickname: '아침산책',
      createdAt: '2024-11-02T03:00:00.000Z',
      nicknameChangable: true,
    },
  })
  // This has to come before liveThrough, because ordersOf copies the phone number that is set here
  // into each order.
  certified(member, 'member', 'FEMALE', '1996-05-17')
  liveThrough(world, member, ago)

  // The one member here who is never certified, so no person, birthday or phone number is set.
  add({
    user: { _id: 'member-newcomer', email: email('newcomer'), nickname: '첫걸음', createdAt: ago(3) },
    property: { saveActionLogs: true },
  })

  const regular = add({
    user: { _id: 'member-regular', email: email('regular'), nickname: '매일꾸준히', createdAt: ago(45) },
  })
  certified(regular, 'regular', 'FEMALE', '1994-03-21')
  keepRoutine(world, regular, ago)

  // Three stages of proving to be a student: verified, still in progress, and not begun.
  const students = [
    { name: 'student', nickname: '한빛새내기', benefit: verifiedStudent },
    { name: 'classmate', nickname: '도서관지박령', benefit: verifiedStudent },
    { name: 'applicant', nickname: '복학예정', benefit: { type: 'STUDENT-VERIFICATION', onProgress: true } },
    { name: 'freshman', nickname: '수강신청망함', benefit: undefined },
  ]
  for (const { name, nickname, benefit } of students) {
    const student = add({
      user: { _id: `member-${name}`, email: email(name), nickname, createdAt: ago(120) },
      university: '한빛대학교',
    })
    certified(student, name, 'MALE', '2003-09-01')
    // Two students share the constant verifiedStudent. Each gets a copy, so that a later change to
    // one student's benefit does not reach the other's.
    if (benefit) student.activities.benefits.push({ ...benefit })
    book(world, student, {
      type: 'CERTIFICATE_FOR_FIRST_TIME',
      reason: '첫 본인인증',
      amount: 300,
      createdAt: ago(119),
    })
  }

  const author = add({
    user: { _id: 'member-author', email: email('author'), nickname: '연구하는수달', createdAt: ago(400) },
  })
  certified(author, 'author', 'FEMALE', '1988-02-11')
  book(world, author, {
    type: 'PARTICIPATE_EVENT',
    reason: '연구자 지원 이벤트',
    amount: 50_000,
    createdAt: ago(90),
  })

  // Two accounts of one person, each with credits of its own. Passing the same 'linked' to
  // certified for both is what joins them.
  for (const [name, nickname, credit] of [
    ['linked', '두번째집', 1200],
    ['linked-old', '첫번째집', 3400],
  ] as const) {
    const account = add({
      user: { _id: `member-${name}`, email: email(name), nickname, createdAt: ago(300) },
    })
    certified(account, 'linked', 'MALE', '1991-12-24')
    book(world, account, {
      type: 'PARTICIPATE_RESEARCH',
      reason: '생활 습관 설문',
      amount: credit,
      createdAt: ago(60),
    })
  }

  const operator = add({
    user: {
      _id: 'member-operator',
      email: email('operator'),
      nickname: '톨바네',
      userType: 'ADMIN',
      createdAt: ago(900),
    },
  })
  certified(operator, 'operator', 'FEMALE', '1990-01-01')

  const kakao = add({
    user: {
      _id: 'member-kakao',
      accountType: 'KAKAO',
      email: email('kakao'),
      nickname: '노란말풍선',
      createdAt: ago(40),
    },
    password: undefined,
  })
  certified(kakao, 'kakao', 'MALE', '1979-07-07')

  for (const [index, nickname] of crowd.entries()) {
    const neighbour = add({
      user: {
        _id: `neighbour-${index + 1}`,
        email: email(`neighbour-${index + 1}`),
        nickname,
        createdAt: ago(200 + index),
      },
    })
    // Runs from 1960 to 2005. The seventh neighbour, index 6, gets 1960 + 42 = 2002, and the next
    // wraps round to 1963. Since 7 and 46 share no divisor, the first 46 neighbours have different
    // years.
    const year = 1960 + ((index * 7) % 46)
    certified(neighbour, `neighbour-${index + 1}`, index % 2 ? 'MALE' : 'FEMALE', `${year}-06-15`)
  }
}

const moods = ['JOY', 'LOVE', 'ANTICIPATION', 'BOTHER', 'SURPRISE', 'SADNESS']

/** Six whole days of routine in a row; of today's only the vote is left. */
const keepRoutine = (world: World, member: Member, ago: (days: number) => string) => {
  const { activities } = member
  activities.dailyContentSetting = { contents: ['FORTUNE', 'VOTE', 'EMOTION'] }
  // Goes from the oldest day to today, so that credits are booked in order of time. Each unshift
  // puts the later day in front, which leaves the lists newest first.
  for (let days = 6; days >= 0; days -= 1) {
    const dateString = serviceDayOf(new Date(ago(days)))
    const done = [
      { type: 'PARTICIPATE_DAILY_CONTENT', reason: '오늘의 운세 확인' },
      { type: 'RECORD_DAILY_EMOTION', reason: '오늘의 감정 기록' },
      ...(days > 0 ? [{ type: 'DAILY_VOTE_PARTICIPATION', reason: '오늘의 투표 참여' }] : []),
    ]
    for (const [index, movement] of done.entries()) {
      // The movements of one day lie 0.0001 of a day, about nine seconds, apart in the order of
      // the list. The 0.0003 keeps even today's in the past: the first is about 26 seconds old and
      // the second about 17.
      book(world, member, { ...movement, amount: 10, createdAt: ago(days + 0.0003 - index * 0.0001) })
    }
    activities.dailyContentParticipations.unshift({ date: dateString, birthYear: 1994 })
    activities.dailyEmotions.unshift({
      _id: `routine-emotion-${days}`,
      dateString,
      mainEmotion: moods[days % moods.length],
    })
    // Today gets no accomplishment while its vote is missing. The streak counts from 1 six days
    // ago to 6 yesterday.
    if (days > 0) {
      activities.dailyAccomplishments.unshift({
        _id: `routine-accomplishment-${days}`,
        dateString,
        consecutiveDays: 7 - days,
        checked: true,
        credit: 0,
      })
    }
  }
}

/** Weeks of credits, routine and orders, longer than one page of each list. */
const liveThrough = (world: World, member: Member, ago: (days: number) => string) => {
  const { activities } = member
  const dayOf = (days: number) => serviceDayOf(new Date(ago(days)))
  /** A streak of five days, after one that was broken. */
  const isFinished = (days: number) => days <= 25 && days !== 6

  const survey = { type: 'PARTICIPATE_RESEARCH', reason: '간편식 이용 실태 설문', amount: 350 }
  const vote = { type: 'DAILY_VOTE_PARTICIPATION', reason: '오늘의 투표 참여', amount: 10 }
  const routine = [
    { type: 'RECORD_SLEEP_TIME', reason: '기상 시간 기록', amount: 5 },
    { type: 'PARTICIPATE_DAILY_CONTENT', reason: '오늘의 운세 확인', amount: 10 },
    { type: 'RECORD_DAILY_EMOTION', reason: '오늘의 감정 기록', amount: 10 },
    { type: 'RECORD_SLEEP_TIME', reason: '취침 시간 기록', amount: 5 },
  ]
  book(world, member, {
    type: 'CERTIFICATE_FOR_FIRST_TIME',
    reason: '첫 본인인증',
    amount: 300,
    createdAt: ago(61),
  })
  // The WIN_EXTRA_CREDIT entry in notifications.ts repeats this amount and this time, so the two
  // have to change together.
  book(world, member, {
    type: 'PARTICIPATE_EVENT',
    reason: '가을맞이 이벤트 당첨',
    amount: 12_000,
    createdAt: ago(60.5),
  })
  // Oldest first again, after the bookings at 61 and 60.5 days, so that the whole history is
  // booked in order of time.
  for (let days = 60; days > 0; days -= 1) {
    // Every fifth day adds the survey. Day 40 brings survey and vote, 360 credits; day 20 brings
    // survey and the four routine entries, 380.
    const income = [...(days % 5 === 0 ? [survey] : []), ...(isFinished(days) ? routine : [vote])]
    for (const [index, movement] of income.entries()) {
      book(world, member, { ...movement, createdAt: ago(days + 0.0003 - index * 0.0001) })
    }
    // On days 60, 40 and 20 credits are also spent. Subtracting 0.1 puts this after the income of
    // that day and before that of the next.
    if (days % 20 === 0) {
      book(world, member, {
        type: 'INQUIRE_VOTE_STAT',
        reason: '투표 결과 통계 조회',
        amount: -100,
        createdAt: ago(days - 0.1),
      })
    }
  }

  activities.dailyContentSetting = {
    contents: ['SLEEP', 'FORTUNE', 'EMOTION'],
    wakeupTime: 420,
    sleepTime: 1410,
  }
  // Counts away from today and pushes, so these lists too end up newest first. There is no entry
  // for today.
  for (let days = 1; days <= 80; days += 1) {
    activities.dailyEmotions.push({
      _id: `emotion-${days}`,
      dateString: dayOf(days),
      mainEmotion: moods[days % moods.length],
    })
  }
  for (let days = 1; days <= 25; days += 1) {
    const dateString = dayOf(days)
    activities.dailyContentParticipations.push({ date: dateString, birthYear: 1996 })
    // Waking and going to sleep are two records of one date. A larger argument of ago is an
    // earlier time, so waking lies about seven hours before sleep.
    activities.dailySleeps.push({ dateString, sleepAt: ago(days) }, { dateString, wakeupAt: ago(days + 0.3) })
    // Day 6 has no accomplishment and parts the two streaks. The older one counts from 1 on day 25
    // to 19 on day 7, the newer from 1 on day 5 to 5 on day 1.
    if (isFinished(days)) {
      activities.dailyAccomplishments.push({
        _id: `accomplishment-${days}`,
        dateString,
        consecutiveDays: days < 6 ? 6 - days : 26 - days,
        checked: true,
        credit: 0,
      })
    }
  }

  member.likes = [ago(0.7), ago(0.4)]
  member.notificationSetting.lastCheck = ago(1)

  member.orders = ordersOf(member, ago)
}

const ordersOf = (member: Member, ago: (days: number) => string): CommerceOrder[] => {
  const deliveries = ['ORDERED', 'ACCEPTED', 'ONDELIVER', 'COMPLETE', undefined]
  // One order for each state of delivery, newest first at 1, 5, 9, 13 and 17 days ago. The index
  // also picks the name and the picture, so another state needs a sixth name below and an order-6
  // in pictures.ts.
  return deliveries.map((statusCode, index) => {
    const itemsPrice = 9_900 + index * 3_000
    // The order without a state is a voucher: nothing is shipped, so it has no address, no
    // shipping price and no shipping entry. It costs 21,900 - 500 = 21,400, while the first order
    // costs 9,900 + 3,000 - 500 = 12,400.
    const shippingPrice = statusCode ? 3_000 : 0
    const time = ago(index * 4 + 1)
    return {
      ...blankCommerceOrder,
      orderNo: `T2026${index + 1}000`,
      userId: member.user._id,
      includeShipping: Boolean(statusCode),
      address: statusCode
        ? { street: '서울특별시 중구 세종대로 110', detail: '101호', request: '문 앞에 놓아 주세요' }
        : null,
      creditAmount: 500,
      phoneNumber: member.phoneNumber,
      lineItems: [
        {
          skuId: `sku-${index + 1}`,
          name: ['무릎 담요', '머그컵', '에코백', '탁상 달력', '커피 교환권'][index],
          brand: '톨바네 상점',
          price: itemsPrice,
          imageUrl: here(`/resources/products/order-${index + 1}.png`),
        },
      ],
      status: 'PAID',
      prices: {
        itemsPrice,
        discountPrice: 0,
        creditDiscountPrice: 500,
        shippingPrice,
        finalPrice: itemsPrice + shippingPrice - 500,
      },
      createdAt: time,
      updatedAt: time,
      // One waits for its payment to be confirmed.
      ...(index !== 1 && { paidAt: time }),
      ...(statusCode && { shipping: { statusCode } }),
    }
  })
}
