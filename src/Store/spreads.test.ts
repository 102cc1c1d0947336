/*
 * Checks that a changed vote or project reaches exactly the lists that should show it. fill puts
 * the same records into every list, a spread changes one of them, and compare names the lists that
 * hold the new object and those that no longer have its id. The last two tests look at cost
 * instead: lists without the record must stay the same arrays, and a long list may be walked only
 * once. The stores outlive a single test, so restartApp runs before each.
 */
import { beforeEach, expect, test } from 'vitest'
import { BlankResearch, type Research } from '@/Model/research'
import { BlankVote, type Vote } from '@/Model/vote'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { useResearchStore } from '@/Store/Research/researchStore'
import { useCommunityCategoryScreenStore } from '@/Store/Vote/communityCategoryScreenStore'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { restartApp } from './testPlatform'

beforeEach(restartApp)

/**
 * These are the getters themselves, not a state: votes() must be called again after a spread to
 * see its result.
 */
const votes = useVoteStore.getState
const researches = useResearchStore.getState

const voteLists = [
  'homeVotes',
  'votes',
  'hotVotes',
  'fixedVotes',
  'scrappedVotes',
  'participatedVotes',
  'uploadedVotes',
] as const
/**
 * The order counts: slice(0, 6) below takes everything up to uploadedResearches and leaves out the
 * fixed and welcome lists.
 */
const researchLists = [
  'homeResearches',
  'researches',
  'finishedResearches',
  'scrappedResearches',
  'participatedResearches',
  'uploadedResearches',
  'fixedResearches',
  'welcomeResearches',
] as const

const fill = (length: number) => {
  // fill(3) makes the ids '0', '1' and '2', so '1' has a neighbour on both sides. The length must
  // be at least 2, because the record at index 1 is also used on its own.
  const ids = Array.from({ length }, (_, index) => `${index}`)
  const allVotes: Vote[] = ids.map(_id => ({ ...BlankVote, _id }))
  const allResearches: Research[] = ids.map(_id => ({ ...BlankResearch, _id }))
  // Each list gets an array of its own but shares the records, so a spread that swaps one array
  // cannot pass for a change in the others.
  useVoteStore.setState({
    ...Object.fromEntries(voteLists.map(list => [list, [...allVotes]])),
    trendingVote: allVotes[1],
  })
  useCommunityCategoryScreenStore.setState({ selectedCategoryVotes: [...allVotes] })
  useResearchStore.setState(Object.fromEntries(researchLists.map(list => [list, [...allResearches]])))
  // No opening is set, so replaceResearchDetail goes by the id of this project.
  useResearchDetailScreenStore.setState({ researchDetail: allResearches[1] })
}

/**
 * Single records are wrapped in a list so that compare can treat them like the rest. The wrapper
 * is new at each reading.
 */
const readVoteLists = () => ({
  ...Object.fromEntries(voteLists.map(list => [list, votes()[list]])),
  trendingVote: [votes().trendingVote],
  selectedCategoryVotes: useCommunityCategoryScreenStore.getState().selectedCategoryVotes,
})
const readResearchLists = () => ({
  ...Object.fromEntries(researchLists.map(list => [list, researches()[list]])),
  researchDetail: [useResearchDetailScreenStore.getState().researchDetail],
})

type Lists = Record<string, ({ _id: string } | undefined)[]>

/** In which lists the changed record stands now, and which have lost it. */
const compare = (lists: Lists, changed: { _id: string }) => {
  // changed goes by identity, without by id. A list that still holds the old copy of '1' therefore
  // appears in neither, which is how a missed update shows.
  const names = Object.keys(lists)
  return {
    changed: names.filter(name => lists[name].includes(changed)),
    without: names.filter(name => !lists[name].some(item => item?._id === changed._id)),
  }
}

const changedVote = { ...BlankVote, _id: '1', title: '바뀐 투표' }
const newVoteParticipation = { _id: 'new', voteId: '1', selectedOptionIndexes: [0], createdAt: '' }
const cards = ['homeVotes', 'votes', 'hotVotes', 'fixedVotes']

// Each row has a name, the spread and the lists it should touch. A list left out is tested as
// well: after 'edited', hotVotes must still hold the old copy.
test.each<[string, () => void, { changed?: string[]; without?: string[] }]>([
  [
    'changed',
    () => votes().spreadUpdatedVote(changedVote),
    { changed: [...voteLists, 'trendingVote', 'selectedCategoryVotes'] },
  ],
  [
    'answered',
    () => votes().spreadVoteParticipated({ vote: changedVote, newVoteParticipation }),
    { changed: [...cards, 'scrappedVotes', 'participatedVotes', 'trendingVote', 'selectedCategoryVotes'] },
  ],
  [
    'edited',
    () => votes().spreadVoteEdited(changedVote),
    { changed: ['homeVotes', 'votes', 'uploadedVotes'] },
  ],
  [
    'closed',
    () => votes().spreadVoteClosed(changedVote),
    { changed: ['homeVotes', 'votes', 'uploadedVotes'] },
  ],
  [
    'deleted',
    () => votes().spreadVoteDeleted('1'),
    { without: [...voteLists, 'trendingVote', 'selectedCategoryVotes'] },
  ],
])('a vote that was %s is the same in every list that shows it', (_, spread, expected) => {
  fill(3)
  spread()
  // The empty defaults make a row without a without key claim that no list lost the vote. Arrays
  // are compared in order, so a row must name its lists in the order in which they are read.
  expect(compare(readVoteLists(), changedVote)).toEqual({ changed: [], without: [], ...expected })
})

const changedResearch = { ...BlankResearch, _id: '1', title: '바뀐 프로젝트' }
const newResearchScrap = { researchId: '1' }
const newResearchParticipation = { _id: 'new', researchId: '1', userId: '', consumedTime: 1, createdAt: '' }
const feeds = ['homeResearches', 'researches', 'finishedResearches']

// The two deletions differ: one by the author leaves the scrapped and participated lists alone,
// while a project found deleted goes from the first six lists. Neither is expected to empty
// researchDetail.
test.each<[string, () => unknown, { changed?: string[]; without?: string[] }]>([
  [
    'changed',
    () => researches().spreadResearchUpdated(changedResearch),
    { changed: [...researchLists.slice(0, 6), 'researchDetail'] },
  ],
  [
    'scrapped',
    () => researches().spreadResearchScrapped({ research: changedResearch, newResearchScrap }),
    { changed: [...feeds, 'scrappedResearches', 'participatedResearches', 'researchDetail'] },
  ],
  [
    'unscrapped',
    () => researches().spreadResearchUnscrapped(changedResearch),
    { changed: [...feeds, 'participatedResearches', 'researchDetail'], without: ['scrappedResearches'] },
  ],
  [
    'joined',
    () => researches().spreadResearchParticipated({ research: changedResearch, newResearchParticipation }),
    { changed: [...feeds, 'scrappedResearches', 'participatedResearches', 'researchDetail'] },
  ],
  [
    'closed',
    () => researches().spreadResearchClosed(changedResearch),
    { changed: [...feeds, 'uploadedResearches', 'researchDetail'] },
  ],
  [
    'deleted by its author',
    () => researches().spreadResearchDeleted('1'),
    { without: [...feeds, 'uploadedResearches'] },
  ],
  [
    'found deleted',
    () => researches().spreadDeletedResearch('1'),
    { without: [...researchLists.slice(0, 6)] },
  ],
])('a project that was %s is the same in every list that shows it', async (_, spread, expected) => {
  fill(3)
  // Some spreads return a promise and some do not; await takes both.
  await spread()
  expect(compare(readResearchLists(), changedResearch)).toEqual({ changed: [], without: [], ...expected })
})

test('a project that was joined twice stands on my page once, where it stood', async () => {
  // fill has already put '1' among the participated ones, so this is the second time it is joined.
  // Three entries must remain, not four, with the changed one still in the middle.
  fill(3)
  await researches().spreadResearchParticipated({ research: changedResearch, newResearchParticipation })
  expect(researches().participatedResearches.map(({ title }) => title)).toEqual(['', '바뀐 프로젝트', ''])
})

test('lists that hold no copy of the change stay the same ones, so that nothing is drawn again', () => {
  fill(3)
  // Keeps the arrays themselves, not copies, so that toBe can tell below whether a list was
  // rebuilt.
  const before = { ...readVoteLists(), ...readResearchLists() }
  const unknownVote = { ...changedVote, _id: 'unknown' }
  votes().spreadUpdatedVote(unknownVote)
  votes().spreadVoteDeleted(unknownVote._id)
  researches().spreadResearchUpdated({ ...changedResearch, _id: 'unknown' })
  researches().spreadDeletedResearch('unknown')
  const after: Lists = { ...readVoteLists(), ...readResearchLists() }
  for (const [name, list] of Object.entries(before)) {
    // Lists from the stores have three entries here and must be the same array. Single records sit
    // in a fresh wrapper each time, so for them only the content can be compared.
    if (list.length > 1) expect(after[name], name).toBe(list)
    else expect(after[name]).toEqual(list)
  }
})

test('a change looks at each vote and each project of a long list once', () => {
  fill(5_000)
  let looks = 0
  // Swaps the plain _id for a getter that counts its readings. Wrapping the items does not count,
  // because they are still plain then.
  const watch = <Item extends { _id: string }>({ _id, ...item }: Item) => ({
    ...item,
    get _id() {
      looks += 1
      return _id
    },
  })
  useVoteStore.setState({ votes: votes().votes.map(watch) })
  useResearchStore.setState({ researches: researches().researches.map(watch) })

  // The last id of the 5,000, so a search that stops at its match gains nothing.
  votes().spreadUpdatedVote({ ...changedVote, _id: '4999' })
  researches().spreadResearchUpdated({ ...changedResearch, _id: '4999' })
  // One walk through both lists is 10,000 looks, and the limit of 10,002 leaves one to spare for
  // each. A second walk through either would make 15,000 and fail.
  expect(looks).toBeLessThanOrEqual(2 * 5_001)
})
