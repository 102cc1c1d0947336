/*
 * Shows a short hint beside the voter count while a running challenge has too few votes. It reads
 * the vote from the detail store and its standing from a shared hook, then draws either nothing or
 * the fading bubble.
 */
import { StyleSheet, Text } from 'react-native'
import { FilledCaret } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { countVoters } from '@/Component/Vote/voteResult'
import { useVoteStanding } from '@/Component/Vote/voteStanding'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { FadingHint } from '../FadingHint'
import { useVoteDetailContext } from '../VoteDetailProvider'

/**
 * The hint's sentence spells this number out too, so the two have to change together.
 */
const VOTERS_TO_START = 100

/** Tells the author what their challenge still lacks while it runs. */
export const ChallengeConditionTooltip = () => {
  const voteDetail = useVoteDetailContext(state => state.voteDetail)
  const { author, closed } = useVoteStanding(voteDetail)
  // With 99 voters the author still sees the hint; with 100 it is gone.
  if (!author || !voteDetail.challenge || closed || countVoters(voteDetail) >= VOTERS_TO_START) return null
  return (
    <FadingHint delay={2_800} style={styles.hint}>
      <FilledCaret direction="LEFT" size={12} color={purple.main} style={styles.caret} />
      <Text style={styles.text}>최소 100명이 투표해야 챌린지가 시작돼요!</Text>
    </FadingHint>
  )
}

/**
 * Read by the component above, which works because rendering happens after the module has run to
 * its end.
 */
const { grey, purple } = themeColors()
const styles = StyleSheet.create({
  hint: { flex: 1, flexDirection: 'row', alignItems: 'center', marginVertical: -8, marginLeft: 6 },
  caret: { marginRight: -1 },
  text: {
    flexShrink: 1,
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderRadius: 6,
    ...font.medium,
    fontSize: moderateScale(11),
    color: grey.white,
    backgroundColor: purple.main,
    overflow: 'hidden',
  },
})
