/*
 * Sums up the form's target conditions as a right-aligned text, in blue once any of the three
 * switches that `isTargeted` reads is on. Both work from the input alone, so the line follows the
 * form at each render.
 */
import { StyleSheet, Text } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { getDerivedTargetString } from '@/Helper/targetText'
import { font } from '@/Resource/font'
import type { FormProps } from '../formProps'

/** Whether the form asks for particular participants. */
export const isTargeted = ({
  useAdvancedTargeting,
  useAgeScreening,
  useGenderScreening,
}: FormProps['input']) => useAdvancedTargeting || useAgeScreening || useGenderScreening

/** In one line, whom the conditions above it let in. */
export const DerivedTarget = ({ input }: Pick<FormProps, 'input'>) => (
  <Text lineBreakStrategyIOS="hangul-word" style={[styles.text, isTargeted(input) && styles.targeted]}>
    {getDerivedTargetString(input).trim()}
  </Text>
)

const { grey, blue } = themeColors()
/**
 * `targeted` comes later in the style array, so its blue replaces the black of `text`.
 */
const styles = StyleSheet.create({
  text: {
    alignSelf: 'flex-end',
    maxWidth: '80%',
    ...font.bold,
    fontSize: moderateScale(15),
    lineHeight: moderateScale(21),
    textAlign: 'right',
    color: grey.black,
  },
  targeted: { color: blue.text },
})
