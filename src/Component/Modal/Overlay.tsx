import type { ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

interface Props {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

interface GroundProps extends Props {
  onPress?: () => void
}

/**
 * The dim ground of a modal: a tap beside its content presses it. What takes the taps lies behind the content, since on
 * iPhones nothing scrolls inside of what has taken the touch.
 */
export const Overlay = ({ children, style, onPress }: GroundProps) => (
  <View style={[styles.overlay, style]}>
    <Ground onPress={onPress} style={StyleSheet.absoluteFill} />
    {children}
  </View>
)

/** For free content right on the ground, where nothing scrolls: a tap on it presses the ground, too. */
export const TouchableOverlay = ({ style, ...props }: GroundProps) => (
  <Ground {...props} style={[styles.overlay, style]} />
)

const Ground = ({ children, style, onPress }: GroundProps) => (
  <Pressable
    accessible={false}
    tabIndex={-1}
    testID="ground"
    onPress={() => onPress?.()}
    style={[styles.ground, style]}
  >
    {children}
  </Pressable>
)

/** Keeps the taps on its content from the overlay: a view that a phone doesn't leave out, even if it paints nothing. */
export const TapGuard = ({ children, style }: Props) => (
  <View collapsable={false} style={style}>
    {children}
  </View>
)

const styles = StyleSheet.create({
  overlay: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  ground: { outlineStyle: 'solid', outlineWidth: 0, cursor: 'auto' },
})
