import type { CommerceOrder } from '@/Model/commerce'
import { forMember, having, quiet } from './answer'
import { client } from './client'

/** The store's products on the home tab, which shows the first picture of each. */
export const axiosGetCommerceProducts = () =>
  quiet(
    having(
      client.get<{ products: { thumbnailImageUrls: string[] }[] }>('commerce/header-products'),
      'products[]',
    ),
  )

export const axiosGetMyPaidCommerceOrders = () =>
  quiet(forMember(having(client.get<{ orders: CommerceOrder[] }>('commerce/orders/paid'), 'orders[]')))
