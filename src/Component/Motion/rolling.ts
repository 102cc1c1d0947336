/*
 * Holds the props, pace and styles that both RollingStrip components share.
 */
import type { ReactElement } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

export interface RollingStripProps {
  /** Equally wide, each with a key. */
  cells: ReactElement[]
  /**
   * Has to match the drawn width, or the strip jumps at each new round.
   */
  cellWidth: number
  rolling?: boolean
  style?: StyleProp<ViewStyle>
}

/**
 * Milliseconds; the duration grows with the count, so the speed doesn't change.
 */
export const TIME_PER_CELL = 1_200

export const rollingStyles = StyleSheet.create({
  window: { flexDirection: 'row', overflow: 'hidden' },
  strip: { flexDirection: 'row', flexShrink: 0 },
})
