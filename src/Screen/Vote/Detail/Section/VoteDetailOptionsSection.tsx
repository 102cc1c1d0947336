/*
 * Draws the box in which the member picks options, votes and reads the result, or a single button
 * when the vote is an advertisement. The chosen indexes live in the detail store: the options box
 * writes them, and the status button takes them from there to vote. The ratio flag travels the
 * same way from the switch at the top to the options box. Pressing an option's picture opens its
 * modal through the store.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { themeColors } from '@/Component/Theme/theme'
import {
  VoteAdvertisementButton,
  VoteOptionsBox,
  VoteStatisticsRow,
  VoteStatusButtonV2,
} from '@/Component/Vote'
import { countVoters, isResultShown } from '@/Component/Vote/voteResult'
import { useVoteStanding } from '@/Component/Vote/voteStanding'
import { moderateScale } from '@/Helper/scale'
import { VOTE_LOGS } from '@/Model/logs/vote'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { useVoteDetailContext, useVoteDetailStore } from '../VoteDetailProvider'
import { ChallengeConditionTooltip } from './ChallengeConditionTooltip'

/**
 * `goto_stat` and `share` are each handed to both the status button and the statistics row, so the
 * names alone don't tell which of the two was used.
 */
const { participate, see_vote_result, goto_stat, share } = VOTE_LOGS.detail

/** Where the member votes and reads the result. */
export const VoteDetailOptionsSection = () => {
  const voteDetail = useVoteDetailContext(state => state.voteDetail)
  const participating = useVoteDetailContext(state => state.participating)
  const selectedOptionIndexes = useVoteDetailContext(state => state.selectedOptionIndexes)
  const showResultByRatio = useVoteDetailContext(state => state.showResultByRatio)
  // Gives the actions only. Whatever has to redraw the section is read by the selectors above.
  const context = useVoteDetailStore().getState()
  const navigation = useAppNavigation()

  // Stands after the hooks, since a return between them would change their order from one render
  // to the next. An advertisement shows no options, result switch or voter count.
  if (voteDetail.isAdvertisement) {
    return (
      <SectionContainer style={styles.section}>
        <VoteAdvertisementButton
          navigation={navigation}
          vote={voteDetail}
          participating={participating}
          setParticipating={context.setParticipating}
          firebaseLogNameOnParticiapte={participate}
        />
      </SectionContainer>
    )
  }

  // The status button gets the whole vote besides the indexes, and reports back through
  // `onParticipateVoteEnd`, so the store learns when voting has ended.
  return (
    <SectionContainer style={styles.section}>
      <View style={styles.box}>
        <ResultSwitch />
        <VoteOptionsBox
          vote={voteDetail}
          showRatio={showResultByRatio}
          selectedOptionIndexes={selectedOptionIndexes}
          setSelectedOptionIndexes={context.setSelectedOptionIndexes}
          onPressImage={optionImageIndex =>
            context.showModal({ modalType: 'OPTION_IMAGE', modalProps: { optionImageIndex } })
          }
        />
        <VoteStatusButtonV2
          navigation={navigation}
          vote={voteDetail}
          selectedOptionIndexes={selectedOptionIndexes}
          onParticipateVoteEnd={context.onParticipateVoteEnd}
          firebaseLogNameOnParticiapte={participate}
          firebaseLogNameOnShowResult={see_vote_result}
          firebaseLogNameOnGotoStatistic={goto_stat}
          firebaseLogNameOnShare={share}
        />
        <VoteStatisticsRow
          navigation={navigation}
          vote={voteDetail}
          firebaseLogNameOnGotoStatistics={goto_stat}
          firebaseLogNameOnShare={share}
        />
        <View style={styles.voters}>
          <Text style={styles.votersText}>{`${countVoters(voteDetail)}명 투표`}</Text>
          <ChallengeConditionTooltip />
        </View>
      </View>
    </SectionContainer>
  )
}

/** Says whether several options may be chosen, and changes between percentages and head counts. */
const ResultSwitch = () => {
  const voteDetail = useVoteDetailContext(state => state.voteDetail)
  const showResultByRatio = useVoteDetailContext(state => state.showResultByRatio)
  const { toggleShowResultOnRatio } = useVoteDetailStore().getState()
  // The standing is read as an argument but still on each render, ahead of the early return, as a
  // hook needs.
  const hasResult = isResultShown(voteDetail, useVoteStanding(voteDetail))
  // The row stays for a multiple-choice vote without a result, where it holds just the label, and
  // for a single-choice vote with a result, where it holds just the switch.
  if (!voteDetail.allowMultiChoice && !hasResult) return null
  // The label's text element is drawn even when empty, because its flex pushes the switch to the
  // right. The switch names the view it leads to, not the current one: with percentages on screen
  // it offers the head counts.
  return (
    <View style={styles.head}>
      <Text style={styles.multiple}>{voteDetail.allowMultiChoice && '복수선택'}</Text>
      {hasResult && (
        <Pressable role="button" onPress={toggleShowResultOnRatio} style={styles.switch}>
          <Text style={styles.switchText}>{showResultByRatio ? '득표 수로 보기' : '비율로 보기'}</Text>
        </Pressable>
      )}
    </View>
  )
}

const { grey, purple } = themeColors()
/**
 * With its negative margins the 44 high head row takes up 44 - 14 - 12 = 18 in the column, so a
 * change to its height needs the margins changed with it.
 */
const styles = StyleSheet.create({
  section: { marginBottom: moderateScale(20) },
  box: {
    gap: moderateScale(12),
    padding: moderateScale(16),
    borderWidth: 1,
    borderColor: '#DDDDDD',
    borderRadius: 12,
  },
  // The switch is as high as a thumb wants it, and reaches into the space around its row.
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 44, marginTop: -14, marginBottom: -12 },
  multiple: { flex: 1, ...font.semibold, fontSize: moderateScale(12), color: purple.text },
  switch: { alignSelf: 'stretch', justifyContent: 'center' },
  switchText: {
    ...font.medium,
    fontSize: moderateScale(12),
    color: grey.mild,
    textDecorationLine: 'underline',
  },
  voters: { flexDirection: 'row', alignItems: 'center' },
  votersText: {
    ...font.medium,
    fontSize: moderateScale(12),
    fontVariant: ['tabular-nums'],
    color: grey.mild,
  },
})
