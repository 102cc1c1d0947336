/*
 * Wraps the scrolling list in a box that listens for touches and the mouse, and turns a downward
 * pull at the list's top into a refresh. Both inputs feed the same `begin`, `move` and `end`,
 * which keep the gesture in local variables and pass only the distance to React. That distance, or
 * a running refresh, sets the height of the place where the spinner shows.
 */
import { type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { shadowStyles } from '@/Component/Theme/globalStyles'
import { themeColors } from '@/Component/Theme/theme'
import { onMousePull } from '@/Device/mousePull'

const { grey, purple } = themeColors()

/** How far a pull leads down, and how far the spinner follows at most. */
const TRIGGER = 64
const FARTHEST = 96

interface Props {
  refreshing: boolean
  onRefresh: () => void
  /** The scrolling list, which React Native passes to its `refreshControl`. */
  children?: ReactElement
}

/** The `refreshControl` of a list: a pull at its top asks for what is new, by finger or mouse. */
export const PullToRefresh = ({ refreshing, onRefresh, children }: Props) => {
  const box = useRef<View>(null)
  const [pulled, setPulled] = useState(0)

  // The listeners are attached once, yet this still sees the latest `refreshing` and `onRefresh`.
  const release = useEffectEvent((distance: number) => {
    setPulled(0)
    if (distance >= TRIGGER && !refreshing) onRefresh()
  })

  useEffect(() => {
    // In the browser a view is its element.
    const element = box.current as unknown as HTMLElement
    // The list must stay the first child of the box; the spinner is drawn after it.
    const list = element.firstElementChild
    if (!(list instanceof HTMLElement)) return
    // Keeps the browser's own pull-to-refresh from answering the same gesture.
    list.style.overscrollBehaviorY = 'contain'

    let start: number | undefined
    let distance = 0
    const begin = (y: number) => {
      // A gesture that begins further down the list is ignored to its end, even if it reaches the
      // top.
      start = list.scrollTop <= 0 ? y : undefined
      return start !== undefined
    }
    const move = (y: number) => {
      if (start === undefined) return
      // The spinner follows at half speed: a finger 100 down gives 50, too little; 128 gives 64,
      // which refreshes; from 192 on it stays at 96.
      distance = list.scrollTop <= 0 ? Math.min(Math.max((y - start) / 2, 0), FARTHEST) : 0
      setPulled(distance)
    }
    const end = () => {
      if (start === undefined) return
      start = undefined
      release(distance)
      // Without this, a mere tap after a pull of 70 would release 70 again and refresh.
      distance = 0
    }

    const ended = new AbortController()
    const passive = { passive: true, signal: ended.signal }
    element.addEventListener('touchstart', ({ touches }) => begin(touches[0].clientY), passive)
    element.addEventListener('touchmove', ({ touches }) => move(touches[0].clientY), passive)
    element.addEventListener('touchend', end, passive)
    element.addEventListener('touchcancel', end, passive)
    // A mouse pull begins at 0, so `move` takes its values as the way gone since then.
    const endMouse = onMousePull(element, {
      direction: 'upright',
      // A double press selects a word.
      begin: ({ detail }) => detail === 1 && begin(0),
      move,
      end,
    })
    return () => {
      ended.abort()
      endMouse()
    }
  }, [])

  // While refreshing, the place stays open at 64 with the disc fully opaque; a pull of 32 shows it
  // at half opacity.
  const height = refreshing ? TRIGGER : pulled
  return (
    <View ref={box} style={styles.box}>
      {children}
      {height > 0 && (
        <View aria-hidden={!refreshing} style={[styles.place, { height }]}>
          <View style={[styles.disc, shadowStyles.floating, { opacity: height / TRIGGER }]}>
            <ActivityIndicator color={purple.main} animating={refreshing} hidesWhenStopped={false} />
          </View>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { flex: 1 },
  place: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'flex-end',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  disc: {
    margin: 10,
    padding: 8,
    borderRadius: 100,
    backgroundColor: grey.white,
  },
})
