import { useVoteDetailReportContext } from '../VoteDetailReportProvider'
import { ReportCard } from './ReportCard'

export const VoteDetailReportModal = () => {
  const { voteReportOptions, selectedReportOptionIndexes, reporting, onPressReportOption, reportVote } =
    useVoteDetailReportContext()
  return (
    <ReportCard
      reasons={voteReportOptions}
      selectedReasonIndexes={selectedReportOptionIndexes}
      onSelectReason={onPressReportOption}
      longestWords={240}
      reporting={reporting}
      reportingText="신고하는 중"
      onConfirm={reportVote}
    />
  )
}
