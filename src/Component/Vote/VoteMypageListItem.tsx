/*
 * Shows one vote as a bordered row with a book icon and a single line of title, in purple while it
 * runs and in paler colours once it is over. A press logs the list's own event and opens the
 * vote's screen. Closed votes can be opened, too.
 */
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { MarkedBookIcon } from '@/Component/Icon'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { didDatePassed } from '@/Helper/serviceDay'
import type { Vote } from '@/Model/vote'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useReading } from '@/Store/useReading'

interface Props {
  vote: Vote
  /** Logged on a press: each list has its own. */
  firebaseLogEventName: string
  style?: StyleProp<ViewStyle>
}

/** One line of the member's own votes. */
export const VoteMypageListItem = ({ vote, firebaseLogEventName, style }: Props) => {
  const { navigate } = useAppNavigation()
  // Either condition is enough: a vote past its deadline looks closed even if its closed field
  // isn't set.
  const closed = useReading(() => vote.closed || didDatePassed(vote.deadline))

  // The event is sent before the screen changes, and again on every press.
  const onPress = () => {
    makeFirebaseLogEvent(firebaseLogEventName)
    navigate('VoteDetailScreen', { vote })
  }

  // The caller's style comes last and can override the row, even its closed look. Without a colour
  // the icon falls back to its own default. An empty displayingTitle gives way to the title, just
  // as a missing one does.
  return (
    <TouchableOpacity
      role="link"
      activeOpacity={0.8}
      onPress={onPress}
      style={[styles.row, closed && styles.closedRow, style]}
    >
      <View style={[styles.circle, closed && styles.closedCircle]}>
        <MarkedBookIcon color={closed ? undefined : purple.text} />
      </View>
      <Text numberOfLines={1} style={[styles.title, closed && styles.closedTitle]}>
        {vote.displayingTitle || vote.title}
      </Text>
    </TouchableOpacity>
  )
}

/**
 * These may stand below the component, because it reads them only when it renders, after the whole
 * module has run.
 */
const { grey, purple } = themeColors()
/**
 * In a closed row the circle's border and ground have the same grey, so it looks like a plain
 * disc.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    paddingVertical: moderateScale(10),
    paddingHorizontal: moderateScale(14),
    borderWidth: 1,
    borderColor: purple.text,
    borderRadius: 12,
  },
  closedRow: { borderColor: purple.inactive },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: moderateScale(38),
    height: moderateScale(38),
    borderWidth: 1.2,
    borderColor: purple.text,
    borderRadius: 100,
  },
  closedCircle: { borderColor: '#f2f2f2', backgroundColor: '#f2f2f2' },
  title: { flex: 1, ...font.bold, fontSize: moderateScale(14), color: grey.deep },
  closedTitle: { color: grey.mild },
})
