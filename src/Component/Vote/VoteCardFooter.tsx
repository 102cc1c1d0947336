/*
 * Draws the bottom row of a vote card in three equal cells: voters, share and comments. Sharing is
 * handled here, through the app's modal. What a press on the comments does is left to the card,
 * since the two kinds of card answer it differently.
 */
import type { ReactElement } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { CheckSymbol, CommentHollowSymbol, ShareSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import type { Vote } from '@/Model/vote'
import { font } from '@/Resource/font'
import { useAppStore } from '@/Store/appStore'
import { countVoters } from './voteResult'

const { grey, purple } = themeColors()
const SYMBOL_COLOR = '#333333'

interface Props {
  vote: Vote
  /** Stands in the check mark's place. */
  ParticipantsSymbol?: ReactElement
  firebaseLogNameOnShare: string
  /**
   * Called on every press, even at a count of 0; a card that wants nothing to happen then has to
   * see to it itself.
   */
  onPressComments: () => void
}

/** How many took part, the way to share, and how many commented. */
export const VoteCardFooter = ({
  vote,
  ParticipantsSymbol,
  firebaseLogNameOnShare,
  onPressComments,
}: Props) => {
  const { commentsNum = 0, beenHot } = vote
  // The store is read at the press, so the footer doesn't render again when other parts of it
  // change. The log name travels with the vote into the modal.
  const share = () =>
    useAppStore.getState().showAppModal('SHARE', { share: { item: vote, firebaseLogNameOnShare } })

  return (
    <View style={styles.row}>
      <View style={styles.cell}>
        {ParticipantsSymbol ?? <CheckSymbol size={16} color={SYMBOL_COLOR} />}
        <Text style={[styles.text, beenHot && styles.hot]}>{`참여 ${countVoters(vote)}`}</Text>
      </View>
      <Pressable role="button" onPress={share} style={[styles.cell, styles.middle]}>
        <ShareSymbol size={16} color={SYMBOL_COLOR} />
        <Text style={styles.text}>공유하기</Text>
      </Pressable>
      <Pressable role="button" onPress={onPressComments} style={[styles.cell, styles.last]}>
        <CommentHollowSymbol size={16} color={SYMBOL_COLOR} />
        <Text style={styles.text}>{`댓글 ${commentsNum}`}</Text>
      </Pressable>
    </View>
  )
}

/**
 * The cells are equally wide, so the middle one stays centred however long the numbers get. The
 * first keeps its content at the left edge, the last at the right.
 */
const styles = StyleSheet.create({
  // Buttons as high as a thumb wants them, without making the card longer.
  row: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 4, marginBottom: -4 },
  cell: {
    flexDirection: 'row',
    alignItems: 'center',
    flex: 1,
    gap: moderateScale(5),
    minHeight: 44,
  },
  middle: { justifyContent: 'center' },
  last: { justifyContent: 'flex-end' },
  text: { ...font.regular, fontSize: moderateScale(13), color: grey.deep },
  hot: { ...font.bold, color: purple.text },
})
