/*
 * Stacks a text bubble on a small triangle, both in the same colour so that they look like one
 * piece.
 */
import { StyleSheet, Text, View } from 'react-native'
import Svg, { Path } from '@/Device/svg'
import { font } from '@/Resource/font'

/**
 * The keys are also what `discount` accepts, so a new kind of discount starts with its text here.
 */
const texts = {
  COUPON: '쿠폰 할인이 적용됐어요',
  PARTNER: '파트너 할인이 적용됐어요',
  STUDENT: '학생 할인이 적용됐어요',
}

/** A bubble that points down to a reduced price, 37 high. */
export const DiscountTooltipPicture = ({ discount }: { discount: keyof typeof texts }) => (
  <View style={styles.picture}>
    <View style={styles.bubble}>
      <Text style={styles.text}>{texts[discount]}</Text>
    </View>
    <Svg width={14} height={8} viewBox="0 0 14 8" style={styles.tip}>
      <Path d="M0 0h14L7 8z" fill="#2E313D" />
    </Svg>
  </View>
)

/**
 * The height is the bubble's 29 plus the tip's 8. The tip's point lies 31 from the right edge: 24
 * of margin and half of its 14.
 */
const styles = StyleSheet.create({
  picture: { alignItems: 'flex-end', height: 37 },
  bubble: {
    justifyContent: 'center',
    height: 29,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: '#2E313D',
  },
  text: { ...font.semibold, fontSize: 12, color: '#FFFFFF' },
  tip: { marginRight: 24 },
})
