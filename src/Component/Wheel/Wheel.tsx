/*
 * Shows a scrolling column with the chosen item in its middle, and keeps the scroll offset in step
 * with `selected`, which the parent owns. Scrolling runs through `settleSoon` to `settle`, which
 * reports the nearest item by `onSelect`. A press, an arrow key or a screen reader's action calls
 * `onSelect` directly, and the effect after the next render turns the wheel there. `place` lets
 * that effect tell a move the wheel has already made from one it still has to make.
 */
import { useEffect, useRef } from 'react'
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
  type ViewProps,
} from 'react-native'
import { H1 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { followMouse } from './followMouse'

interface Props<Value> {
  /** What a screen reader calls it. */
  name: string
  items: { label: string; value: Value }[]
  selected: Value
  onSelect: (value: Value) => void
}

/**
 * Index and offset convert into each other by this height: item 2 stands in the middle at offset
 * 88. That holds because the padding above the items is one item high, which fits three shown
 * rows.
 */
export const WHEEL_ITEM_HEIGHT = 44
const SHOWN_ITEMS = 3
/** A wheel without a move for so long stands still. */
const SETTLING_TIME = 120

/** Turns by touch, mouse, press or arrow keys, and settles on one of its items. */
export const Wheel = <Value extends string | number | boolean>({
  name,
  items,
  selected,
  onSelect,
}: Props<Value>) => {
  const list = useRef<ScrollView>(null)
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined)
  const isHeld = useRef(false)
  /** Where the wheel stands, as far as it has told. */
  const place = useRef(-1)
  // A value that isn't among the items counts as the first one. `items` must not be empty, because
  // the label at this index is read below.
  const index = Math.max(
    items.findIndex(({ value }) => value === selected),
    0,
  )

  const turnTo = (target: number, animated = true) => {
    list.current?.scrollTo({ y: target * WHEEL_ITEM_HEIGHT, animated })
  }
  const settle = (offset: number) => {
    // While the mouse holds the list, the decision is put off again and again, so that the wheel
    // doesn't snap away under the pointer.
    if (isHeld.current) return settleSoon(offset)
    // With five items, offset 100 gives 2.27 and so item 2. An overscroll to 250 gives 6, which is
    // cut to the last index, 4.
    const target = Math.min(Math.max(Math.round(offset / WHEEL_ITEM_HEIGHT), 0), items.length - 1)
    // Noted before `onSelect`, so that the effect finds the wheel in its place and doesn't scroll
    // again. If the parent keeps the old value, its next render turns the wheel back.
    place.current = target
    // The scroll started here raises `onScroll` and ends in `settle` once more. The tolerance of 1
    // lets that second round come to rest despite fractions.
    if (Math.abs(offset - target * WHEEL_ITEM_HEIGHT) > 1) turnTo(target)
    if (target !== index) onSelect(items[target].value)
  }
  const settleSoon = (offset: number) => {
    clearTimeout(settling.current)
    settling.current = setTimeout(() => settle(offset), SETTLING_TIME)
  }
  const step = (by: number) => {
    const target = index + by
    if (target >= 0 && target < items.length) onSelect(items[target].value)
  }

  // Runs after every render and mostly returns at once. At first `place` is -1, so the wheel jumps
  // to its item without animation; later changes are animated.
  useEffect(() => {
    if (place.current === index) return
    turnTo(index, place.current >= 0)
    place.current = index
  })
  useEffect(() => () => clearTimeout(settling.current), [])
  useEffect(() => followMouse(list.current, isHeld), [])

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // The browser reports a last place, 0, of a wheel that has just gone.
    if (list.current) settleSoon(nativeEvent.contentOffset.y)
  }

  // The browser's key events, which the types of phones don't know.
  const keys = {
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      const by = { ArrowUp: -1, ArrowDown: 1 }[event.key]
      // Other keys give undefined and keep their usual effect. For the arrows, preventing the
      // default keeps the browser from scrolling as well.
      if (!by) return
      event.preventDefault()
      step(by)
    },
  } as ViewProps

  return (
    <View
      accessible
      role="spinbutton"
      aria-label={name}
      aria-valuetext={items[index].label}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
      tabIndex={0}
      style={styles.wheel}
      {...keys}
    >
      <ScrollView
        ref={list}
        tabIndex={-1}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        snapToInterval={WHEEL_ITEM_HEIGHT}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onLayout={() => turnTo(index, false)}
        onScroll={onScroll}
        contentContainerStyle={styles.items}
      >
        {items.map(({ label, value }) => (
          <Pressable
            key={label}
            accessible={false}
            tabIndex={-1}
            onPress={() => onSelect(value)}
            style={styles.item}
          >
            <H1 style={[styles.label, value === selected && styles.selected]}>{label}</H1>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  )
}

const { grey, purple } = themeColors()
const styles = StyleSheet.create({
  wheel: { flex: 1, height: SHOWN_ITEMS * WHEEL_ITEM_HEIGHT },
  items: { paddingVertical: WHEEL_ITEM_HEIGHT },
  item: { alignItems: 'center', justifyContent: 'center', height: WHEEL_ITEM_HEIGHT },
  label: { fontSize: moderateScale(18), color: grey.mild },
  selected: { ...font.bold, color: purple.text },
})
