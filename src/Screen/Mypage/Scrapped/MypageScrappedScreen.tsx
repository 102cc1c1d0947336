/*
 * Shows the member's scrapped projects and votes in two tabs. What is listed comes from the global
 * research and vote stores, while both lists share one activity store for this screen.
 */
import { MYPAGE_LOGS } from '@/Model/logs/mypage'
import { useResearchStore } from '@/Store/Research/researchStore'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { researchTab, voteTab } from '../Activity/activityTabs'
import { StoredResearchList, StoredVoteList } from '../Activity/storedLists'
import { MypageScreen } from '../MypageScreen'
import { TopTabs } from '../TopTabs'
import { useMypageScrappedScreenStore } from './mypageScrappedScreenStore'

/**
 * Passes the store hook itself and not its state, so the list can subscribe on its own; the
 * projects come from the research store.
 */
const MypageScrappedResearchScreen = () => (
  <StoredResearchList
    useActivityStore={useMypageScrappedScreenStore}
    researches={useResearchStore(state => state.scrappedResearches)}
    emptyText="스크랩한 프로젝트가 없습니다"
    logName={MYPAGE_LOGS.scrap_list.goto_proj_detail}
  />
)

const MypageScrappedVoteScreen = () => (
  <StoredVoteList
    useActivityStore={useMypageScrappedScreenStore}
    votes={useVoteStore(state => state.scrappedVotes)}
    emptyText="스크랩한 투표글이 없습니다"
    logName={MYPAGE_LOGS.scrap_list.goto_vote_detail}
  />
)

/**
 * Label and other tab settings come from the shared definitions; Screen is written last, so it
 * wins over any Screen in them.
 */
const tabs = {
  MypageScrappedResearchScreen: { ...researchTab, Screen: MypageScrappedResearchScreen },
  MypageScrappedVoteScreen: { ...voteTab, Screen: MypageScrappedVoteScreen },
}

export const MypageScrappedScreen = () => (
  <MypageScreen title="나의 스크랩">
    <TopTabs tabs={tabs} />
  </MypageScreen>
)
