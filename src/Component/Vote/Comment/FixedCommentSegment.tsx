/*
 * Draws a pinned comment as a tinted row of icon, name and text, without the menu, heart and reply
 * button of ordinary rows. Operators get the owl and a fixed name. For others the name comes from
 * the comment, unless that would give away the author of a vote that hides them.
 */
import { StyleSheet, Text, View } from 'react-native'
import { CharacterThumbnailIcon } from '@/Component/Icon'
import { themeColors } from '@/Component/Theme/theme'
import Svg, { Circle } from '@/Device/svg'
import { moderateScale } from '@/Helper/scale'
import type { Vote, VoteComment } from '@/Model/vote'
import { font } from '@/Resource/font'
import { OwlDrawing } from '@/Resource/OwlDrawing'
import { DELETED_USER, isHiddenAuthor, VOTE_AUTHOR } from './commentTexts'

interface Props {
  comment: VoteComment
  voteDetail: Vote
  /**
   * `VoteCommentV2` passes 0 here unless the writer is disguised.
   */
  randomizeOffset: number
}

/** A comment that the operators pinned above all others. */
export const FixedCommentSegment = ({ comment, voteDetail, randomizeOffset }: Props) => {
  const { author, authorId, content } = comment
  const isOperator = author?.userType === 'ADMIN'
  // The hidden author is checked first, so their nickname doesn't get out. After that a missing
  // author and an empty nickname both end as `DELETED_USER`, because `||` skips empty texts. An
  // operator's row doesn't use this name.
  const name = isHiddenAuthor(comment, voteDetail) ? VOTE_AUTHOR : author?.nickname || DELETED_USER
  return (
    <View style={styles.row}>
      {isOperator ? (
        <OperatorOwl />
      ) : (
        <CharacterThumbnailIcon
          userId={authorId}
          randomizeOffset={randomizeOffset}
          size={moderateScale(32)}
        />
      )}
      <View style={styles.texts}>
        <Text style={styles.name}>{isOperator ? '톨바네' : name}</Text>
        <Text lineBreakStrategyIOS="hangul-word" style={styles.content}>
          {content}
        </Text>
      </View>
    </View>
  )
}

/** The app's own icon. */
const OperatorOwl = () => (
  <Svg width={moderateScale(32)} height={moderateScale(32)} viewBox="0 0 240 240">
    <Circle cx={120} cy={120} r={120} fill={themeColors().purple.main} />
    <OwlDrawing transform="translate(35 35) scale(0.72)" />
  </Svg>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: moderateScale(12),
    paddingVertical: moderateScale(18),
    paddingHorizontal: moderateScale(20),
    backgroundColor: themeColors().purple.mild,
  },
  texts: { flex: 1, gap: moderateScale(4) },
  name: {
    ...font.semibold,
    fontSize: moderateScale(13),
    lineHeight: moderateScale(18),
    color: themeColors().purple.text,
  },
  content: {
    ...font.regular,
    fontSize: moderateScale(14),
    lineHeight: moderateScale(21),
    color: themeColors().grey.deep,
  },
})
