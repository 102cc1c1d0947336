/*
 * Shows the project's pictures, stacked in a column or side by side in a scrolling row, depending
 * on their number and a setting of the project. The section around them is drawn in either case,
 * so without pictures its bottom padding and border remain.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { FastImageContainer } from '@/Component/Container'
import { moderateScale } from '@/Helper/scale'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { researchDetailScreenStyles } from '../researchDetailScreenStyles'

export const ResearchDetailImageSection = () => (
  <View style={[styles.section, researchDetailScreenStyles.boundary]}>
    <Pictures />
  </View>
)

/** One below the other, or in a row that scrolls sideways. */
const Pictures = () => {
  const {
    imageUrls = [],
    arrangeImagesInVertical,
    imageCarouselHeight,
  } = useResearchDetailScreenStore(state => state.researchDetail)
  if (imageUrls.length === 0) return null
  // A single picture goes to the column whatever the setting says, so the row's fixed height is
  // not forced on it.
  if (imageUrls.length === 1 || arrangeImagesInVertical)
    return (
      <View style={styles.column}>
        {imageUrls.map(uri => (
          <FastImageContainer key={uri} source={{ uri }} />
        ))}
      </View>
    )

  // `||` turns a height of 0 into 140 as well as a missing one, since a row without height would
  // show nothing. The default is scaled like a given height, and the result goes to both the
  // scroll view and each picture, which keeps them equal.
  const height = moderateScale(imageCarouselHeight || 140)
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.carousel, { height }]}
      contentContainerStyle={styles.row}
    >
      {imageUrls.map(uri => (
        <FastImageContainer key={uri} source={{ uri }} fitOnHeight style={[styles.picture, { height }]} />
      ))}
    </ScrollView>
  )
}

/**
 * The 4 taken from the row's padding is the picture's own margin and is not scaled: if 20 scales
 * to 24, the padding is 20 and the first picture begins at 20 + 4 = 24, as in the column. Both
 * must change together. Neighbouring pictures end up 8 apart.
 */
const styles = StyleSheet.create({
  section: { paddingBottom: moderateScale(24) },
  column: {
    marginTop: moderateScale(20),
    marginHorizontal: moderateScale(20),
    borderRadius: 12,
    overflow: 'hidden',
  },
  carousel: { marginTop: moderateScale(20) },
  // With the first picture's own room it begins where the texts do.
  row: { paddingHorizontal: moderateScale(20) - 4 },
  picture: { marginHorizontal: 4, borderRadius: 12 },
})
