import type { CommerceOrder } from '@/Model/commerce'
import { client, forMember, quiet } from './client'

/** The store's products on the home tab, which shows the first picture of each. */
export const axiosGetCommerceProducts = () =>
  quiet(client.get<{ products: { thumbnailImageUrls: string[] }[] }>('commerce/header-products'))

export const axiosGetMyPaidCommerceOrders = () =>
  quiet(forMember(client.get<{ orders: CommerceOrder[] }>('commerce/orders/paid')))
