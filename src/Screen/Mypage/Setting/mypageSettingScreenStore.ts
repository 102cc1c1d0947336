import { axiosChangePassword } from '@/Api/auth'
import { showBlackToast } from '@/Helper/toast'
import { MYPAGE_LOGS } from '@/Model/logs/mypage'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { createGlobalStore } from '@/Store/globalStore'
import { rememberMember } from '@/Store/Member/rememberMember'
import { useUserStore } from '@/Store/Member/userStore'

interface PasswordInputs {
  passwordInput: string
  newPasswordInput: string
  newPasswordConfirmInput: string
}

interface MypageSettingScreenStore extends PasswordInputs {
  logoutModalVisible: boolean
  setLogoutModalVisible: (visible: boolean) => void
  logout: () => Promise<void>
  clearLogoutResignState: () => void

  /** A change is on its way. */
  changing: boolean
  setPasswordInputs: (inputs: Partial<PasswordInputs>) => void
  /** True when the password was changed. */
  changePassword: () => Promise<boolean>
  clearPasswordChangeScreenState: () => void
}

const noPasswords = { passwordInput: '', newPasswordInput: '', newPasswordConfirmInput: '', changing: false }

/** Serves the settings and the change of the password. */
export const useMypageSettingScreenStore = createGlobalStore<MypageSettingScreenStore>((set, get) => ({
  logoutModalVisible: false,
  setLogoutModalVisible: logoutModalVisible => set({ logoutModalVisible }),
  logout: async () => {
    makeFirebaseLogEvent(MYPAGE_LOGS.setting.logout)
    await useUserStore.getState().logout()
    set({ logoutModalVisible: false })
  },
  clearLogoutResignState: () => set({ logoutModalVisible: false }),

  ...noPasswords,
  setPasswordInputs: inputs => set(inputs),
  changePassword: async () => {
    if (get().changing) return false
    const isSameMember = rememberMember()
    set({ changing: true })
    const { passwordInput: password, newPasswordInput: newPassword } = get()
    const isChanged = await axiosChangePassword({ password, newPassword })
    if (!isSameMember()) return false
    if (isChanged) showBlackToast({ text1: '비밀번호가 성공적으로 변경되었습니다' })
    set({ changing: false })
    return isChanged
  },
  clearPasswordChangeScreenState: () => set(noPasswords),
}))
