import { create } from 'zustand'
import { axiosLoginWithEmailPassword, type EmailCredentials } from '@/Api/auth'
import { newestOnly } from '@/Helper/newestOnly'
import { getStorage } from '@/Helper/storage'
import { beginEntry } from '@/Store/Member/entries'
import { useUserStore } from '@/Store/Member/userStore'

interface LoginScreenStore {
  inputs: EmailCredentials
  /** From the request until every store has what it brought. */
  isLoading: boolean
  /** Offers the address of the last login, unless something is typed sooner. */
  setInitialInput: () => Promise<void>
  setInputs: (inputs: Partial<EmailCredentials>) => void
  /** Gives the token when the person has several accounts and must choose one. */
  login: () => Promise<{ success: boolean; jwt?: string }>
  clearStates: () => void
}

const emptyStates = { inputs: { email: '', password: '' }, isLoading: false }

/** `isLoading` speaks of the present visit, whatever an earlier one still waits for. */
const beginTry = newestOnly()

export const useLoginScreenStore = create<LoginScreenStore>()((set, get) => ({
  ...emptyStates,

  setInitialInput: async () => {
    const { inputs } = get()
    const email = await getStorage('EMAIL')
    if (email && get().inputs === inputs) set({ inputs: { email, password: '' } })
  },

  setInputs: inputs => set({ inputs: { ...get().inputs, ...inputs } }),

  login: async () => {
    if (get().isLoading) return { success: false }
    set({ isLoading: true })
    const isSameTry = beginTry()
    const isWanted = beginEntry()
    const { email, password } = get().inputs
    try {
      const result = await axiosLoginWithEmailPassword({ email: email.trim(), password }, isWanted)
      if (!result) return { success: false }
      await useUserStore.getState().setLoggedInUserInfo(result)
      const { multiAccountIds = [] } = result.userInfo.user
      return multiAccountIds.length > 1 ? { success: true, jwt: result.jwt } : { success: true }
    } finally {
      if (isSameTry()) set({ isLoading: false })
    }
  },

  clearStates: () => {
    beginTry()
    set(emptyStates)
  },
}))
