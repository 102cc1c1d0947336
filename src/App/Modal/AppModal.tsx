import { type ReactNode, useEffect, useState } from 'react'
import { useShallow } from 'zustand/shallow'
import { BlackBackgroundModal } from '@/Component/Modal'
import { showBlackToast } from '@/Helper/toast'
import { useAppStore } from '@/Store/appStore'
import { type AppModalEntry, appModals } from './appModals'

/** The modal's component, once its code is there. */
const useCode = (modal?: AppModalEntry) => {
  const [code, setCode] = useState<{ modal: AppModalEntry; Card: () => ReactNode }>()

  useEffect(() => {
    if (!modal) return
    let wanted = true
    modal.load().then(
      Card => wanted && setCode({ modal, Card }),
      () => {
        if (!wanted) return
        useAppStore.getState().setAppModalVisible(false)
        showBlackToast({ text1: '인터넷 연결을 확인하고 다시 시도해 주세요.' })
      },
    )
    return () => {
      wanted = false
    }
  }, [modal])

  return code?.modal === modal ? code?.Card : undefined
}

/** The one modal for the whole app, as the app store describes it. */
export const AppModal = () => {
  const { visible, type, setAppModalVisible } = useAppStore(
    useShallow(state => ({
      visible: state.appModalVisible,
      type: state.appModalType,
      setAppModalVisible: state.setAppModalVisible,
    })),
  )
  const modal = visible && type ? appModals[type] : undefined
  const Card = useCode(modal)

  if (!modal || !Card) return null
  if (!modal.ground) return <Card />
  return (
    <BlackBackgroundModal modalVisible setModalVisible={setAppModalVisible} {...modal.ground}>
      <Card />
    </BlackBackgroundModal>
  )
}
