import { showBlackToast } from '@/Helper/toast'
import type { Exchange } from '@/Model/commerce'
import {
  customMessageOf,
  errorMessageOf,
  type Find,
  forMember,
  handleAxiosError,
  having,
  listed,
  quiet,
  reported,
  sparse,
  unlessFound,
} from './answer'
import { client, getUrlQueryString } from './client'
import type { FindMovement } from './users'

export const axiosGetExchanges = () =>
  reported(
    forMember(listed(client.get<Exchange[]>('payments/exchanges'))),
    '교환 내역을 가져오는데 실패했습니다.\n잠시 후 다시 시도해주세요.',
  )

/** The address is empty for products that are sent as mobile coupons. */
interface ExchangeRequest {
  productId: string
  address: string
  addressDetail: string
  zoneCode: string
}

/** A refusal may come as a success with an `errorMessage`, and the server's own text goes before any other here. */
export const axiosCreateExchange = async (
  request: ExchangeRequest,
  find: FindMovement = async () => null,
) => {
  try {
    const exchange = sparse(client.post<{ errorMessage?: string }>('payments/exchange', request))
    const reply = await unlessFound(forMember(exchange), find)
    const errorMessage = errorMessageOf(reply.data)
    showBlackToast({ text1: errorMessage || '구매 성공!' })
    return errorMessage ? null : true
  } catch (error) {
    const customMessage = customMessageOf(error)
    if (customMessage) showBlackToast({ text1: customMessage })
    else handleAxiosError({ error, errorMessage: '제품 교환 요청에 실패했습니다. 다시 시도해 주세요.' })
    return null
  }
}

export const axiosCheckPromotionUsable = (code: string) =>
  reported(
    sparse(client.get<Record<string, unknown>>(`payments/promotion${getUrlQueryString({ code })}`)),
    '프로모션 코드 등록에 실패했습니다.\n잠시 후 다시 시도해주세요.',
  )

/** What is left to pay of a bill, in won, and the credits used on it. */
export interface ResearchOrder {
  amount: number
  creditAmount: number
  researchBillId: string
  researchId: string
}

/** The finished payment must equal the order's `amount`. */
export const axiosCreateResearchOrder = <Found>(order: ResearchOrder, find: Find<Found>) =>
  reported(
    unlessFound(
      forMember(
        having(
          client.post<{ newOrder: { _id: string; amount: number } }>('payments/order', order),
          'newOrder._id',
          'newOrder.amount',
        ),
      ),
      find,
    ),
  )

/** The server's record of a payment made at the gateway: "paid", "ready", "failed" or "cancelled". */
export const axiosGetIamportPaymentInfo = (imp_uid: string) =>
  quiet(
    forMember(
      having(
        client.get<{ amount: number; status: string }>(`iamport/payments${getUrlQueryString({ imp_uid })}`),
        'amount',
        'status',
      ),
    ),
  )
