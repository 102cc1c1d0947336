/*
 * Tells that the project was deleted while somebody was answering it, and names the credit they
 * get. The button goes back through the navigation itself instead of the store's `leave`.
 */
import { RadiusButtonV2 } from '@/Component/Button'
import { useAppNavigation } from '@/Navigation/navigation'
import { StackedCoinsPicture } from '@/Resource/StackedCoinsPicture'
import { useUserStore } from '@/Store/Member/userStore'
import { useResearchParticipateContext } from '../ResearchParticipateScreenProvider'
import { Amount, ResultCard, ResultText, ResultTitle, Strong } from './ResultCard'
import { resultButton } from './resultButton'

export const ResearchParticipateResearchDeletedModal = () => {
  // `||` replaces an empty nickname as well as a missing one with the general word for a member.
  const nickname = useUserStore(state => state.user.nickname)
  const credit = useResearchParticipateContext(state => state.participatingResearch.credit)
  // `pop(2)` takes two screens off the stack whatever they are, so this counts on the project's
  // screen lying directly below this one.
  const { pop } = useAppNavigation()
  return (
    <ResultCard>
      <ResultTitle>앗!</ResultTitle>
      <ResultText>
        {`${nickname || '회원'}님이 참여해주시는 사이에 `}
        <Strong>프로젝트 글이 삭제</Strong>되었어요. 😥
      </ResultText>
      <StackedCoinsPicture height={96} />
      <ResultText>죄송한 마음과 감사한 마음을 담아</ResultText>
      <Amount credit={credit} />
      <RadiusButtonV2
        color="BLUE"
        priority="PRIMARY"
        text="확인"
        // The deleted project's own screen leaves too.
        onPress={() => pop(2)}
        style={resultButton}
      />
    </ResultCard>
  )
}
