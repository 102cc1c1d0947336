/*
 * Prices projects and their extensions, and adds the bills for extensions. The first route only
 * quotes; the second quotes an extension and, when asked to create it, issues it as a confirmed
 * bill; the last bills a change of method and sends the project back to inspection. Both extension
 * routes read the same fields and price them through one helper, so a quote and an issued bill
 * come from the same calculation. Their checks run before the bill is added, so a refused request
 * leaves none behind.
 */
import { Hono } from 'hono'
import { UploadMethod } from '@/Model/enumerations'
import type { Research, ResearchBill } from '@/Model/research'
import { memberAsking, whoAsks } from '../../http/asking'
import { flag, idText, isoTime, oneOf, optional, readBody, wholeNumber } from '../../http/input'
import { refuse } from '../../http/refuse'
import { addBill, couponRateFor, nextBillOf, unpaidSince, wasPaidBefore } from '../../rules/bills'
import { priceProject } from '../../rules/prices'
import { changeResearch, demandFuture, demandGoal, ownResearch } from '../../rules/projects'
import type { Member, World } from '../../world'

const methods = Object.values(UploadMethod)

const extension = {
  researchId: idText,
  uploadMethod: oneOf(methods),
  credit: wholeNumber({ max: 999_999 }),
  deadline: isoTime,
  /** On top of what was ordered before. */
  goalParticipants: wholeNumber({ max: 100_000 }),
}

type Extension = { [Key in keyof typeof extension]: ReturnType<(typeof extension)[Key]> }

export const researchBillingRoutes = (world: World) => {
  const routes = new Hono()

  routes.post('/v1/researches/bill', async context => {
    const member = whoAsks(world, context)
    const {
      credit = 0,
      goalParticipants = 0,
      estimatedTime = 0,
      researchId,
      ...given
    } = await readBody(context, {
      /** Of the project that is being edited, if its coupon is to count. */
      researchId: optional(idText),
      uploadMethod: oneOf(methods),
      credit: optional(wholeNumber({ max: 999_999 })),
      goalParticipants: optional(wholeNumber({ max: 100_000 })),
      estimatedTime: optional(wholeNumber({ max: 600 })),
      prevDeadline: isoTime,
      deadline: isoTime,
      useGenderScreening: optional(flag),
      useAgeScreening: optional(flag),
      useAdvancedTargeting: optional(flag),
      usePersonalInfoPurposeForElsePurpose: optional(flag),
      couponDiscountRate: optional(wholeNumber({ max: 100 })),
    })
    const research = researchId && ownResearch(world, memberAsking(world, context), researchId)
    // For a project that exists the rate is worked out here and the sent one is ignored: a
    // couponDiscountRate of 50 counts only if no researchId came with it.
    const couponDiscountRate = research
      ? couponRateFor(world, research, { ...given, goalParticipants })
      : given.couponDiscountRate
    // The named values have to stay behind the spread, since given still holds the prevDeadline
    // and couponDiscountRate of the request, which they replace.
    const bill = priceProject(
      {
        ...given,
        credit,
        goalParticipants,
        estimatedTime,
        couponDiscountRate,
        // As the bill will count. The phone's own time may be ahead.
        prevDeadline: research ? unpaidSince(world, research) : world.now().toISOString(),
      },
      member?.activities.benefits ?? [],
    )
    return context.json({ bill: { ...bill, type: 'UPLOAD', accGoalParticipants: goalParticipants } })
  })

  // Stores nothing, so it serves quotes too. What the request gives overrides the project's own
  // fields, and its goalParticipants is only the addition: for a project with 50 ordered and 30
  // more asked, 30 is priced. The fields of nextBillOf come later and win over those of the price.
  const priceExtension = (author: Member, research: Research, given: Extension): ResearchBill => ({
    ...priceProject(
      { ...research, ...given, prevDeadline: unpaidSince(world, research) },
      author.activities.benefits,
    ),
    ...nextBillOf(world, research, given.goalParticipants),
    researchId: research._id,
    reason: `프로젝트 연장: ${research.title}`,
  })

  routes.post('/researches/extending-bill', async context => {
    const author = memberAsking(world, context)
    const { create, ...given } = await readBody(context, { ...extension, create: flag })
    const research = ownResearch(world, author, given.researchId)
    // With the same method the project's credit stays as it is: if it is 300 and 500 is sent, 300
    // is priced. The sent credit counts only in a quote for another method.
    const isSameMethod = given.uploadMethod === research.uploadMethod
    // Another reward would have to be inspected.
    const bill = priceExtension(
      author,
      research,
      isSameMethod ? { ...given, credit: research.credit } : given,
    )
    // A quote leaves before the checks below, so it can be had for an unpaid project, another
    // method or a past deadline.
    if (!create) return context.json({ bill })
    // The bill counts as confirmed, so it is only for what was inspected and paid before.
    if (!research.paid) refuse('아직 시작하지 않은 프로젝트는 연장할 수 없어요')
    if (!isSameMethod) refuse('등록 방식을 바꾸려면 검수를 다시 받아야 해요')
    demandFuture(world, given.deadline)
    const createdAt = world.stamp()
    const issued = { ...bill, _id: world.newId(), createdAt, confirmed: true, confirmedAt: createdAt }
    addBill(world, research, issued)
    return context.json({ bill: issued })
  })

  /** Another method needs another inspection; the project stops until it is confirmed and paid again. */
  routes.patch('/v3/researches/extend-with-other-method', async context => {
    const author = memberAsking(world, context)
    const given = await readBody(context, extension)
    const research = ownResearch(world, author, given.researchId)
    // The paid flag wouldn't do here: this route sets it to false itself, so a project waiting for
    // its new inspection would look like one that never started.
    if (!wasPaidBefore(world, research)) refuse('아직 시작하지 않은 프로젝트는 연장할 수 없어요')
    demandGoal(given.uploadMethod, given.goalParticipants)
    demandFuture(world, given.deadline)
    // Priced before the project is changed, because the price also draws on the project's present
    // fields and earlier bills.
    const bill = priceExtension(author, research, given)
    addBill(world, research, { ...bill, _id: world.newId(), createdAt: world.stamp() })
    const updatedResearch = changeResearch(world, research, {
      uploadMethod: given.uploadMethod,
      credit: bill.userReceivingCredit,
      confirmed: false,
      paid: false,
      onInspection: true,
      inspectionRequestable: false,
    })
    return context.json({ updatedResearch })
  })

  return routes
}
