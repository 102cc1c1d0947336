import { useEffect, useState } from 'react'
import type { DismissableProps } from './ModalOptions'

/** A modal that opens right after it is mounted, so that the window plays its opening. */
export const useSelfOpening = ({ setModalVisible, options = {} }: DismissableProps) => {
  const [visible, setVisible] = useState(false)
  useEffect(() => setVisible(true), [])

  const forced = options.force === true
  const dismiss = () => {
    if (forced) return
    setModalVisible(false)
    setVisible(false)
    options.onModalClose?.()
  }
  return { visible, forced, dismiss }
}
