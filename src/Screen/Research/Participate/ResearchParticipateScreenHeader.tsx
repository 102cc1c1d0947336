import { ScreenHeader } from '@/Component/Header'
import { useResearchParticipateContext } from './ResearchParticipateScreenProvider'

/** The bare header of a page on which somebody takes part: the way back asks first. */
export const ResearchParticipateScreenHeader = () => {
  const showModal = useResearchParticipateContext(state => state.showModal)
  return (
    <ScreenHeader
      title=""
      LeftComponents="BACK_BUTTON"
      onPressLeftComponent={() => showModal('BLOCK_EXIT')}
    />
  )
}
