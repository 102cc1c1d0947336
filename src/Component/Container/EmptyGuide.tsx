/*
 * Stacks an owl, a title, an optional text and up to two buttons in the middle of the room it
 * gets. A part that isn't given takes no room, margins included.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { H1, H2 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { GreetingOwl } from '@/Resource/GreetingOwl'

/**
 * Spread whole into `RadiusButtonV3`, so the field names must be the ones that button takes.
 */
interface GuideButton {
  text: string
  onPress: () => void
}

interface Props {
  title: string
  /**
   * An empty text draws nothing. The check gives null rather than the empty string itself, since
   * React Native allows no bare string inside a `View`.
   */
  text?: string
  /**
   * Gets the solid look by default. Neither button needs the other: `secondButton` alone is drawn
   * as well.
   */
  button?: GuideButton
  /** A quieter way out below the first one. */
  secondButton?: GuideButton
  style?: StyleProp<ViewStyle>
}

/** In place of a list, a section or a screen that is empty, failed or isn't ready: says why, and what to do about it. */
export const EmptyGuide = ({ title, text, button, secondButton, style }: Props) => (
  <View style={[styles.guide, style]}>
    <GreetingOwl style={styles.owl} />
    <H1 style={styles.title}>{title}</H1>
    {text ? <H2 style={styles.text}>{text}</H2> : null}
    {button && <RadiusButtonV3 {...button} style={styles.button} />}
    {secondButton && <RadiusButtonV3 {...secondButton} variant="INVERTED" style={styles.secondButton} />}
  </View>
)

const { grey } = themeColors()
/**
 * Shared so that both buttons start from the same size; as minimums, these let a longer text widen
 * its button.
 */
const buttonShape = { minWidth: moderateScale(148), minHeight: moderateScale(44) }
const styles = StyleSheet.create({
  guide: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: moderateScale(24),
  },
  owl: { width: moderateScale(96), marginBottom: moderateScale(16) },
  title: {
    ...font.bold,
    fontSize: moderateScale(17),
    lineHeight: moderateScale(25),
    color: grey.deep,
    textAlign: 'center',
  },
  text: {
    marginTop: moderateScale(6),
    lineHeight: moderateScale(21),
    color: grey.mild,
    textAlign: 'center',
  },
  button: { ...buttonShape, marginTop: moderateScale(20) },
  secondButton: { ...buttonShape, marginTop: moderateScale(8) },
})
