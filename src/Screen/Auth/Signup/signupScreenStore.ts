/*
 * Holds the state of one sign-up and the actions that carry it from the email address to a new
 * member. Each page writes its input into the store, and its bottom button runs an action that
 * checks the input, asks the server where needed and sets the next step. Answers can arrive after
 * the visitor has edited a field or moved on, so the actions compare the state before and after a
 * wait and drop what no longer fits. The last step signs the user up through the user store and
 * then offers the certification.
 */
import { createStore } from 'zustand'
import { axiosVerifyEmailAuthCode } from '@/Api/auth'
import {
  axiosCheckNicknameAvailable,
  axiosGetRandomNickname,
  axiosSendEmailAuthCode,
  type SignupInput,
} from '@/Api/users'
import { newestOnly } from '@/Helper/newestOnly'
import { showBlackToast } from '@/Helper/toast'
import { isValidEmail, isValidNickname } from '@/Helper/validate'
import { AUTH_LOGS } from '@/Model/logs/auth'
import type { AppNavigation } from '@/Navigation/navigation'
import type { InitialSignupState, StackRoutes } from '@/Navigation/routes'
import { beginEntry } from '@/Store/Member/entries'
import { useUserStore } from '@/Store/Member/userStore'
import { logAccountEvent } from '../logAccountEvent'
import { getNextStep, getPreviousStep, type SignupStep } from './signupSteps'

const TIME_BEFORE_AGREEMENTS = 350
/**
 * Counted from the last change of two letters or more, so a nickname typed quickly leads to one
 * request instead of one per letter.
 */
const TIME_BEFORE_NICKNAME_CHECK = 500

/**
 * The entry state's own step is left out and declared again below as a required SignupStep.
 */
interface SignupScreenState extends Omit<InitialSignupState, 'step'> {
  step: SignupStep
  modalVisible: boolean
  modalType?: 'AGREEMENTS' | 'INDUCE_CERTIFICATION'
  accountType: NonNullable<InitialSignupState['accountType']>
  email: string
  password: string
  nickname: string
  /** The server made the nickname up. */
  useRandomNickname: boolean
  nicknameVerifying: boolean
  /** Null when nobody could tell. */
  nicknameUnique: boolean | null
  /** The mailed code that the server has accepted. */
  authCode?: string
}

interface SignupScreenStore extends SignupScreenState {
  handleSignupStart: () => void
  goNextStep: () => void
  /** Whether the phone's back key did something within the screen. */
  handleBackbutton: () => boolean
  updateInput: (input: Partial<SignupScreenState>) => void
  setModalVisible: (modalVisible: boolean) => void
  /** Whether the code is right. Nothing comes back when nobody could tell. */
  verifyAuthCode: (authCode: string) => Promise<boolean | undefined>
  getRandomNickname: (options?: { makeLog?: boolean }) => Promise<void>
  handleNicknameInputChange: (text: string) => void
  onPressEmailStepBottomButton: () => Promise<void>
  onPressAuthCodeStepBottomButton: () => Promise<void>
  onPressPasswordStepBottomButton: () => void
  onPressNicknameStepBottomButton: () => Promise<void>
  gotoCertificate: () => void
  skipCertification: () => void
}

/**
 * Counts length only. The password page's button and the passwordValid flag share this rule, so
 * they can't disagree.
 */
export const isValidPassword = (password: string) => password.length >= 8

/** What lets the server check that the address or the outside account is the visitor's own. */
const getProof = (state: SignupScreenState) => {
  const { accountType, password, authCode, kakaoAccessToken } = state
  const { appleUserId, appleIdentityToken, appleAuthCode } = state
  if (accountType === 'KAKAO') return { accountType, kakaoAccessToken }
  if (accountType === 'APPLE') return { accountType, appleUserId, appleIdentityToken, appleAuthCode }
  // What is neither KAKAO nor APPLE is proved by the password together with the accepted mail
  // code.
  return { accountType: 'EMAIL', password, authCode } satisfies Partial<SignupInput>
}

interface Place {
  navigation: AppNavigation
  params: StackRoutes['SignupScreen']
}

/** One way through the sign-up: it begins with its screen and ends with it. */
export const createSignupScreenStore = ({ navigation, params = {} }: Place) =>
  createStore<SignupScreenStore>()((set, get) => {
    const { initialSignupState, popWhenSucceed } = params
    // Whatever becomes of the certification, the new member goes on where they were.
    const popWhenDone = popWhenSucceed || 1
    // Each call hands out a check that tells whether its request is still the latest one about a
    // nickname.
    const askAboutNickname = newestOnly()
    let waitingCheck: ReturnType<typeof setTimeout> | undefined
    // Counts edits of the nickname field, so that a random draw can tell whether anything was
    // typed while it waited.
    let timesTyped = 0

    // Gives the answer back even when it is outdated, but then leaves the state alone: the spinner
    // belongs to the newer request.
    const checkNickname = async (nickname: string, isNewest: () => boolean) => {
      const isFree = await axiosCheckNicknameAvailable(nickname)
      if (!isNewest()) return isFree
      set({ nicknameVerifying: false })
      // The newest request can still be about another text, since a single letter starts no
      // request. The answer is kept only if the field holds the nickname it was about.
      if (get().nickname === nickname) set({ nicknameUnique: isFree })
      return isFree
    }

    // The entry state is laid over the defaults, so a Kakao account opened with step NICKNAME
    // starts right there. The email comes after it, so an entry state without one still leaves
    // text in the field.
    return {
      step: 'EMAIL',
      modalVisible: false,
      accountType: 'EMAIL',
      password: '',
      nickname: '',
      useRandomNickname: false,
      nicknameVerifying: false,
      nicknameUnique: false,
      ...initialSignupState,
      email: initialSignupState?.email ?? '',

      handleSignupStart: () => {
        logAccountEvent(AUTH_LOGS.signup.start)
        // Not awaited: the nickname is drawn in the background while the visitor is still at the
        // first step.
        get().getRandomNickname()
        setTimeout(() => set({ modalVisible: true, modalType: 'AGREEMENTS' }), TIME_BEFORE_AGREEMENTS)
      },

      goNextStep: () => set({ step: getNextStep(get().step) }),

      handleBackbutton: () => {
        // A sheet that is still on its way up doesn't take the key itself yet.
        if (get().modalVisible) return true
        const step = getPreviousStep(get().step, get().accountType)
        if (step) set({ step })
        // False at EMAIL, or at NICKNAME of an outside account, tells the caller that the key is
        // still free to close the screen.
        return step !== undefined
      },

      updateInput: input => set(input),
      setModalVisible: modalVisible => set({ modalVisible }),

      onPressEmailStepBottomButton: async () => {
        const { email, accountType } = get()
        if (!isValidEmail(email)) return showBlackToast({ text1: '유효한 이메일 형식이 아닙니다.' })
        // An Apple account is proved by its tokens, so it needs neither a mailed code nor a
        // password.
        if (accountType === 'APPLE') return set({ step: 'NICKNAME' })
        logAccountEvent(AUTH_LOGS.signup.send_auth_code)
        const sent = await axiosSendEmailAuthCode({ email })
        // If the address was edited during the request, the step stays, because the code went to
        // the old address.
        if (sent && get().email === email) set({ step: 'AUTH_CODE' })
      },

      verifyAuthCode: async authCode => {
        const { email } = get()
        const reply = await axiosVerifyEmailAuthCode({ email, authCode })
        // The visitor may have gone back or changed the address while the server was checking.
        const isStillAsked = get().step === 'AUTH_CODE' && get().email === email
        if (!reply || !isStillAsked) return
        if (reply.result !== true) return false
        logAccountEvent(AUTH_LOGS.signup.verify_auth_code)
        // Code and step are set together; getProof later sends this code along with the password.
        set({ authCode, step: 'EMAIL_VERIFY_COMPLETE' })
        return true
      },

      onPressAuthCodeStepBottomButton: async () => {
        const sent = await axiosSendEmailAuthCode({ email: get().email })
        if (sent) showBlackToast({ text1: '인증 번호가 재전송 되었습니다.' })
      },

      onPressPasswordStepBottomButton: () => {
        if (!isValidPassword(get().password))
          return showBlackToast({ text1: '8자 이상의 비밀번호를 입력해 주세요.' })
        logAccountEvent(AUTH_LOGS.signup.set_password)
        get().goNextStep()
      },

      getRandomNickname: async ({ makeLog = false } = {}) => {
        if (makeLog) logAccountEvent(AUTH_LOGS.signup.get_random_nickname(get().accountType))
        const timesTypedBefore = timesTyped
        const nickname = await axiosGetRandomNickname()
        // With no nickname, or with an edit since the draw began, the field keeps what it holds.
        if (!nickname || timesTyped !== timesTypedBefore) return
        // nicknameUnique is set without a request of its own, so an untouched random nickname goes
        // on to the sign-up directly.
        set({ nickname, useRandomNickname: true, nicknameVerifying: false, nicknameUnique: true })
      },

      handleNicknameInputChange: text => {
        timesTyped += 1
        const nickname = text.replace(/\s/g, '')
        set({ nickname, useRandomNickname: false })
        // A check started earlier is left running here, and it is that check that stops the
        // spinner.
        if (nickname.length < 2) return
        set({ nicknameUnique: false, nicknameVerifying: true })
        clearTimeout(waitingCheck)
        // Taken before the delay, so an answer already on its way is outdated from this keystroke
        // on, not only once the next request is sent.
        const isNewest = askAboutNickname()
        waitingCheck = setTimeout(() => checkNickname(nickname, isNewest), TIME_BEFORE_NICKNAME_CHECK)
      },

      onPressNicknameStepBottomButton: async () => {
        const state = get()
        const { accountType, serviceValue, email, nickname, useRandomNickname } = state
        // While a check is waiting or running, a press does nothing.
        if (state.nicknameVerifying) return
        if (!useRandomNickname && !isValidNickname(nickname))
          return showBlackToast({ text1: '2자 이상의 한글/영문/숫자 조합으로 입력해주세요' })
        const isWanted = beginEntry()
        // Only null leads to a new request: true goes on, and false ends in the toast below
        // without asking again.
        const isFree = state.nicknameUnique ?? (await checkNickname(nickname, askAboutNickname()))
        // Null means that nobody could tell even now, so nothing is sent.
        if (isFree === null || !isWanted()) return
        if (!isFree) return showBlackToast({ text1: '이미 사용 중인 닉네임입니다.' })

        // The proof comes from the state read at the press, so the request describes one moment
        // even if fields change during the check.
        const isMember = await useUserStore
          .getState()
          .signup({ ...getProof(state), email, nickname, nicknameChangable: useRandomNickname }, isWanted)
        if (!isMember) return
        // Reached only by a new member; the sheet then leads to gotoCertificate or
        // skipCertification.
        set({ modalVisible: true, modalType: 'INDUCE_CERTIFICATION' })
        const { complete_common, complete } = AUTH_LOGS.signup
        logAccountEvent(complete_common)
        logAccountEvent(complete(accountType, serviceValue), complete(accountType))
      },

      gotoCertificate: () => {
        logAccountEvent(AUTH_LOGS.signup.start_cert(get().accountType))
        // The certification takes this screen's place in the stack, so the same number of pops
        // leads back to the same screen as in skipCertification.
        navigation.replace('IamportCertificateScreen', {
          callbackType: 'CERTIFICATE',
          popWhenCanceled: popWhenDone,
          popWhenSucceed: popWhenDone,
        })
      },

      skipCertification: () => {
        set({ modalVisible: false, modalType: undefined })
        logAccountEvent(AUTH_LOGS.signup.ignore_cert(get().accountType))
        navigation.pop(popWhenDone)
      },
    }
  })
