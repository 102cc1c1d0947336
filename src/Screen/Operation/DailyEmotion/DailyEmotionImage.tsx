/*
 * Builds the address of an emotion's picture and draws it, as a scaled square unless the caller
 * gives an image style.
 */
import type { ImageStyle } from 'expo-image'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { FastImageContainer } from '@/Component/Container'
import { moderateScale } from '@/Helper/scale'
import { OPERATION_RESOURCE_PREFIX } from '@/Model/settings'

/**
 * The emotion is encoded because it becomes one path segment: 'a/b' turns into 'a%2Fb.png'. The
 * popup prefetches through this same function, so both ask for the identical address.
 */
export const getEmotionPicture = (emotion: string) =>
  `${OPERATION_RESOURCE_PREFIX}/daily-emotions/${encodeURIComponent(emotion)}.png`

interface Props {
  mainEmotion: string
  size?: number
  style?: StyleProp<ViewStyle>
  /** In place of `size`. */
  imageStyle?: StyleProp<ImageStyle>
}

/**
 * An imageStyle replaces the width and height altogether, so it has to bring its own.
 */
export const DailyEmotionImage = ({ mainEmotion, size = 24, style, imageStyle }: Props) => (
  <View style={style}>
    <FastImageContainer
      source={{ uri: getEmotionPicture(mainEmotion) }}
      style={imageStyle ?? { width: moderateScale(size), height: moderateScale(size) }}
    />
  </View>
)
