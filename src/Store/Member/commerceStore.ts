/*
 * Holds the member's paid orders, replaced as a whole by a successful load and emptied when the
 * member leaves.
 */
import { axiosGetMyPaidCommerceOrders } from '@/Api/commerce'
import type { CommerceOrder } from '@/Model/commerce'
import { createGlobalStore, whenMemberLeaves } from '@/Store/globalStore'

interface CommerceStore {
  orders: CommerceOrder[]
}

export const useCommerceStore = createGlobalStore<CommerceStore>(() => ({ orders: [] }))
whenMemberLeaves(() => useCommerceStore.setState({ orders: [] }))

/** Loads what the member has bought. True once it is there. */
export const getMyPaidCommerceOrders = async () => {
  const reply = await axiosGetMyPaidCommerceOrders()
  // A null reply keeps the orders loaded earlier; an empty list replaces them.
  if (reply) useCommerceStore.setState({ orders: reply.orders })
  return reply !== null
}
