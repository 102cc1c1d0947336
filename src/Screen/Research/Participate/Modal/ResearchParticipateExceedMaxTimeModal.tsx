/*
 * Tells that the time for answering has run out. The card decides nothing itself: the limit was
 * handled before it appeared, and its single button calls the store's `leave`.
 */
import { RadiusButtonNew } from '@/Component/Button'
import { TitleContentModal } from '@/Component/Modal'
import { useResearchParticipateContext } from '../ResearchParticipateScreenProvider'

export const ResearchParticipateExceedMaxTimeModal = () => {
  const leave = useResearchParticipateContext(state => state.leave)
  return (
    <TitleContentModal
      headHeight={12}
      title="기준 시간 초과"
      content={
        '장시간 응답이 제출되지 않아 프로젝트 상세 페이지로 돌아갑니다.\n톨바네에서 양질의 데이터가 수집될 수 있도록 참여 도중 이탈하지 않고 한번에 완료해주세요. 😀'
      }
      RightButton={<RadiusButtonNew text="돌아가기" onPress={leave} />}
    />
  )
}
