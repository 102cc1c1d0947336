/*
 * Offers the credit of the next daily content and opens its page.
 */
import { useState } from 'react'
import { appNavigation } from '@/Navigation/navigation'
import { getDailyInvitation } from '@/Store/dailyContentState'
import { AppSheet, later } from './AppSheet'

/** Leads on to the next part of the day's routine. */
export const InduceDailyContentModal = () => {
  // The invitation is read once on mount, so the amount shown and the page opened stay a matching
  // pair even if the store changes meanwhile.
  const [{ credit, page }] = useState(getDailyInvitation)
  return (
    <AppSheet
      header="오늘이 지나면 받을 수 없어요!"
      title={`${credit}크레딧을 더 받을 수 있어요`}
      buttons={[
        {
          text: `${credit}크레딧 바로 받기`,
          onPress: () => appNavigation.navigate('HomeDailyContentScreen', { page }),
        },
        later,
      ]}
    />
  )
}
