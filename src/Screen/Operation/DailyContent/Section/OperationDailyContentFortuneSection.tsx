/*
 * Shows the day's fortune as a column of cards that fade in together. The text comes from the
 * daily content context; login and participation decide how much of it is shown. One animated
 * opacity is shared by the cards and restarted when the general text changes.
 */
import { useEffect, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { nativeDriver } from '@/Component/Motion/nativeDriver'
import { H1, H2, H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { getBirthYear, useDailyContentContext } from '../DailyContentScreenProvider'

/**
 * The order is fixed by (year - 4) % 12: 1996 gives 1992 % 12 = 0, the rat, and 2000 gives 1996 %
 * 12 = 4, the dragon.
 */
const animals = ['쥐', '소', '호랑이', '토끼', '용', '뱀', '말', '양', '원숭이', '닭', '개', '돼지']

/** A visitor reads what holds for everybody; a member who has attended, also what holds for their year. */
export const OperationDailyContentFortuneSection = ({ loggedIn }: { loggedIn: boolean }) => {
  const { participated, dailyFortune } = useDailyContentContext()
  // Made in the state initializer, so the same animated value survives each render.
  const [opacity] = useState(() => new Animated.Value(0))
  const { general, details } = dailyFortune

  useEffect(() => {
    // The fortune starts out empty, and a fade begun then would be over before the text arrives.
    if (!general) return
    opacity.setValue(0)
    const fading = Animated.timing(opacity, { toValue: 1, duration: 800, useNativeDriver: nativeDriver })
    fading.start()
    // Stops the running fade before a new text starts its own, and on unmount.
    return () => fading.stop()
  }, [opacity, general])

  if ((loggedIn && !participated) || !general) return null
  // Keys that are whole numbers are listed in ascending order, so reversing puts the youngest
  // first: 1984, 1996, 2008 becomes 2008, 1996, 1984.
  const years = loggedIn ? Object.keys(details).reverse() : []
  return (
    <View style={styles.section}>
      {loggedIn && <H1 role="heading" style={styles.animal}>{`${animals[(getBirthYear() - 4) % 12]}띠`}</H1>}
      <Card label="공통" text={general} opacity={opacity} />
      {years.map(year => (
        <Card key={year} label={`${year}년생`} text={details[year]} opacity={opacity} />
      ))}
    </View>
  )
}

interface CardProps {
  label: string
  text: string
  opacity: Animated.Value
}

/**
 * The label stays solid while only the text fades, so the layout's headings are readable from the
 * start.
 */
const Card = ({ label, text, opacity }: CardProps) => (
  <View style={styles.card}>
    <View style={styles.label}>
      <H3 style={styles.labelText}>{label}</H3>
    </View>
    <Animated.View style={{ opacity }}>
      <H2 style={styles.text}>{text}</H2>
    </Animated.View>
  </View>
)

const { grey, purple } = themeColors()
const styles = StyleSheet.create({
  section: { gap: moderateScale(20) },
  animal: { ...font.bold, fontSize: moderateScale(18), textAlign: 'center' },
  card: { alignItems: 'center', gap: moderateScale(10) },
  label: {
    paddingVertical: moderateScale(4),
    paddingHorizontal: moderateScale(12),
    borderRadius: 8,
    backgroundColor: purple.mild,
  },
  labelText: { ...font.semibold, color: purple.text },
  text: { lineHeight: moderateScale(22), color: grey.main, textAlign: 'center' },
})
