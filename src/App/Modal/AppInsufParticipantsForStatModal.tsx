import { RadiusButtonNew } from '@/Component/Button'
import { TitleContentModal } from '@/Component/Modal'
import { useAppStore } from '@/Store/appStore'

/** How long the ground stays free before the share sheet rises. */
const PAUSE = 200

const goToShare = () => {
  const { appModalProps, setAppModalProps, setAppModalVisible, showAppModal } = useAppStore.getState()
  const given = appModalProps.insufficientParticipants
  if (!given) return
  const { vote, firebaseLogNameOnShare } = given
  setAppModalProps({ share: { item: vote, firebaseLogNameOnShare } })
  setAppModalVisible(false)
  showAppModal('SHARE', undefined, { delay: PAUSE })
}

/** A vote has statistics once enough members have taken part; sharing it helps. */
export const AppInsufParticipantsForStatModal = () => (
  <TitleContentModal
    head={false}
    buttonSymmetric={false}
    title="👤 앗, 아직 참여자 수가 부족해요!"
    content={'본인 인증 유저의 투표가\n일정 수 이상 필요해요!\n글을 공유하고 표를 모아볼까요?'}
    LeftButton={
      <RadiusButtonNew
        color="PURPLE"
        priority="SECONDARY"
        text="취소"
        onPress={() => useAppStore.getState().setAppModalVisible(false)}
      />
    }
    RightButton={
      <RadiusButtonNew color="PURPLE" priority="PRIMARY" text="투표글 공유하러 가기" onPress={goToShare} />
    }
  />
)
