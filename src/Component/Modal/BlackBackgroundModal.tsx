import { type ReactNode, useState } from 'react'
import { type ModalProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { ModalWindow } from './ModalWindow'
import { Overlay } from './Overlay'
import { HoldContext } from './useHold'

interface Props {
  /** What a screen reader calls it. */
  name: string
  children?: ReactNode
  modalVisible: boolean
  setModalVisible: (visible: boolean) => void
  /** Whether the back key and a tap on the ground close it. */
  allowIgnore?: boolean
  onModalHide?: () => void
  style?: StyleProp<ViewStyle>
  /** Settings of the platform's window; they win over the kit's own. */
  props?: Partial<ModalProps>
  /** Takes the taps on the ground, whatever `allowIgnore` says. */
  onPressBackground?: () => void
}

/** The darker ground on which the white cards stand. */
export const BlackBackgroundModal = ({
  name,
  children,
  modalVisible,
  setModalVisible,
  allowIgnore = true,
  onModalHide,
  style,
  props,
  onPressBackground,
}: Props) => {
  const [held, setHeld] = useState(false)
  const ignore = () => {
    if (!allowIgnore || held) return
    setModalVisible(false)
    onModalHide?.()
  }
  return (
    <ModalWindow name={name} visible={modalVisible} onRequestClose={ignore} {...props}>
      <Overlay onPress={onPressBackground ?? ignore} style={[styles.overlay, style]}>
        <HoldContext value={setHeld}>{children}</HoldContext>
      </Overlay>
    </ModalWindow>
  )
}

const styles = StyleSheet.create({
  overlay: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.6)' },
})
