/*
 * Picks the upload screen's modal from the shared store: the store holds the type and the visible
 * flag, the table below turns the type into a card, and ScreenModal draws it. The screen's own
 * publish function travels through modalProps to the cards, so that a card can send the vote
 * without knowing the navigation.
 */
import { ScreenModal, type ScreenModalEntry } from '@/Component/Modal'
import { VoteYoutubeUrlInputModal } from '../../Input'
import { useVoteUploadStore, type VoteUploadModalType } from '../voteUploadStore'
import { VoteUploadBlockExitModal } from './VoteUploadBlockExitModal'
import { VoteUploadCategorySelectModal } from './VoteUploadCategorySelectModal'
import { VoteUploadConfirmUseCreditModal } from './VoteUploadConfirmUseCreditModal'
import { VoteUploadContinueModal } from './VoteUploadContinueModal'

interface CardProps {
  /** Sends the vote and opens it. */
  publish: (options: { skipValidationCheck: boolean }) => Promise<void>
}

/**
 * Ties the shared URL input to the store: the URL goes into the draft, and closing only clears the
 * visible flag, so the modal type stays as it was.
 */
const YoutubeUrl = () => {
  const { setVoteUploadInput, setVoteUploadModalVisible } = useVoteUploadStore.getState()
  return (
    <VoteYoutubeUrlInputModal
      setUrl={embeddedYoutubeUrl => setVoteUploadInput({ embeddedYoutubeUrl })}
      closeModal={() => setVoteUploadModalVisible(false)}
    />
  )
}

const atBottom = { style: { justifyContent: 'flex-end' } } as const

/**
 * Record asks for an entry per modal type, so a new type without a card fails the type check.
 */
const modals: Record<VoteUploadModalType, ScreenModalEntry<CardProps>> = {
  CONTINUE: { name: '투표 작성', Card: VoteUploadContinueModal },
  BLOCK_EXIT: { name: '작성 취소', Card: VoteUploadBlockExitModal },
  CATEGORY_SELECT: { name: '카테고리', Card: VoteUploadCategorySelectModal, ground: atBottom },
  CONFIRM_USE_CREDIT: { name: '작성 확인', Card: VoteUploadConfirmUseCreditModal },
  YOUTUBE_URL: { name: '영상 URL', Card: YoutubeUrl, ground: atBottom },
}

export const VoteUploadScreenModal = ({ publish }: CardProps) => {
  const modalType = useVoteUploadStore(state => state.voteUploadModalType)
  const modalVisible = useVoteUploadStore(state => state.voteUploadModalVisible)
  return (
    <ScreenModal
      modals={modals}
      modalType={modalType}
      modalVisible={modalVisible}
      setModalVisible={useVoteUploadStore.getState().setVoteUploadModalVisible}
      modalProps={{ publish }}
    />
  )
}
