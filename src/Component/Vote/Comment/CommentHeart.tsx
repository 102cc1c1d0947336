/*
 * Draws a like button, a heart above its count in one shared colour. It holds no state: the caller
 * decides whether it is liked, and blocks presses through `busy`.
 */
import { Animated, Pressable, StyleSheet, Text } from 'react-native'
import { HeartSymbol } from '@/Component/Symbol'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

interface Props {
  liked: boolean
  likeNum?: number
  /**
   * Owned and animated by the caller. It scales the heart alone, so the count stays still.
   */
  scale: Animated.Value
  /** A press is still at work. */
  busy: boolean
  onPress: () => void
}

export const CommentHeart = ({ liked, likeNum, scale, busy, onPress }: Props) => {
  const color = liked ? '#FF2D55' : '#666666'
  // A `likeNum` of 0 or undefined shows no digit, as `||` turns both into an empty text.
  return (
    <Pressable
      role="button"
      aria-label={liked ? '좋아요 취소' : '좋아요'}
      disabled={busy}
      onPress={onPress}
      style={styles.heart}
    >
      <Animated.View style={{ transform: [{ scale }] }}>
        <HeartSymbol size={18} fill={liked} color={color} />
      </Animated.View>
      <Text style={[styles.count, { color }]}>{likeNum || ''}</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  heart: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(2),
    minWidth: 44,
    minHeight: 44,
  },
  count: {
    ...font.medium,
    fontSize: moderateScale(11),
    lineHeight: moderateScale(14),
    fontVariant: ['tabular-nums'],
  },
})
