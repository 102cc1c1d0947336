/*
 * Draws the info letter centred in a small disc or ring, sized and coloured by its caller.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { InfoSymbol } from '@/Component/Symbol/InfoSymbol'
import { themeColors } from '@/Component/Theme/theme'

interface Props {
  size?: number
  color?: string
  symbolColor?: string
  /** A ring around the letter in place of a disc. */
  hollow?: boolean
  style?: StyleProp<ViewStyle>
}

/**
 * The letter grows with the circle in whole steps: size 11 gives 2, size 24 gives floor(4.36) = 4.
 */
export const InfoIcon = ({
  size = 11,
  color = themeColors().grey.mild,
  symbolColor = themeColors().grey.white,
  hollow = false,
  style,
}: Props) => (
  <View
    style={[
      styles.InfoIcon__Container,
      { width: size, height: size, borderColor: color },
      !hollow && { backgroundColor: color },
      style,
    ]}
  >
    <InfoSymbol size={Math.floor((size / 11) * 2)} color={symbolColor} />
  </View>
)

/**
 * This radius makes a full circle up to a size of 200.
 */
const styles = StyleSheet.create({
  InfoIcon__Container: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 100,
  },
})
