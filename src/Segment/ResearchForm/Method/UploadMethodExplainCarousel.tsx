/*
 * Shows a window one page wide onto a strip of pages, and moves the strip so that the chosen
 * method's page is in view. The page index comes from `uploadMethod`; an effect animates
 * `position` towards it, and `position` is turned into a horizontal shift. Pages off view stay
 * mounted but are hidden from screen readers.
 */
import { useEffect, useState } from 'react'
import { Animated, Easing, StyleSheet, Text, View } from 'react-native'
import { nativeDriver } from '@/Component/Motion/nativeDriver'
import { useReduceMotion } from '@/Component/Motion/useReduceMotion'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import type { UploadMethod } from '@/Model/enumerations'
import { font } from '@/Resource/font'

/**
 * The entries of each row in `comparison` match these by index, so a new column needs a value in
 * each row and in `unknown`.
 */
const columns = ['데이터 수', '보상 설정', '데이터 관리']
const comparison: Partial<Record<UploadMethod, string[]>> = {
  PAYMENT: ['보장', '자동', '제공'],
  MANUAL_REWARD: ['비보장', '직접 설정', '부분 제공'],
  PAYMENT_PUBLISH: ['비보장', '최소', '미제공'],
}
/**
 * Fills the page for no choice, and that of a method that `comparison` leaves out.
 */
const unknown = ['?', '?', '?']

interface Props {
  width: number
  uploadMethod?: UploadMethod
  /** In the order of their cards. */
  methods: UploadMethod[]
}

/** Slides to what the chosen method includes. */
export const UploadMethodExplainCarousel = ({ width, uploadMethod, methods }: Props) => {
  // The leading undefined is the page for no choice, so `indexOf(undefined)` gives 0 and the first
  // card's page is 1.
  const pages = [undefined, ...methods]
  // A method without a card has no page either: -1 leaves the window empty.
  const page = pages.indexOf(uploadMethod)
  // Starts at 0, so a form that opens with a method already chosen slides there from the first
  // page.
  const [position] = useState(() => new Animated.Value(0))
  const isStill = useReduceMotion()

  useEffect(() => {
    const slide = Animated.timing(position, {
      toValue: page,
      duration: isStill ? 0 : 400,
      easing: Easing.bezier(0, 0.46, 0.28, 1.22),
      useNativeDriver: nativeDriver,
    })
    slide.start()
    // Stops the running slide before the next one starts, which then goes on from wherever the
    // strip is.
    return () => slide.stop()
  }, [page, position, isStill])

  // Two points suffice because interpolation extends beyond its range by default: with a width of
  // 341, page 2 shifts by -682, and page -1 by +341, out of the window.
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [0, -width] })
  return (
    <View style={[styles.window, { width }]}>
      <Animated.View style={[styles.strip, { transform: [{ translateX }] }]}>
        {pages.map((method, index) => (
          <View key={method ?? 'NONE'} aria-hidden={index !== page} style={[styles.page, { width }]}>
            {((method && comparison[method]) ?? unknown).map((value, column) => (
              <View key={columns[column]} style={styles.column}>
                <Text style={styles.title}>{columns[column]}</Text>
                <Text style={styles.value}>{value}</Text>
              </View>
            ))}
          </View>
        ))}
      </Animated.View>
    </View>
  )
}

const { grey } = themeColors()
const styles = StyleSheet.create({
  window: {
    alignSelf: 'center',
    height: moderateScale(90),
    marginTop: moderateScale(12),
    borderRadius: 12,
    overflow: 'hidden',
  },
  strip: { flexDirection: 'row' },
  page: { flexDirection: 'row', height: moderateScale(90), backgroundColor: grey.inactive },
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: moderateScale(8) },
  title: { ...font.regular, fontSize: moderateScale(12), color: grey.mild },
  value: { ...font.bold, fontSize: moderateScale(18), color: grey.deep },
})
