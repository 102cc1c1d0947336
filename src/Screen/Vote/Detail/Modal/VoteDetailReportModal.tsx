/*
 * Fills the shared report card from the report context. Reasons, chosen indexes, the busy flag and
 * the confirming call come from there; no state is kept here.
 */
import { useVoteDetailReportContext } from '../VoteDetailReportProvider'
import { ReportCard } from './ReportCard'

export const VoteDetailReportModal = () => {
  const context = useVoteDetailReportContext()
  return (
    <ReportCard
      reasons={context.voteReportOptions}
      selectedReasonIndexes={context.selectedReportOptionIndexes}
      onSelectReason={context.onPressReportOption}
      longestWords={240}
      reporting={context.reporting}
      reportingText="신고하는 중"
      onConfirm={context.reportVote}
    />
  )
}
