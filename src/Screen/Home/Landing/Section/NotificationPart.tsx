/*
 * Shows the notification button and, for a few seconds, a tooltip with the number of new likes.
 * When the tab comes on top, a hook asks the server for unchecked reactions, adds up the likes and
 * plays a pop-up animation. The count doubles as the switch for the tooltip: above 0 it is
 * mounted, and the end of the animation sets it back to 0. The tooltip opens the vote tab of the
 * notification screen, and the button opens whichever tab it names.
 */
import { useEffect, useRef, useState } from 'react'
import { Animated, Easing, StyleSheet, TouchableOpacity, View } from 'react-native'
import { axiosGetUncheckedReactionAlarms } from '@/Api/users'
import { nativeDriver } from '@/Component/Motion/nativeDriver'
import { NotificationButtonSegment, type NotificationTab } from '@/Component/Notification'
import { HeartSymbol } from '@/Component/Symbol'
import { H4 } from '@/Component/Theme/PlainText'
import Svg, { Path } from '@/Device/svg'
import { now } from '@/Helper/clock'
import { HOUR } from '@/Model/durations'
import { useAppNavigation } from '@/Navigation/navigation'
import { useIsOnTop } from '@/Navigation/useIsOnTop'
import { font } from '@/Resource/font'
import { useAppStore } from '@/Store/appStore'
import { useUserStore } from '@/Store/Member/userStore'
import { saveHomeLandingLog } from '../saveHomeLandingLog'

const RED = '#D12D42'

/** The bell, and beside it for a moment how often others liked what the member wrote. */
export const NotificationPart = () => {
  const navigation = useAppNavigation()
  const { likes, scale, offset } = useReactions()

  const openReactions = () => {
    // A press that fails the login check ends here, so it is neither logged nor followed by a
    // change of screen.
    if (!useAppStore.getState().checkLoginAndShowModal('NOTIFICATION')) return
    saveHomeLandingLog('PRESS_REACTION_TOOLTIP')
    navigation.navigate('MypageNotificationScreen', {
      initialTopTabRouteName: 'MypageNotificationVoteScreen',
    })
  }
  const openNotifications = (initialTopTabRouteName?: NotificationTab) => {
    saveHomeLandingLog('GOTO_NOTIFICATION')
    navigation.navigate('MypageNotificationScreen', { initialTopTabRouteName })
  }

  return (
    <View style={styles.part}>
      {likes > 0 && (
        <Animated.View style={[styles.tooltip, { transform: [{ translateX: offset }, { scale }] }]}>
          <TouchableOpacity
            role="button"
            aria-label={`새 좋아요 ${likes}개`}
            activeOpacity={1}
            onPress={openReactions}
            style={styles.pressed}
          >
            <View style={styles.body}>
              <HeartSymbol size={16} color="#FFFFFF" fill />
              <H4 style={styles.likes}>{` ${likes}`}</H4>
            </View>
            <TooltipCaret />
          </TouchableOpacity>
        </Animated.View>
      )}
      <NotificationButtonSegment navigateOnPress={openNotifications} />
    </View>
  )
}

const TooltipCaret = () => (
  <Svg width={7} height={12} viewBox="0 0 7 12">
    <Path d="M0 0v12l7-6z" fill={RED} />
  </Svg>
)

/** Asks when the home tab comes on show, but not again within an hour, whatever came of it. */
const useReactions = () => {
  const isOnTop = useIsOnTop()
  // A ref, because noting the time needn't redraw anything. It lasts as long as the component is
  // mounted.
  const lastAttempt = useRef<Date>(undefined)
  const [likes, setLikes] = useState(0)
  const [scale] = useState(() => new Animated.Value(0))
  const [offset] = useState(() => new Animated.Value(0))

  useEffect(() => {
    const check = async () => {
      const { isLoggedIn, userNotificationSetting } = useUserStore.getState()
      const last = lastAttempt.current
      // Being logged out doesn't count as an attempt: the time isn't noted, so the next visit
      // after a login can ask at once.
      if (!isLoggedIn() || (last && now().getTime() - last.getTime() < HOUR)) return
      // Noted before the request, so coming back while it is still running doesn't send another.
      // The earlier time stays in last, which the next line needs.
      lastAttempt.current = now()
      // A new member has never looked.
      const lastCheckedAt = last?.toISOString() ?? (userNotificationSetting.lastCheck || undefined)
      const reply = await axiosGetUncheckedReactionAlarms({ lastCheckedAt })
      // A missing reply adds up to 0, and so does an entry without a count: 2, nothing and 3 make
      // 5.
      const sum = (reply?.notifications ?? []).reduce(
        (total, { uncheckedLikeNum = 0 }) => total + uncheckedLikeNum,
        0,
      )
      if (sum === 0) return
      setLikes(sum)
      // The tooltip is taken away only when the whole sequence has run; an animation that was
      // stopped reports finished as false.
      popUp(scale, offset).start(({ finished }) => finished && setLikes(0))
    }
    if (isOnTop) check()
  }, [isOnTop, scale, offset])

  return { likes, scale, offset }
}

const popUp = (scale: Animated.Value, offset: Animated.Value) => {
  const move = (
    value: Animated.Value,
    toValue: number,
    duration: number,
    easing?: (time: number) => number,
  ) => Animated.timing(value, { toValue, duration, easing, useNativeDriver: nativeDriver })
  // The control value of 1.15 carries the movement slightly past its target before it settles.
  const springy = Easing.bezier(0, 1.15, 1, 1)
  // Waits 1 s, grows in 250 ms, stays 2.5 s, swells for 150 ms and shrinks in 200 ms, 4.1 s in
  // all. It ends at scale 0 and offset 24, so a later run slides in from 24, while the first one
  // starts at offset 0 and only grows. The last moves pass no easing and use the default of
  // Animated.timing.
  return Animated.sequence([
    Animated.delay(1_000),
    Animated.parallel([move(scale, 1, 250, springy), move(offset, 0, 250, springy)]),
    Animated.delay(2_500),
    move(scale, 1.05, 150, springy),
    Animated.parallel([move(scale, 0, 200), move(offset, 24, 200)]),
  ])
}

/**
 * The tooltip's right of 100% places it to the left of the button without taking up room in the
 * header.
 */
const styles = StyleSheet.create({
  part: { flexDirection: 'row', alignItems: 'center', height: '100%' },
  tooltip: { position: 'absolute', right: '100%', justifyContent: 'center', height: '100%' },
  pressed: { flexDirection: 'row', alignItems: 'center', height: '100%' },
  body: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: RED,
  },
  likes: { ...font.semibold, color: '#FFFFFF' },
})
