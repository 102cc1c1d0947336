/*
 * Sends whole requests to a platform, without a network, and checks what members and visitors get
 * back when they vote, comment, react, choose a comment or put up a vote. Each test makes a
 * platform of its own with `callPlatform`, acts on it, then compares the replies with the records
 * in `world`. Those records are live, so a credit or a count has to be read before the calls that
 * change it. Calls that change something are awaited one by one, because many expectations rest on
 * who came first. The ids and names belong to the sample data, which has to keep them.
 */
import { expect, test } from 'vitest'
import { callPlatform } from './http/caller'
import { openSession } from './rules/session'

const asMember = (as: string, body: object) => ({ as, body })

test('two members vote and talk on the same vote, and see each other’s doing', async () => {
  const { call, member, world } = callPlatform()
  const voteId = 'vote-winter-coat'
  const before = structuredClone((await call(`GET /votes/${voteId}`)).reply)
  const [first, second] = [member('student'), member('classmate')]
  // Kept as a number, since `first.user` is the platform's own record and shows the new credit
  // after the votes.
  const credit = first.user.credit

  const cast = await call(
    'POST /votes/participate',
    asMember('student', { voteId, selectedOptionIndexes: [1] }),
  )
  await call('POST /votes/participate', asMember('classmate', { voteId, selectedOptionIndexes: [1] }))
  // Sent with `anonymous: true`, while the classmate's answer further down leaves that field out.
  // That is why the first is expected under 익명 and the second under a nickname.
  const comment = { voteId, content: '수선 잘하는 곳 알려 드릴까요?', anonymous: true }
  const { reply: written } = await call('POST /v1/votes/comments', asMember('student', comment))
  const like = { voteId, commentId: written.newComment._id, type: 'LIKE' }
  await call('POST /votes/comment-reactions', asMember('classmate', like))
  // Whoever wrote under another vote has nothing to do with it.
  const pushTargetCommentId = world.voteComments.get('vote-quit-or-stay')?.[0]._id
  const answer = { voteId, content: '부탁드려요!', parentCommentId: like.commentId, pushTargetCommentId }
  await call('POST /v1/votes/comments', asMember('classmate', answer))

  const { reply: after } = await call(`GET /votes/${voteId}`)
  expect(after.result[1]).toBe(before.result[1] + 2)
  expect(after.participantsNum).toBe(before.participantsNum + 2)
  // A comment and an answer to it both count, which makes two.
  expect(after.commentsNum).toBe(before.commentsNum + 2)
  const { reply: seen } = await call(`GET /v1/votes/${voteId}/comments`, { as: 'classmate' })
  expect(seen.comments.at(-1)).toMatchObject({
    author: { nickname: '익명' },
    likeNum: 1,
    selectedOptionIndexes: [1],
  })
  expect(seen.replies.at(-1)).toMatchObject({ author: { nickname: second.user.nickname } })
  expect(seen.replies.at(-1)).not.toHaveProperty('replies')
  expect(seen.commentReactions).toHaveLength(1)
  // The student hears of the answer as the writer of its parent comment, although
  // `pushTargetCommentId` names a comment under another vote.
  expect(first.activities.notifications.VOTE[0]).toMatchObject({ type: 'NEW_REPLY_TO_VOTE', voteId })

  // Only the first vote of the day earns credit.
  expect(cast.reply.newCreditHistory.balance).toBe(credit + 10)
  expect(cast.reply.newVoteParticipation.firstParticipationOfDay).toBe(true)
  const next = { voteId: 'vote-lost-wallet', selectedOptionIndexes: [0] }
  expect((await call('POST /votes/participate', asMember('student', next))).reply).not.toHaveProperty(
    'newCreditHistory',
  )
  expect(first.user.credit).toBe(credit + 10)
  // This compares totals, so the sample vote has to start with as many ballots as its
  // `participantsNum` says.
  expect(world.ballots.get(voteId)).toHaveLength(after.participantsNum)

  // Comes last because the classmate is gone afterwards. The answer stays in the list, under the
  // name kept for members who left.
  await call('DELETE /users', asMember('classmate', { resignReason: '' }))
  const { reply: left } = await call(`GET /v1/votes/${voteId}/comments`)
  expect(left.replies.at(-1).author.nickname).toBe('탈퇴한 회원')
})

test('whoever asks anonymously stays unnamed in their own comments and answers', async () => {
  const { call, member, world } = callPlatform()
  const voteId = 'vote-quit-or-stay'
  // `member` is the one who asked here, so this flag has to hide that name even though the
  // comments themselves say `anonymous: false`. The student's name stays visible.
  Object.assign(world.votes.get(voteId) ?? {}, { anonymous: true })
  const parentCommentId = world.voteComments.get(voteId)?.[0]._id
  // The first pass writes comments, the second writes answers to the vote's first comment. In
  // both, `member` comes before `student`, which gives the order of the names expected below.
  for (const more of [{}, { parentCommentId }]) {
    const body = { voteId, content: '제 이야기예요', anonymous: false, ...more }
    await call('POST /v1/votes/comments', asMember('member', body))
    await call('POST /v1/votes/comments', asMember('student', body))
  }
  const { reply } = await call(`GET /v1/votes/${voteId}/comments`, { as: 'classmate' })
  // The new comments are looked for at the end of their list, the new answers at the front of
  // theirs.
  const names = [...reply.comments.slice(-2), ...reply.replies.slice(0, 2)].map(
    ({ author }) => author.nickname,
  )
  const { nickname } = member('student').user
  expect(names).toEqual(['익명', nickname, '익명', nickname])
})

test('a device without a member votes once', async () => {
  const { call } = callPlatform()
  const body = { voteId: 'vote-winter-coat', selectedOptionIndexes: [1], fcmToken: 'phone-1' }
  // The token given here replaces the one in `body`. Without `as` no session goes along, so the
  // `fcmToken` is what tells one device from another.
  const vote = (fcmToken: string) => call('POST /votes/participate/public', { body: { ...body, fcmToken } })
  const replies = [await vote('phone-1'), await vote('phone-1'), await vote('phone-2')]
  expect(replies.map(({ status }) => status)).toEqual([200, 400, 200])
})

test('the author of a question chooses a comment: its writer is paid and the author gets the credits back', async () => {
  const { call, member, world } = callPlatform()
  const voteId = 'vote-quit-or-stay'
  const comment = world.voteComments.get(voteId)?.[0]
  const writer = world.members.get(comment?.authorId ?? '')
  const [mine, theirs] = [member('member').user.credit, writer?.user.credit ?? 0]
  const choice = asMember('member', { voteId, targetCommentId: comment?._id })

  // `author` is merely the name of a sample member, who didn't ask this question, hence the 403.
  // The asker then succeeds, and choosing once more gets 400.
  const replies = [
    await call('PATCH /votes/choose-comment', { ...choice, as: 'author' }),
    await call('PATCH /votes/choose-comment', choice),
    await call('PATCH /votes/choose-comment', choice),
  ]

  expect(replies.map(({ status }) => status)).toEqual([403, 200, 400])
  // Each side gains 100 and not 200, so the repeated choice paid nobody.
  expect([member('member').user.credit, writer?.user.credit]).toEqual([mine + 100, theirs + 100])
})

test('a vote goes up with its pictures, also when two of them have the same name', async () => {
  const { app, member, world } = callPlatform()
  const author = member('author')
  // Goes through `app.request` because `call` sends JSON. No Content-Type is set, since the
  // request has to name the boundary of its form by itself.
  const upload = (type: string, more: Record<string, string> = {}) => {
    const form = new FormData()
    const fields = {
      category: 'FOOD',
      title: '둘 중 어느 케이크가 좋아요?',
      content: '',
      embeddedYoutubeUrl: '',
      aiSuggested: '"false"',
      challenge: 'false',
      allowMultiChoice: 'false',
      anonymous: 'true',
      revealDemoInfo: 'false',
      supportCommentChoice: 'true',
      applyScreeningOnComment: 'false',
      options: JSON.stringify([
        { content: '딸기', image: 'cake.png' },
        { content: ' ' },
        { content: '초코', image: 'cake.png' },
      ]),
      ...more,
    }
    for (const [name, value] of Object.entries(fields)) form.append(name, value)
    // Both files bear the name `cake.png`, so only their order can tell which option each belongs
    // to: the first goes with 딸기, the second with 초코.
    for (const content of ['strawberry', 'chocolate']) {
      form.append('optionImages', new File([content], 'cake.png', { type }))
    }
    const headers = { Authorization: `Bearer ${openSession(world, author)}` }
    return app.request('/v1/votes/images', { method: 'POST', body: form, headers })
  }
  const credit = author.user.credit

  const { newVote } = await (await upload('image/png')).json()

  // Three options were sent, but the blank one without a picture is dropped, which leaves two
  // counts in `result`.
  expect(newVote).toMatchObject({ author: { nickname: '익명' }, result: [0, 0], commentChosen: false })
  const pictures = newVote.options.map(({ imageUrl }: { imageUrl: string }) => app.request(imageUrl))
  const contents = await Promise.all(
    pictures.map(async (picture: Promise<Response>) => (await picture).text()),
  )
  expect(contents).toEqual(['strawberry', 'chocolate'])
  expect(author.user.credit).toBe(credit - 200)

  // Taken after the upload that succeeded, so that the last line can show that the four refused
  // ones cost nothing and left neither a vote nor a picture behind.
  const [votes, uploads] = [world.votes.size, world.uploads.size]
  expect((await upload('text/html')).status).toBe(400)
  expect((await upload('image/png', { options: '[{"content":' })).status).toBe(400)
  expect((await upload('image/png', { embeddedYoutubeUrl: 'javascript:alert(1)' })).status).toBe(400)
  // Nobody can win the challenge of an event that is over.
  Object.assign(world.constants.vote?.onGoingEvent ?? {}, { endAt: world.stamp() })
  expect((await upload('image/png', { challenge: 'true' })).status).toBe(400)
  expect([author.user.credit, world.votes.size, world.uploads.size]).toEqual([credit - 200, votes, uploads])
})

test.each<[string, string, string, object]>([
  ['a second vote', 'student', 'vote-last-dumpling', {}],
  ['a closed vote', 'student', 'vote-exam-snack', {}],
  ['a vote past its deadline', 'student', 'vote-new-year', {}],
  ['a vote for others', 'author', 'vote-men-skincare', {}],
  ['an option that isn’t there', 'student', 'vote-winter-coat', { selectedOptionIndexes: [7] }],
  ['two options where one is allowed', 'student', 'vote-winter-coat', { selectedOptionIndexes: [0, 1] }],
])('%s is refused', async (_, as, voteId, more) => {
  const { call } = callPlatform()
  const body = { voteId, selectedOptionIndexes: [0], ...more }
  // Makes the first row's vote a second one. In the other rows it is a vote elsewhere and has no
  // part in the refusal.
  await call(
    'POST /votes/participate',
    asMember('student', { voteId: 'vote-last-dumpling', selectedOptionIndexes: [0] }),
  )
  expect((await call('POST /votes/participate', { as, body })).status).toBe(400)
})

test('an advertisement pays once, however many of its pages are seen', async () => {
  const { call, member } = callPlatform()
  const credit = member('member').user.credit
  const visit = () =>
    call('POST /votes/advertisement/participate', asMember('member', { voteId: 'vote-cafe-ad' }))
  // The credit in a reply is what that visit earned, not the balance: 30 for the first, 0 for the
  // next.
  const rewards = [await visit(), await visit()].map(({ reply }) => reply.updatedVote.credit)
  expect(rewards).toEqual([30, 0])
  expect(member('member').user.credit).toBe(credit + 30)
})

test('a like on a pinned comment is there again when the page is read anew', async () => {
  const { call } = callPlatform()
  const read = async () => (await call('GET /v1/votes/vote-one-thing/comments', { as: 'student' })).reply
  const [{ _id: commentId }] = (await read()).fixedComments
  const body = { voteId: 'vote-one-thing', commentId, type: 'LIKE' }
  await call('POST /votes/comment-reactions', { as: 'student', body })
  // `toMatchObject` compares the length of an array too, so this one like has to be the student's
  // only reaction here.
  expect((await read()).commentReactions).toMatchObject([{ commentId }])
})
