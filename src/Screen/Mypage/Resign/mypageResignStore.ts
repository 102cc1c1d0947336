/*
 * Carries the deletion of an account from consent to farewell. authorizeBeforeResign checks the
 * password where there is one and opens the last question; resign then sends the request, with
 * Apple's confirmation for Apple accounts. Both first look whether an earlier request without an
 * answer has gone through after all, and in that case go straight to the farewell. inProgress is
 * shared by the two, so they can't overlap.
 */
import { createStore } from 'zustand'
import { axiosAuthorize } from '@/Api/auth'
import { axiosCheckSessionEnded, axiosDeleteUser } from '@/Api/users'
import { appleSignIn } from '@/Device/appleSignIn'
import { createScreenStore } from '@/Helper/screenStore'
import { MYPAGE_LOGS } from '@/Model/logs/mypage'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { rememberMember } from '@/Store/Member/rememberMember'
import { useUserStore } from '@/Store/Member/userStore'

/** The reason that the member writes down. */
export const OTHER_REASON = '기타'

interface MypageResignStore {
  /** Of the account as it was when the screen opened: once it is deleted nobody is logged in. */
  accountType: string
  resignStep: 'AGREEMENT' | 'REASON' | 'SUCCEED'
  agreeTerms: boolean
  passwordInput: string
  /** The last password wasn't the account's. */
  passwordIncorrect: boolean
  /**
   * Null until a choice is made, which is how the button knows to stay disabled.
   */
  resignReason: string | null
  resignEtcReasonInput: string
  resignModalVisible: boolean
  inProgress: boolean
  setResignStep: (step: MypageResignStore['resignStep']) => void
  toggleAgreeTerms: () => void
  setPasswordInput: (password: string) => void
  setResignReason: (reason: string) => void
  setResignEtcReasonInput: (reason: string) => void
  setResignModalVisible: (visible: boolean) => void
  /** Asks for the password where there is one, and opens the last question. */
  authorizeBeforeResign: () => Promise<void>
  resign: () => Promise<void>
}

/** Only these have no password here. */
export const hasPassword = (accountType: string) => !['KAKAO', 'APPLE'].includes(accountType)

/** Apple wants to hear from its member that the account shall go. Fails when they change their mind. */
const askApple = async () => {
  // A cancelled sign-in throws out of this function, so the deletion request after it isn't sent.
  const { userId, authorizationCode } = await appleSignIn.signIn()
  const isAuthorized = (await appleSignIn.credentialState(userId)) === 'AUTHORIZED'
  // In any other state the request goes out without a code.
  return isAuthorized ? { appleAuthCode: authorizationCode } : {}
}

const createMypageResignStore = () => {
  // Notes who is logged in when the store is made, for the comparison before the farewell.
  const isSameMember = rememberMember()

  /** The session in which a deletion had no answer. If it has ended by now, the account is gone. */
  let unansweredIn: string | undefined
  const isGone = async () => {
    const { jwt } = useUserStore.getState()
    // Asks the server only if the current session is the one remembered. Before any unanswered
    // deletion the memory is undefined, and after a new login the jwt differs, so both skip the
    // request.
    return jwt === unansweredIn && (await axiosCheckSessionEnded(jwt))
  }

  return createStore<MypageResignStore>((set, get) => {
    const sayFarewell = async () => {
      // If someone else has logged in during the wait, that member must not be logged out by this
      // answer.
      if (!isSameMember()) return
      makeFirebaseLogEvent(MYPAGE_LOGS.setting.resign.complete)
      await useUserStore.getState().resign()
      // Comes after the user store has finished, so the last page never shows while the member is
      // still logged in.
      set({ resignModalVisible: false, resignStep: 'SUCCEED' })
    }

    return {
      accountType: useUserStore.getState().user.accountType,
      resignStep: 'AGREEMENT',
      agreeTerms: false,
      passwordInput: '',
      passwordIncorrect: false,
      resignReason: null,
      resignEtcReasonInput: '',
      resignModalVisible: false,
      inProgress: false,

      setResignStep: resignStep => set({ resignStep }),
      toggleAgreeTerms: () => set({ agreeTerms: !get().agreeTerms }),
      setPasswordInput: passwordInput => set({ passwordInput }),
      setResignReason: resignReason => set({ resignReason }),
      setResignEtcReasonInput: resignEtcReasonInput => set({ resignEtcReasonInput }),
      setResignModalVisible: resignModalVisible => set({ resignModalVisible }),

      authorizeBeforeResign: async () => {
        if (get().inProgress) return
        set({ inProgress: true })
        if (await isGone()) await sayFarewell()
        else {
          const isProven =
            !hasPassword(get().accountType) || (await axiosAuthorize({ password: get().passwordInput }))
          // Three outcomes: true opens the last question, false marks the password as wrong, and
          // anything else, such as a missing answer, does neither and clears an old mark.
          set({ passwordIncorrect: isProven === false, resignModalVisible: isProven === true })
        }
        set({ inProgress: false })
      },

      resign: async () => {
        const { accountType, resignReason, resignEtcReasonInput, inProgress } = get()
        // A reason is required here too, so a call that doesn't come through the button can't send
        // a deletion without one.
        if (inProgress || !resignReason) return
        set({ inProgress: true })
        try {
          // The await keeps the farewell inside the try: without it, finally would clear
          // inProgress too early and a failure would slip past the catch.
          if (await isGone()) return await sayFarewell()
          const proof = accountType === 'APPLE' ? await askApple() : {}
          // With '기타' chosen and '이사' typed, the request carries '이사'; any other choice is sent as
          // it stands.
          const resignation = {
            resignReason: resignReason === OTHER_REASON ? resignEtcReasonInput : resignReason,
            ...proof,
          }
          const isDeleted = await axiosDeleteUser(resignation, async wasRefused => {
            // A refusal is a clear answer. Without one the deletion may have gone through, so the
            // session is remembered for isGone, now and at the next try.
            if (!wasRefused) unansweredIn = useUserStore.getState().jwt
            // Yields true or null, never false: a session that still lives doesn't prove that the
            // deletion failed.
            return (await isGone()) || null
          })
          if (isDeleted) await sayFarewell()
        } catch (error) {
          // Anything thrown in the try ends here, a cancelled Apple sign-in among them. Step and
          // modal stay as they were, so the member can try again.
          console.log('Apple did not confirm the deletion:', error)
        } finally {
          // Runs on every way out, the early return included, so the buttons never stay locked.
          set({ inProgress: false })
        }
      },
    }
  })
}

export const [MypageResignProvider, useMypageResignState, useMypageResignStore] = createScreenStore({
  create: createMypageResignStore,
})
