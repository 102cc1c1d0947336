/*
 * Leads a member who has taken part today on to the community, with a text that depends on whether
 * they have voted today as well.
 */
import { BottomButton } from '@/Component/Button'
import { BottomButtonContainer } from '@/Component/Container'
import { useDynamicServiceConstant } from '@/Store/Constants/dynamicServiceConstant'
import { useDailyContentContext } from '../DailyContentScreenProvider'

export const OperationDailyContentBottomButtonSection = () => {
  const { participated, voteParticipated, onPressGotoCommunity } = useDailyContentContext()
  const text = useDynamicServiceConstant(state =>
    voteParticipated
      ? state.communityInduceTextInDailyContentAfterParticipation
      : state.communityInduceTextInDailyContent,
  )
  // Stands after the hooks, which must run in the same order on each render.
  if (!participated) return null
  return (
    <BottomButtonContainer>
      <BottomButton color="PURPLE" text={text} onPress={onPressGotoCommunity} />
    </BottomButtonContainer>
  )
}
