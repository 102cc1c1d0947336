/*
 * Asks for one reason why a comment is reported and sends it through the comment store. ReportCard
 * hands over the typed words on confirm, and report turns them and the chosen reason into one
 * text.
 */
import { useState } from 'react'
import { getReportText } from '@/Helper/reportText'
import { showBlackToast } from '@/Helper/toast'
import { useBusy } from '@/Helper/useBusy'
import { useIsShown } from '@/Helper/useIsShown'
import { useDynamicVoteConstant } from '@/Store/Constants/dynamicVoteConstant'
import { useVoteDetailCommentStore } from '../VoteDetailCommentProvider'
import { useVoteDetailStore } from '../VoteDetailProvider'
import { ReportCard } from './ReportCard'

export const VoteDetailReportCommentModal = () => {
  // The entry for other reasons comes last: after three configured ones its index is 3.
  const reasons = [...useDynamicVoteConstant(state => state.VOTE_COMMENT_REPORT_OPTIONS), '기타']
  const { setModalVisible } = useVoteDetailStore().getState()
  const { reportComment } = useVoteDetailCommentStore().getState()
  // Undefined means no choice yet; 0 is the first reason, so a check for truthiness would lose it.
  const [chosen, setChosen] = useState<number>()
  const [reporting, run] = useBusy()
  const isShown = useIsShown()

  const report = async (ownWords: string) => {
    const reason = chosen === undefined ? '' : getReportText(reasons, chosen, ownWords)
    if (!(await reportComment({ reason }))) return
    // The card may have gone while the request ran, and closing would then hit another modal. The
    // toast comes either way.
    if (isShown()) setModalVisible(false)
    showBlackToast({ text1: '댓글 신고가 완료되었습니다.' })
  }

  return (
    <ReportCard
      reasons={reasons}
      selectedReasonIndexes={chosen === undefined ? [] : [chosen]}
      onSelectReason={setChosen}
      longestWords={480}
      reporting={reporting}
      reportingText=""
      onConfirm={ownWords => run(() => report(ownWords))}
    />
  )
}
