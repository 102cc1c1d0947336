/*
 * Connects the shared report card to the report store, which holds the reasons, the choice, the
 * viewer's own words and the progress. Each input goes straight to a store action, and the card
 * renders again from what the store then holds. Nothing is kept here.
 */
import { RadiusButton } from '@/Component/Button'
import { ReportCard } from '@/Segment/Report/ReportCard'
import { useResearchDetailReportStore } from '@/Store/Research/researchDetailReportStore'

export const ResearchDetailReportModal = () => {
  const reasons = useResearchDetailReportStore(state => state.researchReportOptions)
  const selectedReasonIndexes = useResearchDetailReportStore(state => state.selectedReportOptionIndexes)
  const ownWords = useResearchDetailReportStore(state => state.reportEtcOptionInput)
  const reporting = useResearchDetailReportStore(state => state.reporting)
  // Just for the actions. The values that change are subscribed to above, since this snapshot
  // wouldn't trigger a render.
  const store = useResearchDetailReportStore.getState()
  return (
    <ReportCard
      reasons={[...reasons]}
      selectedReasonIndexes={selectedReasonIndexes}
      onSelectReason={store.onPressReportOption}
      ownWords={ownWords}
      onChangeOwnWords={store.setReportEtcOptionInput}
      longestWords={240}
      onClose={store.clearResearchReportStates}
      Button={
        <RadiusButton
          type="BLUE_CONFIRM"
          text={reporting ? '신고하는 중' : '확인'}
          loading={reporting}
          onPress={store.reportReserach}
        />
      }
    />
  )
}
