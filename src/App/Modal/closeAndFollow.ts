import type { Destination } from '@/Model/destination'
import { navigateInAppScreen } from '@/Navigation/navigateInAppScreen'
import { useAppStore } from '@/Store/appStore'

/** Closes the app-wide modal and goes where the server wants to lead, if anywhere. */
export const closeAndFollow = (destination?: Destination) => {
  useAppStore.getState().setAppModalVisible(false)
  navigateInAppScreen({ destination })
}
