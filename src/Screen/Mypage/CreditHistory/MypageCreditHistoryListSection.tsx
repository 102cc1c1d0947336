/*
 * Connects the shared movement list to the credit history: pages come from one store and the
 * chosen filter from another.
 */
import { useShallow } from 'zustand/react/shallow'
import { creditMovements, useCreditHistoryStore } from '@/Store/Member/creditHistoryStore'
import { MovementList } from '../Account/MovementList'
import { CreditHistoryListItemComponent } from './CreditHistoryListItemComponent'
import { useMypageCreditHistoryScreenStore } from './mypageCreditHistoryScreenStore'

const filters = { ALL: '전체', INCOME: '적립 내역', EXPENDITURE: '사용 내역' }

export const MypageCreditHistoryListSection = () => {
  const filter = useMypageCreditHistoryScreenStore(state => state.creditHistoryFilter)
  // The result is compared field by field, so a new object with the same contents doesn't cause a
  // render.
  const pages = useCreditHistoryStore(useShallow(creditMovements.read))
  const { getNewerCreditHistories, getOlderCreditHistories } = useCreditHistoryStore.getState()
  // Refreshing goes through an arrow function, which keeps arguments from the list out of the
  // request.
  return (
    <MovementList
      pages={pages}
      filters={filters}
      filter={filter}
      onFilter={useMypageCreditHistoryScreenStore.getState().setCreditHistoryFilter}
      color="PURPLE"
      onRefresh={() => getNewerCreditHistories()}
      onOlder={getOlderCreditHistories}
      Row={creditHistory => <CreditHistoryListItemComponent creditHistory={creditHistory} />}
    />
  )
}
