/*
 * Draws a sheet at the lower edge that opens itself once it is mounted. The window's close
 * request, a tap on the ground and the cross share one dismiss from useSelfOpening, which does
 * nothing while options.force is set. Buttons aren't tied to it: one that is to close the sheet
 * has to see to that in its own handler. Whatever isn't named in the parameters goes on to
 * ModalTexts.
 */
import type { ReactElement, ReactNode } from 'react'
import { type ModalProps, StyleSheet, View } from 'react-native'
import { CloseCross } from './CloseCross'
import { ModalButtons } from './ModalButtons'
import type { DismissableProps } from './ModalOptions'
import { ModalTexts } from './ModalTexts'
import { ModalWindow } from './ModalWindow'
import { Overlay } from './Overlay'
import { Sheet } from './Sheet'
import { useSelfOpening } from './useSelfOpening'

interface Props extends DismissableProps {
  /** What a screen reader calls it where it has no title. */
  name?: string
  /**
   * Sits in a box 160 high that cuts off what is larger; without a picture the box is left out,
   * too.
   */
  Image?: ReactNode
  header?: string
  title?: string
  /** Stands in the title's place. */
  TitleComponent?: ReactNode
  content?: string
  Buttons: ReactElement[]
  /** Settings of the platform's window; they win over the kit's own. */
  modalProps?: Partial<ModalProps>
}

/** The usual sheet from below: a picture, texts and buttons. */
export const StandardModal = ({
  name,
  Image,
  Buttons,
  modalProps,
  setModalVisible,
  options,
  ...texts
}: Props) => {
  // The owner's flag is never read here, only set to false, so mounting is what opens the sheet.
  // Dismissing clears that flag, hides the window and then runs onModalClose, in this order.
  const { visible, forced, dismiss } = useSelfOpening({ setModalVisible, options })
  return (
    <ModalWindow
      name={name ?? (texts.title || texts.header)}
      visible={visible}
      onRequestClose={dismiss}
      {...modalProps}
    >
      <Overlay onPress={dismiss} style={styles.overlay}>
        <Sheet>
          <View style={styles.top}>
            {forced ? <View style={styles.crossRoom} /> : <CloseCross onPress={dismiss} />}
          </View>
          {Image && <View style={styles.picture}>{Image}</View>}
          <ModalTexts {...texts} />
          <ModalButtons Buttons={Buttons} vertical={options?.buttonVertical} style={styles.buttons} />
        </Sheet>
      </Overlay>
    </ModalWindow>
  )
}

/**
 * With force the cross gives way to an empty strip: 20 of padding and 16 of strip keep 36 free
 * above the content.
 */
const styles = StyleSheet.create({
  overlay: { justifyContent: 'flex-end' },
  top: { alignItems: 'flex-end', paddingTop: 20, paddingHorizontal: 16 },
  crossRoom: { height: 16 },
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    height: 160,
    marginBottom: 16,
    overflow: 'hidden',
  },
  buttons: { paddingBottom: 24, paddingHorizontal: 16 },
})
