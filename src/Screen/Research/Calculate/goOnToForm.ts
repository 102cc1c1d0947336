import type { Research } from '@/Model/research'
import type { AppNavigation } from '@/Navigation/navigation'
import { useResearchEditScreenStore } from '@/Store/researchEditScreenStore'
import {
  type CalculatorInput,
  mapCalculateToEditState,
  mapCalculateToUploadState,
} from '@/Store/researchUploadInput'
import { useResearchUploadScreenStore } from '@/Store/researchUploadScreenStore'

interface HandOver {
  navigation: AppNavigation
  input: CalculatorInput
  /** A calculator that was opened by a link leads to a new project. */
  screenType?: 'UPLOAD' | 'EDIT'
  editingResearch?: Research
}

/** Carries the calculator's conditions over into registering or editing. */
export const goOnToForm = ({ navigation, input, screenType, editingResearch }: HandOver) => {
  if (screenType === 'EDIT' && editingResearch) {
    const { setResearchEditInput, setStepToDetailInfo } = useResearchEditScreenStore.getState()
    setResearchEditInput(mapCalculateToEditState(input))
    setStepToDetailInfo()
    navigation.navigate('ResearchEditScreen', { research: editingResearch })
  } else {
    const { setResearchUploadInput, setStepToDetailInfo } = useResearchUploadScreenStore.getState()
    setResearchUploadInput(mapCalculateToUploadState(input))
    setStepToDetailInfo()
    navigation.navigate('ResearchUploadScreen', {})
  }
}
