import { type ComponentProps, type ComponentType, useEffect, useState } from 'react'
import { type StoreApi, useStore } from 'zustand'
import { useShallow } from 'zustand/react/shallow'
import type { ModalState } from '@/Helper/modalState'
import { showBlackToast } from '@/Helper/toast'
import { useIsOnTop } from '@/Navigation/useIsOnTop'
import { BlackBackgroundModal } from './BlackBackgroundModal'
import { ModalBoundary } from './ModalBoundary'

export type ScreenModalEntry<Props extends object = object> = {
  /** What it draws: at once, or once its code has come, for what is seldom opened. */
  Card?: ComponentType<Props>
  load?: () => Promise<ComponentType<Props>>
} & (
  | {
      /** What a screen reader calls it. */
      name: string
      /** Settings of the dark background around the card. */
      ground?: Pick<
        ComponentProps<typeof BlackBackgroundModal>,
        'allowIgnore' | 'onModalHide' | 'style' | 'props'
      >
    }
  /** For a component that opens its own window, and names it for screen readers itself. */
  | { ground: 'NONE' }
)

interface Props<Type extends string, CardProps extends object> {
  modals: Partial<Record<Type, ScreenModalEntry<CardProps>>>
  modalType?: Type
  modalVisible: boolean
  setModalVisible: (visible: boolean) => void
  modalProps?: CardProps
  /** Changes with every opening, so that a card begins with fresh state. */
  modalCount?: number
}

/** The entry's component, once its code is there. */
const useCard = <CardProps extends object>(
  entry: ScreenModalEntry<CardProps> | undefined,
  onFailure: () => void,
) => {
  const [loaded, setLoaded] = useState<{ entry: typeof entry; Card: ComponentType<CardProps> }>()

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another modal is a reason to load
  useEffect(() => {
    if (!entry?.load) return
    let wanted = true
    entry.load().then(
      Card => wanted && setLoaded({ entry, Card }),
      () => {
        if (!wanted) return
        onFailure()
        showBlackToast({ text1: '인터넷 연결을 확인하고 다시 시도해 주세요.' })
      },
    )
    return () => {
      wanted = false
    }
  }, [entry])

  return entry?.Card ?? (loaded?.entry === entry ? loaded?.Card : undefined)
}

/**
 * Draws the modal that a screen has open; `modals` says what each type draws. While another screen lies on top the modal
 * is hidden, and it shows again once the member comes back.
 */
export const ScreenModal = <Type extends string, CardProps extends object = object>({
  modals,
  modalType,
  modalVisible,
  setModalVisible,
  modalProps,
  modalCount,
}: Props<Type, CardProps>) => {
  const isOnTop = useIsOnTop()
  const entry = modalType && modals[modalType]
  const Card = useCard(modalVisible ? entry : undefined, () => setModalVisible(false))
  const visible = modalVisible && isOnTop

  if (!entry || !Card) return null
  const card = <Card key={modalCount} {...(modalProps as CardProps)} />
  return (
    <ModalBoundary visible={modalVisible} onBroken={() => setModalVisible(false)}>
      {entry.ground === 'NONE' ? (
        visible && card
      ) : (
        <BlackBackgroundModal
          modalVisible={visible}
          setModalVisible={setModalVisible}
          name={entry.name}
          {...entry.ground}
        >
          {card}
        </BlackBackgroundModal>
      )}
    </ModalBoundary>
  )
}

type Shown<Type extends string, CardProps> = Omit<ModalState<Type, CardProps | undefined>, 'showModal'>

interface StoreModalProps<Type extends string, CardProps extends object> {
  modals: Partial<Record<Type, ScreenModalEntry<CardProps>>>
  store: Pick<StoreApi<Shown<Type, CardProps>>, 'getState' | 'getInitialState' | 'subscribe'>
}

/** The same for a screen whose store was made with `createModalState`. */
export const StoreModal = <Type extends string, CardProps extends object = object>({
  modals,
  store,
}: StoreModalProps<Type, CardProps>) => {
  const state = useStore(
    store,
    useShallow(({ modalType, modalVisible, modalProps, modalCount, setModalVisible }) => ({
      modalType,
      modalVisible,
      modalProps,
      modalCount,
      setModalVisible,
    })),
  )
  return <ScreenModal modals={modals} {...state} />
}
