/*
 * Leads a member through sending credit to another account: first the receiver is looked up by
 * e-mail, then an amount is spent, then the result is shown. Typing an e-mail drops the receiver
 * and any look-up still running, so a late answer can't attach the wrong account. `sendCredit`
 * closes the modal and moves the step on after a success, and has the credit read again either
 * way. The state belongs to the provider made at the end, not to the whole app.
 */
import { createStore } from 'zustand'
import { axiosGetCreditReceiverNameByEmail, axiosSendCreditToUnivStudent } from '@/Api/users'
import { newestOnly } from '@/Helper/newestOnly'
import { createScreenStore } from '@/Helper/screenStore'
import { trimNonNumber } from '@/Helper/text'
import { refreshCredit } from '@/Store/Member/creditHistoryStore'
import { createCreditMovement } from '@/Store/Member/creditMovement'

const steps = ['EMAIL', 'CREDIT_AMOUNT', 'COMPLETE'] as const

interface CreditSendInput {
  email: string
  /** Digits alone. */
  creditAmount: string
}

interface MypageCreditSendStore {
  creditSendStep: (typeof steps)[number]
  input: CreditSendInput
  /** A look-up has found the account or refused it since the e-mail was last typed. */
  triedFinding: boolean
  /** The account that may receive; an empty `_id` means that none was found. */
  receiver: { _id: string; name: string }
  inProgress: boolean
  mypageCreditSendModalVisible: boolean
  goNextStep: () => void
  setInput: (input: Partial<CreditSendInput>) => void
  findReceiver: () => Promise<void>
  sendCredit: () => Promise<void>
  setMypageCreditSendModalVisible: (visible: boolean) => void
}

const nobody = { _id: '', name: '' }

const createMypageCreditSendStore = () => {
  // Looking up and typing draw from the same counter: each call outdates the check that an earlier
  // call returned.
  const askForReceiver = newestOnly()
  const spend = createCreditMovement({ isIncome: false })

  return createStore<MypageCreditSendStore>((set, get) => ({
    creditSendStep: 'EMAIL',
    input: { email: '', creditAmount: '' },
    triedFinding: false,
    receiver: nobody,
    inProgress: false,
    mypageCreditSendModalVisible: false,

    // From 'EMAIL', index 0, this gives steps[1], 'CREDIT_AMOUNT'. From 'COMPLETE' the index would
    // be 3, past the end, so the fallback keeps the last step.
    goNextStep: () => set({ creditSendStep: steps[steps.indexOf(get().creditSendStep) + 1] ?? 'COMPLETE' }),

    setInput: ({ email, creditAmount }) => {
      if (creditAmount !== undefined)
        set({ input: { ...get().input, creditAmount: trimNonNumber(creditAmount) } })
      if (email === undefined) return
      // Whoever is being looked for is somebody else now.
      askForReceiver()
      // `inProgress` has to be cleared here, because the outdated look-up returns before it would
      // do so itself. `get().input` is read anew, which keeps an amount set just above in the same
      // call.
      set({ input: { ...get().input, email }, triedFinding: false, receiver: nobody, inProgress: false })
    },

    findReceiver: async () => {
      const isNewest = askForReceiver()
      set({ inProgress: true })
      const found = await axiosGetCreditReceiverNameByEmail(get().input.email)
      if (!isNewest()) return
      // Null leaves `triedFinding` as it was, so it doesn't count as a refusal. Another empty
      // answer sets it and leaves the receiver at `nobody`.
      set({
        inProgress: false,
        ...(found !== null && { triedFinding: true }),
        ...(found && { receiver: { _id: found.receiverId, name: found.name } }),
      })
    },

    sendCredit: async () => {
      if (get().inProgress) return
      set({ inProgress: true })
      const { input, receiver } = get()
      const amount = Number(input.creditAmount)
      const reply = await spend(amount, find =>
        axiosSendCreditToUnivStudent({ amount, receiverId: receiver._id }, find),
      )
      set({ inProgress: false })
      // A reply of true confirms the typed amount. Otherwise its `scale` is shown: with 500 typed
      // and a scale of 300, the last step reads 300.
      if (reply) {
        // What has gone may be an earlier amount, whose answer was lost.
        const creditAmount = reply === true ? input.creditAmount : `${reply.scale}`
        set({ input: { ...input, creditAmount }, mypageCreditSendModalVisible: false })
        get().goNextStep()
      }
      // Also after a failure: the credit may still go.
      refreshCredit()
    },

    setMypageCreditSendModalVisible: mypageCreditSendModalVisible => set({ mypageCreditSendModalVisible }),
  }))
}

export const [MypageCreditSendProvider, useMypageCreditSendState, useMypageCreditSendStore] =
  createScreenStore({ create: createMypageCreditSendStore })
