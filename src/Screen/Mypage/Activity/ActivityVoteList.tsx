/*
 * Draws the member's votes under filter chips, in a list that loads older ones at its end. The
 * filter and the votes belong to the caller, and a tap on a chip goes back through onFilter.
 * Filtering touches the loaded votes alone and asks the server for nothing.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { FilterChips } from '@/Component/Choice'
import { EmptyGuide } from '@/Component/Container'
import { EndlessList } from '@/Component/List'
import { themeColors } from '@/Component/Theme/theme'
import { VoteMypageListItem } from '@/Component/Vote'
import type { Pages } from '@/Helper/pages'
import { moderateScale } from '@/Helper/scale'
import type { Vote } from '@/Model/vote'
import { OwnListFailed } from '../OwnListFailed'
import type { VoteFilter } from './createActivityStore'

const filters = { ALL: '전체', OPENED: '진행중', CLOSED: '마감' }

interface Props {
  votes: Vote[]
  state: Partial<Pages<Vote>>
  filter: VoteFilter
  onFilter: (filter: VoteFilter) => void
  /**
   * Serves for reaching the end, for refreshing and for the retry after a failure, so it must go
   * on from wherever the list stands.
   */
  getMore: () => void
  /**
   * Shown when no votes are loaded at all. If there are votes but the filter hides them, the list
   * stays blank.
   */
  emptyText: string
  logName: string
}

/** Votes of the member, under a row of chips that decides which of them are drawn. */
export const ActivityVoteList = ({ votes, state, filter, onFilter, getMore, emptyText, logName }: Props) => {
  const pages = { items: votes, loading: false, failed: false, gettingOlder: false, noMore: false }
  // Both sides of the comparison are booleans: under 'OPENED' the right one is false, so a vote
  // stays unless closed is exactly true. A vote whose closed is undefined therefore counts as
  // open.
  return (
    <View style={styles.page}>
      <FilterChips filters={filters} chosen={filter} onChoose={onFilter} />
      <EndlessList
        pages={{ ...pages, ...state }}
        rows={votes.filter(({ closed }) => filter === 'ALL' || (closed === true) === (filter === 'CLOSED'))}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item: vote }) => (
          <VoteMypageListItem vote={vote} firebaseLogEventName={logName} style={styles.row} />
        )}
        withoutPull
        onRefresh={getMore}
        onOlder={getMore}
        Failed={<OwnListFailed onRetry={getMore} />}
        Loading={<ActivityIndicator size="large" color={themeColors().purple.main} />}
        Empty={votes.length === 0 ? <EmptyGuide title={emptyText} /> : null}
        contentContainerStyle={{ paddingBottom: moderateScale(24) }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 16, backgroundColor: themeColors().grey.white },
  row: { marginBottom: moderateScale(10) },
})
