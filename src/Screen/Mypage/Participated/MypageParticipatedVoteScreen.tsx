/*
 * Lists the votes the member has taken part in, the counterpart of the participated projects
 * screen: same activity store, but rows from participatedVotes in the vote store.
 */
import { MYPAGE_LOGS } from '@/Model/logs/mypage'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { StoredVoteList } from '../Activity/storedLists'
import { MypageScreen } from '../MypageScreen'
import { useMypageParticipatedScreenStore } from './mypageParticipatedScreenStore'

export const MypageParticipatedVoteScreen = () => (
  <MypageScreen title="투표한 글">
    <StoredVoteList
      useActivityStore={useMypageParticipatedScreenStore}
      votes={useVoteStore(state => state.participatedVotes)}
      emptyText="참여한 투표글이 없습니다"
      logName={MYPAGE_LOGS.participate_vote_list.goto_vote_detail}
    />
  </MypageScreen>
)
