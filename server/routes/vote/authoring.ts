/*
 * Lets members upload, edit, close and delete votes and ask for suggestions on a draft. An upload
 * passes from the form through the checks of category, options and challenge to the pictures, then
 * the price, and only then is anything stored, so a refusal on the way leaves nothing behind. The
 * other changes go through ownVote and write into the vote object it returns.
 */
import { randomUUID } from 'node:crypto'
import { type Context, Hono } from 'hono'
import { BlankVote, type Vote } from '@/Model/vote'
import { memberAsking } from '../../http/asking'
import { here } from '../../http/here'
import {
  type Check,
  idText,
  listOf,
  optional,
  readBody,
  record,
  text,
  unreadable,
  webAddress,
} from '../../http/input'
import { refuse } from '../../http/refuse'
import { anonymousAuthor, authorOf } from '../../rules/authors'
import { charges } from '../../rules/charges'
import { book } from '../../rules/ledger'
import { meetsAdvancedConditions } from '../../rules/qualification'
import { suggestVote } from '../../rules/suggestions'
import { ownVote } from '../../rules/votes'
import type { World } from '../../world'

/**
 * In bytes, for all pictures of one upload together. The refusal in readUpload names 16MB in its
 * text, so the two change together.
 */
const largestPictures = 16 * 1024 * 1024
/** From here on a vote belongs to its participants too: it can be closed, but not deleted. */
const participantsThatKeepIt = 10
const pictureTypes = ['image/jpeg', 'image/png', 'image/gif', 'image/webp', 'image/heic', 'image/heif']

/**
 * Shared by upload and edit, so an edit can't make a title longer than an upload could.
 */
const title = text({ max: 200 })
const content = text({ min: 0, max: 5000 })

/** The upload is a form, so everything but the pictures comes as text. */
const written =
  <Value>(check: Check<Value>): Check<Value> =>
  value => {
    // A missing field or a file in its place ends here, before JSON.parse sees it.
    if (typeof value !== 'string') return unreadable()
    try {
      return check(JSON.parse(value))
    } catch (error) {
      // Only text that isn't JSON becomes unreadable; a refusal thrown by the inner check passes
      // on with its own message.
      if (error instanceof SyntaxError) return unreadable()
      throw error
    }
  }
/**
 * Never refuses: just the exact text 'true' is true, while 'false', '1' or a missing field are
 * false.
 */
const writtenFlag: Check<boolean> = value => value === 'true'

/**
 * The names are those of the vote's own fields, because the checked values are spread into the new
 * vote. A field added here is stored with it unless the handler takes it out.
 */
const upload = {
  title,
  content: optional(content),
  category: text({ max: 50 }),
  embeddedYoutubeUrl: optional(webAddress),
  challenge: writtenFlag,
  allowMultiChoice: writtenFlag,
  anonymous: writtenFlag,
  revealDemoInfo: writtenFlag,
  supportCommentChoice: writtenFlag,
  applyScreeningOnComment: writtenFlag,
  options: written(
    listOf(record({ content: text({ min: 0, max: 200 }), image: optional(text({ max: 300 })) }), { max: 30 }),
  ),
}

const readUpload = async (context: Context) => {
  // With all, a repeated field comes as a list; without it Hono would keep just the last picture
  // of a name.
  const form = await context.req.parseBody({ all: true }).catch(unreadable)
  // Brings the three forms of a field to one list: a single file becomes [file], several stay as
  // they are, and a missing field or plain text leaves an empty list.
  const filesOf = (name: string) => [form[name]].flat().filter(part => part instanceof File) as File[]
  const contentImages = filesOf('contentImages')
  const optionImages = filesOf('optionImages')
  const size = [...contentImages, ...optionImages].reduce((sum, picture) => sum + picture.size, 0)
  if (size > largestPictures) refuse('전체 사진 용량은 16MB를 초과할 수 없습니다', 413)
  return { ...record(upload)(form), contentImages, optionImages }
}

export const voteAuthoringRoutes = (world: World) => {
  const routes = new Hono()

  /** Keeps a picture under a name of the platform's own. */
  const keep = async (picture: File) => {
    const type = picture.type.toLowerCase()
    if (!pictureTypes.includes(type)) refuse('사진만 올릴 수 있어요')
    const path = `/resources/uploads/${randomUUID()}`
    const kept = { type, content: await picture.arrayBuffer() }
    // Storing is left to the caller, since the upload can still fail when it is paid for.
    return { url: here(path), store: () => world.uploads.set(path, kept) }
  }

  /** The event whose challenge a vote can still take part in. */
  const runningEvent = () => {
    const event = world.constants.vote?.onGoingEvent
    const now = world.now().toISOString()
    // ISO times in the same UTC form sort as text the way they sort in time. The start belongs to
    // the event, the end no longer does.
    return event && event.startAt <= now && now < event.endAt
      ? event
      : refuse('챌린지가 끝났어요. 챌린지 없이 올려 주세요')
  }

  routes.post('/v1/votes/images', async context => {
    const author = memberAsking(world, context)
    const { options, contentImages, optionImages, ...given } = await readUpload(context)
    const category = world.constants.vote?.VOTE_CATEGORIES_V2?.find(each => each.value === given.category)
    // An unknown category, a closed one and an author who doesn't meet its conditions all get the
    // same answer. Because of the return, category is known to exist from here on.
    if (!category?.uploadable || !meetsAdvancedConditions(category.advancedConditions, author)) {
      return refuse('이 카테고리에는 투표를 올릴 수 없어요')
    }
    // Blank options are dropped before counting, so three options with one blank pass as two.
    const filled = options.filter(option => option.content.trim())
    if (filled.length < 2) refuse('투표 항목을 2개 이상 입력해주세요')
    const event = given.challenge && runningEvent()

    // Promise.all keeps the order, so the addresses follow the order of the upload.
    const shown = await Promise.all(contentImages.map(keep))
    // Pictures of the same name belong to the options in their order.
    const unused = await Promise.all(
      optionImages.map(async file => ({ name: file.name, ...(await keep(file)) })),
    )
    // Takes the picture out of unused, so the next option naming the same file gets the next one.
    // With two files 'a.jpg', the first option asking gets the first and the second the other; a
    // name without a file leaves the option without a picture.
    const pictureNamed = (name?: string) => {
      const place = name ? unused.findIndex(picture => picture.name === name) : -1
      return place < 0 ? undefined : unused.splice(place, 1)[0]
    }
    const pictured = filled.map(option => ({
      content: option.content.trim(),
      picture: pictureNamed(option.image),
    }))

    // The surcharges add up. Anonymity costs nothing where the category makes every vote anonymous
    // anyway.
    const cost =
      (given.challenge ? charges.challengeVote : 0) +
      (given.supportCommentChoice ? charges.commentChoiceVote : 0) +
      (given.anonymous && !category.anonymous ? charges.anonymousVote : 0)
    // Booked before the pictures and the vote are stored: if book throws, neither exists.
    if (cost > 0)
      book(world, author, { type: 'ETC', reason: '투표 업로드', subReason: given.title, amount: -cost })
    // Pictures still in unused were named by no option and are not stored.
    for (const { store } of [...shown, ...pictured.flatMap(({ picture }) => picture ?? [])]) store()

    const createdAt = world.stamp()
    const anonymous = given.anonymous || category.anonymous === true
    // Later keys win: the blank vote gives defaults, the form replaces them, and the keys below
    // replace the form's. authorId stays even on an anonymous vote, since ownership hangs on it.
    // Both results need one zero per option, because counting a ballot goes through these lists
    // and never lengthens them.
    const newVote: Vote = {
      ...BlankVote,
      ...given,
      content: given.content ?? '',
      _id: world.newId(),
      authorId: author.user._id,
      author: anonymous ? anonymousAuthor : authorOf(author),
      anonymous,
      options: pictured.map(({ content, picture }) => ({
        content,
        ...(picture && { imageUrl: picture.url }),
      })),
      result: filled.map(() => 0),
      nonMemeberResult: filled.map(() => 0),
      ...(given.supportCommentChoice && { commentChosen: false }),
      ...(event && { deadline: event.endAt }),
      ...(shown.length > 0 && { imageUrls: shown.map(({ url }) => url) }),
      createdAt,
      pulledupAt: createdAt,
    }
    world.addVote(newVote)
    author.activities.uploadedVotes.unshift(newVote)
    return context.json({ newVote })
  })

  routes.post('/votes/ai-suggest', async context => {
    // Called only to keep the route to members; the suggestion doesn't depend on who asks.
    memberAsking(world, context)
    const draft = await readBody(context, {
      title: text({ min: 0 }),
      content,
      categories: listOf(text({ max: 50 }), { min: 1 }),
      options: listOf(text({ min: 0, max: 200 })),
      selectedCategory: optional(text({ max: 50 })),
    })
    return context.json(suggestVote(draft))
  })

  routes.patch('/v1/votes', async context => {
    const author = memberAsking(world, context)
    const { voteId, embeddedYoutubeUrl, ...texts } = await readBody(context, {
      voteId: idText,
      title,
      content,
      embeddedYoutubeUrl: optional(webAddress),
    })
    // The video address is assigned on its own so that a body without it clears the earlier one.
    const updatedVote = Object.assign(ownVote(world, author, voteId), texts, { embeddedYoutubeUrl })
    return context.json({ updatedVote })
  })

  routes.patch('/votes/close', async context => {
    const author = memberAsking(world, context)
    const { voteId } = await readBody(context, { voteId: idText })
    return context.json(Object.assign(ownVote(world, author, voteId), { closed: true }))
  })

  routes.delete('/votes/:voteId', context => {
    const author = memberAsking(world, context)
    const vote = ownVote(world, author, context.req.param('voteId'))
    // With 9 participants a vote can still go, with 10 it can't. Visitors don't count here, as
    // they are tallied in nonMemberParticipantsNum.
    if (vote.participantsNum >= participantsThatKeepIt) {
      refuse('참여자가 10명 이상인 투표는 삭제할 수 없어요. 대신 마감해 주세요')
    }
    vote.deleted = true
    world.removeVote(vote)
    // trendingVote is a reference of its own and would go on pointing at the deleted vote.
    if (world.trendingVote === vote) world.trendingVote = undefined
    const { activities } = author
    activities.uploadedVotes = activities.uploadedVotes.filter(each => each !== vote)
    return context.json(true)
  })

  return routes
}
