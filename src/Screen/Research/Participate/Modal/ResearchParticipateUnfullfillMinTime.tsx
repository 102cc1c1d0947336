/*
 * Tells that the conditions for the reward weren't met and that no credit is paid. It only reports
 * this outcome; its one button leaves.
 */
import { RadiusButtonNew } from '@/Component/Button'
import { TitleContentModal } from '@/Component/Modal'
import { useResearchParticipateContext } from '../ResearchParticipateScreenProvider'

export const ResearchParticipateUnfullfillMinTime = () => {
  const leave = useResearchParticipateContext(state => state.leave)
  return (
    <TitleContentModal
      headHeight={12}
      title="기준 시간 미달"
      content="프로젝트에 설정된 보상 지급 기준 요건이 충족되지 않아 크레딧이 지급되지 않습니다."
      RightButton={<RadiusButtonNew text="돌아가기" onPress={leave} />}
    />
  )
}
