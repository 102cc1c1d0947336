/*
 * Checks how the calendar judges its days: status and credit of past days, crowns on coming ones,
 * the band between credited days, and the answer while records are missing. The tests go through
 * `judge`, which fills in whatever a case leaves out and fixes today.
 */
import { expect, test } from 'vitest'
import { addDays } from './calendarDates'
import { getDailyRoutineCalendarDayInfos } from './routineDayInfos'

/**
 * The day before a leap day, so that the coming days cross 29 February.
 */
const today = '2028-02-28'
/**
 * A time without a zone is read in the device's own zone and then stored as UTC. `as never` lets
 * these partial records pass for whole ones.
 */
const earned = (type: string, time: string, scale = 10) =>
  ({ type, scale, createdAt: new Date(time).toISOString() }) as never
const accomplished = (dateString: string, consecutiveDays: number, credit?: number, checked = true) =>
  ({ _id: dateString, dateString, consecutiveDays, credit, checked }) as const

/**
 * The records are spread last, so an explicit `creditHistories: undefined` replaces the empty
 * default; the test of missing records relies on it.
 */
const judge = ({
  from = today,
  days = 1,
  left = 3,
  ...records
}: {
  from?: string
  days?: number
  left?: number
  creditHistories?: never[]
  dailyAccomplishments?: ReturnType<typeof accomplished>[]
}) =>
  getDailyRoutineCalendarDayInfos({
    dateStrings: Array.from({ length: days }, (_, place) => addDays(from, place)),
    todayDateString: today,
    dayLeftToNext7Day: left,
    creditHistories: [],
    dailyAccomplishments: [],
    ...records,
  }).dayInfos

// The service day turns at seven in the morning: 06:59:59 on the 21st still counts for the 20th
// and brings 5, while the 50 of a second later belongs to the 21st. A whole routine gives 30, and
// a collected gift of 500 makes it 530.
test.each([
  ['nothing', {}, 'PAST_NOT_ACCOMPLISHED', 0],
  [
    'a part of the routine',
    { creditHistories: [earned('PARTICIPATE_DAILY_CONTENT', '2028-02-20T12:00:00')] },
    'PAST_ACCOMPLISHED',
    10,
  ],
  [
    'the last minute of its service day and the first of the next',
    {
      creditHistories: [
        earned('RECORD_SLEEP_TIME', '2028-02-21T06:59:59', 5),
        earned('RECORD_SLEEP_TIME', '2028-02-21T07:00:00', 50),
      ],
    },
    'PAST_ACCOMPLISHED',
    5,
  ],
  [
    'credit for something else',
    { creditHistories: [earned('ETC', '2028-02-20T12:00:00')] },
    'PAST_NOT_ACCOMPLISHED',
    0,
  ],
  ['a whole routine', { dailyAccomplishments: [accomplished('2028-02-20', 6)] }, 'PAST_ACCOMPLISHED', 30],
  [
    'a seventh day',
    { dailyAccomplishments: [accomplished('2028-02-20', 14, 500)] },
    'PAST_ACCOMPLISHED_7DAYS',
    530,
  ],
  [
    'a seventh day whose gift still waits',
    { dailyAccomplishments: [accomplished('2028-02-20', 14, 500, false)] },
    'PAST_ACCOMPLISHED_7DAYS',
    30,
  ],
  [
    'a seventh day without a gift',
    { dailyAccomplishments: [accomplished('2028-02-20', 7)] },
    'PAST_ACCOMPLISHED_7DAYS',
    30,
  ],
])('a past day with %s', (_, records, status, receivedCredit) => {
  expect(judge({ from: '2028-02-20', ...records })).toMatchObject([{ status, receivedCredit }])
})

// Today is taken off the front, so place 0 is tomorrow, hence the `place + 1`. With 0 days left
// today keeps its own status, and the crowns fall on days 7 and 14.
test.each([
  ['three days away', 3, [3, 10]],
  ['today', 0, [7, 14]],
])('the crowns of the coming days, when the next seventh day is %s', (_, left, crowned) => {
  const [first, ...coming] = judge({ days: 15, left })
  expect(first.status).toBe('TODAY_NOT_ACCOMPLISHED')
  expect(coming.flatMap(({ status }, place) => (status === 'FUTURE_7DAY' ? [place + 1] : []))).toEqual(
    crowned,
  )
})

test('credited days form a band, which runs on past the ends of the list', () => {
  const days = ['2028-02-20', '2028-02-22', '2028-02-23', '2028-02-24', '2028-02-26']
  const infos = judge({
    from: '2028-02-20',
    days: 7,
    dailyAccomplishments: days.map(day => accomplished(day, 1)),
  })
  const drawn = infos.map(({ connectPrevDate, connectNextDate, receivedCredit }) =>
    [connectPrevDate ? '-' : ' ', receivedCredit ? 'o' : '.', connectNextDate ? '-' : ' '].join(''),
  )
  // The 20th and the 26th stand alone but touch the ends of the list, so each runs on outwards.
  // The 22nd to the 24th join up, and the empty days between connect to nothing.
  expect(drawn).toEqual(['-o ', ' . ', ' o-', '-o-', '-o ', ' . ', ' o-'])
})

// Today's record of a seventh day is given but ignored, since the other list is missing.
test('nothing is told of days whose records are not there yet', () => {
  const infos = judge({ days: 2, creditHistories: undefined, dailyAccomplishments: [accomplished(today, 7)] })
  expect(infos).toMatchObject([
    { status: 'PAST_NOT_ACCOMPLISHED', receivedCredit: 0, connectPrevDate: false },
    { status: 'PAST_NOT_ACCOMPLISHED', receivedCredit: 0, connectNextDate: false },
  ])
})
