import { createStore } from 'zustand'
import {
  axiosDepositPartnerCredit,
  axiosGetPartnerById,
  axiosGetPartnerCreditHistories,
  axiosWithdrawPartnerCredit,
  type PartnerCreditHistory,
} from '@/Api/partners'
import { newestOnly } from '@/Helper/newestOnly'
import { createPages, noPages, type Pages } from '@/Helper/pages'
import { createScreenStore } from '@/Helper/screenStore'
import { trimNonNumber } from '@/Helper/text'
import type { Partner } from '@/Model/partner'
import { useUserStore } from '@/Store/Member/userStore'
import type { MovementFilter } from '../Account/MovementList'

interface MypagePartnerCreditHistoryScreenStore {
  targetPartner: Partner
  partnerCreditHistories: Pages<PartnerCreditHistory>
  creditHistoryFilter: MovementFilter
  depositModalVisible: boolean
  withdrawModalVisible: boolean
  /** Digits; the two cards share the amount and the reason. */
  credit: string
  reason: string
  /** A deposit or a withdrawal is on its way. */
  loading: boolean

  /** Asks for the organisation and its newest movements. */
  getPartnerInfo: () => void
  getRecentPartnerCreditHistories: () => Promise<void>
  getOlderPartnerCreditHistories: () => Promise<void>
  setCreditHistoryFilter: (filter: MovementFilter) => void
  setCredit: (credit: string) => void
  setReason: (reason: string) => void
  setDepositModalVisible: (visible: boolean) => void
  setWithdrawModalVisible: (visible: boolean) => void
  depositPartnerCredit: () => Promise<void>
  withdrawPartnerCredit: () => Promise<void>
}

const untouched = { credit: '0', reason: '' }

const createMypagePartnerCreditHistoryScreenStore = ({ partner }: { partner: Partner }) =>
  createStore<MypagePartnerCreditHistoryScreenStore>((set, get) => {
    const partnerId = partner._id
    const askForPartner = newestOnly()
    const openCard = newestOnly()

    const histories = createPages<PartnerCreditHistory>({
      read: () => get().partnerCreditHistories,
      write: changed => set({ partnerCreditHistories: { ...get().partnerCreditHistories, ...changed } }),
      load: last => axiosGetPartnerCreditHistories({ partnerId, creditHistoryId: last?._id }),
    })

    const getRecentPartnerInfo = async () => {
      const isNewest = askForPartner()
      const targetPartner = await axiosGetPartnerById(partnerId)
      if (targetPartner && isNewest()) set({ targetPartner })
    }

    const showCard = (card: 'depositModalVisible' | 'withdrawModalVisible', visible: boolean) => {
      openCard()
      set({ [card]: visible, ...(!visible && untouched) })
    }

    const move = async (send: typeof axiosDepositPartnerCredit) => {
      if (get().loading) return
      const isSameCard = openCard()
      set({ loading: true })
      const { credit, reason } = get()
      const isMoved = await send({ partnerId, credit: Number(credit), reason })
      set({ loading: false })
      if (isMoved) get().getPartnerInfo()
      // A card that was opened meanwhile stays.
      if (isSameCard()) set({ depositModalVisible: false, withdrawModalVisible: false, ...untouched })
      await useUserStore.getState().refreshUserInfo()
      // Only the answer may have been lost: then the account has another balance than the one on show.
      const own = useUserStore.getState().belongedPartnerInfos.find(({ _id }) => _id === partnerId)
      if (!isMoved && own && own.credit !== get().targetPartner.credit) get().getPartnerInfo()
    }

    return {
      targetPartner: partner,
      partnerCreditHistories: noPages,
      creditHistoryFilter: 'ALL',
      depositModalVisible: false,
      withdrawModalVisible: false,
      ...untouched,
      loading: false,

      getPartnerInfo: () => {
        getRecentPartnerInfo()
        histories.getFirst({ anew: true })
      },
      getRecentPartnerCreditHistories: histories.getFirst,
      getOlderPartnerCreditHistories: histories.getOlder,

      setCreditHistoryFilter: creditHistoryFilter => set({ creditHistoryFilter }),
      setCredit: credit => set({ credit: trimNonNumber(credit).replace(/^0+/, '') }),
      setReason: reason => set({ reason }),
      setDepositModalVisible: visible => showCard('depositModalVisible', visible),
      setWithdrawModalVisible: visible => showCard('withdrawModalVisible', visible),

      depositPartnerCredit: () => move(axiosDepositPartnerCredit),
      withdrawPartnerCredit: () => move(axiosWithdrawPartnerCredit),
    }
  })

export const [
  MypagePartnerCreditHistoryScreenProvider,
  useMypagePartnerCreditHistoryScreenState,
  useMypagePartnerCreditHistoryScreenStore,
] = createScreenStore({ create: createMypagePartnerCreditHistoryScreenStore })
