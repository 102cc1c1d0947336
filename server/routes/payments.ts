/*
 * Lets authors pay the bills of their projects and members exchange credits for products. Paying
 * with money takes two steps: `/payments/order` checks bill and price and keeps an order in
 * `world.orders`, then `world.outside.onPayment` finds that order by the payment's `merchant_uid`
 * and checks again. `/researches/credit-pay` needs no order. Both ways end in `settle`, which
 * checks nothing itself, so it may only be called after the bill and the credits have been
 * examined.
 */
import { Hono } from 'hono'
import type { Research, ResearchBill } from '@/Model/research'
import { memberAsking } from '../http/asking'
import { idText, optional, readBody, readQuery, text, wholeNumber } from '../http/input'
import { refuse } from '../http/refuse'
import { billsOf } from '../rules/bills'
import { book } from '../rules/ledger'
import { priceAfterCredits } from '../rules/prices'
import { ownResearch, startResearch } from '../rules/projects'
import { findProduct, payProduct } from '../rules/purchases'
import type { Member, World } from '../world'

/** An author who edits a project once more has to wait for the next inspection, whatever bills are still open. */
const isPayable = (research: Research, bill: ResearchBill) =>
  research.confirmed && !research.deleted && !research.blocked && bill.confirmed && !bill.paid

/**
 * Building the routes also sets `world.outside.onPayment`. That is a single slot, so a second call
 * for the same world replaces the first handler.
 */
export const paymentRoutes = (world: World) => {
  const routes = new Hono()

  // Bills of projects

  /** Who paid it would get a project that has ended. */
  const isLate = ({ deadline }: ResearchBill) => deadline <= world.now().toISOString()

  const billToPay = (author: Member, researchId: string, billId: string) => {
    const research = ownResearch(world, author, researchId)
    const bill = billsOf(world, research).find(each => each._id === billId)
    if (!bill || !isPayable(research, bill)) return refuse('결제할 수 있는 청구서가 아니에요')
    // Kept apart from `isPayable` so that a late bill gets its own message. A deadline equal to
    // the present moment is late already. `isLate` compares text, which follows time only while
    // deadlines have the form that `toISOString` gives.
    if (isLate(bill)) refuse('마감 기한이 지났어요. "수정하기"에서 새 마감 기한을 정해 주세요')
    return { research, bill }
  }

  // Credits are limited by what the author has and by what the bill accepts, both inclusive. With
  // 500 credits and a bill that accepts 300, an offer of 400 passes the first check and fails the
  // second.
  const priceWith = (author: Member, bill: ResearchBill, credits: number) => {
    if (credits > author.user.credit) refuse('보유 크레딧을 초과하였습니다')
    if (credits > bill.creditPaymentAmount) refuse('사용할 수 있는 크레딧을 초과하였습니다')
    return priceAfterCredits(bill, credits)
  }

  /** Books the payment and lets the project recruit, with what the bill bought. */
  const settle = (
    author: Member,
    research: Research,
    bill: ResearchBill,
    paid: Pick<ResearchBill, 'amount' | 'creditAmount'> & Partial<ResearchBill>,
  ) => {
    // Paying with money alone leaves no entry of 0 in the ledger. Booking comes before the bill is
    // marked, so if `book` throws, the bill stays open.
    if (paid.creditAmount > 0) {
      book(world, author, { type: 'UPLOAD_RESEARCH', reason: bill.reason, amount: -paid.creditAmount })
    }
    Object.assign(bill, paid, { paid: true, paidAt: world.stamp(), creditDiscount: paid.creditAmount })
    // The terms come from the bill and not from the project. An `accGoalParticipants` of 0 is left
    // out altogether, because spreading `false` adds no key.
    return startResearch(world, research, {
      uploadMethod: bill.uploadMethod,
      credit: bill.userReceivingCredit,
      ...(bill.accGoalParticipants > 0 && { goalParticipants: bill.accGoalParticipants }),
      deadline: bill.deadline,
    })
  }

  routes.post('/payments/order', async context => {
    const author = memberAsking(world, context)
    // An order needs at least 1 in money. A bill that credits cover entirely goes through
    // `/researches/credit-pay`.
    const { amount, creditAmount, researchId, researchBillId } = await readBody(context, {
      amount: wholeNumber({ min: 1 }),
      creditAmount: wholeNumber(),
      researchId: idText,
      researchBillId: idText,
    })
    const { bill } = billToPay(author, researchId, researchBillId)
    // The price is worked out anew and has to equal the amount the caller sent, so nobody pays a
    // sum other than the one they agreed to.
    if (priceWith(author, bill, creditAmount) !== amount) {
      refuse('결제 금액이 바뀌었어요. 다시 확인해 주세요')
    }
    // The credits are only noted here and not taken, since the order may never be paid.
    const newOrder = {
      _id: world.newId(),
      memberId: author.user._id,
      researchId,
      researchBillId,
      amount,
      creditAmount,
    }
    world.orders.set(newOrder._id, newOrder)
    return context.json({ newOrder })
  })

  /** Money that fits no order, or comes when the bill or the credits are gone, is given back. */
  world.outside.onPayment = payment => {
    if (payment.status !== 'paid') return
    const order = world.orders.get(payment.merchant_uid)
    const author = world.members.get(order?.memberId ?? '')
    const research = world.researches.get(order?.researchId ?? '')
    const bill = research && billsOf(world, research).find(each => each._id === order?.researchBillId)
    // TypeScript carries the checks through `isKnown` and `isDue` because they are constants; that
    // is why `settle` can take the values below without testing them again.
    const isKnown = order && author && research && bill
    // Time has passed since the order, so the bill is judged again: another order may have paid
    // it, or its deadline may be over.
    const isDue = isKnown && isPayable(research, bill) && !isLate(bill) && payment.amount === order.amount
    if (!isDue || author.user.credit < order.creditAmount) {
      payment.status = 'cancelled'
      return
    }
    settle(author, research, bill, {
      amount: order.amount,
      creditAmount: order.creditAmount,
      orderId: order._id,
      paymentId: payment.imp_uid,
    })
    // Makes a new array instead of pushing, as projects begin as shallow copies of `BlankResearch`
    // and could share an array with it.
    research.paymentIds = [...research.paymentIds, payment.imp_uid]
  }

  routes.get('/iamport/payments', context => {
    const member = memberAsking(world, context)
    const { imp_uid } = readQuery(context, { imp_uid: idText })
    const payment = world.outside.payments.get(imp_uid)
    // Ownership is decided by the order that the payment points to, so a payment without an order
    // gets the same 404 as an unknown one.
    const isOwn = world.orders.get(payment?.merchant_uid ?? '')?.memberId === member.user._id
    if (!payment || !isOwn) return refuse('결제 내역을 찾을 수 없어요', 404)
    return context.json(payment)
  })

  routes.patch('/researches/credit-pay', async context => {
    const author = memberAsking(world, context)
    const { credit, researchId, researchBillId } = await readBody(context, {
      credit: wholeNumber(),
      researchId: idText,
      researchBillId: idText,
    })
    const { research, bill } = billToPay(author, researchId, researchBillId)
    if (priceWith(author, bill, credit) > 0) refuse('크레딧으로 결제하기에 부족한 금액이에요')
    return context.json({
      updatedResearch: settle(author, research, bill, { amount: 0, creditAmount: credit }),
    })
  })

  routes.get('/payments/promotion', context => {
    const { code } = readQuery(context, { code: text({ max: 32 }) })
    // The map is keyed by codes in capitals, so "abc" finds "ABC". A registration names the coupon
    // by its `_id` instead.
    return context.json(world.researchCoupons.get(code.toUpperCase()) ?? refuse('사용할 수 없는 코드예요'))
  })

  // Products for credits

  routes.get('/payments/exchanges', context =>
    context.json(memberAsking(world, context).activities.exchanges),
  )

  routes.post('/payments/exchange', async context => {
    const member = memberAsking(world, context)
    const { productId, address, addressDetail, zoneCode } = await readBody(context, {
      productId: idText,
      address: optional(text({ max: 200 })),
      addressDetail: optional(text({ max: 200 })),
      zoneCode: optional(text({ max: 10 })),
    })
    const product = findProduct(world, productId)
    // Paying comes first, so an exchange is recorded only if `payProduct` returns.
    const credit = payProduct(world, member, product, address)
    // Missing parts of the address leave no stray spaces: zone code "04524" with address "세종대로
    // 110" and no detail gives "(04524) 세종대로 110".
    const newExchange = {
      _id: world.newId(),
      email: member.user.email,
      shippingAddress: [zoneCode && `(${zoneCode})`, address, addressDetail].filter(Boolean).join(' '),
      productId,
      productName: product.name,
      createdAt: world.stamp(),
      amount: 0,
      credit,
      status: 'pending',
    }
    member.activities.exchanges.unshift(newExchange)
    return context.json({ newExchange })
  })

  return routes
}
