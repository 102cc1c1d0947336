/*
 * Lets the member choose why they report somebody, and sends it. The reasons come from the dynamic
 * user constants, with an entry for the member's own words put last. The person to report waits in
 * the app store's modal props, which are cleared once the report has gone through.
 */
import { useState } from 'react'
import { axiosReportUser } from '@/Api/users'
import { RadiusButtonV2 } from '@/Component/Button'
import { useBusy } from '@/Helper/useBusy'
import { useIsShown } from '@/Helper/useIsShown'
import { ReportCard } from '@/Segment/Report/ReportCard'
import { useAppStore } from '@/Store/appStore'
import { useDynamicUserConstant } from '@/Store/Constants/dynamicUserConstant'

const LONGEST_REASON = 240

/** Tells the operators of a member who misbehaves. */
export const UserReportModal = () => {
  const reportUser = useAppStore(state => state.appModalProps.reportUser)
  const reasons = useDynamicUserConstant(state => state.USER_REPORT_OPTIONS)
  // Holds one index at most, since each choice replaces the array.
  const [selectedOptionIndexes, setSelectedOptionIndexes] = useState<number[]>([])
  const [ownReason, setOwnReason] = useState('')
  const [reporting, run] = useBusy()
  const isShown = useIsShown()

  const { setAppModalVisible, setAppModalProps } = useAppStore.getState()
  const [selected] = selectedOptionIndexes
  // With three given reasons, 0 to 2 pick one of them and 3 is the added last entry, which takes
  // the typed words. Before a choice, or with no words typed, the reason is empty and the button
  // stays disabled.
  const reason = selected === reasons.length ? ownReason : reasons[selected]

  const report = async () => {
    if (!reportUser || !(await axiosReportUser({ ...reportUser, reason })) || !isShown()) return
    setAppModalVisible(false)
    setAppModalProps({ reportUser: undefined })
  }

  return (
    <ReportCard
      reasons={[...reasons, '기타']}
      selectedReasonIndexes={selectedOptionIndexes}
      onSelectReason={index => setSelectedOptionIndexes([index])}
      ownWords={ownReason}
      onChangeOwnWords={setOwnReason}
      longestWords={LONGEST_REASON}
      onClose={() => setAppModalVisible(false)}
      Button={
        <RadiusButtonV2
          color="PURPLE"
          priority="PRIMARY"
          text="신고하기"
          loadingText="신고하는 중"
          loading={reporting}
          disabled={!reason}
          onPress={() => run(report)}
        />
      }
    />
  )
}
