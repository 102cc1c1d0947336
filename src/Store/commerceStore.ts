/*
 * Keeps the member's paid orders for the screens that show them, and refills them from the server
 * on request.
 */
import { create } from 'zustand'
import { axiosGetMyPaidCommerceOrders } from '@/Api/commerce'
import type { CommerceOrder } from '@/Model/commerce'
import { rememberMember } from './rememberMember'

interface CommerceStore {
  orders: CommerceOrder[]
}

export const useCommerceStore = create<CommerceStore>()(() => ({ orders: [] }))

/** Loads what the member has bought. */
export const getMyPaidCommerceOrders = async () => {
  // Taken before the request, so that a reply arriving after a change of member is dropped. A
  // failed request also leaves the former orders in place.
  const isSameMember = rememberMember()
  const reply = await axiosGetMyPaidCommerceOrders()
  if (reply && isSameMember()) useCommerceStore.setState({ orders: reply.orders })
}
