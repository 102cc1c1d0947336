import { createStore } from 'zustand'
import { axiosCreateExchange } from '@/Api/payments'
import { createScreenStore } from '@/Helper/screenStore'
import { useUserStore } from '@/Store/Member/userStore'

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

const createDelivery = () =>
  createStore<Delivery>((set, get) => ({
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
      const isDone = Boolean(await axiosCreateExchange({ productId, address, addressDetail, zoneCode }))
      set({ inProgress: false })
      // Also after a failure: the credit may be gone, and only the answer was lost.
      useUserStore.getState().refreshUserInfo()
      return isDone
    },
  }))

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
