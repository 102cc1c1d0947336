import { BlackBackgroundModal } from '@/Component/Modal'
import { useVoteDetailContext } from '../VoteDetailProvider'
import { voteDetailModals } from './voteDetailModals'

/** The one modal of a vote's own screen. Each opening draws its card afresh. */
export const VoteDetailModal = () => {
  const { modalType, modalVisible, modalProps, modalCount, setModalVisible } = useVoteDetailContext()
  if (!modalType) return null
  const { Card, ground } = voteDetailModals[modalType]
  return (
    <BlackBackgroundModal modalVisible={modalVisible} setModalVisible={setModalVisible} {...ground}>
      <Card key={modalCount} {...modalProps} />
    </BlackBackgroundModal>
  )
}
