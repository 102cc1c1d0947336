/*
 * Draws a pressable symbol with a caption beneath it and, on request, a small pill in the corner.
 * The button keeps no state and leaves both kinds of press to its parent.
 */
import type { ComponentType } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

interface Props {
  /**
   * The component itself, not an element, so that the button can set the size to 24 for all
   * entries.
   */
  Symbol: ComponentType<{ size?: number }>
  text: string
  onPress: () => void
  onLongPress?: () => void
  /** Something is going on there. */
  event?: boolean
}

/** One of four entries side by side. */
export const MypageUtilButton = ({ Symbol: Sign, text, onPress, onLongPress, event = false }: Props) => (
  <Pressable
    role="button"
    aria-label={text}
    onPress={onPress}
    onLongPress={onLongPress}
    style={styles.button}
  >
    <Sign size={24} />
    <H4 style={styles.text}>{text}</H4>
    {event && (
      <View style={styles.pill}>
        <Text style={styles.event}>Event</Text>
      </View>
    )}
  </Pressable>
)

const { grey, red } = themeColors()
/**
 * A width of 25% puts four in a row; a fifth needs a parent that wraps. The pill is positioned
 * absolutely and so doesn't shift the symbol or caption.
 */
const styles = StyleSheet.create({
  button: { alignItems: 'center', gap: moderateScale(8), width: '25%', paddingVertical: moderateScale(12) },
  text: { ...font.medium, color: grey.main },
  pill: {
    position: 'absolute',
    top: 2,
    right: '8%',
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 10,
    backgroundColor: red.warning,
  },
  event: { ...font.semibold, fontSize: 10, color: grey.white },
})
