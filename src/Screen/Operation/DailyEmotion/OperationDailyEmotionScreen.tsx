/*
 * Sets up the diary's store and puts the header, the calendar and the popup on one page under it.
 */
import { FullViewPage } from '@/Component/Container'
import { ScreenHeader } from '@/Component/Header'
import { useAppNavigation } from '@/Navigation/navigation'
import { useBackKey } from '@/Navigation/useBackKey'
import { useIsStillOnTop } from '@/Navigation/useIsOnTop'
import { DailyEmotionCalendarSection } from './DailyEmotionCalendarSection'
import { DailyEmotionPopup } from './DailyEmotionPopup'
import { DailyEmotionScreenProvider, useDailyEmotionContext } from './DailyEmotionScreenProvider'

/** A month of feelings, a face for each day. */
export const OperationDailyEmotionScreen = () => {
  const navigation = useAppNavigation()
  const isStillOnTop = useIsStillOnTop()
  // The store needs both values for its actions: it goes back with navigation and sends
  // isStillOnTop along with a save.
  return (
    <DailyEmotionScreenProvider opening={{ navigation, isStillOnTop }}>
      <DailyEmotionScreenContainer />
    </DailyEmotionScreenProvider>
  )
}

/**
 * Kept apart from the screen because useDailyEmotionContext has to run below the provider.
 */
const DailyEmotionScreenContainer = () => {
  useBackKey(useDailyEmotionContext(state => state.handleBackButton))
  return (
    <FullViewPage
      PageContent={
        <>
          <ScreenHeader title="감정 다이어리" LeftComponents="BACK_BUTTON" />
          <DailyEmotionCalendarSection />
          <DailyEmotionPopup />
        </>
      }
    />
  )
}
