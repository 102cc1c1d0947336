import { useShallow } from 'zustand/shallow'
import { ScreenModal } from '@/Component/Modal/ScreenModal'
import { useAppStore } from '@/Store/appStore'
import { appModals } from './appModals'

/** The one modal for the whole app, as the app store describes it. */
export const AppModal = () => {
  const modal = useAppStore(
    useShallow(state => ({
      modalType: state.appModalType,
      modalVisible: state.appModalVisible,
      setModalVisible: state.setAppModalVisible,
    })),
  )
  return <ScreenModal modals={appModals} {...modal} />
}
