/*
 * Picks the card that the edit screen shows over itself from the modal state in the edit store.
 * Sections open one with showModal, and the cards close themselves through setModalVisible.
 */
import { ScreenModal, type ScreenModalEntry } from '@/Component/Modal'
import { VoteYoutubeUrlInputModal } from '../../Input'
import { useVoteEditContext, type VoteEditModalType } from '../VoteEditProvider'
import { VoteEditBlockExitModal } from './VoteEditBlockExitModal'

/**
 * Joins the link sheet to the store: the link goes into the input only, and reaches the server
 * with the next save.
 */
const YoutubeUrl = () => {
  const setInput = useVoteEditContext(state => state.setInput)
  const setModalVisible = useVoteEditContext(state => state.setModalVisible)
  return (
    <VoteYoutubeUrlInputModal
      setUrl={embeddedYoutubeUrl => setInput({ embeddedYoutubeUrl })}
      closeModal={() => setModalVisible(false)}
    />
  )
}

/**
 * The Record type demands an entry for every modal type, so a new type without a card here doesn't
 * compile.
 */
const modals: Record<VoteEditModalType, ScreenModalEntry> = {
  BLOCK_EXIT: { name: '수정 취소', Card: VoteEditBlockExitModal },
  YOUTUBE_URL: { name: '영상 URL', Card: YoutubeUrl, ground: { style: { justifyContent: 'flex-end' } } },
}

export const VoteEditScreenModal = () => {
  const modalType = useVoteEditContext(state => state.modalType)
  const modalVisible = useVoteEditContext(state => state.modalVisible)
  const modalCount = useVoteEditContext(state => state.modalCount)
  const setModalVisible = useVoteEditContext(state => state.setModalVisible)
  return <ScreenModal modals={modals} {...{ modalType, modalVisible, modalCount, setModalVisible }} />
}
