import type { ReactNode } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { FastImageContainer } from '@/Component/Container'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'

interface Props {
  imageUrl?: string
  /** What a screen reader says for the picture. */
  label: string
  onPress: () => void
  /** Buttons on the picture's lower edge. */
  children?: ReactNode
}

/** A picture from the server that leads somewhere. */
export const PictureCard = ({ imageUrl, label, onPress, children }: Props) => (
  <View style={styles.card}>
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      activeOpacity={0.9}
      onPress={onPress}
      style={StyleSheet.absoluteFill}
    >
      <FastImageContainer source={{ uri: imageUrl }} style={styles.picture} />
    </TouchableOpacity>
    <View style={styles.buttons}>{children}</View>
  </View>
)

const styles = StyleSheet.create({
  card: {
    justifyContent: 'flex-end',
    width: '80%',
    // What stands below the card must fit on a low screen, too.
    maxHeight: '85%',
    aspectRatio: 7 / 10,
    borderRadius: 8,
    backgroundColor: themeColors().grey.inactive,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
  buttons: { gap: moderateScale(8), padding: moderateScale(16), pointerEvents: 'box-none' },
})
