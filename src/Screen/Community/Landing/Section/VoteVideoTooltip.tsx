import { useEffect, useState } from 'react'
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native'
import { useStore } from 'zustand'
import type { ListMotion } from '@/Component/List'
import { nativeDriver } from '@/Component/Motion/nativeDriver'
import { getStorage, setStorage } from '@/Helper/storage'
import { SuggestionTooltipPicture } from '@/Resource/SuggestionTooltipPicture'

const SEEN_KEY = 'aw_ai_suggestion_tooltip'

interface Props {
  /** Of the list below: the hint waits until somebody has scrolled, and the button beside it is back. */
  motion: ListMotion
  style?: StyleProp<ViewStyle>
}

/** Says once on every device that the app helps to write a vote, and goes by itself. */
export const VoteVideoTooltip = ({ motion, style }: Props) => {
  const [opacity] = useState(() => new Animated.Value(0))
  const isDue = useStore(motion, ({ moved, goesDown }) => moved && !goesDown)

  useEffect(() => {
    if (!isDue) return
    const fade = (toValue: number, duration: number, delay: number) =>
      Animated.timing(opacity, {
        toValue,
        duration,
        delay,
        easing: Easing.bezier(0.93, 0.02, 0.41, 0.82),
        useNativeDriver: nativeDriver,
      })
    const checkAlreadySawYoutubeEmbedded = async () => {
      const seen = await getStorage(SEEN_KEY)
      if (!seen) Animated.sequence([fade(1, 100, 0), fade(0, 600, 3200)]).start()
      setStorage(SEEN_KEY, 'true')
    }
    checkAlreadySawYoutubeEmbedded()
  }, [isDue, opacity])

  return (
    <Animated.View pointerEvents="none" style={[{ opacity }, style]}>
      <SuggestionTooltipPicture />
    </Animated.View>
  )
}
