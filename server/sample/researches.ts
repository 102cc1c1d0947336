/*
 * Fills a world with sample projects and then with the traces that members left on them. The inner
 * add turns a short sample into a full record and stores it with its comments and its bill. The
 * sections after it call add for welcome, open and finished projects and put returned records into
 * the lists of members. Members and constants have to be in the world beforehand, and the last
 * section relies on projects that the earlier ones added.
 */
import { BlankResearch, type Research, type ResearchBill, type ResearchCommentEntry } from '@/Model/research'
import { timesBefore } from '../rules/ago'
import { authorOf } from '../rules/authors'
import { priceProject, rewardOf } from '../rules/prices'
import { changeResearch, dataCollectionTypeOf } from '../rules/projects'
import { takeWelcomeAnswers } from '../rules/welcomeAnswers'
import type { Member, World } from '../world'
import { formAddress, formDetector } from './forms'
import { scene } from './pictures'
import { authorProjects, finishedTitles, openProjects, type SampleProject } from './projects'

const platformAuthorId = 'member-operator'

/** Projects of every kind and stand, the welcome projects, and what members did with them. */
export const addSampleResearches = (world: World) => {
  const ago = timesBefore(world.now())
  // Authors and writers are taken from this list, so it must not be empty: a remainder by 0 is NaN
  // and finds nobody, and reading the user of nobody throws.
  const crowd = [...world.members.values()].filter(({ user }) => user._id.startsWith('neighbour-'))

  const add = (_id: string, author: Member, pulledupAt: string, project: SampleProject) => {
    // These are taken out so that the record gets them only in derived form; the rest stays in
    // given, which wins over the defaults spread before it.
    const { by: _, minutes, joined, days, comments = [], link = '', ...given } = project
    const uploadMethod = given.uploadMethod ?? 'PAYMENT'
    // Counts follow from joined: 65 gives 59 for participantsNum, 6 for nonMemberParticipantsNum,
    // 207 views and 7 scraps. With days at 3 the deadline is ago(-3) and the last participation
    // ago(0.02); with -5 both are ago(5). Without days the deadline is an empty text.
    const research: Research = {
      ...BlankResearch,
      // 0 would count as reached.
      goalParticipants: undefined,
      confirmed: true,
      paid: true,
      ...given,
      _id,
      authorId: author.user._id,
      author: authorOf(author),
      uploadMethod,
      dataCollectionType: dataCollectionTypeOf(given.type),
      link,
      originalLink: link,
      customInjectedJS: formDetector,
      purpose: given.purpose ?? 'ETC',
      estimatedTime: minutes,
      confirmedEstimatedTime: minutes,
      credit: given.credit ?? rewardOf({ uploadMethod, estimatedTime: minutes, credit: 0 }),
      deadline: days === undefined ? '' : ago(-days),
      createdAt: pulledupAt,
      pulledupAt,
      startAt: pulledupAt,
      ...(joined > 0 && { lastParticipatedAt: ago(Math.max(0.02, -(days ?? 0))) }),
      participantsNum: Math.ceil(joined * 0.9),
      nonMemberParticipantsNum: Math.floor(joined * 0.1),
      viewsNum: joined * 3 + 12,
      scrapsNum: Math.floor(joined / 9),
      commentsNum: comments.length,
    }
    world.researches.set(_id, research)
    changeResearch(world, research, {})
    world.researchComments.set(_id, commentsOn(research, comments))
    world.bills.set(_id, [billFor(author, research)])
    return research
  }

  // A text that starts with ↳ becomes a reply to the latest first-level comment, since replies
  // never enter the outer list; with no comment before it, it becomes one itself. Writers depend
  // only on position and id length, so nothing is drawn at random. Times are 20 minutes apart,
  // counted over comments and replies together.
  const commentsOn = ({ _id: researchId, createdAt }: Research, texts: string[]) => {
    const comments: ResearchCommentEntry[] = []
    for (const [index, text] of texts.entries()) {
      const writer = crowd[(index * 5 + researchId.length) % crowd.length]
      const written = {
        _id: `${researchId}-comment-${index + 1}`,
        researchId,
        authorId: writer.user._id,
        author: authorOf(writer),
        content: text.replace('↳ ', ''),
        createdAt: new Date(Date.parse(createdAt) + (index + 1) * 1_200_000).toISOString(),
        deleted: false,
        blocked: false,
      }
      const parent = text.startsWith('↳') && comments.at(-1)
      if (parent) parent.replies.push({ ...written, commentId: parent._id })
      else comments.push({ ...written, replies: [] })
    }
    return comments
  }

  const billFor = (author: Member, research: Research): ResearchBill => {
    const { confirmed, paid, createdAt, deadline } = research
    // The deadline needs || because a project without one holds an empty text, which ?? would let
    // through; the creation time then takes its place.
    const price = priceProject(
      {
        ...research,
        uploadMethod: research.uploadMethod ?? 'PAYMENT',
        goalParticipants: research.goalParticipants ?? 0,
        prevDeadline: createdAt,
        deadline: deadline || createdAt,
      },
      author.activities.benefits,
    )
    // The price is spread first, so the fields below win over any of the same name. A false flag
    // spreads nothing: an unpaid project gets neither paidAt nor amount.
    return {
      ...price,
      _id: `${research._id}-bill`,
      researchId: research._id,
      type: 'UPLOAD',
      accGoalParticipants: research.goalParticipants ?? 0,
      reason: `프로젝트 등록: ${research.title}`,
      createdAt,
      confirmed,
      ...(confirmed && { confirmedAt: createdAt }),
      paid,
      ...(paid && { paidAt: createdAt, amount: price.finalPrice }),
    }
  }

  // The welcome projects, by which a new member and the platform get to know each other

  const operator = world.members.get(platformAuthorId) ?? crowd[0]
  const { WELCOME_PROJECT_INFOS = [], SPECIAL_WELCOME_PROJECT_INFO } = world.constants.research ?? {}
  const special = SPECIAL_WELCOME_PROJECT_INFO?.projectInfo
  const things = ['house', 'baby', 'letter', 'briefcase', 'dog', 'book', 'car'] as const
  const welcomeProject = (question: string, credit: number) => ({
    title: question,
    content: '회원님께 꼭 맞는 프로젝트를 찾아 드리기 위한 질문이에요.',
    type: 'SURVEY',
    organization: '톨바네',
    purpose: 'ETC',
    uploadMethod: 'MANUAL_REWARD' as const,
    credit,
    minutes: 1,
    joined: 1400,
    // Offered one a day instead of being listed.
    hidden: true,
  })
  // Orders are expected from 1 up: 1 shows the house and 8 the house again, while 0 would look at
  // index -1 and find no subject. A higher order lies further back in time.
  for (const { researchId, order, question, credit } of WELCOME_PROJECT_INFOS) {
    add(researchId, operator, ago(300 + order), {
      ...welcomeProject(question, credit),
      imageUrls: [scene('lilac', 'owl', things[(order - 1) % things.length])],
      link: formAddress(`welcome-${order}`),
    })
  }
  if (special) {
    add(special.researchId, operator, ago(300), {
      ...welcomeProject(special.question, special.credit),
      imageUrls: [scene('rose', 'owl', 'baby')],
      link: formAddress('welcome-special'),
      advancedConditions: SPECIAL_WELCOME_PROJECT_INFO?.advancedConditions,
    })
  }

  // What is open now

  for (const [index, [_id, project]] of Object.entries(openProjects).entries()) {
    const author = world.membersByNickname.get(project.by ?? '') ?? crowd[0]
    // The table runs from new to old: its entries lie 0.1, 0.47, 0.84 and so on back.
    const research = add(_id, author, ago(0.1 + index * 0.37), project)
    if (index < 2) world.fixedResearches.push(research)
  }

  const author = world.members.get('member-author') ?? crowd[0]
  for (const [index, [_id, project]] of Object.entries(authorProjects).entries()) {
    // The organization stands before the spread, so a project that names its own keeps it. Each
    // further entry is older, so push leaves these newest first.
    const research = add(_id, author, ago(0.6 + index * 1.3), { organization: '수달연구실', ...project })
    author.activities.uploadedResearches.push(research)
  }
  const form = {
    title: '쓰다 만 프로젝트',
    content: '산책길에서 무엇을 보는지 묻고 싶어요.',
    organization: '수달연구실',
    type: 'SURVEY',
  }
  const researchDraft = { title: form.title, form }
  author.activities.researchDraft = researchDraft

  // What has ended: half of it by the same author, so that the list of own projects has a second page

  const member = world.members.get('member-certified') ?? crowd[0]
  const subjects = ['clipboard', 'chart', 'chat', 'paper', 'phone', 'coffee', 'house', 'book'] as const
  const colours = ['lilac', 'sky', 'mint', 'peach', 'lemon', 'rose'] as const
  // Index 8 as an example: it belongs to the author, is UIUX (8 % 5 = 3) with PAYMENT, takes 4
  // minutes and has 60 + 136 % 40 = 76 participants. It starts at ago(32.4) and ends at ago(10).
  // The number joined stays within 60 to 99, below the goal of 100.
  for (const [index, title] of finishedTitles.entries()) {
    const isByAuthor = index % 2 === 0
    const research = add(
      `finished-${index + 1}`,
      isByAuthor ? author : crowd[index % crowd.length],
      ago(14 + index * 2.3),
      {
        title,
        content: '참여해 주신 모든 분께 감사드려요. 모인 답변은 연구를 마친 뒤 안전하게 지울게요.',
        type: index % 5 === 3 ? 'UIUX' : 'SURVEY',
        uploadMethod: index % 3 === 1 ? 'PAYMENT_PUBLISH' : 'PAYMENT',
        minutes: 1 + (index % 5),
        goalParticipants: 100,
        joined: 60 + ((index * 17) % 40),
        days: -(2 + index),
        imageUrls: [scene(colours[index % colours.length], subjects[index % subjects.length])],
        link: formAddress('life', 'closed'),
      },
    )
    if (isByAuthor) author.activities.uploadedResearches.push(research)
    // The member joins the first 41, each 0.5 after its start and before its deadline.
    if (index < 41) {
      member.activities.researchParticipations.push({
        _id: `participation-${index + 1}`,
        researchId: research._id,
        userId: member.user._id,
        consumedTime: 95_000,
        createdAt: ago(13.5 + index * 2.3),
      })
    }
  }

  for (const { researchId, order } of WELCOME_PROJECT_INFOS.slice(0, 2)) {
    takeWelcomeAnswers(world, member, researchId)
    member.activities.researchParticipations.push({
      _id: `participation-welcome-${order}`,
      researchId,
      userId: member.user._id,
      consumedTime: 32_000,
      createdAt: ago(133 - order),
    })
  }

  // Two participations of the member that came to nothing, a comment that was answered, and some projects to come back to

  const [invalid, again] = ['project-commute', 'project-women-shoes'].map((researchId, index) => ({
    _id: `participation-open-${index + 1}`,
    researchId,
    userId: member.user._id,
    consumedTime: 4_000,
    createdAt: ago(1.2 + index),
  }))
  // At ago(1.2) and ago(2.2) these are newer than the participations pushed above, so they go to
  // the front.
  member.activities.researchParticipations.unshift(
    {
      ...invalid,
      invalid: true,
      invalidInfo: {
        modalTitle: '참여가 무효 처리되었어요',
        modalContent: '모든 문항에 같은 번호로 답한 것으로 확인되었어요. 다음에는 문항을 천천히 읽어 주세요.',
      },
    },
    { ...again, duplicatable: true },
  )
  // Hands the first comment of this project to the member. The stored object is changed in place,
  // so its id, text and replies stay. The project must have a comment, since Object.assign throws
  // on undefined.
  const [answered] = world.researchComments.get('project-first-day') ?? []
  Object.assign(answered, { authorId: member.user._id, author: authorOf(member) })
  member.activities.researchScraps = ['project-fridge', 'project-small-library', 'finished-3'].map(
    researchId => ({ researchId }),
  )

  world.researchCoupons.set('FIRSTPROJECT', {
    _id: 'research-coupon-first',
    name: '첫 프로젝트 응원 쿠폰',
    advantageDescription: '등록 비용 30% 할인',
    priceDiscountRate: 30,
    maxGoalParticipants: 100,
    allowingUploadMethods: ['PAYMENT'],
  })
}
