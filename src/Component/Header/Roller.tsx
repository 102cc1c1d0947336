/*
 * Shows notifications one line at a time in a window that clips a strip two lines high. An
 * interval advances an index held in a ref, puts the next notification into the lower line and
 * slides the strip up by one line; a timer then copies that notification into the upper line and
 * moves the strip back. With reduced motion the text changes without sliding. A press marks the
 * notification as checked, logs an event and navigates.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, Pressable, StyleSheet, View } from 'react-native'
import { nativeDriver } from '@/Component/Motion/nativeDriver'
import { useReduceMotion } from '@/Component/Motion/useReduceMotion'
import { H4 } from '@/Component/Theme/StyledText'
import { HOME_LOGS } from '@/Model/logs/home'
import type { Notification } from '@/Model/notification'
import { navigateInAppScreen } from '@/Navigation/navigateInAppScreen'
import type { AppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useNotificationStore } from '@/Store/Member/notificationStore'

interface Props {
  navigation: AppNavigation
  datas: Notification[]
  /** Of one line. */
  height?: number
  /** Of one slide, in milliseconds. */
  duration?: number
  /** Between two slides, in milliseconds. */
  interval?: number
  /** Learns which notification shows; nothing once one was pressed. */
  setShowingData?: (notification?: Notification) => void
}

/** A ticker of notifications, one line at a time. */
export const Roller = ({
  navigation,
  datas,
  height = 50,
  duration = 500,
  interval = 3000,
  setShowingData,
}: Props) => {
  // The upper line shows the current one; the lower slides in and then takes its place.
  const [lines, setLines] = useState({ current: 0, next: 0 })
  // Kept in a ref so that the timers read the latest position and a restart of the effect goes on
  // from it.
  const index = useRef(0)
  const [offset] = useState(() => new Animated.Value(0))
  const count = datas.length
  const isStill = useReduceMotion()

  // Reads the latest datas and callback when it runs, so neither has to be a dependency that would
  // restart the interval.
  const tellShowing = useEffectEvent(() => setShowingData?.(datas[index.current]))

  useEffect(() => {
    // Both lines get the same notification before the strip jumps back to 0, so the text in the
    // window stays the same.
    const settle = () => {
      setLines({ current: index.current, next: index.current })
      offset.setValue(0)
    }
    settle()
    // A single notification has nothing to roll to, so no interval starts.
    if (count < 2) return

    let pending: ReturnType<typeof setTimeout>[] = []
    const slide = () => {
      // Wraps at the end: with three notifications, index 2 becomes (2 + 1) % 3 = 0.
      index.current = (index.current + 1) % count
      if (isStill) {
        settle()
        return tellShowing()
      }
      setLines(({ current }) => ({ current, next: index.current }))
      Animated.timing(offset, { toValue: -height, duration, useNativeDriver: nativeDriver }).start()
      // By default the caller is told after 250 ms, halfway through the slide, and the lines
      // settle after 1000 ms. Keep duration + 500 below interval, because the next slide replaces
      // this list and cleanup clears only the latest timers.
      pending = [setTimeout(tellShowing, duration / 2), setTimeout(settle, duration + 500)]
    }
    const sliding = setInterval(slide, interval)
    return () => {
      clearInterval(sliding)
      for (const timer of pending) clearTimeout(timer)
    }
  }, [count, height, duration, interval, offset, isStill])

  // Stands after all hooks, which must run in the same order on each render, and keeps the modulo
  // below from dividing by zero.
  if (!count) return null

  const follow = ({ category, _id, destination }: Notification) => {
    useNotificationStore.getState().checkNotification({ category, notificationId: _id })
    if (destination) {
      makeFirebaseLogEvent(HOME_LOGS.landing.notification.goto_notification_detail)
      navigateInAppScreen({ navigation, destination })
    } else {
      makeFirebaseLogEvent(HOME_LOGS.landing.notification.goto_noti_list_at_home_alarm_message)
      navigation.navigate('MypageNotificationScreen', {})
    }
    setShowingData?.()
  }

  return (
    <View style={[styles.window, { height }]}>
      <Animated.View style={{ height: height * 2, transform: [{ translateY: offset }] }}>
        {[lines.current, lines.next].map((line, place) => {
          // The lines may still hold an index from a longer list: index 4 with three notifications
          // left reads entry 1 until the effect settles.
          const notification = datas[line % count]
          return (
            <Pressable
              // biome-ignore lint/suspicious/noArrayIndexKey: two lines that stay in place
              key={place}
              role="button"
              aria-hidden={place === 1}
              onPress={() => follow(notification)}
              style={[styles.line, { height }]}
            >
              <H4 numberOfLines={1} style={styles.title}>
                {notification.title}
              </H4>
            </Pressable>
          )
        })}
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  line: { justifyContent: 'center', overflow: 'hidden' },
  title: { ...font.semibold },
})
