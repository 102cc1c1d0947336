/*
 * A header with a back button and the credit history title.
 */
import { BackButtonAndTitleScreenHeader } from '@/Component/Header'

export const MypageCreditHistoryScreenHeader = () => (
  <BackButtonAndTitleScreenHeader title="크레딧 사용내역" />
)
