/*
 * Shows the date and time at which a running challenge ends. The vote comes from the detail store,
 * and the section disappears when the vote is no challenge, has no deadline, was closed or has run
 * past its deadline. The date and the time are formatted apart, since they stand in different
 * sizes.
 */
import { StyleSheet, Text, View } from 'react-native'
import { FastImageContainer } from '@/Component/Container'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { didDatePassed } from '@/Helper/serviceDay'
import { digitStandizer } from '@/Helper/text'
import { convertTimeToYYYYMMDD } from '@/Helper/timeText'
import { RESOURCE_ENDPOINT_PREFIX } from '@/Model/settings'
import { font } from '@/Resource/font'
import { useReading } from '@/Store/useReading'
import { useVoteDetailContext } from '../VoteDetailProvider'

/** Until when a challenge runs; gone once it is over. */
export const VoteDetailChallengeDeadlineSection = () => {
  const { challenge, deadline, closed } = useVoteDetailContext(state => state.voteDetail)
  // Hooks must run in the same order on each render, so this one comes before the early return.
  // For that reason `didDatePassed` can be handed a missing deadline.
  const isOver = useReading(() => didDatePassed(deadline))
  // Past this line `deadline` is known to be a string, as the formatting below needs.
  if (!challenge || !deadline || closed || isOver) return null
  return (
    <View style={styles.section}>
      <View style={styles.row}>
        <FastImageContainer
          source={{ uri: `${RESOURCE_ENDPOINT_PREFIX}/votes/event/SYMBOL.png` }}
          style={styles.symbol}
        />
        <Text style={styles.challenge}>챌린지 도전 중!</Text>
      </View>
      <View style={styles.row}>
        <Text style={styles.date}>{`${convertTimeToYYYYMMDD(deadline)}. `}</Text>
        <Text style={styles.time}>{getDeadlineTime(deadline)}</Text>
      </View>
    </View>
  )
}

/**
 * Reads the clock in the device's time zone: a deadline at 18:30:15 there gives 18, 30 and 15.
 */
const getDeadlineTime = (deadline: string) => {
  const date = new Date(deadline)
  // `map` also passes the index, so a second parameter added to `digitStandizer` would receive 0,
  // 1 or 2 here.
  const [hours, minutes, seconds] = [date.getHours(), date.getMinutes(), date.getSeconds()].map(
    digitStandizer,
  )
  return `${hours}시 ${minutes}분 ${seconds}초 마감`
}

const styles = StyleSheet.create({
  section: {
    alignItems: 'center',
    gap: moderateScale(6),
    paddingTop: moderateScale(12),
    paddingBottom: moderateScale(20),
    borderBottomWidth: 6,
    borderBottomColor: themeColors().grey.inactive,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', justifyContent: 'center' },
  symbol: { alignSelf: 'center', width: 24, height: 24, marginRight: moderateScale(6) },
  challenge: {
    ...font.semibold,
    fontSize: moderateScale(14),
    lineHeight: 24,
    color: themeColors().purple.text,
  },
  date: { ...font.bold, fontSize: moderateScale(20), color: themeColors().grey.black },
  time: { ...font.bold, fontSize: moderateScale(16), color: themeColors().grey.black },
})
