/*
 * Shows the title of the editing screen with a close icon on the first step and a back button,
 * leading one step back, on later ones.
 */
import { StepScreenHeader, TitleAndCloseIconScreenHeader } from '@/Component/Header'
import { useResearchEditScreenStore } from '@/Store/Research/researchEditScreenStore'

const title = '프로젝트 수정'

export const ResearchEditScreenHeader = () => {
  const isFirst = useResearchEditScreenStore(
    state => state.researchEditStep === state.allResearchEditSteps[0],
  )
  const goPrevStep = useResearchEditScreenStore(state => state.goPrevStep)
  if (isFirst) return <TitleAndCloseIconScreenHeader title={title} />
  return <StepScreenHeader title={title} onPressBack={goPrevStep} />
}
