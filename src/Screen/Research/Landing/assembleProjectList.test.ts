/*
 * Checks the order of the project rows and the places of the advertisements among them. Rows are
 * turned into one line of text, so an expected value reads like the screen from top to bottom. The
 * shared `list` holds a project for each rule, and a test overrides only what it is about.
 */
import { expect, test } from 'vitest'
import { BlankResearch, type Research } from '@/Model/research'
import type { ListedPincruxAdvertisement } from '@/Segment/Research/PincruxAdvertisementFeedItem'
import {
  assembleProjectList,
  isAdvertisement,
  mixInAdvertisements,
  type ProjectRow,
} from './assembleProjectList'

/**
 * `part` is spread last, so it wins over the blank values; paid-1 and paid-2 keep the upload
 * method of BlankResearch.
 */
const project = (_id: string, part: Partial<Research> = {}): Research => ({ ...BlankResearch, _id, ...part })
const ad = (index: number): ListedPincruxAdvertisement => ({
  _id: `ad-${index}`,
  appkey: `${index}`,
  app_nm: '',
  ad_category: 'PINCRUX',
  credit: 0,
  action_plan: '',
  index,
})
/**
 * The filter row becomes '=', and an advertisement shows its index, which proves their order too.
 */
const nameOf = (row: ProjectRow) => {
  if (row === 'STICKY_HEADER') return '='
  return isAdvertisement(row) ? `AD${row.index}` : row._id
}
const read = (rows: ProjectRow[]) => rows.map(nameOf).join(' ')

const researches = [
  project('zero', { uploadMethod: 'ZERO_REWARD' }),
  project('zero-done', { uploadMethod: 'ZERO_REWARD' }),
  project('unknown', { uploadMethod: undefined }),
  project('partner', { uploadMethod: 'PARTNER_EXCLUSIVE' }),
  project('full', { uploadMethod: 'PAYMENT' }),
  project('blocked', { authorId: 'troll' }),
  project('manual', { uploadMethod: 'MANUAL_REWARD' }),
  project('paid-1'),
  project('paid-2'),
]
const list = {
  researches,
  finishedResearches: [project('old'), project('old-blocked', { authorId: 'troll' })],
  priorities: { PAYMENT: 5, MANUAL_REWARD: 4, PARTNER_EXCLUSIVE: 2 },
  blockedUserIds: ['troll'],
  // Only 'full' is refused. It has the highest priority, 5, and still lands behind 'unknown' with
  // 0, since being open outranks being well paid.
  canParticipate: ({ _id }: Research) => _id !== 'full',
  // 'zero-done' stays in the full list and drops out only when the switch is on.
  didParticipate: ({ _id }: Research) => _id === 'zero-done',
  showParticipatable: false,
}

// Among the open ones the priorities run 5, 4, 2 and 0 for the missing method. Equal ones keep
// their given order, so paid-1 stays before paid-2. The blocked author's projects are gone from
// both lists.
test('what one can join comes first, the best paid above; then the rest, the unpaid, the finished', () => {
  expect(read(assembleProjectList(list))).toBe(
    '= paid-1 paid-2 manual partner unknown full zero zero-done old',
  )
})

test('the switch leaves only what is still open to the member, below the welcome project of the day', () => {
  expect(
    read(assembleProjectList({ ...list, showParticipatable: true, welcomeResearch: project('welcome') })),
  ).toBe('= welcome paid-1 paid-2 manual partner unknown zero')
})

// In the first case 12 projects and the filter row make 13 rows. Advertisements go in at index 5
// and 10, which makes 15; the next place, 15, is no longer inside the list, so it stops there. In
// the second case the list has 5 rows, so index 5 would be its end and nothing is added.
test.each([
  ['every fifth place', 12, 9, false, 5, '= 1 2 3 4 AD1 5 6 7 8 AD2 9 10 11 12'],
  ['none at the end', 4, 9, false, 5, '= 1 2 3 4'],
  ['no more than there are', 12, 1, false, 5, '= 1 2 3 4 AD1 5 6 7 8 9 10 11 12'],
  ['one at once, when the platform wants that', 5, 9, true, 5, '= AD1 1 2 3 AD2 4 5'],
  ['never one alone', 0, 9, true, 5, '='],
  ['a gap of nothing', 2, 9, false, 0, '= 1 2'],
])('advertisements: %s', (_, projects, ads, atFirst, gap, rows) => {
  // Counts from 1: numbers(3) gives 1, 2, 3.
  const numbers = (count: number) => Array.from({ length: count }, (_, place) => place + 1)
  const mixed = mixInAdvertisements(
    ['STICKY_HEADER', ...numbers(projects).map(number => project(`${number}`))],
    numbers(ads).map(ad),
    { SHOW_OFFERWALL_AT_FIRST: atFirst, OFFERWALL_EXPOSURE_GAP: gap },
  )
  expect(read(mixed)).toBe(rows)
})
