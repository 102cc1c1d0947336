/*
 * Writes the first line of a vote card: a prefix and the category's name, looked up by its key in
 * the store. With showFeedType the feed's name stands above it.
 */
import { StyleSheet, Text, View } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useDynamicVoteConstant } from '@/Store/Constants/dynamicVoteConstant'

const { purple } = themeColors()

/** The colour of a card's first line, which steps back where the feed's name stands above it. */
export const headerColor = (showFeedType: boolean) => (showFeedType ? '#333333' : purple.text)

interface Props {
  category: string
  /** Stands before the category. */
  prefix?: string
  hideCategory: boolean
  showFeedType: boolean
}

export const VoteCardCategory = ({ category, prefix = '# ', hideCategory, showFeedType }: Props) => {
  const name = useDynamicVoteConstant(state => state.getVoteCategoryName(category))
  // False when the category is hidden, which React draws as nothing.
  const line = !hideCategory && (
    <Text numberOfLines={1} style={[styles.category, { color: headerColor(showFeedType) }]}>
      {prefix + name}
    </Text>
  )
  // The empty view holds the place: the cards spread their header with space-between, and a badge
  // or reward left alone there would move to the left.
  if (!showFeedType) return line || <View />
  return (
    <View style={styles.block}>
      <Text style={styles.feedType}>커뮤니티</Text>
      {line}
    </View>
  )
}

/**
 * Shrinking lets a long name be cut off instead of pushing its neighbour out of the header.
 */
const styles = StyleSheet.create({
  block: { flexShrink: 1, gap: moderateScale(2) },
  feedType: { ...font.bold, fontSize: moderateScale(13), color: purple.text },
  category: {
    flexShrink: 1,
    ...font.semibold,
    fontSize: moderateScale(13),
    lineHeight: moderateScale(20),
  },
})
