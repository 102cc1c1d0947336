import type { Research } from '@/Model/research'
import type { ListedPincruxAdvertisement } from '@/Segment/Research/PincruxAdvertisementFeedItem'

/** The text stands for the filter row. */
export type ProjectRow = 'STICKY_HEADER' | Research | ListedPincruxAdvertisement

export const isAdvertisement = (row: ProjectRow): row is ListedPincruxAdvertisement =>
  typeof row === 'object' && 'appkey' in row

interface ProjectList {
  researches: Research[]
  /** Paged in below the others. */
  finishedResearches: Research[]
  /** Today's, above all others. */
  welcomeResearch?: Research
  /** By the way in which a project is paid; a method that is missing counts as 0. */
  priorities: Partial<Record<string, number>>
  blockedUserIds: string[]
  canParticipate: (research: Research) => boolean
  didParticipate: (research: Research) => boolean
  /** Leaves only what one can take part in. */
  showParticipatable: boolean
}

const split = <Item>(items: Item[], belongs: (item: Item) => boolean) => {
  const [inside, outside]: [Item[], Item[]] = [[], []]
  for (const item of items) (belongs(item) ? inside : outside).push(item)
  return [inside, outside]
}

const sortProjects = ({
  researches,
  finishedResearches,
  priorities,
  blockedUserIds,
  canParticipate,
  didParticipate,
  showParticipatable,
}: ProjectList) => {
  const isWanted = ({ authorId }: Research) => !blockedUserIds.includes(authorId)
  const priorityOf = ({ uploadMethod }: Research) => priorities[uploadMethod ?? ''] ?? 0

  const [zeroReward, others] = split(
    researches.filter(isWanted),
    ({ uploadMethod }) => uploadMethod === 'ZERO_REWARD',
  )
  const sorted = others.sort((a, b) => priorityOf(b) - priorityOf(a))
  const [open, shut] = split(sorted, canParticipate)
  return showParticipatable
    ? [...open, ...zeroReward.filter(research => !didParticipate(research))]
    : [...open, ...shut, ...zeroReward, ...finishedResearches.filter(isWanted)]
}

export const assembleProjectList = (list: ProjectList): ProjectRow[] => [
  'STICKY_HEADER',
  ...(list.welcomeResearch ? [list.welcomeResearch] : []),
  ...sortProjects(list),
]

interface OfferwallOptions {
  SHOW_OFFERWALL_AT_FIRST: boolean
  OFFERWALL_EXPOSURE_GAP: number
}

/** Mixes one advertisement in at every `gap`th place, as long as there are any; none ever ends the list. */
export const mixInAdvertisements = (
  rows: ProjectRow[],
  advertisements: ListedPincruxAdvertisement[],
  { SHOW_OFFERWALL_AT_FIRST: startsWithOne, OFFERWALL_EXPOSURE_GAP: gap }: OfferwallOptions,
) => {
  const mixed = [...rows]
  const left = [...advertisements]
  const placeNext = (place: number) => mixed.splice(place, 0, ...left.splice(0, 1))

  if (startsWithOne && mixed.length > 1) placeNext(1)
  for (let place = gap; gap > 0 && place < mixed.length && left.length > 0; place += gap) placeNext(place)
  return mixed
}
