/*
 * Shows a vote's pictures in one of two layouts. A single picture, or a vote with
 * arrangeImgInVertical, gets a plain column without any presses. Otherwise the pictures stand in a
 * row that scrolls sideways, share one height and can be enlarged if the parent handles that.
 */
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { FastImageContainer } from '@/Component/Container'
import { moderateScale } from '@/Helper/scale'
import type { Vote } from '@/Model/vote'
import { EnlargeablePicture } from './EnlargeablePicture'

/**
 * Used when the vote brings no height of its own, or 0.
 */
const CAROUSEL_HEIGHT = 140

interface Props {
  voteDetail: Vote
  /** Called with a picture's position, by pictures side by side only. */
  onPressImage?: (index: number) => void
  style?: StyleProp<ViewStyle>
  contentContainerStyle?: StyleProp<ViewStyle>
}

/** All pictures of a vote: one alone or several below each other in full width, else side by side. */
export const VoteContentImage = ({ voteDetail, onPressImage, style, contentContainerStyle }: Props) => {
  const { imageUrls, arrangeImgInVertical, imageCarouselHeight } = voteDetail
  if (!imageUrls) return null
  if (imageUrls.length === 1 || arrangeImgInVertical) {
    return (
      <View style={[styles.box, style]}>
        {imageUrls.map(uri => (
          <FastImageContainer key={uri} source={{ uri }} />
        ))}
      </View>
    )
  }
  const height = imageCarouselHeight || CAROUSEL_HEIGHT
  // Without onPressImage each picture gets undefined, which makes EnlargeablePicture a plain view.
  // The list must not grow, or it would take more than the height of its pictures.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[{ height, flexGrow: 0 }, style]}
      contentContainerStyle={[styles.carousel, contentContainerStyle]}
    >
      {imageUrls.map((uri, index) => (
        <EnlargeablePicture
          key={uri}
          label={`사진 ${index + 1}`}
          onPress={onPressImage && (() => onPressImage(index))}
          style={[styles.box, styles.carouselPicture, { height }]}
        >
          <FastImageContainer source={{ uri }} fitOnHeight style={{ height }} />
        </EnlargeablePicture>
      ))}
    </ScrollView>
  )
}

/**
 * Padding and margin add up: 12 + 4 = 16 before the first picture, and 4 + 4 = 8 between two,
 * before scaling.
 */
const styles = StyleSheet.create({
  box: { borderRadius: 12, overflow: 'hidden' },
  carousel: { paddingHorizontal: moderateScale(12) },
  carouselPicture: { marginHorizontal: moderateScale(4) },
})
