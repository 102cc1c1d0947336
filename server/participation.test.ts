/*
 * Plays out participation in one project through the platform's HTTP calls, on a clock that the
 * test moves, and checks who gets a place, who is paid and when a shut form ends the project.
 * `open` sets the number of free places and turns each request into a short function that gives
 * 'taken' or the text of the refusal. A test is then a row of moves with their expected answers.
 * The moves build on each other: places, credits and passed time carry over, so their order within
 * a test matters.
 */
import { expect, test } from 'vitest'
import { HOUR } from '@/Model/durations'
import type { Research } from '@/Model/research'
import { callPlatform } from './http/caller'
import { startResearch } from './rules/projects'

const researchId = 'project-fridge'
const MINUTE = HOUR / 60
const full = '참여자 모집이 완료된 프로젝트예요'
const held = '지금 참여 중인 분들로 자리가 모두 찼어요. 잠시 후 다시 확인해 주세요'

/** A project with so many places left, on a clock that the test moves. */
const open = (places: number) => {
  // The platform calls the clock function anew whenever it needs the time, so raising this offset
  // later also moves a platform that already exists.
  let ahead = 0
  const platform = callPlatform(() => new Date(Date.now() + ahead))
  const { call, member, world } = platform
  const research = world.researches.get(researchId)
  if (!research) throw new Error('The project is gone')
  // Members and visitors fill the same goal. With 12 members and 3 visitors so far, `open(1)` sets
  // the goal to 16, which leaves exactly one place whatever the sample holds.
  const before = research.participantsNum + (research.nonMemberParticipantsNum ?? 0)
  research.goalParticipants = before + places
  // The request is fixed first and the participant is given later; without a name the call goes
  // out as a visitor's. Refusals come back as their text, so that a test can tell `held` from
  // `full`.
  const send =
    (request: string, more: object = {}) =>
    async (as?: string) => {
      const { reply, status } = await call(request, { as, body: { researchId, ...more } })
      return status === 200 ? 'taken' : reply.customMessage
    }
  const submission = { consumedTime: 60_000 }
  return {
    ...platform,
    research,
    pass: (milliseconds: number) => {
      ahead += milliseconds
    },
    enter: send('POST /researches/trial'),
    stay: send('PATCH /researches/trial', { lastEngagedAt: '2020-01-01T00:00:00.000Z' }),
    leave: send('PATCH /researches/exit-trial'),
    submit: send('POST /v1/researches/participate', submission),
    reportShut: send('PATCH /researches/report/closed'),
    visit: send('POST /researches/participate/public', { ...submission, fcmToken: 'phone' }),
    submitAgain: send('POST /v1/researches/participate', {
      ...submission,
      createdAt: '2020-01-01T00:00:00.000Z',
    }),
    creditOf: (name: string) => member(name).user.credit,
  }
}

test('the last place waits for whoever is in the form, and for nobody who left or fell silent', async () => {
  const { enter, stay, leave, submit, visit, pass } = open(1)
  expect(await enter('student')).toBe('taken')
  // Submitting without having entered is refused as well, or the place kept for the student could
  // be taken from behind.
  expect([await enter('classmate'), await submit('classmate')]).toEqual([held, held])
  expect([await enter(), await visit()]).toEqual([held, held])

  // The same member on another phone, who looks in for a moment.
  expect([await enter('student'), await leave('student')]).toEqual(['taken', 'taken'])
  // Two entries and one exit leave the student with one entry, so the place is still held.
  expect(await enter('classmate')).toBe(held)

  // The second exit matches the second entry, and only now is the place free.
  await leave('student')
  expect(await enter('classmate')).toBe('taken')
  pass(9 * MINUTE)
  // The sign of life comes 9 minutes after entering. At 18 minutes the place is still held, 9
  // minutes after that sign; at 20 minutes, 11 after it, the place is lost. The time that `stay`
  // sends lies years back and doesn't shorten this.
  await stay('classmate')
  pass(9 * MINUTE)
  expect(await enter('student')).toBe(held)
  pass(2 * MINUTE)
  expect(await enter('student')).toBe('taken')
  // Too late for a sign of life.
  await stay('classmate')
  // The late sign didn't win the place back from the student, whose submission now uses it up.
  expect([await submit('classmate'), await submit('student')]).toEqual([held, 'taken'])
  // The goal is reached by a finished participation, so the answer changes from "wait a moment" to
  // "recruiting is over".
  expect([await submit('classmate'), await enter('classmate')]).toEqual([full, full])
})

// Each row is a change made to the project after two members entered and before they submit.
test.each<[string, Partial<Research>]>([
  ['was closed', { closed: true }],
  ['ended', { deadline: '2020-01-01T00:00:00.000Z' }],
  ['was deleted', { deleted: true }],
  ['waits for the inspection of an extension', { credit: 100, confirmed: false, paid: false }],
])('who was let in is paid what stood then, though the project %s meanwhile', async (_, change) => {
  const { research, enter, submit, submitAgain, creditOf } = open(5)
  // `credit` is copied before the change, so the last row, which sets it to 100, still expects the
  // earlier amount.
  const [before, { credit }] = [creditOf('student'), research]
  expect([await enter('student'), await enter('classmate')]).toEqual(['taken', 'taken'])
  Object.assign(research, change)
  expect([await submit('student'), await submitAgain('classmate')]).toEqual(['taken', 'taken'])
  expect(creditOf('student')).toBe(before + credit)
  // Somebody who never entered is refused although places are left, which shows that the change
  // does shut out others.
  if (!research.deleted) expect(await submit('newcomer')).not.toBe('taken')
})

test('a submission that is sent again gets its participation back, and no second payment', async () => {
  const { enter, submit, submitAgain, creditOf, member, call } = open(5)
  const before = creditOf('student')
  await enter('student')
  await submit('student')
  const [participation] = member('student').activities.researchParticipations
  // The stored `createdAt` marks this body as the same submission, not a new one.
  const body = { researchId, consumedTime: 60_000, createdAt: participation.createdAt }
  const { reply } = await call('POST /v1/researches/participate', { as: 'student', body })
  expect(reply).toMatchObject({
    updatedResearch: { _id: researchId },
    newResearchParticipations: [{ _id: participation._id }],
  })
  // Measured after the repeat on purpose. Had the repeat paid a second time, a reward of 10 would
  // read as 20 here, and the last check would expect 40 more where only 30 came.
  const reward = creditOf('student') - before
  expect([await submit('student'), await enter('student')]).toEqual([
    '이미 참여한 프로젝트예요',
    '이미 참여한 프로젝트예요',
  ])
  // An operator lets the member take part once more.
  participation.duplicatable = true
  await submitAgain('student')
  expect(creditOf('student')).toBe(before + 2 * reward)
})

test('a form that is shut ends its project only a day after the author was told, and when nobody found it open since', async () => {
  const { world, research, enter, submit, reportShut, pass } = open(5)
  // The list is fetched once, so later counts rely on notices being added to this same array.
  const newsOfAuthor = world.members.get(research.authorId)?.activities.notifications.RESEARCH ?? []
  /** How often the author was told by now, and whether the project has ended. */
  const report = async () => {
    // Asking for the state sends a report itself, so each `report()` can add a notice or end the
    // project.
    await reportShut('student')
    return [newsOfAuthor.filter(({ title }) => title === '폼이 닫혀 있어요').length, research.closed]
  }
  await reportShut('classmate')
  await enter('student')
  // Two reports have come in by now, yet the author has one notice.
  expect(await report()).toEqual([1, false])
  const detail = '하루 안에 다시 열지 않으면 프로젝트가 마감돼요'
  expect(newsOfAuthor[0]).toMatchObject({ content: research.title, detail, researchId })
  pass(23 * HOUR)
  expect(await report()).toEqual([1, false])

  // A submission proves that the form was open. The next report, 25 hours after the first notice,
  // therefore starts over with a second notice instead of ending the project.
  await submit('classmate')
  pass(2 * HOUR)
  expect(await report()).toEqual([2, false])
  pass(24 * HOUR)
  expect(await report()).toEqual([2, true])
  // After a new start the old notices no longer count, and the next report only warns.
  startResearch(world, research)
  expect(await report()).toEqual([3, false])

  // The author opened it in time, though nobody came, and it is shut anew.
  pass(48 * HOUR)
  // A report 48 hours after the last notice warns anew, while those after 24 and 47 hours end the
  // project.
  expect(await report()).toEqual([4, false])
  pass(47 * HOUR)
  expect(await report()).toEqual([4, true])
})

test('on a computer a form that can’t be watched isn’t shown, so that nobody answers it in vain', async () => {
  const { call, research, member, world } = open(5)
  // The link is put straight into the world; its key is the last part of the page's address.
  world.participationLinks.set('secret', { memberId: member('student').user._id, researchId })
  const visitPage = async () => (await call('GET /web-client/participate/secret')).reply
  expect(await visitPage()).toContain('<iframe')
  // As a project has it whose form stands elsewhere.
  delete research.customInjectedJS
  const shown = await visitPage()
  expect(shown).toContain('지금은 참여할 수 없어요')
  expect(shown).not.toContain('<iframe')
})
