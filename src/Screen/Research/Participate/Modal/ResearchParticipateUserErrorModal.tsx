/*
 * Tells that the answers didn't properly reach the server. The only way on is to leave; nothing
 * here sends them again.
 */
import { RadiusButtonNew } from '@/Component/Button'
import { useResearchParticipateContext } from '../ResearchParticipateScreenProvider'
import { ResultCard, ResultText, ResultTitle } from './ResultCard'

export const ResearchParticipateUserErrorModal = () => {
  const leave = useResearchParticipateContext(state => state.leave)
  return (
    <ResultCard>
      <ResultTitle>전송 실패</ResultTitle>
      <ResultText>참여 결과가 서버에 정상적으로 반영되지 못했습니다.</ResultText>
      <RadiusButtonNew text="확인" onPress={leave} />
    </ResultCard>
  )
}
