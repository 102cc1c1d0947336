import type { StoreApi } from 'zustand'

/** The one modal of a screen, as the screen's store keeps it and `ScreenModal` draws it. */
export interface ModalState<Type extends string, Props = undefined> {
  modalType?: Type
  modalVisible: boolean
  modalProps?: Props
  /** How many modals have opened: each one starts afresh. */
  modalCount: number
  /** A later one takes the place of the present one. */
  showModal: (modal: { modalType: Type; modalProps?: Props }) => void
  setModalVisible: (visible: boolean) => void
}

/** For a screen's store: `{ ...createModalState(set, get), … }`. */
export const createModalState = <Type extends string, Props = undefined>(
  set: (changed: Partial<ModalState<Type, Props>>) => void,
  get: StoreApi<ModalState<Type, Props>>['getState'],
): ModalState<Type, Props> => ({
  modalVisible: false,
  modalCount: 0,
  showModal: ({ modalType, modalProps }) =>
    set({ modalType, modalProps, modalVisible: true, modalCount: get().modalCount + 1 }),
  setModalVisible: modalVisible => set({ modalVisible }),
})
