import { useShallow } from 'zustand/react/shallow'
import { VOTE_LOGS } from '@/Model/logs/vote'
import { useOperationStore } from '@/Store/operationStore'
import { hotFeed, useVoteStore } from '@/Store/Vote/voteStore'
import { toLogNames } from '../../voteLogNames'
import { assembleHotFeed } from '../assembleFeed'
import { useCommunityLandingScreenStore } from '../communityLandingScreenStore'
import { useTaste } from '../useTaste'
import { HotVoteListHeader } from './HotVoteListHeader'
import { LandingVoteFeed } from './LandingVoteFeed'

const logNames = toLogNames(VOTE_LOGS.landing.hot)

/** The votes that became hot, the trending one in the header. */
export const CommunityLandingHotVoteTab = () => {
  const pages = useVoteStore(useShallow(hotFeed.read))
  const trendingVote = useVoteStore(state => state.trendingVote)
  const banners = useOperationStore(state => state.banners)
  const { hotVoteListRef, hotVoteListMotion } = useCommunityLandingScreenStore.getState()
  const taste = useTaste()

  return (
    <LandingVoteFeed
      listRef={hotVoteListRef.bind}
      motion={hotVoteListMotion}
      pages={pages}
      rows={assembleHotFeed({
        votes: pages.items,
        trendingVote,
        banners: banners.filter(({ placement }) => placement === 'COMMUNITY_HOT'),
        taste,
      })}
      onOlder={useVoteStore.getState().getOlderHotVotes}
      Header={<HotVoteListHeader />}
      logNames={logNames}
    />
  )
}
