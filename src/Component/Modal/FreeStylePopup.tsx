/*
 * Puts its content on a white card in the middle of the window. What the owner passes besides the
 * name, the content and the card's style goes to useSelfOpening, which gives back whether the
 * window shows and the one dismiss that both the ground and the back key call.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import type { DismissableProps } from './ModalOptions'
import { ModalWindow } from './ModalWindow'
import { Overlay, TapGuard } from './Overlay'
import { useSelfOpening } from './useSelfOpening'

/**
 * Read once as the module loads, since the style sheet below is built then, too.
 */
const { grey } = themeColors()

interface Props extends DismissableProps {
  /** What a screen reader calls it. */
  name: string
  children?: ReactNode
  containerStyle?: StyleProp<ViewStyle>
}

/** A card in the middle with free content. */
export const FreeStylePopup = ({ name, children, containerStyle, ...owner }: Props) => {
  const { visible, dismiss } = useSelfOpening(owner)
  return (
    <ModalWindow name={name} visible={visible} onRequestClose={dismiss}>
      <Overlay onPress={dismiss} style={styles.overlay}>
        <TapGuard style={[styles.card, containerStyle]}>{children}</TapGuard>
      </Overlay>
    </ModalWindow>
  )
}

const styles = StyleSheet.create({
  overlay: { alignItems: 'center', justifyContent: 'center' },
  card: {
    alignItems: 'center',
    width: '74%',
    padding: moderateScale(16),
    borderRadius: 16,
    backgroundColor: grey.white,
  },
})
