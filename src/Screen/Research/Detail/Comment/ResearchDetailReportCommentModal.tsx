/*
 * Connects the shared report card to the comment store, which holds the reasons, the ticked
 * indexes, the free text and the sending state. The confirm button calls the store's report
 * action, which works from the target recorded there earlier.
 */
import { RadiusButton } from '@/Component/Button'
import { ReportCard } from '@/Segment/Report/ReportCard'
import { useResearchDetailCommentStore } from '@/Store/Research/researchDetailCommentStore'

export const ResearchDetailReportCommentModal = () => {
  const reasons = useResearchDetailCommentStore(state => state.researchCommentReportOptions)
  const selectedReasonIndexes = useResearchDetailCommentStore(
    state => state.selectedCommentReportOptionIndexes,
  )
  const ownWords = useResearchDetailCommentStore(state => state.commentReportEtcOptionInput)
  const reporting = useResearchDetailCommentStore(state => state.reporting)
  // Used only for the actions. A snapshot doesn't cause a new render, so values shown on screen
  // are read through the hook above.
  const store = useResearchDetailCommentStore.getState()
  return (
    <ReportCard
      reasons={[...reasons]}
      selectedReasonIndexes={selectedReasonIndexes}
      onSelectReason={store.onPressCommentReportOption}
      ownWords={ownWords}
      onChangeOwnWords={store.setCommentReportEtcOptionInput}
      longestWords={240}
      onClose={store.clearCommentReportStates}
      Button={
        <RadiusButton
          type="BLUE_CONFIRM"
          text={reporting ? '신고하는 중' : '확인'}
          loading={reporting}
          onPress={store.reportResearchComment}
        />
      }
    />
  )
}
