/*
 * Draws a header with a back button, a title and the member's credit, which follows the user store
 * through a subscription.
 */
import { CreditDisplayBox } from '@/Component/Credit'
import { ScreenHeader } from '@/Component/Header'
import { useAppNavigation } from '@/Navigation/navigation'
import { useUserStore } from '@/Store/Member/userStore'

export const StoreProductScreenHeader = ({ displayName = '이벤트 참여' }: { displayName?: string }) => {
  const navigation = useAppNavigation()
  const credit = useUserStore(state => state.user.credit)
  // Login is checked at the press: a member goes to the credit history, a visitor to
  // AuthLandingScreen.
  const openCredit = () => {
    if (useUserStore.getState().isLoggedIn()) navigation.navigate('MypageCreditHistoryScreen', {})
    else navigation.navigate('AuthLandingScreen', {})
  }
  return (
    <ScreenHeader
      LeftComponents="BACK_BUTTON"
      title={displayName}
      RightComponents={<CreditDisplayBox credit={credit} noBackgroundColor onPress={openCredit} />}
    />
  )
}
