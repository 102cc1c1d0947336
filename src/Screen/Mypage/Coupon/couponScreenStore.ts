/*
 * Holds the code, the progress and the result of one coupon registration, in a store made for the
 * screen.
 */
import { createStore } from 'zustand'
import { axiosRegisterCoupon } from '@/Api/users'
import { createScreenStore } from '@/Helper/screenStore'
import { refreshCredit } from '@/Store/Member/creditHistoryStore'

interface CouponScreenStore {
  /** Latin letters and digits, in capitals. */
  codeInput: string
  loading: boolean
  couponName: string
  modalVisible: boolean
  /** Refuses a text with any other character whole. */
  setCodeInput: (text: string) => void
  registerCoupon: () => Promise<void>
  setModalVisible: (visible: boolean) => void
  clearStates: () => void
}

/**
 * Leaves out couponName on purpose of the reset: clearing keeps the name, so the message doesn't
 * change while the modal closes.
 */
const noCode = { codeInput: '', loading: false, modalVisible: false }

export const [CouponScreenProvider, useCouponScreenState, useCouponScreenStore] = createScreenStore({
  create: ({ couponCode }: { couponCode?: string }) => {
    const store = createStore<CouponScreenStore>((set, get) => ({
      ...noCode,
      couponName: '',

      setCodeInput: text => {
        // The pattern also matches an empty text, so the field can be cleared. 'ab12' is stored as
        // 'AB12', while 'ab-12' leaves the former code in place.
        if (/^[A-Za-z0-9]*$/.test(text)) set({ codeInput: text.toUpperCase() })
      },

      registerCoupon: async () => {
        // Stops a second press from registering twice while the first request runs.
        if (get().loading) return
        set({ loading: true })
        const reply = await axiosRegisterCoupon(get().codeInput)
        set({ loading: false })
        if (reply) {
          const { subReason, reason } = reply.newCreditHistory
          set({ couponName: subReason || reason || '', modalVisible: true })
        }
        // Also after a failure: the coupon may have been taken, and only the answer was lost.
        await refreshCredit()
      },

      setModalVisible: modalVisible => set({ modalVisible }),
      clearStates: () => set(noCode),
    }))
    // A code from the route passes the same check as a typed one.
    if (couponCode) store.getState().setCodeInput(couponCode)
    return store
  },
})
