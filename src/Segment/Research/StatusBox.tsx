/*
 * Draws the box that tells a project's status, with an optional symbol, a progress bar and a press
 * handler. The status picks a `Look` from a table, and the look decides the colours and whether
 * progress can show at all. The text comes from the caller, so the table holds appearance alone.
 */
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, Text, View, type ViewStyle } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import type { ResearchStatus } from './researchStatus'

interface Look {
  border: string
  /**
   * Left out, the border keeps the platform's default, a solid line.
   */
  borderStyle?: ViewStyle['borderStyle']
  text: string
  ground?: string
  /** The colour of the bar that shows the progress. */
  bar?: string
}

const { blue, grey } = themeColors()
/**
 * The base of most looks: the others spread it and override single fields, so a change here
 * reaches them too.
 */
const framed: Look = { border: '#599BDF', text: blue.text }
const counting: Look = { ...framed, bar: '#D3E8FF' }
const waiting: Look = { ...framed, ground: '#D3E8FF' }

/**
 * The `Record` type demands an entry for each `ResearchStatus`, so a status added there fails the
 * type check until it has a look here.
 */
const looks: Record<ResearchStatus, Look> = {
  INDUCE_PAYMENT: framed,
  ON_INSPECTION: { ...framed, borderStyle: 'dashed' },
  NEED_MODIFICATION: framed,
  NEED_PAYMENT: framed,
  REGISTER_AGAIN: { ...framed, border: '#8BBFF5' },
  CLOSED: { border: grey.mild, text: grey.white, ground: grey.mild },
  PARTICIPATED: counting,
  INVALID_PARTICIPATION: counting,
  NEED_CERTIFICATION: counting,
  COLLECTING: counting,
  COLLECT_MORE: { border: blue.main, text: grey.white, ground: blue.main },
  WAITING: waiting,
  CAN_WAIT: waiting,
  OTHER_ACTION: framed,
  NEED_LOGIN: counting,
  NOT_ELIGIBLE: { border: '#555555', text: '#555555', bar: '#DDE0E8' },
}

/** Above and below the box, which alone is too low for a finger. */
export const touchRoom = 4

interface Props {
  /**
   * Used as the width of the bar as it stands. With `COLLECTING`, 29 fills 29% of the box; with
   * `CLOSED`, whose look has no `bar`, the same 29 draws nothing.
   */
  status: ResearchStatus
  /** In percent. */
  progress?: number
  text: string
  Symbol?: ReactNode
  /** Without it the box takes presses and does nothing: they never open the card. */
  onPress?: () => void
}

/**
 * The prop `Symbol` is renamed to `sign` so that it doesn't hide the global `Symbol`. Without
 * `onPress` the box also loses its button role and its place in the tab order.
 */
export const StatusBox = ({ status, progress = 0, text, Symbol: sign, onPress }: Props) => {
  const look = looks[status]
  return (
    <Pressable
      role={onPress && 'button'}
      accessible={Boolean(onPress)}
      tabIndex={onPress ? 0 : -1}
      onPress={onPress}
      style={[styles.touch, !onPress && styles.still]}
    >
      <View
        style={[
          styles.box,
          { borderColor: look.border, borderStyle: look.borderStyle, backgroundColor: look.ground },
        ]}
      >
        {look.bar && progress > 0 && (
          <View style={[styles.bar, { width: `${progress}%`, backgroundColor: look.bar }]} />
        )}
        {sign && <View style={styles.symbol}>{sign}</View>}
        <Text numberOfLines={1} style={[styles.text, { color: look.text }]}>
          {text}
        </Text>
      </View>
    </Pressable>
  )
}

/**
 * `touchRoom` pads the pressable area above and below, adding 8 to the height in total. `overflow:
 * 'hidden'` on the box keeps the bar inside the rounded corners.
 */
const styles = StyleSheet.create({
  touch: { flex: 1, paddingVertical: touchRoom },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(6),
    minHeight: moderateScale(36),
    paddingHorizontal: moderateScale(8),
    borderWidth: 1,
    borderRadius: 6,
    overflow: 'hidden',
  },
  still: { cursor: 'auto' },
  bar: { position: 'absolute', top: 0, bottom: 0, left: 0 },
  // Above the bar, which the browser would otherwise draw over it.
  symbol: { position: 'relative' },
  text: { ...font.semibold, flexShrink: 1, fontSize: moderateScale(13) },
})
