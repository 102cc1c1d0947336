/*
 * Lists the options of today's vote and lets the member choose among them, or ask for another
 * vote. The choice belongs to the page: a press computes the new indexes with pressOption and
 * hands them up, and they come back as props. Once the vote is answered, the same list shows the
 * recorded choice, greyed and locked, and the way to another vote disappears.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { FastImageContainer } from '@/Component/Container'
import { CheckSymbol } from '@/Component/Symbol'
import { H2, H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { pressOption } from '@/Component/Vote/voteResult'
import { moderateScale } from '@/Helper/scale'
import { showBlackToast } from '@/Helper/toast'
import { HOME_DAILYCONTENT_LOGS } from '@/Model/logs/dailyContent'
import { CategoryBotPicture } from '@/Resource/CategoryBotPicture'
import { saveActionLog } from '@/Store/eventLogging'
import { useDailyContentContext } from '../DailyContentScreenProvider'

interface Props {
  /**
   * Positions in todayVote.options, counted from 0: the page's open choice, or the recorded one
   * after voting.
   */
  selectedOptionIndexes: number[]
  setSelectedOptionIndexes: (indexes: number[]) => void
  /**
   * Puts the next vote in place of this one, if there is one; it doesn't tell whether it did.
   */
  refreshTodayVote: () => void
}

export const OptionsPart = ({ selectedOptionIndexes, setSelectedOptionIndexes, refreshTodayVote }: Props) => {
  const { todayVote, participateVoteToday, participating, showModal, updateUserDeprioritizedCategories } =
    useDailyContentContext()
  // A vote without options gives an empty list instead of failing at map.
  const { options = [], allowMultiChoice } = todayVote

  // Passing over a vote counts as a hint about its categories. They are noted first, and then the
  // page moves on to the next vote. The toast thanks for the hint and comes up whether or not
  // another vote was found.
  const getOtherVote = () => {
    saveActionLog(HOME_DAILYCONTENT_LOGS.vote_page.get_other_vote)
    updateUserDeprioritizedCategories(todayVote)
    refreshTodayVote()
    showBlackToast({
      text1: '다음 투표 추천에 참고할게요!',
      props: {
        // A function, so the toast builds the icon itself when it renders.
        renderLeadingIcon: () => (
          <View style={styles.toastIcon}>
            <CategoryBotPicture size={24} />
          </View>
        ),
      },
    })
  }

  // Several choices make independent checkboxes; with a single choice the options are radios and
  // need the group around them.
  return (
    <View style={styles.part}>
      <View role={allowMultiChoice ? undefined : 'radiogroup'} style={styles.options}>
        {options.map(({ content, imageUrl }, index) => {
          // An option has no id of its own here; its position is what is stored, compared and
          // sent, so the order of the options must stay as it came.
          const isChosen = selectedOptionIndexes.includes(index)
          // Locked while a vote is being cast, so the choice can't change under the request, and
          // after it. The picture inside has its own press: it opens the image without choosing
          // the option, and it still works when the option is locked. In the styles the later
          // entry wins, so the text of a chosen option turns from purple to grey once answered.
          return (
            <TouchableOpacity
              // biome-ignore lint/suspicious/noArrayIndexKey: an option is known by its position
              key={index}
              role={allowMultiChoice ? 'checkbox' : 'radio'}
              aria-checked={isChosen}
              aria-label={content}
              disabled={participateVoteToday || participating}
              activeOpacity={0.7}
              onPress={() =>
                setSelectedOptionIndexes(pressOption(selectedOptionIndexes, index, allowMultiChoice))
              }
              style={[styles.option, isChosen && styles.chosen]}
            >
              {imageUrl && (
                <TouchableOpacity
                  accessibilityRole="button"
                  accessibilityLabel={`${content ?? ''} 사진`.trim()}
                  activeOpacity={0.8}
                  onPress={() =>
                    showModal({ modalType: 'VOTE_OPTION_IMAGE', modalProps: { optionImageIndex: index } })
                  }
                >
                  <FastImageContainer source={{ uri: imageUrl }} style={styles.picture} />
                </TouchableOpacity>
              )}
              <H2
                style={[
                  styles.text,
                  isChosen && styles.chosenText,
                  participateVoteToday && styles.answeredText,
                ]}
              >
                {content}
              </H2>
              {isChosen && (
                <CheckSymbol size={20} color={participateVoteToday ? grey.unfocused : purple.main} />
              )}
            </TouchableOpacity>
          )
        })}
      </View>
      {!participateVoteToday && (
        <TouchableOpacity
          accessibilityRole="button"
          disabled={participating}
          onPress={getOtherVote}
          style={styles.other}
        >
          <H3 style={styles.otherText}>다른 투표로 진행할게요</H3>
        </TouchableOpacity>
      )}
    </View>
  )
}

const { grey, purple } = themeColors()
/**
 * Every option has a border, in the colour of its background until it is chosen. Choosing changes
 * colours alone, so nothing shifts by the border's width.
 */
const styles = StyleSheet.create({
  part: { marginTop: moderateScale(20) },
  options: { gap: moderateScale(10) },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    minHeight: moderateScale(52),
    paddingVertical: moderateScale(8),
    paddingHorizontal: moderateScale(14),
    borderWidth: 1.5,
    borderColor: '#F7F8FA',
    borderRadius: 12,
    backgroundColor: '#F7F8FA',
  },
  chosen: { borderColor: purple.light, backgroundColor: purple.mild },
  picture: { width: 52, height: 52, borderRadius: 8 },
  text: { flex: 1, minWidth: 0, lineHeight: moderateScale(20), color: grey.deep },
  chosenText: { color: purple.text },
  answeredText: { color: grey.mild },
  other: { alignSelf: 'center', justifyContent: 'center', minHeight: 44, marginTop: moderateScale(8) },
  otherText: { color: grey.mild, textDecorationLine: 'underline' },
  toastIcon: { marginRight: 8 },
})
