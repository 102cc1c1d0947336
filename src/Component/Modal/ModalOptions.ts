export interface ModalOptions {
  /** The member can't dismiss the modal. */
  force?: boolean
  /** Runs after the member has dismissed the modal, not when its owner hides it. */
  onModalClose?: () => void
  /** Puts the buttons below each other. */
  buttonVertical?: boolean
}

/** What every modal is given: it hides itself by calling the setter of its owner's flag. */
export interface DismissableProps {
  setModalVisible: (visible: boolean) => void
  options?: ModalOptions
}
