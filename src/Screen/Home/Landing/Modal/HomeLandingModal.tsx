/*
 * Ties each modal type of the home tab to the code that draws it, and hands this map to StoreModal
 * together with the store. The Record type makes a new modal type without an entry here a type
 * error.
 */
import { type ScreenModalEntry, StoreModal } from '@/Component/Modal'
import { type HomeLandingModalType, useHomeLandingStore } from '../HomeLandingScreenProvider'

/** None is on the first view: their code comes when they open. */
const modals: Record<HomeLandingModalType, ScreenModalEntry> = {
  ONBOARDING: {
    // The import gives the whole module, so then picks the named component out of it.
    load: () => import('./HomeLandingOnboardingModal').then(code => code.HomeLandingOnboardingModal),
    ground: 'NONE',
  },
  CONFIRM_TURNOFF_NOTIFICATION: {
    load: () =>
      import('./HomeLandingConfirmTurnOffNotificationPopup').then(
        code => code.HomeLandingConfirmTurnOffNotificationPopup,
      ),
    ground: 'NONE',
  },
  CONFIRM_EXIT: {
    load: () => import('./HomeLandingConfirmExitModal').then(code => code.HomeLandingConfirmExitModal),
    ground: 'NONE',
  },
  WEEKLY_IDOL: {
    load: () => import('./HomeLandingWeeklyIdolPopup').then(code => code.HomeLandingWeeklyIdolPopup),
    ground: 'NONE',
  },
}

export const HomeLandingModal = () => <StoreModal modals={modals} store={useHomeLandingStore()} />
