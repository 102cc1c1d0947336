import { createStore } from 'zustand'
import { axiosCreateExchange } from '@/Api/payments'
import { createScreenStore } from '@/Helper/screenStore'
import { showBlackToast } from '@/Helper/toast'
import type { Product } from '@/Model/commerce'
import { createCreditMovement } from '@/Store/Member/creditMovement'
import { useUserStore } from '@/Store/Member/userStore'
import { getMotivationProductPrice } from '../motivationProductPrice'

interface Delivery {
  address: string
  addressDetail: string
  zoneCode: string
  /** An exchange is on its way. */
  inProgress: boolean
  setAddress: (address: string) => void
  setAddressDetail: (addressDetail: string) => void
  setZoneCode: (zoneCode: string) => void
  /** Exchanges credits for the product, sent to the address if there is one. True when that went well. */
  handleExchange: (productId: string) => Promise<boolean>
}

const getCredit = (product: Product) => {
  const { doesFirstExchange, discountCredit, credit } = getMotivationProductPrice(product)
  return (doesFirstExchange && discountCredit) || credit
}

const createDelivery = (product: Product) => {
  const spend = createCreditMovement({ isIncome: false })

  return createStore<Delivery>((set, get) => ({
    address: '',
    addressDetail: '',
    zoneCode: '',
    inProgress: false,
    setAddress: address => set({ address }),
    setAddressDetail: addressDetail => set({ addressDetail }),
    setZoneCode: zoneCode => set({ zoneCode }),

    handleExchange: async productId => {
      if (get().inProgress) return false
      set({ inProgress: true })
      const { address, addressDetail, zoneCode } = get()
      const request = { productId, address, addressDetail, zoneCode }
      const reply = await spend(getCredit(product), find => axiosCreateExchange(request, find))
      set({ inProgress: false })
      // An earlier one had no answer, but went well.
      if (reply && reply !== true) showBlackToast({ text1: '구매 성공!' })
      // Also after a failure: the credit may still go.
      useUserStore.getState().refreshUserInfo()
      return reply !== null
    },
  }))
}

/** Where nothing can be delivered. */
const noDelivery = createStore<Delivery>(() => ({
  address: '',
  addressDetail: '',
  zoneCode: '',
  inProgress: false,
  setAddress: () => {},
  setAddressDetail: () => {},
  setZoneCode: () => {},
  handleExchange: async () => false,
}))

/** What the cards of an exchange share while the product is on show. */
export const [DeliveryProvider, useDeliveryContext] = createScreenStore({
  create: createDelivery,
  outside: noDelivery,
})
