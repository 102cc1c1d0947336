/*
 * Draws the movements of an account under a row of filter chips. The caller owns the pages, the
 * chosen filter and the loading; this component keeps no state and derives the rows anew at each
 * render.
 */
import type { ReactElement } from 'react'
import { ActivityIndicator } from 'react-native'
import { FilterChips } from '@/Component/Choice'
import { EndlessList } from '@/Component/List'
import { themeColors } from '@/Component/Theme/theme'
import type { Pages } from '@/Helper/pages'
import { moderateScale } from '@/Helper/scale'
import { OwnListFailed } from '../OwnListFailed'

export type MovementFilter = 'ALL' | 'INCOME' | 'EXPENDITURE'

interface Props<Movement> {
  pages: Pages<Movement>
  filters: Record<MovementFilter, string>
  filter: MovementFilter
  onFilter: (filter: MovementFilter) => void
  color: 'PURPLE' | 'BLUE'
  onRefresh: () => void
  onOlder: () => void
  /**
   * Called as a plain function, not mounted as an element, so React keeps no separate state for
   * it.
   */
  Row: (movement: Movement) => ReactElement
}

/** The movements of an account, newest first. The filter decides only which of the loaded ones are drawn. */
export const MovementList = <Movement extends { _id: string; isIncome?: boolean }>({
  pages,
  filters,
  filter,
  onFilter,
  color,
  onRefresh,
  onOlder,
  Row,
}: Props<Movement>) => {
  const spinnerColor = color === 'BLUE' ? themeColors().blue.main : themeColors().purple.main
  // The filter names the kind to leave out. Under 'INCOME' an expenditure is compared with
  // 'INCOME' and dropped, while an income is compared with 'EXPENDITURE' and stays. 'ALL' equals
  // neither, so nothing is dropped. A missing isIncome counts as expenditure.
  return (
    <>
      <FilterChips filters={filters} chosen={filter} onChoose={onFilter} color={color} />
      <EndlessList
        pages={pages}
        rows={pages.items.filter(({ isIncome }) => filter !== (isIncome ? 'EXPENDITURE' : 'INCOME'))}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item }) => Row(item)}
        onRefresh={onRefresh}
        onOlder={onOlder}
        Failed={<OwnListFailed onRetry={onRefresh} />}
        Loading={<ActivityIndicator size="large" color={spinnerColor} />}
        Empty={null}
        spinnerColor={spinnerColor}
        contentContainerStyle={{ paddingBottom: moderateScale(60) }}
      />
    </>
  )
}
