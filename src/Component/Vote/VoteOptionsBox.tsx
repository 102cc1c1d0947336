import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { moderateScale } from '@/Helper/scale'
import type { Vote } from '@/Model/vote'
import { VoteOption } from './VoteOption'
import { getOptionResults, isResultShown, pressOption } from './voteResult'
import { useVoteStanding } from './voteStanding'

interface Props {
  vote: Vote
  /** The positions of the chosen options, in the order in which they were chosen. */
  selectedOptionIndexes: number[]
  setSelectedOptionIndexes: (indexes: number[]) => void
  onPressImage?: (index: number) => void
  /** Percentages in place of head counts. */
  showRatio: boolean
  /** Greyed, and never with results. */
  inactive?: boolean
  style?: StyleProp<ViewStyle>
}

/** The options of a vote: to choose from, or with what everybody chose. */
export const VoteOptionsBox = ({
  vote,
  selectedOptionIndexes,
  setSelectedOptionIndexes,
  onPressImage,
  showRatio,
  inactive = false,
  style,
}: Props) => {
  const standing = useVoteStanding(vote)
  const showResult = !inactive && isResultShown(vote, standing)
  // What is on its way stands still, also on the vote's other cards.
  const selected = standing.participation?.selectedOptionIndexes ?? standing.ballot ?? selectedOptionIndexes
  const { options = [] } = vote
  const results = getOptionResults(vote)

  const onPressOption = (index: number) => {
    if (!standing.categoryOpen || standing.ballot) return
    setSelectedOptionIndexes(pressOption(selectedOptionIndexes, index, vote.allowMultiChoice))
  }

  return (
    <View role={showResult || vote.allowMultiChoice ? undefined : 'radiogroup'} style={[styles.list, style]}>
      {options.map((voteOption, index) => (
        <VoteOption
          // biome-ignore lint/suspicious/noArrayIndexKey: an option is known by its position
          key={index}
          voteOption={voteOption}
          showResult={showResult}
          selected={selected.includes(index)}
          onPress={showResult ? undefined : () => onPressOption(index)}
          onPressImage={onPressImage && (() => onPressImage(index))}
          ratio={results[index].ratio}
          participantsNum={results[index].count}
          won={results[index].won}
          showRatio={showRatio}
          inactive={inactive}
          multiple={vote.allowMultiChoice}
          counting={standing.ballot !== undefined}
          voteId={vote._id}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ list: { gap: moderateScale(8) } })
