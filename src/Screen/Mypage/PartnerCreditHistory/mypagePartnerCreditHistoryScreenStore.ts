/*
 * Holds the state of one shared account for as long as its screen is open: the partner, the pages
 * of movements, the filter and the two cards. Deposits and withdrawals both run through move,
 * which sends the amount, closes the cards and brings the balances up to date. Opening the screen
 * and a successful move both lead to getPartnerInfo, which reloads the partner and the first page
 * side by side. The partner id is fixed at creation, so a store never changes accounts.
 */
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
import { showBlackToast } from '@/Helper/toast'
import type { Partner } from '@/Model/partner'
import { createCreditMovement } from '@/Store/Member/creditMovement'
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

/**
 * Amount and reason as a card shows them before any typing; spread into the first state and into
 * each reset.
 */
const untouched = { credit: '0', reason: '' }

const createMypagePartnerCreditHistoryScreenStore = ({ partner }: { partner: Partner }) =>
  createStore<MypagePartnerCreditHistoryScreenStore>((set, get) => {
    const partnerId = partner._id
    // Shared by all partner requests of this store, so that a late answer can be told from the
    // newest one.
    const askForPartner = newestOnly()
    // As the member's own account sees it.
    const spend = createCreditMovement({ isIncome: false, type: 'PARTNER_CREDIT_DEPOSIT' })
    // The directions are the member's: a deposit into the shared account is spending, a withdrawal
    // from it is income.
    const earn = createCreditMovement({ isIncome: true, type: 'PARTNER_CREDIT_WITHDRAW' })

    const histories = createPages<PartnerCreditHistory>({
      read: () => get().partnerCreditHistories,
      // set merges only the top level, so the change is laid over the current pages by hand;
      // otherwise the fields it leaves out would be lost.
      write: changed => set({ partnerCreditHistories: { ...get().partnerCreditHistories, ...changed } }),
      // The id of the last movement marks where to go on; without a last movement it is undefined.
      load: last => axiosGetPartnerCreditHistories({ partnerId, creditHistoryId: last?._id }),
    })

    const getRecentPartnerInfo = async () => {
      // Taken before the request and asked again after it, so an overtaken answer can't replace a
      // newer balance. An empty answer keeps the partner on show.
      const isNewest = askForPartner()
      const targetPartner = await axiosGetPartnerById(partnerId)
      if (targetPartner && isNewest()) set({ targetPartner })
    }

    // Both directions share these steps; transfer keeps the member's side and send does the
    // request. The result is true, a movement found from an earlier try, or something falsy when
    // nothing is known to have moved.
    const move = async (transfer: typeof spend, send: typeof axiosDepositPartnerCredit) => {
      // A second tap during a transfer ends here, before it can send the amount again.
      if (get().loading) return
      set({ loading: true })
      // Read once before the wait, so the request and the later comparison use the same amount.
      const { credit: typed, reason } = get()
      const credit = Number(typed)
      const isMoved = await transfer(credit, find => send({ partnerId, credit, reason }, find))
      set({ loading: false })
      // Say 5000 was asked for without an answer and 3000 is asked for now: a found movement with
      // scale 5000 reloads the account and brings up the toast.
      if (isMoved) get().getPartnerInfo()
      // What has gone is an earlier amount, whose answer was lost: nothing else on the card would tell that this one hasn't.
      if (isMoved && isMoved !== true && isMoved.scale !== credit)
        showBlackToast({ text1: `앞서 요청한 ${isMoved.scale} 크레딧이 이미 처리되었습니다` })
      // Runs after a failure as well: the cards close and the typed values go either way.
      set({ depositModalVisible: false, withdrawModalVisible: false, ...untouched })
      // Must finish before the comparison below, which needs the member's fresh copy of the
      // partner's balance.
      await useUserStore.getState().refreshUserInfo()
      // What had no answer may have come too late to be found: then the account has another balance than the one on show.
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

      // Neither call is awaited. They fill different fields, so their answers may come in any
      // order.
      getPartnerInfo: () => {
        getRecentPartnerInfo()
        histories.getFirst({ anew: true })
      },
      getRecentPartnerCreditHistories: histories.getFirst,
      getOlderPartnerCreditHistories: histories.getOlder,

      setCreditHistoryFilter: creditHistoryFilter => set({ creditHistoryFilter }),
      // Leading zeros go, so typing 5 after the initial '0' gives '5' and not '05'. A lone '0'
      // becomes '', which Number turns back into 0.
      setCredit: credit => set({ credit: trimNonNumber(credit).replace(/^0+/, '') }),
      setReason: reason => set({ reason }),
      // Resets on opening and on closing, so an amount typed for a withdrawal doesn't turn up in
      // the deposit card.
      setDepositModalVisible: depositModalVisible => set({ depositModalVisible, ...untouched }),
      setWithdrawModalVisible: withdrawModalVisible => set({ withdrawModalVisible, ...untouched }),

      depositPartnerCredit: () => move(spend, axiosDepositPartnerCredit),
      withdrawPartnerCredit: () => move(earn, axiosWithdrawPartnerCredit),
    }
  })

export const [
  MypagePartnerCreditHistoryScreenProvider,
  useMypagePartnerCreditHistoryScreenState,
  useMypagePartnerCreditHistoryScreenStore,
] = createScreenStore({ create: createMypagePartnerCreditHistoryScreenStore })
