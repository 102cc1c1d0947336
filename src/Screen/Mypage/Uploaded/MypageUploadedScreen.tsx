/*
 * Shows the member's own projects and votes in two tabs. Each tab takes its list from a global
 * store, and its paging state and actions from the screen store, then hands them all to a shared
 * list component. Projects are loaded again on visits, while votes only ever fetch older pages
 * here. Paying or extending from a project passes along what the payment flow is to do once it has
 * succeeded.
 */
import { MYPAGE_LOGS } from '@/Model/logs/mypage'
import { useAppNavigation } from '@/Navigation/navigation'
import { useEachVisit } from '@/Navigation/useEachVisit'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useResearchStore } from '@/Store/Research/researchStore'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { ActivityResearchList } from '../Activity/ActivityResearchList'
import { ActivityVoteList } from '../Activity/ActivityVoteList'
import { researchTab, voteTab } from '../Activity/activityTabs'
import { MypageScreen } from '../MypageScreen'
import { TopTabs } from '../TopTabs'
import { useMypageUploadedScreenStore } from './mypageUploadedScreenStore'

const logs = MYPAGE_LOGS.upload_list

/** How many screens a payment leaves behind it: the order, the gateway and this list stays. */
const afterPayment = { pop: 2, navigateAction: 'GO_TO_RESEARCH' } as const
/** An extension has a screen of its own before the order. */
const afterExtension = { pop: 3, navigateAction: 'GO_TO_RESEARCH' } as const

/**
 * The list and its paging state are subscribed to separately, because the projects live in the
 * global store and only the paging state lives in the screen store.
 */
const MypageUploadedResearchScreen = () => {
  const navigation = useAppNavigation()
  const researches = useResearchStore(state => state.uploadedResearches)
  const pages = useMypageUploadedScreenStore(state => state.researchPages)
  // The actions are set once when the store is created, so they are read without subscribing.
  const { reloadUploadedResearches, getMoreUploadedResearches } = useMypageUploadedScreenStore.getState()

  // The reload keeps older pages, so coming back doesn't cost the member their place in the list.
  useEachVisit(reloadUploadedResearches)

  return (
    <ActivityResearchList
      researches={researches}
      state={pages}
      getMore={getMoreUploadedResearches}
      onRetry={reloadUploadedResearches}
      emptyText="게시한 글이 없습니다"
      logName={logs.goto_proj_detail}
      onPressPayForUpload={research => {
        // Logged before navigating, so it counts the start of a payment and not its success.
        makeFirebaseLogEvent(logs.start_proj_payment)
        navigation.navigate('PaymentOrderScreen', { research, actionAfterPaymentSucceed: afterPayment })
      }}
      onPressExtend={research => {
        // The extension screen takes its instructions under another prop name than the order
        // screen, and with one screen more to pop.
        makeFirebaseLogEvent(logs.start_proj_extend)
        navigation.navigate('ResearchExtendScreen', { research, onSucceedPaymentProps: afterExtension })
      }}
    />
  )
}

/**
 * There is no reload on visits and no retry: the store's loader has no first page of votes to
 * fetch and can only go on from the last vote it holds.
 */
const MypageUploadedVoteScreen = () => {
  const pages = useMypageUploadedScreenStore(state => state.votePages)
  const filter = useMypageUploadedScreenStore(state => state.voteFilter)
  const { setVoteFilter, getMoreUploadedVotes } = useMypageUploadedScreenStore.getState()
  return (
    <ActivityVoteList
      votes={useVoteStore(state => state.uploadedVotes)}
      state={pages}
      filter={filter}
      onFilter={setVoteFilter}
      getMore={getMoreUploadedVotes}
      emptyText="게시된 글이 없습니다"
      logName={logs.goto_vote_detail}
    />
  )
}

/**
 * The keys are the route names and their order is the order of the tabs. It stands outside the
 * component so that the navigator gets the same object on each render.
 */
const tabs = {
  MypageUploadedResearchScreen: { ...researchTab, Screen: MypageUploadedResearchScreen },
  MypageUploadedVoteScreen: { ...voteTab, Screen: MypageUploadedVoteScreen },
}

/** The member's own projects and votes. */
export const MypageUploadedScreen = () => {
  // The reload on visits inside the project tab belongs to that tab alone, so the screen as a
  // whole does its own for the case where the callback's flag is set.
  const { reloadUploadedResearches } = useMypageUploadedScreenStore.getState()
  // Whichever tab shows.
  useEachVisit(cameWithApp => cameWithApp && reloadUploadedResearches(), { withApp: true })

  return (
    <MypageScreen title="작성한 글">
      <TopTabs tabs={tabs} />
    </MypageScreen>
  )
}
