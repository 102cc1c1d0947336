import { createStore } from 'zustand'
import { axiosChangeNickname, axiosCheckNicknameAvailable } from '@/Api/users'
import { createDebounce } from '@/Helper/debounce'
import { newestOnly } from '@/Helper/newestOnly'
import { createScreenStore } from '@/Helper/screenStore'
import { showBlackToast } from '@/Helper/toast'
import { findChange } from '@/Store/Member/findChange'
import { rememberUser } from '@/Store/Member/rememberUserInfo'
import { useUserStore } from '@/Store/Member/userStore'

interface NicknameChangeScreenStore {
  nicknameInput: string
  /** From a change of the nickname until the server has said whether it is free. */
  nicknameChecking: boolean
  /** Null when nobody could tell. */
  nicknameAvailable: boolean | null
  inProgress: boolean
  setNicknameInput: (text: string) => void
  checkNicknameDuplicated: () => void
  stopChecking: () => void
  /** True when the nickname was changed. */
  changeNickname: () => Promise<boolean>
}

const TYPING_PAUSE = 500

const createNicknameChangeScreenStore = () => {
  const typing = createDebounce(TYPING_PAUSE)
  const askForAvailability = newestOnly()

  return createStore<NicknameChangeScreenStore>((set, get) => {
    const check = async () => {
      const isNewest = askForAvailability()
      const nicknameAvailable = await axiosCheckNicknameAvailable(get().nicknameInput.replaceAll(' ', ''))
      if (isNewest()) set({ nicknameAvailable, nicknameChecking: false })
    }

    return {
      nicknameInput: '',
      nicknameChecking: false,
      nicknameAvailable: false,
      inProgress: false,

      setNicknameInput: text => {
        set({ nicknameInput: text.trim(), nicknameChecking: true })
        askForAvailability()
        get().checkNicknameDuplicated()
      },

      checkNicknameDuplicated: () => typing.run(check),

      stopChecking: typing.cancel,

      changeNickname: async () => {
        if (get().inProgress) return false
        set({ inProgress: true })
        if (get().nicknameAvailable === null) await check()
        const nickname = get().nicknameInput
        const { newest } = rememberUser()
        const reply =
          get().nicknameAvailable &&
          (await axiosChangeNickname(
            nickname,
            findChange(user => user.nickname === nickname),
          ))
        set({ inProgress: false })
        if (!reply) return false
        showBlackToast({ text1: '닉네임이 성공적으로 변경되었습니다' })
        if ('updatedUser' in reply) useUserStore.getState().setUser(newest(reply.updatedUser))
        return true
      },
    }
  })
}

export const [NicknameChangeScreenProvider, useNicknameChangeScreenState, useNicknameChangeScreenStore] =
  createScreenStore({ create: createNicknameChangeScreenStore })
