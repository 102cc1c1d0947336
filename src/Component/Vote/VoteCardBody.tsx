import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { FastImageContainer } from '@/Component/Container'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import type { Vote } from '@/Model/vote'
import { getVideoId } from './VoteCardVideo'

const { grey } = themeColors()

interface Props {
  vote: Vote
  onPress: () => void
}

/** What a vote asks: its text and its first picture, for which a video leaves no room. */
export const VoteCardBody = ({ vote, onPress }: Props) => {
  const { title, content, imageUrls, hideThumbnail } = vote
  const hasPicture = Boolean(imageUrls?.length)
  return (
    <TouchableOpacity role="button" activeOpacity={0.7} onPress={onPress}>
      <View style={(content || hasPicture) && styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {content ? (
          <Text lineBreakStrategyIOS="hangul-word" numberOfLines={4} style={styles.content}>
            {content}
          </Text>
        ) : null}
      </View>
      {hasPicture && !getVideoId(vote) ? (
        <View style={styles.picture}>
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

const styles = StyleSheet.create({
  texts: { marginBottom: moderateScale(16) },
  title: {
    fontFamily: 'Pretendard-Bold',
    fontSize: moderateScale(17),
    lineHeight: moderateScale(24),
    color: grey.black,
  },
  content: {
    marginTop: moderateScale(4),
    fontFamily: 'Pretendard-Regular',
    fontSize: moderateScale(14),
    lineHeight: moderateScale(21),
    color: grey.main,
  },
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
    backgroundColor: grey.unfocused,
  },
  fullHeight: { height: '100%' },
  questionMark: { fontFamily: 'Pretendard-Bold', fontSize: moderateScale(48), color: grey.white },
})
