/*
 * Draws a row that names the largest voter group of a vote and opens the statistics when pressed.
 * It draws nothing until the vote has enough participants and its largest group has a name. The
 * press goes through `openVoteStatistics`, which checks login, head count and rights in turn; this
 * row only adds which payment to offer when the right is missing.
 */
import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native'
import { RightCaretSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import Svg, { Path } from '@/Device/svg'
import { moderateScale } from '@/Helper/scale'
import type { Vote } from '@/Model/vote'
import type { AppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { useAppStore } from '@/Store/appStore'
import { useDynamicVoteConstant } from '@/Store/Constants/dynamicVoteConstant'
import { doesUserMetBasicConditions } from '@/Store/Member/participationConditions'
import { offerVoteResult, openVoteStatistics } from './openVoteStatistics'
import { getTopVoterGroup } from './topVoterGroup'

const { grey, purple } = themeColors()

interface Props {
  vote: Vote
  navigation: AppNavigation
  firebaseLogNameOnGotoStatistics: string
  firebaseLogNameOnShare?: string
  style?: StyleProp<ViewStyle>
}

/** Names who voted most, once enough members did, and leads to the statistics. */
export const VoteStatisticsRow = ({
  vote,
  navigation,
  firebaseLogNameOnGotoStatistics,
  firebaseLogNameOnShare,
  style,
}: Props) => {
  // Selects the outcome of the comparison, not the threshold, so a new threshold redraws the row
  // only when it changes the answer.
  const hasStatistics = useDynamicVoteConstant(state => vote.participantsNum >= state.participantsNumForStat)
  const group = getTopVoterGroup(vote.genderAgeStatistics)
  // A largest group without a name hides the whole row, and with it this way to the statistics,
  // even when enough members voted.
  if (!hasStatistics || !group) return null

  const onPress = () =>
    openVoteStatistics({
      vote,
      navigation,
      firebaseLogNameOnGotoStatistic: firebaseLogNameOnGotoStatistics,
      firebaseLogNameOnShare,
      // Called only after the login and head count checks have passed, for a member who neither
      // wrote the vote, nor took part, nor holds a ticket.
      offerPayment: () => {
        // Who fails the vote's conditions is offered the result; who meets them is offered the
        // statistics.
        if (!doesUserMetBasicConditions(vote.conditions)) return offerVoteResult(vote)
        const { showAppModal } = useAppStore.getState()
        showAppModal('PAY_CREDIT_FOR_VOTE_STATISTICS', { payCreditForVoteStat: { vote } })
      },
    })

  return (
    <Pressable role="button" hitSlop={{ top: 4 }} onPress={onPress} style={[styles.row, style]}>
      <Text style={styles.group}>{`  # ${group}이 많이 참여했어요`}</Text>
      <PieChart />
      <Text style={styles.more}>상세 보기</Text>
      <RightCaretSymbol size={16} color="black" />
    </Pressable>
  )
}

const PieChart = () => (
  <Svg width={14} height={14} viewBox="0 0 14 14">
    <Path d="M6.3 1.2a6 6 0 1 0 6.5 6.5H6.3z" fill={purple.light} />
    <Path d="M8 0.2a6 6 0 0 1 5.8 5.8H8z" fill={purple.main} />
  </Svg>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(4),
    minHeight: 40,
    paddingRight: moderateScale(10),
    borderRadius: 6,
    backgroundColor: '#EDEDED',
  },
  group: { flex: 1, ...font.medium, fontSize: moderateScale(12), color: grey.main },
  more: { ...font.medium, fontSize: moderateScale(12), color: grey.icon },
})
