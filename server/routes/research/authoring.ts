/*
 * Turns what authors write into project fields, bills and bookings of credits. `readRegistration`
 * checks the request, `fieldsOf` derives the project's fields, and then either `issueBill` leaves
 * a bill to be paid later or `startWithoutReward` charges credits and starts the project at once.
 * Projects are shared objects: the same one stands in `world.researches`, in `world.registrations`
 * and in its author's activities, so changes are made in place. A bill has to be issued before the
 * change it is for is applied.
 */
import { type Context, Hono } from 'hono'
import type { AdvancedCondition } from '@/Model/conditions'
import { AgeGroup, Gender, UploadMethod } from '@/Model/enumerations'
import { BlankResearch, type Research, type ResearchBill } from '@/Model/research'
import { memberAsking } from '../../http/asking'
import { here } from '../../http/here'
import {
  type Check,
  flag,
  idText,
  isoTime,
  listOf,
  oneOf,
  optional,
  readBody,
  text,
  webAddress,
  wholeNumber,
} from '../../http/input'
import { refuse } from '../../http/refuse'
import { authorOf } from '../../rules/authors'
import { addBill, closeBills, couponRateFor, nextBillOf, unpaidSince, wasPaidBefore } from '../../rules/bills'
import { charges } from '../../rules/charges'
import { book } from '../../rules/ledger'
import { priceProject, rewardOf } from '../../rules/prices'
import {
  changeResearch,
  dataCollectionTypeOf,
  demandFuture,
  demandGoal,
  isRecruiting,
  ownResearch,
  participantsOf,
  startResearch,
} from '../../rules/projects'
import { formDetector } from '../../sample/forms'
import type { Member, World } from '../../world'

/** May be emptied. */
const note: Check<string | undefined> = value =>
  value === undefined || value === null ? undefined : text({ min: 0, max: 500 })(value).trim()
const age = optional(wholeNumber({ max: 120 }))
const methods = Object.values(UploadMethod)

/**
 * Stands apart from `registration` because a project that is confirmed is edited with this field
 * alone.
 */
const content = text({ max: 5000 })

/** What an author says about a project, when it is registered and when it is edited whole. */
const registration = {
  title: text({ max: 120 }),
  content,
  purpose: note,
  type: text({ max: 50 }),
  organization: note,
  subEmail: note,
  originalLink: webAddress,
  validLink: optional(webAddress),
  uploadMethod: optional(oneOf(methods)),
  credit: optional(wholeNumber({ max: 999_999 })),
  goalParticipants: optional(wholeNumber({ max: 100_000 })),
  estimatedTime: wholeNumber({ max: 600 }),
  deadline: isoTime,
  target: note,
  useAdvancedTargeting: optional(flag),
  advancedTarget: note,
  useGenderScreening: optional(flag),
  targetGenders: optional(listOf(oneOf(Object.values(Gender)), { max: 3 })),
  useAgeScreening: optional(flag),
  manuallySelectAge: optional(flag),
  useKoreanAge: optional(flag),
  targetMinAge: age,
  targetMaxAge: age,
  targetAgeGroups: optional(listOf(oneOf(Object.values(AgeGroup)), { max: 7 })),
  usePersonalInfoPurpose: optional(flag),
  usePersonalInfoPurposeForPrizeDraw: optional(flag),
  usePersonalInfoPurposeForElsePurpose: optional(flag),
  personalInfoProcessorContact: note,
  personalInfoProcessorUsagePeriod: note,
  personalInfoProcessorCollectItems: note,
  personalInfoProcessorCollectPurpose: note,
  researchCouponId: optional(idText),
}

/**
 * Derived from the checks, so a field added to `registration` is typed here too. Every key is
 * optional; `fieldsOf` asks again for those it can't do without.
 */
type Registration = { [Key in keyof typeof registration]?: ReturnType<(typeof registration)[Key]> }
type Links = Pick<Research, 'originalLink'> & { validLink?: string }

/** The app recognises the forms of outside services itself. Only for the platform's own it needs to be told how. */
const linksOf = ({ originalLink, validLink: link = originalLink }: Links) => ({
  originalLink,
  link,
  customInjectedJS: link.startsWith(here('/forms/')) ? formDetector : undefined,
})

/**
 * Only the members themselves know whether they meet a condition in its author's own words. The words alone may be the key
 * of another question, such as "대학생".
 */
const askAbout = (words: string): AdvancedCondition => {
  const options = ['네, 맞아요', '아니요'].map(answer => ({ content: answer, value: answer }))
  const content = `다음 조건에 해당하시나요?\n${words}`
  // The whole question is the key, which keeps "대학생" in an author's words apart from a condition
  // that has "대학생" itself as its key. Only the first option, "네, 맞아요", meets the condition.
  return { key: content, allowingValues: [options[0].value], question: { content, options } }
}

export const researchAuthoringRoutes = (world: World) => {
  const routes = new Hono()

  const couponFor = (couponId: string | undefined, method: UploadMethod, goal: number) => {
    if (!couponId) return undefined
    // Searches all values because the map is keyed by code, while a registration names the
    // coupon's `_id`.
    const coupon = [...world.researchCoupons.values()].find(each => each._id === couponId)
    if (!coupon) return refuse('사용할 수 없는 쿠폰이에요')
    // A coupon without a list of methods fits every method.
    if (coupon.allowingUploadMethods && !coupon.allowingUploadMethods.includes(method)) {
      refuse('이 등록 방식에는 쿠폰을 쓸 수 없어요')
    }
    if (goal > coupon.maxGoalParticipants) refuse(`쿠폰은 ${coupon.maxGoalParticipants}명까지 쓸 수 있어요`)
    return coupon
  }

  /** The project's fields that follow from what its author said. */
  const fieldsOf = ({
    originalLink,
    validLink,
    researchCouponId,
    uploadMethod = 'PAYMENT_PUBLISH',
    goalParticipants = 0,
    ...given
  }: Registration & Links & Pick<Research, 'type' | 'estimatedTime'>) => {
    // Goal and coupon are examined before anything is built. A refusal leaves the project as it
    // was, since `fieldsOf` itself changes nothing.
    demandGoal(uploadMethod, goalParticipants)
    const coupon = couponFor(researchCouponId, uploadMethod, goalParticipants)
    const { useAdvancedTargeting, advancedTarget } = given
    // `given` is spread first so that the derived `credit` replaces the one the author sent.
    // `advancedConditions`, `goalParticipants` and `customInjectedJS` are present even when
    // undefined, so assigning the result to a project also clears their earlier values, for
    // example after targeting was switched off.
    return {
      ...given,
      ...linksOf({ originalLink, validLink }),
      advancedConditions: useAdvancedTargeting && advancedTarget ? [askAbout(advancedTarget)] : undefined,
      uploadMethod,
      dataCollectionType: dataCollectionTypeOf(given.type),
      // A goal of 0 would count as reached.
      goalParticipants: goalParticipants || undefined,
      confirmedEstimatedTime: given.estimatedTime,
      credit: rewardOf({ uploadMethod, estimatedTime: given.estimatedTime, credit: given.credit ?? 0 }),
      ...(coupon && { appliedCoupon: coupon }),
    }
  }

  /** For the project as it will be with the `change`, which is to be made afterwards. */
  const issueBill = (author: Member, research: Research, change: Partial<Research>, reward = 0) => {
    const time = world.stamp()
    // A merged copy to work out the price from; `research` itself stays unchanged.
    const next = { ...research, ...change }
    const { uploadMethod = 'PAYMENT_PUBLISH', goalParticipants = 0 } = next
    // Gets the project as it still is, together with the goal it will have. `unpaidSince` below
    // looks at the old state too, so applying the change first would take away what the new bill
    // is measured against.
    const terms = nextBillOf(world, research, goalParticipants)
    // The reward comes as an argument because `next.credit` may already have gone through
    // `rewardOf`. `terms` and the fields after it are placed behind the price, so they win
    // wherever names coincide. A project without a deadline is priced as if it ended now.
    const bill: ResearchBill = {
      ...priceProject(
        {
          ...next,
          uploadMethod,
          goalParticipants,
          credit: reward,
          prevDeadline: unpaidSince(world, research),
          deadline: next.deadline || time,
          couponDiscountRate: couponRateFor(world, next, { uploadMethod, goalParticipants }),
        },
        author.activities.benefits,
      ),
      ...terms,
      _id: world.newId(),
      researchId: research._id,
      reason: `프로젝트 ${terms.type === 'EXTEND' ? '연장' : '등록'}: ${next.title}`,
      createdAt: time,
    }
    addBill(world, research, bill)
    return bill
  }

  /** A project without rewards costs credits and needs no inspection. */
  const startWithoutReward = (author: Member, research: Research, change: Partial<Research>) => {
    // Sets method and reward whatever the change says. Bill and start both use `next`, so they
    // can't disagree.
    const next = { ...change, uploadMethod: 'ZERO_REWARD', credit: 0 } as const
    // Charges before anything else: if `book` throws, there is neither a bill nor a running
    // project.
    book(world, author, {
      type: 'UPLOAD_RESEARCH',
      reason: change.title ?? research.title,
      amount: -charges.researchWithoutReward,
    })
    const bill = issueBill(author, research, next)
    const time = world.stamp()
    // The credits are booked already, so the bill is closed on the spot as confirmed and paid,
    // with the fixed charge as its `creditAmount`.
    Object.assign(bill, {
      confirmed: true,
      confirmedAt: time,
      paid: true,
      paidAt: time,
      creditAmount: charges.researchWithoutReward,
    })
    // The goal is taken from the bill, and 0 becomes undefined for the same reason as in
    // `fieldsOf`.
    return startResearch(world, research, {
      ...next,
      goalParticipants: bill.accGoalParticipants || undefined,
    })
  }

  /** What a project that is confirmed already still takes over from its author. How it pays is settled. */
  const writtenSince = (
    research: Research,
    given: Awaited<ReturnType<typeof readRegistration>>,
  ): Partial<Research> => {
    const { title, content, organization } = given
    // With rewards only the description is taken over; the other fields of the form are dropped
    // without a refusal.
    if (research.uploadMethod !== 'ZERO_REWARD') return { content }
    // Nobody inspects one without rewards, but who has taken part did so under its conditions.
    if (participantsOf(research)) return { title, content, organization, ...linksOf(given) }
    // Nobody has taken part yet, so the whole form counts. Method, credit and coupon are pinned,
    // so that the edit can't turn the project into one that would have to be paid differently.
    return fieldsOf({ ...given, uploadMethod: 'ZERO_REWARD', credit: 0, researchCouponId: undefined })
  }

  const readRegistration = async (context: Context) => {
    const { origin } = new URL(context.req.url)
    /** The platform's own pages go by the neutral origin, as everywhere in its records. */
    const keepLink = (link: string) => {
      const { origin: linked, pathname, search, hash } = new URL(link)
      // A link to `/forms/1?a=2` on the host that was asked becomes `here('/forms/1?a=2')`, and a
      // link to any other host stays as typed. `linksOf` recognises the platform's own forms by
      // that beginning, so this has to happen before it runs.
      return linked === origin ? here(pathname + search + hash) : link
    }
    const { originalLink, validLink, ...given } = await readBody(context, registration)
    // Checked while reading, so each route that takes a whole registration applies it.
    demandFuture(world, given.deadline)
    return {
      ...given,
      originalLink: keepLink(originalLink),
      ...(validLink && { validLink: keepLink(validLink) }),
    }
  }

  // A body with a `title` counts as the whole form; the short edit sends `content` alone. The
  // values themselves are read by a second call, so `readBody` has to work more than once per
  // request.
  const readsWholeForm = async (context: Context) =>
    (await readBody(context, { title: optional(text()) })).title !== undefined

  /** Whoever sends the same `registrationId` again never heard of the project, and may have gone on writing it. */
  routes.post('/v2/researches', async context => {
    const author = memberAsking(world, context)
    const { registrationId } = await readBody(context, { registrationId: optional(idText) })
    const given = await readRegistration(context)
    // The author's id in front keeps two authors apart who send the same `registrationId`. Without
    // a `registrationId` there is no number, and each request makes a project of its own.
    const number = registrationId && `${author.user._id}/${registrationId}`
    const earlier = number ? world.registrations.get(number) : undefined
    // For a project that is confirmed already, a repeated request only updates the text and fields
    // that `writtenSince` lets through; no second bill or charge follows.
    if (earlier?.confirmed) {
      return context.json({ newResearch: changeResearch(world, earlier, writtenSince(earlier, given)) })
    }
    const createdAt = world.stamp()
    // An earlier project that isn't confirmed is filled in again and keeps its id and creation
    // time. A new one enters `world` only further down, so a refusal before that leaves no
    // half-made project in the lists.
    const research: Research = earlier ?? {
      ...BlankResearch,
      _id: world.newId(),
      authorId: author.user._id,
      author: authorOf(author),
      createdAt,
      pulledupAt: createdAt,
      onInspection: true,
    }
    const fields = fieldsOf(given)
    if (fields.uploadMethod === 'ZERO_REWARD') startWithoutReward(author, research, fields)
    else {
      // The bill comes before `Object.assign`, since `issueBill` needs the project's state before
      // the change. It gets the credit the author sent, not the one `fieldsOf` derived.
      issueBill(author, research, fields, given.credit)
      Object.assign(research, fields)
    }
    // An earlier project is in the map and in the author's list already; going on would list it
    // twice.
    if (earlier) return context.json({ newResearch: research })
    world.researches.set(research._id, research)
    if (number) world.registrations.set(number, research)
    author.activities.uploadedResearches.unshift(research)
    delete author.activities.researchDraft
    return context.json({ newResearch: research })
  })

  /**
   * Before its confirmation everything may change, afterwards only the description. A whole form that was opened before
   * takes the confirmation back, as long as nobody has paid.
   */
  routes.patch('/v2/researches/:researchId', async context => {
    const author = memberAsking(world, context)
    const research = ownResearch(world, author, context.req.param('researchId'))
    const { reupload } = await readBody(context, { reupload: optional(flag) })
    // Compared with `false` exactly, so a project that lacks the field can be edited.
    if (research.editable === false) refuse(research.uneditableReason ?? '수정이 불가능한 상태입니다.')
    // The short edit changes the description in place and touches neither confirmation nor bills.
    if (research.confirmed && !(await readsWholeForm(context))) {
      return context.json({ updatedResearch: Object.assign(research, await readBody(context, { content })) })
    }
    // Among paid projects, only one without rewards can be handed in again, and only if the caller
    // asks for it with `reupload`. Any other paid project is refused below.
    const mayBeginAnew = reupload && research.uploadMethod === 'ZERO_REWARD'
    if (research.paid && !mayBeginAnew)
      refuse(reupload ? '이미 등록한 프로젝트예요' : '검수가 끝난 프로젝트는 설명만 고칠 수 있어요')
    const given = await readRegistration(context)
    const change = fieldsOf(given)
    issueBill(author, research, change, given.credit)
    // Taking back `confirmed` also blocks payment, because `isPayable` wants both the project and
    // the bill confirmed. The kept goal has to follow `...change`, or the new, unpaid goal would
    // overwrite it.
    changeResearch(world, research, {
      ...change,
      // What was paid before stays, until the participants on top of it are paid too.
      ...(wasPaidBefore(world, research) && { goalParticipants: research.goalParticipants }),
      confirmed: false,
      paid: false,
      onInspection: true,
      inspectionRequestable: true,
    })
    return context.json({ updatedResearch: research })
  })

  routes.patch('/researches/zero-reward', async context => {
    const author = memberAsking(world, context)
    const { researchId } = await readBody(context, { researchId: idText })
    const research = ownResearch(world, author, researchId)
    const isRunningWithoutReward = research.uploadMethod === 'ZERO_REWARD' && research.paid
    // A repeated request for a project that runs already ends here, so its author isn't charged
    // twice. A whole form goes through `writtenSince`, a short one changes only the description.
    if (isRunningWithoutReward) {
      // The author never heard that it has started, and may have gone on writing it.
      const change = (await readsWholeForm(context))
        ? writtenSince(research, await readRegistration(context))
        : await readBody(context, { content })
      return context.json({ updatedResearch: changeResearch(world, research, change) })
    }
    if (research.paid) refuse('이미 결제한 프로젝트예요')
    // Whichever method the form names, `startWithoutReward` replaces it, so this also turns an
    // unpaid project with rewards into one without.
    const updatedResearch = startWithoutReward(author, research, fieldsOf(await readRegistration(context)))
    return context.json({ updatedResearch })
  })

  // Both inspection routes go through this check, so neither can reset a project that has been
  // paid.
  const ownUnpaid = (author: Member, researchId: string) => {
    const research = ownResearch(world, author, researchId)
    return research.paid ? refuse('이미 결제한 프로젝트예요') : research
  }

  const one = { researchId: idText }

  routes.post('/researches/request-inspection', async context => {
    const author = memberAsking(world, context)
    const research = ownUnpaid(author, (await readBody(context, one)).researchId)
    // Asking once switches off `inspectionRequestable`; an edit through
    // `/v2/researches/:researchId` or `reject-confirm` switches it on again.
    Object.assign(research, { onInspection: true, inspectionRequestable: false })
    return context.json({})
  })

  /** The author wants to edit once more, so what was accepted has to be looked at again when they hand it in. */
  routes.patch('/researches/reject-confirm', async context => {
    const author = memberAsking(world, context)
    const research = ownUnpaid(author, (await readBody(context, one)).researchId)
    Object.assign(research, { confirmed: false, onInspection: false, inspectionRequestable: true })
    // The open bills belong to the version that was accepted, so they go together with the
    // confirmation.
    closeBills(world, research)
    return context.json({})
  })

  routes.patch('/researches/pullup', async context => {
    const author = memberAsking(world, context)
    const research = ownResearch(world, author, (await readBody(context, one)).researchId)
    if (!isRecruiting(world, research)) refuse('진행 중인 프로젝트만 끌어올릴 수 있어요')
    // The charge comes first, so the project moves up only if `book` returns. The entry goes back
    // to the caller along with the project.
    const newCreditHistory = book(world, author, {
      type: 'PULLUP_RESEARCH',
      reason: research.title,
      amount: -charges.researchPullup,
    })
    const updatedResearch = changeResearch(world, research, { pulledupAt: world.stamp() })
    return context.json({ updatedResearch, newCreditHistory })
  })

  routes.patch('/researches/close', async context => {
    const author = memberAsking(world, context)
    const research = ownResearch(world, author, (await readBody(context, one)).researchId)
    // Closing is possible with participants too, unlike deleting. The answer is the bare project,
    // not wrapped under a key as in the pull-up route.
    return context.json(changeResearch(world, research, { closed: true }))
  })

  routes.delete('/researches/:researchId', context => {
    const author = memberAsking(world, context)
    const research = ownResearch(world, author, context.req.param('researchId'))
    if (participantsOf(research)) {
      refuse('참여자가 존재하는 프로젝트는 삭제할 수 없습니다')
    }
    // The project is only marked and not taken out of `world.researches`, so code that looks it up
    // there has to heed `deleted`, as `isPayable` does.
    changeResearch(world, research, { deleted: true })
    const { activities } = author
    // Compares by identity, which works because the list holds the very object that `ownResearch`
    // returned. A copy of a project in that list would stay behind.
    activities.uploadedResearches = activities.uploadedResearches.filter(each => each !== research)
    return context.json(true)
  })

  return routes
}
