/** What the operators do. The page `/operator` offers each as a form; flows post the same fields as JSON. */

import { idText, numeral, oneOf, optional, record, text, wholeNumber } from '../http/input'
import { refuse } from '../http/refuse'
import { findPayment, pay } from '../rules/gateway'
import { book } from '../rules/ledger'
import { findMemberByEmail, verifiedStudent } from '../rules/members'
import { notify } from '../rules/notify'
import { changeResearch, findResearch } from '../rules/projects'
import { findVote } from '../rules/votes'
import type { Member, World } from '../world'

/**
 * `given` arrives unchecked. An action returns nothing to its caller; it reports a wrong field or
 * an impossible step by throwing through `refuse`.
 */
type Action = (world: World, given: unknown) => void

/** Joins the check of an action's fields with what it does, so that both know the same types. */
const action =
  <Given>(check: (given: unknown) => Given, run: (world: World, given: Given) => void): Action =>
  (world, given) =>
    run(world, check(given))

/**
 * `refuse` never returns, so callers get a member and need no check of their own.
 */
const memberOf = (world: World, email: string) =>
  findMemberByEmail(world, email) ?? refuse('이 이메일을 쓰는 회원이 없어요', 404)

/**
 * An author who is no longer among the members is passed over without an error, so the change to
 * the project still stands.
 */
const tellAuthor = (world: World, authorId: string, news: Parameters<typeof notify>[2]) => {
  const author = world.members.get(authorId)
  if (author) notify(world, author, news)
}

/** The money of an order arrives, or it won't come. */
const settle = (world: World, orderId: string, status: 'paid' | 'failed') => {
  // The amount comes from the stored order, not from the operator's input.
  const { amount } = world.orders.get(orderId) ?? refuse('주문을 찾을 수 없어요', 404)
  const payment = findPayment(world, orderId)
  // An order without a payment gets one that is created with its final status. One that exists is
  // changed further down instead, and only while it is still `ready`: settling the same order
  // twice is refused.
  if (!payment) return pay(world, { merchant_uid: orderId, amount, status })
  if (payment.status !== 'ready') refuse('이미 끝난 결제예요')
  // The status is set before `onPayment` is told, because it receives this same object and should
  // find the outcome in it.
  payment.status = status
  world.outside.onPayment(payment)
}

const hotVoteCredit = 300
/**
 * Limits the length only: 1 to 200 characters with some content. A line break would pass.
 */
const line = text({ max: 200 })

/**
 * The keys are the last part of the address that the operator page's forms post to, so renaming
 * one means changing its form as well. Form fields arrive as texts while JSON may hold numbers,
 * which is why a number among the fields is wrapped in `numeral`. Each `record` drops fields it
 * doesn't name.
 */
export const actions: Record<string, Action> = {
  'confirm-research': action(record({ researchId: idText }), (world, { researchId }) => {
    const research = findResearch(world, researchId)
    // A project may have no bill, and then only the project itself changes. A bill that is already
    // confirmed keeps its first `confirmedAt` when the action is repeated.
    const [bill] = world.bills.get(researchId) ?? []
    if (bill && !bill.confirmed) Object.assign(bill, { confirmed: true, confirmedAt: world.stamp() })
    changeResearch(world, research, {
      confirmed: true,
      onInspection: false,
      inspectionRequestable: false,
      confirmedEstimatedTime: research.estimatedTime,
    })
    tellAuthor(world, research.authorId, {
      category: 'RESEARCH',
      title: '프로젝트 검수가 끝났어요',
      content: '결제하면 참여자 모집이 시작돼요',
      detail: research.title,
      researchId,
    })
  }),

  'return-research': action(record({ researchId: idText, reason: line }), (world, { researchId, reason }) => {
    const research = findResearch(world, researchId)
    // The reverse of a confirmation: the project leaves the inspection queue, and
    // `inspectionRequestable` lets it be put forward again.
    changeResearch(world, research, { confirmed: false, onInspection: false, inspectionRequestable: true })
    tellAuthor(world, research.authorId, {
      category: 'RESEARCH',
      title: '프로젝트를 조금 고쳐 주세요',
      content: research.title,
      // The list shows all of it.
      detail: reason,
      researchId,
    })
  }),

  'settle-payment': action(record({ orderId: idText }), (world, { orderId }) =>
    settle(world, orderId, 'paid'),
  ),
  'refuse-payment': action(record({ orderId: idText }), (world, { orderId }) =>
    settle(world, orderId, 'failed'),
  ),

  'verify-student': action(record({ email: line, university: line }), (world, { email, university }) => {
    const member = memberOf(world, email)
    const verification = member.activities.benefits.find(({ type }) => type === 'STUDENT-VERIFICATION')
    // Refuses before anything is changed; from here on the verification is known to exist.
    if (!verification) refuse('학생 인증을 신청하지 않은 회원이에요')
    Object.assign(verification, verifiedStudent)
    member.university = university
    notify(world, member, {
      category: 'ETC',
      title: '학생 인증이 완료되었어요',
      content: '이제 학생 메뉴를 모두 쓸 수 있어요',
      destination: { inAppLink: 'STUDENT' },
    })
  }),

  'make-vote-hot': action(record({ voteId: idText }), (world, { voteId }) => {
    const vote = findVote(world, voteId)
    // Stops a repeat before the credit is booked, so one vote earns its author the 300 once.
    if (vote.beenHot) refuse('이미 HOT 투표예요')
    vote.beenHot = true
    vote.beenHotAt = world.stamp()
    // The vote is stamped before it joins `hotVotes`, so it already has its `beenHotAt` when it is
    // added.
    world.hotVotes.add(vote)
    const author = world.members.get(vote.authorId)
    // A vote whose author is gone still becomes hot; there is just nobody to credit or notify.
    if (!author) return
    book(world, author, {
      type: 'WIN_HOT_VOTE',
      reason: 'HOT 투표 선정',
      subReason: vote.title,
      amount: hotVoteCredit,
    })
    notify(world, author, {
      category: 'VOTE',
      title: '내 투표가 HOT 투표가 되었어요',
      content: vote.title,
      voteId,
    })
  }),

  'send-notification': action(
    record({
      /** Left out: to every member. */
      email: optional(line),
      category: oneOf(['RESEARCH', 'VOTE', 'ETC']),
      title: line,
      content: optional(text()),
      /** Shown as a modal on the home tab until it was seen. */
      modalImageUrl: optional(line),
      researchId: optional(idText),
      voteId: optional(idText),
      noticeId: optional(idText),
    }),
    (world, { email, modalImageUrl, ...news }) => {
      // An unknown email is refused with 404 and doesn't fall back to everybody. Only a left-out
      // one reaches all members.
      const receivers: Iterable<Member> = email ? [memberOf(world, email)] : world.members.values()
      // Stays undefined without an image, and spreading that below adds no `modal` key to the
      // notification.
      const modal = modalImageUrl && { type: 'IMAGE', imageUrl: modalImageUrl, button: { text: '확인' } }
      for (const member of receivers) notify(world, member, { ...news, ...(modal && { modal }) })
    },
  ),

  'publish-notice': action(
    record({ title: line, content: optional(text({ max: 10_000 })) }),
    (world, { title, content }) => {
      const createdAt = world.stamp()
      // Put at the front, which keeps the newest notice first.
      world.notices.unshift({ _id: world.newId(), title, content, createdAt, imageUrls: [] })
    },
  ),

  /** Members see the maintenance screen at their next start. */
  'start-maintenance': action(record({ title: line, content: text() }), (world, { title, content }) => {
    // Builds a new object that carries over the other service settings, such as the version info,
    // and replaces only the status.
    world.constants.service = {
      ...world.constants.service,
      SERVICE_STATUS: { available: false, title, content },
    }
  }),
  'end-maintenance': action(record({}), world => {
    world.constants.service = {
      ...world.constants.service,
      SERVICE_STATUS: { available: true, title: '', content: '' },
    }
  }),

  'demand-update': action(
    record({ version: text({ max: 20 }), news: optional(text()) }),
    (world, { version, news }) => {
      // Takes exactly three groups of digits: `2.3.0` passes, `2.3` and `v2.3.0` are refused. The
      // version then becomes both the recent and the required one. In `news`, each line becomes an
      // entry of its own and empty lines are left out.
      if (!/^\d+\.\d+\.\d+$/.test(version)) refuse('버전은 2.3.0처럼 적어 주세요')
      world.constants.service = {
        ...world.constants.service,
        APP_VERSION_INFO: {
          recentVersion: version,
          requiredVersion: version,
          requiredAndroidVersion: version,
          requiredIOSVersion: version,
          requiredVersionForResearchUpload: version,
          requiredVersionForVoteUpload: version,
          updateList: news?.split('\n').filter(Boolean) ?? [],
        },
      }
    },
  ),

  /** "ERROR" answers with status 500, "SILENCE" never answers. */
  'fail-calls': action(
    record({
      kind: oneOf(['ERROR', 'SILENCE']),
      calls: numeral(wholeNumber({ min: 1, max: 10_000 })),
      path: optional(text({ max: 200 })),
    }),
    (world, { path = '', ...trouble }) => world.troubles.push({ path, ...trouble }),
  ),
  'end-failures': action(record({}), world => {
    // Drops failures that still had calls left, so the next call is answered as usual. A call
    // already held by "SILENCE" stays unanswered.
    world.troubles = []
  }),
}
