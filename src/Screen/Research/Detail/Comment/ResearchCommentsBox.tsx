/*
 * Stacks comments in one box and renders nothing at all for an empty list, so no stray margin is
 * left behind. The index passed down lets each comment after the first draw a dividing line.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { ResearchCommentEntry } from '@/Model/research'
import { ResearchComment } from './ResearchComment'

interface Props {
  comments: ResearchCommentEntry[]
  style?: StyleProp<ViewStyle>
}

/** A few comments in a box of their own. */
export const ResearchCommentsBox = ({ comments, style }: Props) =>
  comments.length > 0 ? (
    <View style={[styles.box, style]}>
      {comments.map((comment, index) => (
        <ResearchComment key={comment._id} comment={comment} index={index} />
      ))}
    </View>
  ) : null

const styles = StyleSheet.create({ box: { marginBottom: 12 } })
