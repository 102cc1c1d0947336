/*
 * Lists the projects the member has taken part in, following participatedResearches in the
 * research store. The list also gets the activity store that the screen of participated votes
 * uses, with an empty text and a log name of its own.
 */
import { MYPAGE_LOGS } from '@/Model/logs/mypage'
import { useResearchStore } from '@/Store/Research/researchStore'
import { StoredResearchList } from '../Activity/storedLists'
import { MypageScreen } from '../MypageScreen'
import { useMypageParticipatedScreenStore } from './mypageParticipatedScreenStore'

export const MypageParticipatedResearchScreen = () => (
  <MypageScreen title="참여 프로젝트">
    <StoredResearchList
      useActivityStore={useMypageParticipatedScreenStore}
      researches={useResearchStore(state => state.participatedResearches)}
      emptyText="참여한 프로젝트가 없습니다"
      logName={MYPAGE_LOGS.participate_proj_list.goto_proj_detail}
    />
  </MypageScreen>
)
