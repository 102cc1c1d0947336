/*
 * Draws the theme itself: a block of labelled swatches for each colour group, then the gradient
 * and the default shadow. Groups and keys are read from the theme object, so a new colour appears
 * without a change here.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { shadowStyles } from '@/Component/Theme/globalStyles'
import { H4 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import { GallerySection, Samples } from './GallerySection'

/**
 * The gradient is split off because `purpleBlue` is a list of colours, while the swatch loop needs
 * one colour per key.
 */
const { gradient, ...groups } = themeColors()

/**
 * `LinearGradient` types `colors` as a tuple of at least two, which a plain array doesn't satisfy.
 * Naming the first two and spreading the rest keeps the list the same: `[a, b, c]` stays `[a, b,
 * c]`. It runs from the top right corner to the bottom left.
 */
export const ThemeSection = () => (
  <GallerySection title="Theme">
    {Object.entries(groups).map(([group, colors]) => (
      <Samples key={group} name={group} inRow>
        {Object.entries(colors).map(([key, color]) => (
          <View key={key} style={styles.swatch}>
            <View style={[styles.color, { backgroundColor: color }]} />
            <H4 style={styles.key}>{key}</H4>
          </View>
        ))}
      </Samples>
    ))}
    <Samples name="gradient.purpleBlue">
      <LinearGradient
        colors={[gradient.purpleBlue[0], gradient.purpleBlue[1], ...gradient.purpleBlue.slice(2)]}
        start={{ x: 1, y: 0 }}
        end={{ x: 0, y: 1 }}
        style={styles.gradient}
      />
    </Samples>
    <Samples name="shadowStyles.default">
      <View style={[styles.card, shadowStyles.default]} />
    </Samples>
  </GallerySection>
)

/**
 * The faint border on `color` keeps very light swatches visible against the white card.
 */
const styles = StyleSheet.create({
  swatch: { width: 64, gap: 4 },
  color: { height: 32, borderWidth: 1, borderColor: 'rgba(20, 22, 31, 0.08)', borderRadius: 8 },
  key: { fontSize: 11, color: '#4B4F5E' },
  gradient: { height: 48, borderRadius: 12 },
  card: { height: 48, borderRadius: 16, backgroundColor: '#FFFFFF' },
})
