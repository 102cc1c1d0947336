/*
 * Shows the card for the focused day above the calendar and animates its coming and going. The
 * store's emotionPopupVisible says whether the card is wanted, the local visible says whether it
 * is mounted, and the effect brings the second in line with the first. Opening fetches the
 * pictures, mounts the card and then animates it; closing animates first and unmounts at the end.
 * The service day decides between the card that records and the one that just shows.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'
import { ModalWindow } from '@/Component/Modal/ModalWindow'
import { Overlay, TapGuard } from '@/Component/Modal/Overlay'
import { nativeDriver } from '@/Component/Motion/nativeDriver'
import { themeColors } from '@/Component/Theme/theme'
import { pictures } from '@/Device/pictures'
import { moderateScale } from '@/Helper/scale'
import { useServiceDay } from '@/Helper/useServiceDay'
import { useDynamicOperationConstant } from '@/Store/Constants/dynamicOperationConstant'
import { getEmotionPicture } from './DailyEmotionImage'
import { useDailyEmotionContext } from './DailyEmotionScreenProvider'
import { NonTodayEmotionPopup } from './NonTodayEmotionPopup'
import { TodayEmotionPopup } from './TodayEmotionPopup'

const { grey } = themeColors()

/** A picture that can't be had leaves its place empty; the diary opens all the same. */
const fetchPictures = () =>
  Promise.all(
    useDynamicOperationConstant.getState().EMOTIONS.map(async ({ value }) => {
      const address = getEmotionPicture(value)
      // A rejection becomes false, so one missing picture can't fail the Promise.all and hold the
      // card back.
      const good = await pictures.prefetch(address).catch(() => false)
      if (!good) console.log('A picture of the diary is missing:', address)
    }),
  )

/** A card over the calendar: it comes when its pictures are there, and leaves by fading. */
export const DailyEmotionPopup = () => {
  const wanted = useDailyEmotionContext(state => state.emotionPopupVisible)
  const close = useDailyEmotionContext(state => state.closeEmotionPopup)
  const focusedDay = useDailyEmotionContext(state => state.focusedDate.dateString)
  const isToday = useServiceDay() === focusedDay
  const [visible, setVisible] = useState(false)
  // The lazy initialiser in state keeps a single Animated.Value across renders.
  const [progress] = useState(() => new Animated.Value(0))

  const open = useEffectEvent(() =>
    Animated.timing(progress, {
      toValue: 1,
      delay: 200,
      duration: 300,
      easing: Easing.bezier(0.15, 0.83, 0.64, 1),
      useNativeDriver: nativeDriver,
    }).start(),
  )
  // finished is false when open takes over the value halfway, so a card wanted again isn't
  // unmounted. The curve dips below 0 at first, which lifts progress a little over 1: the card
  // swells slightly before it shrinks.
  const leave = useEffectEvent(() =>
    Animated.timing(progress, {
      toValue: 0,
      duration: 360,
      easing: Easing.bezier(0.84, -0.3, 0.92, 0.59),
      useNativeDriver: nativeDriver,
    }).start(({ finished }) => finished && setVisible(false)),
  )

  // An opening takes two runs: wanted without visible fetches and sets visible, and that change
  // brings the run that calls open.
  useEffect(() => {
    if (!wanted) return leave()
    if (visible) return open()
    // Closing or unmounting during the fetch clears this flag, so late pictures don't mount a card
    // that is no longer wanted.
    let stillWanted = true
    fetchPictures().then(() => stillWanted && setVisible(true))
    return () => {
      stillWanted = false
    }
  }, [wanted, visible])

  // A card that has faded out is unmounted, so the next opening starts with fresh state inside it.
  if (!visible) return null
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.6, 1] })
  return (
    <ModalWindow name="감정 기록" visible animationType="none" onRequestClose={close}>
      <Overlay onPress={close} style={styles.ground}>
        <Animated.View style={[styles.place, { opacity: progress, transform: [{ scale }] }]}>
          <TapGuard style={styles.card}>
            {isToday ? <TodayEmotionPopup closing={!wanted} /> : <NonTodayEmotionPopup />}
          </TapGuard>
        </Animated.View>
      </Overlay>
    </ModalWindow>
  )
}

const styles = StyleSheet.create({
  ground: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.1)' },
  place: { width: '90%' },
  card: {
    padding: moderateScale(20),
    borderRadius: 24,
    backgroundColor: grey.white,
    boxShadow: '0 8px 32px rgba(31, 34, 51, 0.16)',
  },
})
