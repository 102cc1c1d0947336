import { createStore } from 'zustand'
import { axiosGetPartnerCompanion, axiosSendCreditToPartnerCompanion } from '@/Api/users'
import { createDebounce } from '@/Helper/debounce'
import { newestOnly } from '@/Helper/newestOnly'
import { createScreenStore } from '@/Helper/screenStore'
import { trimNonNumber } from '@/Helper/text'
import type { User } from '@/Model/user'
import { refreshCredit } from '@/Store/Member/creditHistoryStore'
import { createCreditMovement } from '@/Store/Member/creditMovement'

const steps = ['FIND', 'CREDIT', 'SUCCESS'] as const

type Account = Pick<User, '_id' | 'nickname'>

interface CreditSendScreenStore {
  creditSendStep: (typeof steps)[number]
  nicknameInput: string
  /** From a change of the nickname until the search for it has answered. */
  searching: boolean
  /** The last search had no answer: nobody knows whether the account is there. */
  failed: boolean
  accounts: Account[]
  /** Stays chosen, whatever is looked for afterwards. */
  targetAccount: Account | null
  /** Digits alone. */
  creditInput: string
  loading: boolean
  goNextStep: () => void
  setNicknameInput: (nickname: string) => void
  /** Waits for a pause in the typing. */
  searchAccounts: () => void
  stopSearching: () => void
  setTargetAccount: (account: Account) => void
  setCreditInput: (credit: string) => void
  sendCredit: () => Promise<void>
}

/** Nobody counts as not found before the search has answered. */
export const hasResult = ({ nicknameInput, accounts, searching, failed }: CreditSendScreenStore) =>
  nicknameInput !== '' && (accounts.length > 0 || !(searching || failed))

const TYPING_PAUSE = 500

const createCreditSendScreenStore = () => {
  const typing = createDebounce(TYPING_PAUSE)
  const askForAccounts = newestOnly()
  const spend = createCreditMovement({ isIncome: false })

  return createStore<CreditSendScreenStore>((set, get) => ({
    creditSendStep: 'FIND',
    nicknameInput: '',
    searching: false,
    failed: false,
    accounts: [],
    targetAccount: null,
    creditInput: '',
    loading: false,

    goNextStep: () => set({ creditSendStep: steps[steps.indexOf(get().creditSendStep) + 1] ?? 'SUCCESS' }),

    setNicknameInput: nicknameInput => {
      set({ nicknameInput, searching: true })
      // What was asked for the former text is of no use any more.
      askForAccounts()
      get().searchAccounts()
    },

    searchAccounts: () =>
      typing.run(async () => {
        const isNewest = askForAccounts()
        const accounts = await axiosGetPartnerCompanion(get().nicknameInput)
        if (isNewest()) set({ accounts: accounts ?? [], searching: false, failed: !accounts })
      }),

    stopSearching: typing.cancel,

    setTargetAccount: targetAccount => set({ targetAccount }),
    setCreditInput: credit => set({ creditInput: trimNonNumber(credit) }),

    sendCredit: async () => {
      const { targetAccount, creditInput, loading } = get()
      if (loading || !targetAccount) return
      set({ loading: true })
      const amount = Number(creditInput)
      const reply = await spend(amount, find =>
        axiosSendCreditToPartnerCompanion({ recieverId: targetAccount._id, amount }, find),
      )
      set({ loading: false })
      if (reply) {
        // What has gone may be an earlier amount, whose answer was lost.
        if (reply !== true) set({ creditInput: `${reply.scale}` })
        get().goNextStep()
      }
      // Also after a failure: the credit may still go.
      refreshCredit()
    },
  }))
}

export const [CreditSendScreenProvider, useCreditSendScreenState, useCreditSendScreenStore] =
  createScreenStore({ create: createCreditSendScreenStore })
