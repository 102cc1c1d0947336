import { create } from 'zustand'
import { axiosCheckSessionEnded, axiosChooseMultiAccount, axiosGetMuliAccountInfo } from '@/Api/users'
import { newestOnly } from '@/Helper/newestOnly'
import { showBlackToast } from '@/Helper/toast'
import type { User } from '@/Model/user'
import { refreshCredit } from '@/Store/Member/creditHistoryStore'
import { rememberMember } from '@/Store/Member/rememberMember'
import { useUserStore } from '@/Store/Member/userStore'

interface MultiAccountScreenStore {
  /** All accounts of the person who has logged in. */
  accounts: User[]
  /** The accounts didn't come. */
  failed: boolean
  selectedAccountId: string
  /** A merge request is under way. */
  loading: boolean

  /** Takes the back key: the member leaves by choosing. */
  handleBackButton: () => boolean
  /** Starts anew: nothing of an earlier visit stays. */
  getAccounts: (jwt: string) => Promise<void>
  setSelectedAccountId: (accountId: string) => void
  /** Moves all credits into the chosen account. If that is another than the member's own, the member is logged out. */
  chooseAccount: () => Promise<boolean>
}

const ask = newestOnly()

export const useMultiAccountScreenStore = create<MultiAccountScreenStore>()((set, get) => ({
  accounts: [],
  failed: false,
  selectedAccountId: '',
  loading: false,

  handleBackButton: () => true,

  getAccounts: async jwt => {
    const isNewest = ask()
    set({ accounts: [], failed: false, selectedAccountId: '' })
    const accounts = await axiosGetMuliAccountInfo(jwt)
    if (isNewest()) set(accounts?.length ? { accounts } : { failed: true })
  },

  setSelectedAccountId: selectedAccountId => set({ selectedAccountId }),

  chooseAccount: async () => {
    const { loading, selectedAccountId } = get()
    if (loading) return false
    set({ loading: true })
    const isSameMember = rememberMember()
    const { jwt, user, resign } = useUserStore.getState()
    /** Only the answer may be lost. Once the session has ended nothing can be chosen here, and the member may leave. */
    const isMergedAllTheSame = async () => {
      const accounts = await axiosGetMuliAccountInfo(jwt)
      if (accounts) return accounts.length < get().accounts.length
      const hasEnded = await axiosCheckSessionEnded(jwt)
      if (hasEnded && isSameMember()) set({ accounts: [], failed: true, selectedAccountId: '' })
      return false
    }
    try {
      const isMerged = (await axiosChooseMultiAccount(selectedAccountId)) || (await isMergedAllTheSame())
      if (!isMerged || !isSameMember()) return false
      if (selectedAccountId === user._id) {
        refreshCredit()
        showBlackToast({ text1: '계정 통합 요청이 완료되었습니다.', visibilityTime: 3_000 })
      } else {
        showBlackToast({
          text1: '계정 통합 요청이 완료되었습니다.\n선택하신 계정으로 로그인해주시기 바랍니다.',
          visibilityTime: 5_000,
        })
        await resign()
      }
      return true
    } finally {
      set({ loading: false })
    }
  },
}))
