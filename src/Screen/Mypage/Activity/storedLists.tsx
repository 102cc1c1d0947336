/*
 * Connects the lists of projects and votes to an activity store and to the global stores that hold
 * the records. Each component listens to the flags, turns them into the state its list expects,
 * and asks for a page when it mounts. The records come from the caller, who has to pass those of
 * the same activity as the store.
 */
import { useEffect } from 'react'
import type { Research } from '@/Model/research'
import type { Vote } from '@/Model/vote'
import { useResearchStore } from '@/Store/Research/researchStore'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { ActivityResearchList } from './ActivityResearchList'
import { ActivityVoteList } from './ActivityVoteList'
import type { createActivityStore } from './createActivityStore'

interface Props {
  useActivityStore: ReturnType<typeof createActivityStore>
  emptyText: string
  logName: string
}

/** What a store says of a list whose next page is on its way, or didn't come. */
const stateOf = (shown: unknown[], loading: boolean, failed: boolean, noMore: boolean) => ({
  loading: loading && shown.length === 0,
  gettingOlder: loading && shown.length > 0,
  failed,
  noMore,
})

/** Projects that a store loads page by page; each opening asks for the next one. */
export const StoredResearchList = ({
  useActivityStore,
  researches,
  ...texts
}: Props & { researches: Research[] }) => {
  const loading = useActivityStore(state => state.researchLoading)
  const failed = useActivityStore(state => state.researchFailed)
  // Read without subscribing, since these functions are set when the store is made and aren't
  // replaced.
  const { getMoreResearches, hasAllResearches } = useActivityStore.getState()
  // Passed as a selector although it ignores its argument: this way it is worked out again when
  // the research store changes, as it does when a page is appended.
  const noMore = useResearchStore(hasAllResearches)
  // The function stays the same, so this runs once per mounting. With 20 projects kept from an
  // earlier visit it asks for those after them; if a page is on its way or none are left, getMore
  // returns at once.
  useEffect(() => {
    getMoreResearches()
  }, [getMoreResearches])
  return (
    <ActivityResearchList
      researches={researches}
      state={stateOf(researches, loading, failed, noMore)}
      getMore={getMoreResearches}
      {...texts}
    />
  )
}

/** The same for votes. */
export const StoredVoteList = ({ useActivityStore, votes, ...texts }: Props & { votes: Vote[] }) => {
  const loading = useActivityStore(state => state.voteLoading)
  const failed = useActivityStore(state => state.voteFailed)
  const filter = useActivityStore(state => state.voteFilter)
  const { getMoreVotes, hasAllVotes, setVoteFilter } = useActivityStore.getState()
  const noMore = useVoteStore(hasAllVotes)
  useEffect(() => {
    getMoreVotes()
  }, [getMoreVotes])
  // A request with no votes on show counts as loading; with 20 on show it counts as gettingOlder
  // instead. The two are never true together.
  return (
    <ActivityVoteList
      votes={votes}
      state={stateOf(votes, loading, failed, noMore)}
      filter={filter}
      onFilter={setVoteFilter}
      getMore={getMoreVotes}
      {...texts}
    />
  )
}
