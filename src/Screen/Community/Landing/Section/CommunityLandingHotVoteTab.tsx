import { VOTE_LOGS } from '@/Model/logs/vote'
import { useOperationStore } from '@/Store/operationStore'
import { useVoteStore } from '@/Store/voteStore'
import { toLogNames } from '../../voteLogNames'
import { assembleHotFeed } from '../assembleFeed'
import { useCommunityLandingScreenStore } from '../communityLandingScreenStore'
import { useTaste } from '../useTaste'
import { HotVoteListHeader } from './HotVoteListHeader'
import { LandingVoteFeed } from './LandingVoteFeed'

const logNames = toLogNames(VOTE_LOGS.landing.hot)

/** The votes that became hot, the trending one in the header. */
export const CommunityLandingHotVoteTab = () => {
  const hotVotes = useVoteStore(state => state.hotVotes)
  const trendingVote = useVoteStore(state => state.trendingVote)
  const noMoreHotVotes = useVoteStore(state => state.noMoreHotVotes)
  const banners = useOperationStore(state => state.banners)
  const { hotVoteListRef, getOlderHotVotes } = useCommunityLandingScreenStore.getState()
  const taste = useTaste()

  return (
    <LandingVoteFeed
      listRef={hotVoteListRef.bind}
      items={assembleHotFeed({
        votes: hotVotes,
        trendingVote,
        banners: banners.filter(({ placement }) => placement === 'COMMUNITY_HOT'),
        taste,
      })}
      Header={<HotVoteListHeader />}
      logNames={logNames}
      loaded={hotVotes.length}
      noMore={noMoreHotVotes}
      getOlder={getOlderHotVotes}
    />
  )
}
