/*
 * Fits the shared report card to the vote detail screen: it closes through that screen's modal
 * store, keeps the words the member types and supplies the confirm button with its loading state.
 */
import { useState } from 'react'
import { RadiusButtonV2 } from '@/Component/Button'
import { ReportCard as Card } from '@/Segment/Report/ReportCard'
import { useVoteDetailStore } from '../VoteDetailProvider'

interface Props {
  reasons: string[]
  /**
   * Positions in reasons; empty while nothing is chosen.
   */
  selectedReasonIndexes: number[]
  onSelectReason: (index: number) => void
  longestWords: number
  reporting: boolean
  reportingText: string
  onConfirm: (ownWords: string) => void
}

/** Asks why the vote or a comment is reported. */
export const ReportCard = ({ reporting, reportingText, onConfirm, ...choice }: Props) => {
  const { setModalVisible } = useVoteDetailStore().getState()
  // The typed words stay here until the confirm button hands them to onConfirm. The chosen reason
  // belongs to the caller and only passes through.
  const [ownWords, setOwnWords] = useState('')
  return (
    <Card
      {...choice}
      ownWords={ownWords}
      onChangeOwnWords={setOwnWords}
      onClose={() => setModalVisible(false)}
      Button={
        <RadiusButtonV2
          color="PURPLE"
          priority="PRIMARY"
          text="확인"
          loadingText={reportingText}
          loading={reporting}
          onPress={() => onConfirm(ownWords)}
        />
      }
    />
  )
}
