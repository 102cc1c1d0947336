/*
 * Tells that the vote is deleted; its one button leaves the screen instead of just closing the
 * modal.
 */
import { RadiusButtonV2 } from '@/Component/Button'
import { TitleModal } from '@/Component/Modal'
import { useAppNavigation } from '@/Navigation/navigation'

export const VoteDetailAlreadyDeletedModal = () => {
  const { goBack } = useAppNavigation()
  return (
    <TitleModal
      title="삭제된 투표입니다."
      LeftButton={<RadiusButtonV2 color="PURPLE" priority="PRIMARY" text="돌아가기" onPress={goBack} />}
    />
  )
}
