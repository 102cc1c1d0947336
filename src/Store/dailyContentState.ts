import { getMinuteOfDay, getUnifiedDateString, isOfToday, toServiceDayMinute } from '@/Helper/serviceDay'
import { type DailyContentType, dailyContentTypes } from '@/Model/operation'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { useAppStore } from './appStore'
import { useOperationStore } from './operationStore'
import { useReading } from './useReading'

const CREDIT_FOR_SLEEP_RECORD = 5
const CREDIT_FOR_CONTENT = 10
/** Getting up and going to bed are open from so many minutes before their time on. */
const MINUTES_AHEAD = 60

const readRecordsOfToday = () => {
  const today = getUnifiedDateString()
  const { dailySleeps, dailyContentParticipations, dailyEmotions } = useOperationStore.getState()
  const { voteParticipations } = useVoteStore.getState()
  const sleeps = dailySleeps.filter(({ dateString }) => dateString === today)
  return {
    participateTodayWakeup: sleeps.some(({ wakeupAt }) => wakeupAt),
    participateTodaySleep: sleeps.some(({ sleepAt }) => sleepAt),
    participateTodayFortune: dailyContentParticipations.some(({ date }) => date === today),
    participateTodayVote: voteParticipations.some(({ createdAt }) => isOfToday(createdAt)),
    participateTodayEmotion: dailyEmotions.some(({ dateString }) => dateString === today),
  }
}

type RecordsOfToday = ReturnType<typeof readRecordsOfToday>

const listDone = (records: RecordsOfToday): Record<DailyContentType, boolean> => ({
  SLEEP: records.participateTodayWakeup && records.participateTodaySleep,
  FORTUNE: records.participateTodayFortune,
  VOTE: records.participateTodayVote,
  EMOTION: records.participateTodayEmotion,
})

/** Which parts of a routine the member has done in this service day, chosen or not. */
export const getContentsDoneToday = (): Record<DailyContentType, boolean> => listDone(readRecordsOfToday())

/** Which of the two can be recorded at this `minute` of the day. Without set times both are open. */
export const findOpenSleepRecords = (minute: number) => {
  const { participateTodayWakeup, participateTodaySleep } = readRecordsOfToday()
  const { wakeupTime, sleepTime } = useOperationStore.getState().dailyContentSetting ?? {}
  const isDue = (time?: number) =>
    time === undefined || toServiceDayMinute(time) - toServiceDayMinute(minute) <= MINUTES_AHEAD
  return {
    canGetUp: !participateTodayWakeup && isDue(wakeupTime),
    canGoToBed: !participateTodaySleep && isDue(sleepTime),
  }
}

/** Of what is open, what comes next: getting up first, and going to bed last. */
export const pickNextContent = ([first, second]: DailyContentType[], canGetUp: boolean) =>
  (first === 'SLEEP' && !canGetUp ? (second ?? first) : first) as DailyContentType | undefined

/** Where somebody stands who keeps `contents` as a routine: what is open, and what it still earns. */
const judge = (records: RecordsOfToday, contents: DailyContentType[]) => {
  const { participateTodayWakeup: wokeUp, participateTodaySleep: wentToBed } = records
  const isDone = listDone(records)
  const remainedContents = dailyContentTypes.filter(type => contents.includes(type) && !isDone[type])
  const creditOf = (type: DailyContentType) =>
    type === 'SLEEP' ? (Number(!wokeUp) + Number(!wentToBed)) * CREDIT_FOR_SLEEP_RECORD : CREDIT_FOR_CONTENT

  return {
    remainCredit: remainedContents.reduce((total, type) => total + creditOf(type), 0),
    remainedContents,
  }
}

/** What everybody can still earn with today's fortune, vote and feeling, and the first of them. Two are promised at most. */
export const getDailyInvitation = () => {
  const isDone = getContentsDoneToday()
  const open = dailyContentTypes.filter(type => type !== 'SLEEP' && !isDone[type])
  return { credit: Math.min(open.length, 2) * CREDIT_FOR_CONTENT, page: open[0] }
}

/** Opens the invitation, unless by then nothing is left to invite to or the member is busy with something else. */
export const inviteToDailyContent = ({
  delay,
  isStillOnTop = () => true,
}: {
  delay?: number
  isStillOnTop?: () => boolean
}) => {
  const isWanted = () =>
    isStillOnTop() && !useAppStore.getState().appModalVisible && getDailyInvitation().credit > 0
  useAppStore.getState().showAppModal('INDUCE_DAILY_CONTENT', undefined, { delay, isWanted })
}

const readContents = () => useOperationStore.getState().dailyContentSetting?.contents ?? []

/** Every part that the member chose is done today, whether or not the server knows of the finished day. */
export const isRoutineDone = () => {
  const contents = readContents()
  const isDone = getContentsDoneToday()
  return contents.length > 0 && contents.every(content => isDone[content])
}

/** The member's stand in today's routine, and what comes next. Components take the hook. */
export const getDailyContentState = () => {
  const records = readRecordsOfToday()
  const day = judge(records, readContents())
  const { canGetUp } = findOpenSleepRecords(getMinuteOfDay())
  return { ...records, ...day, nextContent: pickNextContent(day.remainedContents, canGetUp) }
}

export const useDailyContentState = () => {
  const records = useReading(readRecordsOfToday)
  const contents = useReading(readContents)
  return { ...records, ...judge(records, contents) }
}
