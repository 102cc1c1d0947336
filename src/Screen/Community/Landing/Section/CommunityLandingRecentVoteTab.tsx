import { useShallow } from 'zustand/react/shallow'
import { VOTE_LOGS } from '@/Model/logs/vote'
import { useOperationStore } from '@/Store/operationStore'
import { recentFeed, useVoteStore } from '@/Store/Vote/voteStore'
import { toLogNames } from '../../voteLogNames'
import { assembleRecentFeed } from '../assembleFeed'
import { useCommunityLandingScreenStore } from '../communityLandingScreenStore'
import { useTaste } from '../useTaste'
import { CommunityLandingCategoryRow } from './CommunityLandingCategoryRow'
import { LandingVoteFeed } from './LandingVoteFeed'

const logNames = toLogNames(VOTE_LOGS.landing)

/** The newest votes, with the operator's on top. */
export const CommunityLandingRecentVoteTab = () => {
  const pages = useVoteStore(useShallow(recentFeed.read))
  const fixedVotes = useVoteStore(state => state.fixedVotes)
  const banners = useOperationStore(state => state.banners)
  const { recentVoteListRef, recentVoteListMotion } = useCommunityLandingScreenStore.getState()
  const taste = useTaste()

  return (
    <LandingVoteFeed
      listRef={recentVoteListRef.bind}
      motion={recentVoteListMotion}
      pages={pages}
      rows={assembleRecentFeed({
        votes: pages.items,
        fixedVotes,
        banners: banners.filter(({ placement }) => placement === 'COMMUNITY_AD'),
        taste,
      })}
      onOlder={() => useVoteStore.getState().getOlderVotes({})}
      Header={<CommunityLandingCategoryRow placement="RECENT" />}
      logNames={logNames}
    />
  )
}
