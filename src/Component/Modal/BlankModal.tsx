import type { ReactNode } from 'react'
import { type ModalProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { CloseCross } from './CloseCross'
import type { DismissableProps } from './ModalOptions'
import { ModalWindow } from './ModalWindow'
import { TouchableOverlay } from './Overlay'
import { useSelfOpening } from './useSelfOpening'

interface Props extends DismissableProps {
  /** What a screen reader calls it. */
  name: string
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  /** Settings of the platform's window; they win over the kit's own. */
  modalProps?: Partial<ModalProps>
}

/** Free content right on the dim ground: a tap on it closes, too. */
export const BlankModal = ({ name, children, style, modalProps, ...owner }: Props) => {
  const { visible, forced, dismiss } = useSelfOpening(owner)
  return (
    <ModalWindow name={name} visible={visible} onRequestClose={dismiss} {...modalProps}>
      <TouchableOverlay onPress={dismiss} style={style}>
        {!forced && (
          <View style={styles.closeRow}>
            <CloseCross onPress={dismiss} />
          </View>
        )}
        {children}
      </TouchableOverlay>
    </ModalWindow>
  )
}

const styles = StyleSheet.create({
  closeRow: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    justifyContent: 'flex-end',
    paddingTop: 20,
    paddingHorizontal: 16,
  },
})
