/*
 * Thanks somebody for their answers without any mention of credit. No nickname is read, so the
 * messages address a fixed name, and the button leaves directly, with no refresh of user data
 * first.
 */
import { RadiusButtonNew } from '@/Component/Button'
import { ChartPicture } from '@/Resource/ChartPicture'
import { useResearchParticipateContext } from '../ResearchParticipateScreenProvider'
import { Messages, ResultCard, ResultText, ResultTitle } from './ResultCard'

export const ResearchParticipateNonMemberSuccessModal = () => {
  const leave = useResearchParticipateContext(state => state.leave)
  return (
    <ResultCard wide>
      <ResultTitle>참여 완료!</ResultTitle>
      <ResultText>소중한 답변 감사합니다.</ResultText>
      <ChartPicture height={96} />
      <Messages owner="예비 톨바너" />
      <RadiusButtonNew text="확인" onPress={leave} />
    </ResultCard>
  )
}
