/*
 * Draws a project's card: a header with type, minutes and reward, then the title part, then a row
 * with the deadline and the status button. `useResearchStanding` works out the viewer's standing
 * once, and the parts below share it. The card, its title and its button also share one handler,
 * which logs and opens the project. `memo` with a comparison of its own spares the card most of
 * the redraws that its list would cause.
 */
import { memo } from 'react'
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import type { Research } from '@/Model/research'
import type { AppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { BottomStatusButton } from './BottomStatusButton'
import { ResearchRewardsCredit } from './ResearchRewardsCredit'
import { ResearchTypeChip } from './ResearchTypeChip'
import { useResearchStanding } from './researchStanding'
import { touchRoom } from './StatusBox'
import { TitlePart } from './TitlePart'

/**
 * Only `research` is compared between drawings. A new style, flag or callback alone doesn't reach
 * a card that is already drawn.
 */
interface Props {
  research: Research
  navigation: AppNavigation
  style?: StyleProp<ViewStyle>
  /** Names the project tab above the type. */
  showFeedType?: boolean
  /** Without type, rewards and deadline. */
  minimized?: boolean
  /**
   * The card may go on calling the function from its last drawing, so this one mustn't depend on
   * captured values that go stale.
   */
  onPressPayForUpload?: () => void
  onPressExtend?: () => void
  /** Each list has its own. */
  firebaseLogNameOnGotoProjectDetail: string
}

/**
 * Whatever a mounted card has to follow in its project belongs in this list. The fields are
 * compared with `===`, so an object or array counts as changed once it is replaced, even by an
 * equal one.
 */
const drawnFields = [
  '_id',
  'title',
  'displayingTitle',
  'target',
  'confirmed',
  'onInspection',
  'paid',
  'closed',
  'deadline',
  'goalParticipants',
  'participantsNum',
  'nonMemberParticipantsNum',
] as const

/** A card is drawn again only for another project, or for one of these changes in its project. */
const isSameCard = (old: Props, next: Props) =>
  drawnFields.every(field => old.research[field] === next.research[field])

/** A project in a list. */
export const ResearchFeedItem = memo((props: Props) => {
  const { research, navigation, style, showFeedType = false, minimized = false } = props
  // Changes of state inside the hook still redraw the card: `memo` holds back only those redraws
  // that come from the parent.
  const standing = useResearchStanding(research)
  const { author, closed } = standing
  // Such a project gets a flatter card without minutes or deadline, and a bottom row only if
  // `author` is set.
  const isZeroReward = research.uploadMethod === 'ZERO_REWARD'

  // One handler for each way into the project, so they all log the same event name.
  const onPressGoToResearchDetail = () => {
    makeFirebaseLogEvent(props.firebaseLogNameOnGotoProjectDetail)
    navigation.navigate('ResearchDetailScreen', { research })
  }

  // `accessible={false}` keeps a screen reader from merging the card into one element, so the
  // parts inside stay reachable; `tabIndex` takes the card out of the keyboard's order. The
  // minutes are tested against undefined, so an estimate of 0 would still be shown.
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={onPressGoToResearchDetail}
      style={[styles.card, isZeroReward && styles.lowCard, style]}
    >
      {showFeedType && <Text style={styles.feedType}>프로젝트</Text>}
      {!minimized && (
        <View style={styles.header}>
          <ResearchTypeChip type={research.type} closed={closed} plain={showFeedType} />
          {research.type === 'SURVEY' && !isZeroReward && research.confirmedEstimatedTime !== undefined && (
            <Text style={[styles.minutes, closed && styles.closedText]}>
              {`${research.confirmedEstimatedTime}분`}
            </Text>
          )}
          <View style={styles.space} />
          <ResearchRewardsCredit research={research} closed={closed} />
        </View>
      )}
      <TitlePart
        research={research}
        standing={standing}
        navigation={navigation}
        onPress={onPressGoToResearchDetail}
      />
      {(author || !isZeroReward) && (
        <View style={styles.bottomRow}>
          {!minimized && !isZeroReward && !closed && (
            <Text style={styles.deadline}>{standing.deadlineText}</Text>
          )}
          <BottomStatusButton
            research={research}
            standing={standing}
            navigation={navigation}
            onPressGoToResearchDetail={onPressGoToResearchDetail}
            onPressPayForUpload={props.onPressPayForUpload}
            onPressExtend={props.onPressExtend}
          />
        </View>
      )}
    </Pressable>
  )
}, isSameCard)

const { blue, grey } = themeColors()
/**
 * `lowCard` follows `card` in the style list, so its 12 replaces the 24, and a caller's style
 * outranks both. The bottom row takes `touchRoom` off its margins above and below, so a new value
 * in `StatusBox` carries over to the spacing here.
 */
const styles = StyleSheet.create({
  card: {
    paddingVertical: moderateScale(24),
    paddingHorizontal: moderateScale(21),
    backgroundColor: grey.white,
  },
  lowCard: { paddingVertical: moderateScale(12) },
  feedType: {
    ...font.semibold,
    marginBottom: moderateScale(6),
    fontSize: moderateScale(12),
    color: blue.text,
  },
  header: { flexDirection: 'row', alignItems: 'center', marginBottom: moderateScale(10) },
  minutes: {
    ...font.medium,
    marginLeft: moderateScale(8),
    fontSize: moderateScale(12),
    color: grey.black,
  },
  closedText: { color: grey.mild },
  space: { flex: 1 },
  bottomRow: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: moderateScale(14) - touchRoom,
    marginBottom: -touchRoom,
  },
  deadline: {
    ...font.bold,
    width: '12%',
    minWidth: moderateScale(48),
    fontSize: moderateScale(14),
    color: blue.text,
  },
})
