/*
 * Adds two organisations with a shared credit account, one association and three coupons. The
 * members have to be in the world beforehand, since each organisation looks them up by id. An
 * organisation and its members then point to each other: the same object lies in the world and in
 * each member's list.
 */
import { BlankPartner } from '@/Model/partner'
import { here } from '../http/here'
import { timesBefore } from '../rules/ago'
import type { Organisation, World } from '../world'

/** Organisations with a shared account, an association, and coupons. */
export const addSampleOrganisations = (world: World) => {
  const ago = timesBefore(world.now())
  // Unknown ids drop out silently. At least one has to be found, because the histories below take
  // an e-mail from members[index % members.length].
  const membersOf = (ids: string[]) => ids.flatMap(id => world.members.get(id) ?? [])

  const organisations: (Pick<Organisation, 'code' | 'members'> & {
    _id: string
    name: string
    imageUrls: string[]
    /** In credits. */
    income: number
    /** How many days lie between two movements of the account. */
    pace: number
  })[] = [
    {
      _id: 'partner-lab',
      code: 'LAB001',
      name: '한빛생활연구소 | 생활과학 랩',
      imageUrls: [here('/resources/partners/lab.png')],
      members: membersOf(['member-certified', 'neighbour-1', 'neighbour-2']),
      income: 500,
      pace: 3,
    },
    {
      _id: 'partner-startup',
      code: 'SUN777',
      name: '해그늘 | 스타트업',
      imageUrls: [],
      members: membersOf(['member-certified', 'member-author']),
      income: 800,
      pace: 2,
    },
  ]
  for (const { _id, code, name, imageUrls, members, income, pace } of organisations) {
    const organisation: Organisation = {
      partner: {
        ...BlankPartner,
        _id,
        name,
        type: _id === 'partner-lab' ? 'LAB' : 'STARTUP',
        imageUrls,
        description: '함께 모은 크레딧으로 연구를 이어 가요',
        createdAt: ago(500),
      },
      code,
      members,
      creditHistories: [],
    }
    let balance = 0
    // Every fourth movement spends 300 and the others bring income, so 26 movements hold 20
    // incomes and 6 expenses. The lab ends at 20 * 500 - 6 * 300 = 8,200 and the startup at
    // 14,200.
    for (let index = 0; index < 26; index += 1) {
      const isIncome = index % 4 !== 3
      const scale = isIncome ? income : 300
      balance += isIncome ? scale : -scale
      // Built from the oldest, so that balance can run along, and put in front, so that the newest
      // comes first. The lab's movements reach from 80 to 5 days ago.
      organisation.creditHistories.unshift({
        _id: `${_id}-history-${index + 1}`,
        createdAt: ago(5 + (25 - index) * pace),
        reason: isIncome ? '공동 연구비 적립' : '프로젝트 보상 지급',
        userEmail: members[index % members.length].user.email,
        isIncome,
        scale,
        balance,
      })
    }
    // The account has to show the balance of its newest movement.
    organisation.partner.credit = balance
    for (const member of members) {
      member.organisations.push(organisation)
      // The first organisation stays the member's own: 'member-certified' belongs to both but
      // keeps partner-lab, because that one comes first in the list.
      member.user.partnerId ??= _id
      member.user.partnerName ??= name
    }
    world.organisations.set(_id, organisation)
  }

  world.associations.set('association-researchers', {
    _id: 'association-researchers',
    name: '한국생활연구학회',
    code: 'LIFESTUDY26',
    advantages: ['프로젝트 등록 비용 10% 할인', '학회 소식을 가장 먼저 받아 보기'],
    researchDiscountRate: 10,
    imageUrls: [here('/resources/partners/association.png')],
  })

  for (const coupon of [
    { code: 'TOLVANEWELCOME01', name: '첫 만남 쿠폰', credit: 500 },
    { code: 'TOLVANESPRING026', name: '봄맞이 쿠폰', credit: 300 },
    { code: 'TOLVANECOFFEE100', name: '커피 한 잔 쿠폰', credit: 100 },
  ]) {
    world.coupons.set(coupon.code, coupon)
  }
}
