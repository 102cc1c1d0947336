import { VOTE_LOGS } from '@/Model/logs/vote'
import { useOperationStore } from '@/Store/operationStore'
import { useVoteStore } from '@/Store/voteStore'
import { toLogNames } from '../../voteLogNames'
import { assembleRecentFeed } from '../assembleFeed'
import { useCommunityLandingScreenStore } from '../communityLandingScreenStore'
import { useTaste } from '../useTaste'
import { CommunityLandingCategoryRow } from './CommunityLandingCategoryRow'
import { LandingVoteFeed } from './LandingVoteFeed'

const logNames = toLogNames(VOTE_LOGS.landing)

/** The newest votes, with the operator's on top. */
export const CommunityLandingRecentVoteTab = () => {
  const votes = useVoteStore(state => state.votes)
  const fixedVotes = useVoteStore(state => state.fixedVotes)
  const noMoreOlderVotes = useVoteStore(state => state.noMoreOlderVotes)
  const banners = useOperationStore(state => state.banners)
  const { recentVoteListRef, getOlderVotes } = useCommunityLandingScreenStore.getState()
  const taste = useTaste()

  return (
    <LandingVoteFeed
      listRef={recentVoteListRef.bind}
      items={assembleRecentFeed({
        votes,
        fixedVotes,
        banners: banners.filter(({ placement }) => placement === 'COMMUNITY_AD'),
        taste,
      })}
      Header={<CommunityLandingCategoryRow placement="RECENT" />}
      logNames={logNames}
      loaded={votes.length}
      noMore={noMoreOlderVotes}
      getOlder={getOlderVotes}
    />
  )
}
