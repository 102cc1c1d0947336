import { Hono } from 'hono'
import { emotions } from '@/Model/constants/emotions'
import { type DailyEmotion, type DailySleep, dailyContentTypes } from '@/Model/operation'
import { memberAsking } from '../http/asking'
import {
  idText,
  isoTime,
  listOf,
  numeral,
  oneOf,
  optional,
  readBody,
  readQuery,
  record,
  text,
  wholeNumber,
} from '../http/input'
import { refuse } from '../http/refuse'
import { earnings } from '../rules/charges'
import { finishDay } from '../rules/finishedDay'
import { book } from '../rules/ledger'
import { serviceDayOf } from '../rules/serviceDay'
import { fortuneOf } from '../sample/fortunes'
import type { World } from '../world'

const dayLength = 24 * 60
const shortestDay = 4 * 60

const contentsList = listOf(oneOf(dailyContentTypes), { min: 1, max: 4 })
const minuteOfDay = wholeNumber({ max: dayLength - 1 })
const birthYearNumber = wholeNumber({ min: 1900, max: 2100 })
const dayText = text({ max: 10 })
export const emotionText = oneOf(emotions.map(({ value }) => value))

/**
 * The member's daily routine: sleep, fortune, emotion, and the days on which all of it was done. Each counts once a
 * day. Who asks again hears of the first record: the answer may have been lost, and the day must go on.
 */
export const routineRoutes = (world: World) => {
  const routes = new Hono()

  routes.post('/operation/daily-content-settings', async context => {
    const { activities } = memberAsking(world, context)
    const { contents } = await readBody(context, { contents: contentsList })
    activities.dailyContentSetting = { ...activities.dailyContentSetting, contents: [...new Set(contents)] }
    return context.json({ newDailyContentSetting: activities.dailyContentSetting })
  })

  routes.patch('/operation/daily-content-settings', async context => {
    const member = memberAsking(world, context)
    const { dailyContentSetting: change } = await readBody(context, {
      dailyContentSetting: record({
        contents: optional(contentsList),
        wakeupTime: optional(minuteOfDay),
        sleepTime: optional(minuteOfDay),
      }),
    })
    // Without `contents` the member's home goes on offering the routine.
    const setting = member.activities.dailyContentSetting ?? {}
    const { wakeupTime, sleepTime } = { ...setting, ...change }
    const hasTimes = wakeupTime !== undefined && sleepTime !== undefined
    // Going to bed when the next day begins leaves a whole day in between.
    if (hasTimes && ((sleepTime - wakeupTime + dayLength) % dayLength || dayLength) < shortestDay) {
      refuse('기상 시간으로부터 최소 4시간 이상으로 설정해 주세요')
    }
    const hadTimes = setting.wakeupTime !== undefined && setting.sleepTime !== undefined
    const updatedDailyContentSetting = { ...setting, ...change }
    member.activities.dailyContentSetting = updatedDailyContentSetting
    if (!hasTimes || hadTimes) return context.json({ updatedDailyContentSetting })
    const newCreditHistory = book(world, member, {
      type: 'RECORD_SLEEP_TIME',
      reason: '목표 기상/취침 시간 설정',
      amount: earnings.sleepTimes,
    })
    return context.json({ updatedDailyContentSetting, newCreditHistory })
  })

  routes.post('/operation/daily-sleeps', async context => {
    const member = memberAsking(world, context)
    const { type, calledAt } = await readBody(context, {
      type: oneOf(['WAKEUP', 'SLEEP']),
      calledAt: isoTime,
    })
    const { dailyContentSetting, dailySleeps } = member.activities
    const isWakeup = type === 'WAKEUP'
    const target = isWakeup ? dailyContentSetting?.wakeupTime : dailyContentSetting?.sleepTime
    if (target === undefined) return refuse('목표 기상/취침 시간을 먼저 설정해 주세요')
    // Many phones are some minutes ahead.
    const moment = new Date(Math.min(Date.parse(calledAt), world.now().getTime()))
    if (world.now().getTime() - moment.getTime() > dayLength * 60_000) refuse('기기의 시계를 확인해 주세요')
    const dateString = serviceDayOf(moment)
    const kind = isWakeup ? 'wakeupAt' : 'sleepAt'
    const earlier = dailySleeps.find(sleep => sleep.dateString === dateString && sleep[kind])
    if (earlier) {
      const recordResultMessage = `오늘의 ${isWakeup ? '기상' : '취침'} 시간은 이미 기록했어요`
      return context.json({ newDailySleep: earlier, recordResultMessage })
    }
    const distance = Math.abs(moment.getHours() * 60 + moment.getMinutes() - target)
    const isInTime = Math.min(distance, dayLength - distance) <= 5
    const amount = isInTime ? earnings.sleepInTime : earnings.sleep
    const reason = isWakeup ? '기상 시간 기록' : '취침 시간 기록'
    book(world, member, { type: 'RECORD_SLEEP_TIME', reason, amount })
    const newDailySleep: DailySleep = { dateString, [kind]: moment.toISOString() }
    dailySleeps.unshift(newDailySleep)
    finishDay(world, member, dateString)
    const greeting = isWakeup ? '좋은 아침이에요!' : '오늘 하루도 수고했어요. 잘 자요!'
    return context.json({
      newDailySleep,
      recordResultMessage: `${greeting}\n${amount}크레딧을 받았어요`,
    })
  })

  routes.get('/daily-contents/fortunes', context => {
    const { birthYear } = readQuery(context, { birthYear: numeral(birthYearNumber) })
    return context.json(fortuneOf(world.today(), birthYear))
  })

  routes.post('/operation/daily-fortunes', async context => {
    const member = memberAsking(world, context)
    const { birthYear } = await readBody(context, { birthYear: birthYearNumber })
    const { dailyContentParticipations } = member.activities
    const date = world.today()
    const earlier = dailyContentParticipations.find(each => each.date === date)
    if (earlier) {
      return context.json({ newDailyContentParticipation: earlier, updatedUserProperty: member.property })
    }
    book(world, member, {
      type: 'PARTICIPATE_DAILY_CONTENT',
      reason: '오늘의 운세 확인',
      amount: earnings.dailyFortune,
    })
    const newDailyContentParticipation = { date, birthYear }
    dailyContentParticipations.unshift(newDailyContentParticipation)
    finishDay(world, member)
    return context.json({ newDailyContentParticipation, updatedUserProperty: member.property })
  })

  routes.post('/operation/daily-emotions', async context => {
    const member = memberAsking(world, context)
    const { dailyEmotionId, mainEmotion, year, month, date } = await readBody(context, {
      dailyEmotionId: optional(idText),
      mainEmotion: emotionText,
      /** The three name a day of the diary; without them it is today. */
      year: optional(wholeNumber({ min: 2000, max: 9999 })),
      month: optional(wholeNumber({ min: 1, max: 12 })),
      date: optional(wholeNumber({ min: 1, max: 31 })),
    })
    const { dailyEmotions } = member.activities
    const change = (updatedDailyEmotion: DailyEmotion) => {
      updatedDailyEmotion.mainEmotion = mainEmotion
      return context.json({ updatedDailyEmotion })
    }
    if (dailyEmotionId) {
      return change(
        dailyEmotions.find(each => each._id === dailyEmotionId) ?? refuse('감정 기록을 찾을 수 없어요'),
      )
    }
    const today = world.today()
    const day =
      year && month && date ? [year, month, date].map(part => `${part}`.padStart(2, '0')).join('-') : today
    if (day > today) refuse('기록할 수 없는 날짜예요')
    const earlier = dailyEmotions.find(each => each.dateString === day)
    if (earlier) return change(earlier)
    const updatedDailyEmotion: DailyEmotion = { _id: world.newId(), dateString: day, mainEmotion }
    dailyEmotions.unshift(updatedDailyEmotion)
    if (day !== today) return context.json({ updatedDailyEmotion })
    finishDay(world, member)
    const newCreditHistory = book(world, member, {
      type: 'RECORD_DAILY_EMOTION',
      reason: '오늘의 감정 기록',
      amount: earnings.dailyEmotion,
    })
    return context.json({ updatedDailyEmotion, newCreditHistory })
  })

  // The day as a whole

  /** The day's last part has made the record, unless a change of the routine finished the day. */
  routes.post('/operation/daily-accomplishments', context => {
    const newDailyAccomplishment =
      finishDay(world, memberAsking(world, context)) ?? refuse('아직 오늘의 루틴이 남아 있어요')
    return context.json({ newDailyAccomplishment })
  })

  /** Comes every time the completion screen opens; the gift is paid once. */
  routes.patch('/operation/daily-accomplishments', async context => {
    const member = memberAsking(world, context)
    const { dailyAccomplishmentId } = await readBody(context, { dailyAccomplishmentId: idText })
    const updatedDailyAccomplishment =
      member.activities.dailyAccomplishments.find(each => each._id === dailyAccomplishmentId) ??
      refuse('완료 기록을 찾을 수 없어요')
    const { checked, credit } = updatedDailyAccomplishment
    if (!checked && credit) {
      book(world, member, {
        type: 'DAILY_ACCOMPLISHMENT_SEVEN_DAYS_IN_ROW',
        reason: '7일 연속 루틴 완료',
        amount: credit,
      })
    }
    updatedDailyAccomplishment.checked = true
    return context.json({ updatedDailyAccomplishment })
  })

  routes.get('/operation/daily-routine-calendar', context => {
    const { creditHistories, dailyAccomplishments } = memberAsking(world, context).activities
    const { startDateString, endDateString } = readQuery(context, {
      startDateString: dayText,
      endDateString: dayText,
    })
    const isShown = (day: string) => day >= startDateString && day <= endDateString
    return context.json({
      creditHistories: creditHistories.filter(each => isShown(serviceDayOf(new Date(each.createdAt)))),
      dailyAccomplishments: dailyAccomplishments.filter(each => isShown(each.dateString)),
    })
  })

  return routes
}
