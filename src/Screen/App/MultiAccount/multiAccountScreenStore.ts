import { create } from 'zustand'
import { axiosChooseMultiAccount, axiosGetMuliAccountInfo } from '@/Api/users'
import { newestOnly } from '@/Helper/newestOnly'
import { showBlackToast } from '@/Helper/toast'
import type { User } from '@/Model/user'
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
    try {
      if (!(await axiosChooseMultiAccount(selectedAccountId)) || !isSameMember()) return false
      const { user, resign } = useUserStore.getState()
      if (selectedAccountId === user._id) {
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
