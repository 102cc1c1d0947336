/*
 * Shows a vote's title, up to four lines of its content and its first picture, all as one button.
 * The picture gives way to a playable video, which the cards place right below this body. Spacing
 * depends on what is there: the last text carries the gap to whatever follows.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { FastImageContainer } from '@/Component/Container'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import type { Vote } from '@/Model/vote'
import { font } from '@/Resource/font'
import { getVideoId } from './VoteCardVideo'

/**
 * Read once when the module loads, for the styles below.
 */
const { grey } = themeColors()

interface Props {
  vote: Vote
  onPress: () => void
}

/** What a vote asks: its text and its first picture, for which a video leaves no room. */
export const VoteCardBody = ({ vote, onPress }: Props) => {
  const { title, content, imageUrls, hideThumbnail } = vote
  // False for a missing list as well as for an empty one.
  const hasPicture = Boolean(imageUrls?.length)
  // Without content the title is the last text: it gets a margin of 16 if the vote has a picture,
  // else a padding of 10. That holds for a picture withheld in favour of a video, too, so the
  // video keeps its distance. With hideThumbnail the box keeps its size but shows a question mark,
  // and the picture isn't rendered at all.
  return (
    <TouchableOpacity role="button" activeOpacity={0.7} onPress={onPress}>
      <Text
        numberOfLines={1}
        style={[styles.title, !content && (hasPicture ? styles.lastText : styles.onlyText)]}
      >
        {title}
      </Text>
      {content ? (
        <Text lineBreakStrategyIOS="hangul-word" numberOfLines={4} style={[styles.content, styles.lastText]}>
          {content}
        </Text>
      ) : null}
      {hasPicture && !getVideoId(vote) ? (
        <View style={[styles.picture, hideThumbnail && styles.hidden]}>
          {hideThumbnail ? (
            <Text style={styles.questionMark}>?</Text>
          ) : (
            <FastImageContainer source={{ uri: imageUrls?.[0] }} style={styles.fullHeight} />
          )}
        </View>
      ) : null}
    </TouchableOpacity>
  )
}

/**
 * In a body 300 wide the picture's box is 270 by 180: 90% of the width, divided by 1.5.
 */
const styles = StyleSheet.create({
  title: {
    ...font.bold,
    fontSize: moderateScale(17),
    lineHeight: moderateScale(24),
    color: grey.black,
  },
  content: {
    marginTop: moderateScale(4),
    ...font.regular,
    fontSize: moderateScale(14),
    lineHeight: moderateScale(21),
    color: grey.main,
  },
  onlyText: { paddingBottom: moderateScale(10) },
  lastText: { marginBottom: moderateScale(16) },
  // Its shape doesn't wait for the picture: nothing in the list moves when that arrives.
  picture: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: '90%',
    maxHeight: moderateScale(320),
    aspectRatio: 1.5,
    marginBottom: moderateScale(16),
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: grey.inactive,
  },
  hidden: { backgroundColor: grey.unfocused },
  fullHeight: { height: '100%' },
  questionMark: { ...font.bold, fontSize: moderateScale(48), color: grey.white },
})
