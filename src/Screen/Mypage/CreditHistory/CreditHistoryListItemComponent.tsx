/*
 * Draws one credit movement through the shared row, with the name that the user constants give for
 * its type as the detail.
 */
import type { CreditHistory } from '@/Model/user'
import { useDynamicUserConstant } from '@/Store/Constants/dynamicUserConstant'
import { MovementRow } from '../Account/MovementRow'

export const CreditHistoryListItemComponent = ({ creditHistory }: { creditHistory: CreditHistory }) => {
  const getCreditHistoryName = useDynamicUserConstant(state => state.getCreditHistoryName)
  return <MovementRow movement={creditHistory} detail={getCreditHistoryName(creditHistory.type)} />
}
