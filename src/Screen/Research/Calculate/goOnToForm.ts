import type { Research } from '@/Model/research'
import type { AppNavigation } from '@/Navigation/navigation'
import { useResearchEditScreenStore } from '@/Store/Research/researchEditScreenStore'
import {
  type CalculatorInput,
  mapCalculateToEditState,
  mapCalculateToUploadState,
} from '@/Store/Research/researchUploadInput'
import { useResearchUploadScreenStore } from '@/Store/Research/researchUploadScreenStore'

interface HandOver {
  navigation: AppNavigation
  input: CalculatorInput
  /** A calculator that was opened by a link leads to a new project. */
  screenType?: 'UPLOAD' | 'EDIT'
  editingResearch?: Research
}

/**
 * Puts the calculator's conditions into the store of registering or editing, and opens that screen. The screen is a page
 * of the platform, which doesn't read the store: only the app's own form does, which no screen opens.
 */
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
