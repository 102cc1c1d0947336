/*
 * Checks whether the member has completed the advertisement held by the detail store, and shows a
 * success modal or a toast. A check reads the advertising identifier first and then asks the
 * server; after both waits it drops its messages if the visit it began in has ended. `clearStates`
 * ends that visit and hides the modal.
 */
import { create } from 'zustand'
import { axiosCheckPincruxAdvertisementParticipationCompelete } from '@/Api/operation'
import { advertisingId } from '@/Device/advertisingId'
import { newestOnly } from '@/Helper/newestOnly'
import { showBlackToast } from '@/Helper/toast'
import { refreshCredit } from '@/Store/Member/creditHistoryStore'
import { useOperationPincruxAdvertisementDetailScreenStore } from '../Detail/operationPincruxAdvertisementDetailScreenStore'

interface PincruxParticipateStore {
  modalVisible: boolean
  modalType: 'SUCCESS' | ''
  checkPincruxAdvertisementParticipationComplete: () => Promise<void>
  setSuccessModalVisible: () => void
  setModalVisible: (visible: boolean) => void
  clearStates: () => void
}

const ended = '해당 프로젝트는 종료되었습니다.'
const invalid = '잘못된 접근입니다.'
/**
 * Numeric keys become strings, so `55` matches the code '55'; '00' needs its quotes because the
 * number 0 would give the key '0'. Other codes fall back to `invalid`.
 */
const answers: Record<string, string> = {
  55: '참여 완료 후 크레딧 적립 대기 중 입니다.',
  '00': '참여 완료 후 확인해주세요.',
  21: ended,
  22: ended,
  23: ended,
}

/** Whoever closes the screen hears no answer any more. */
const visit = newestOnly()
let isOpen = visit()

/**
 * Gives undefined when tracking is limited, which leads to a request to allow it, and null when
 * reading failed, which ends the check silently.
 */
const readIdentifier = () =>
  advertisingId.get().then(
    ({ id, limited }) => (limited ? undefined : id),
    () => null,
  )

export const useOperationPincruxAdvertisementParticipateScreenStore = create<PincruxParticipateStore>()(
  (set, get) => ({
    modalVisible: false,
    modalType: '',

    checkPincruxAdvertisementParticipationComplete: async () => {
      // Taken before the first wait: `clearStates` replaces `isOpen`, and a later read would get
      // the new visit's test.
      const isStillOpen = isOpen
      const { pincruxAdvertisement } = useOperationPincruxAdvertisementDetailScreenStore.getState()
      if (!pincruxAdvertisement) return showBlackToast({ text1: invalid })
      const adv_id = await readIdentifier()
      if (adv_id === null || !isStillOpen()) return
      if (adv_id === undefined) return showBlackToast({ text1: '앱 추적을 허용해주세요.' })

      const { appkey = '' } = pincruxAdvertisement
      const answer = await axiosCheckPincruxAdvertisementParticipationCompelete({ appkey, adv_id })
      // Without an answer it may have been paid, too.
      if (!answer || answer.code === '11') refreshCredit()
      if (!answer || !isStillOpen()) return
      if (answer.code === '11') get().setSuccessModalVisible()
      else showBlackToast({ text1: answers[answer.code] ?? invalid })
    },

    setSuccessModalVisible: () => set({ modalType: 'SUCCESS', modalVisible: true }),
    setModalVisible: modalVisible => set({ modalVisible }),
    clearStates: () => {
      isOpen = visit()
      set({ modalVisible: false, modalType: '' })
    },
  }),
)
