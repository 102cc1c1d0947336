/*
 * Brings in the weekly idol's box above the rest of the page without a jump. The idol comes from
 * the operation store, and its picture is loaded before the box is mounted. The box is first
 * measured while transparent and out of the layout; its height then puts it into the flow and goes
 * to the wrapper around the page. That wrapper starts shifted up by the same height, covering the
 * box, and slides down to reveal it. Pressing the box logs the press and opens a modal.
 */
import { type ReactNode, useEffect, useState } from 'react'
import {
  Animated,
  Easing,
  type LayoutChangeEvent,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
} from 'react-native'
import { FastImageContainer, SectionContainer } from '@/Component/Container'
import { nativeDriver } from '@/Component/Motion/nativeDriver'
import { useReduceMotion } from '@/Component/Motion/useReduceMotion'
import { CreditSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { pictures } from '@/Device/pictures'
import { untilTypefaceIsThere } from '@/Device/typeface'
import { moderateScale } from '@/Helper/scale'
import { toLocaleString } from '@/Helper/text'
import type { WeeklyIdol } from '@/Model/operation'
import { font } from '@/Resource/font'
import { useOperationStore } from '@/Store/operationStore'
import { useHomeLandingStore } from '../HomeLandingScreenProvider'
import { saveHomeLandingLog } from '../saveHomeLandingLog'
import { getWeeklyIdol } from '../weeklyIdol'

const { grey, orange } = themeColors()

/** Last week's top earner, once the picture is there. Until then the rest of the page, `children`, stands in that place. */
export const HomeLandingWeeklyIdolSection = ({ children }: { children: ReactNode }) => {
  const weeklyIdol = useOperationStore(state => state.weeklyIdol)
  // Holds the address that was loaded rather than a flag. If the idol's picture changes, the two
  // no longer match, and the box goes away until the new one is there.
  const [loadedUrl, setLoadedUrl] = useState<string>()
  const [height, setHeight] = useState(0)
  const url = weeklyIdol?.backgroundImageUrl

  useEffect(() => {
    getWeeklyIdol()
  }, [])
  // A failed load leaves the box out. An answer that arrives late for an earlier address does no
  // harm, since it doesn't equal the present one.
  useEffect(() => {
    if (url) pictures.prefetch(url).then(isLoaded => isLoaded && setLoadedUrl(url))
  }, [url])

  // Called again whenever the box's layout changes, so the height follows a text that wraps
  // differently later.
  const takeRoom = async ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    await untilTypefaceIsThere()
    // The first height above 0 does two things in one update: the box loses its measuring style
    // and takes its room, and the wrapper below moves up by that much.
    setHeight(layout.height)
  }

  return (
    <>
      {weeklyIdol && url && loadedUrl === url && (
        <View
          // Measured out of the way first: it gets its whole room in one step.
          aria-hidden={height === 0}
          onLayout={takeRoom}
          style={height === 0 && styles.measured}
        >
          <Idol {...weeklyIdol} />
        </View>
      )}
      <SlidingOff height={height}>{children}</SlidingOff>
    </>
  )
}

/** Covers what has got its room above until it slides off it. The page is laid out once, not with every frame. */
const SlidingOff = ({ height, children }: { height: number; children: ReactNode }) => {
  const isStill = useReduceMotion()
  const [progress] = useState(() => new Animated.Value(0))
  // The effect depends on this boolean and not on the height itself, so a later change of height
  // doesn't start the slide again.
  const hasRoom = height > 0

  useEffect(() => {
    if (!hasRoom) return
    // With reduced motion the page jumps to its final place. If the setting changes during a
    // slide, the cleanup stops the running animation first.
    if (isStill) return progress.setValue(1)
    const sliding = Animated.timing(progress, {
      toValue: 1,
      delay: 500,
      duration: 800,
      easing: Easing.ease,
      useNativeDriver: nativeDriver,
    })
    sliding.start()
    return () => sliding.stop()
  }, [progress, hasRoom, isStill])

  // With a height of 200 the shift starts at -200, which cancels the room the box has just taken,
  // so the page seems not to move. Halfway through the progress it is -100, and at the end 0.
  // Before there is a height, nothing is shifted.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [-height, 0] })
  // It comes after the box, so it is drawn over it, and its white background is what hides the box
  // until it slides away.
  return <Animated.View style={[styles.below, { transform: [{ translateY }] }]}>{children}</Animated.View>
}

/**
 * Without the default, a missing nickname would be printed as the word undefined.
 */
const Idol = ({ userNickname = '', credit, backgroundImageUrl }: WeeklyIdol) => {
  const store = useHomeLandingStore()
  const open = () => {
    saveHomeLandingLog('PRESS_WEEKLY_IDOL')
    store.getState().showModal({ modalType: 'WEEKLY_IDOL' })
  }
  return (
    <SectionContainer style={styles.section}>
      <TouchableOpacity role="button" activeOpacity={1} onPress={open} style={styles.box}>
        <FastImageContainer source={{ uri: backgroundImageUrl }} style={styles.picture} />
        <View style={styles.texts}>
          <Text style={styles.text}>{`${userNickname}님은`}</Text>
          <View style={styles.line}>
            <CreditSymbol size={16} color="#FF8F1F" />
            <Text style={[styles.text, styles.credit]}>{toLocaleString(credit)}</Text>
            <Text style={styles.text}>{' 을 '}</Text>
            <Text style={styles.text}>일주일 동안 모았어요!</Text>
          </View>
        </View>
      </TouchableOpacity>
    </SectionContainer>
  )
}

const LINE_HEIGHT = moderateScale(24)
/** As high as the texts when they take three lines: another typeface that arrives later moves nothing below. */
const PICTURE_SIZE = 3 * LINE_HEIGHT

const styles = StyleSheet.create({
  measured: { position: 'absolute', left: 0, right: 0, opacity: 0 },
  below: { backgroundColor: grey.white },
  section: { paddingBottom: 40 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(14),
    padding: moderateScale(14),
    borderWidth: 2,
    borderColor: grey.disabled,
    borderRadius: 16,
    overflow: 'hidden',
  },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: PICTURE_SIZE / 2 },
  texts: { flex: 1 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  text: { ...font.semibold, fontSize: moderateScale(16), lineHeight: LINE_HEIGHT, color: '#37373E' },
  credit: { ...font.bold, marginLeft: 2, fontSize: moderateScale(18), color: orange.text },
})
