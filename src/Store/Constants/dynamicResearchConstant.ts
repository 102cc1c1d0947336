/*
 * Holds the research constants and the look-ups on them. The look-ups read the state at each call,
 * so a function that was taken out earlier still sees lists that arrive later. The display name
 * and the Pincrux check both rest on getResearchTypeInfo.
 */
import { isFormServiceOf } from '@/Model/constants/formServices'
import type { ProjectTypeInfo } from '@/Model/constants/projectForm'
import { type ResearchConstants, researchConstants } from '@/Model/constants/research'
import { createGlobalStore } from '@/Store/globalStore'
import { takeConstants } from './takeConstants'

interface ResearchConstantStore extends ResearchConstants {
  getResearchTypeDisplayName: (type: string) => string
  getResearchTypeInfo: (type: string) => ProjectTypeInfo
  isPincruxTypeOfResearch: (type: string) => boolean
  /** Whether the address belongs to a form service whose end the app can detect. */
  getIsSupportedLink: (url: string) => boolean
}

/**
 * Answers for a type that is not in PROJECT_TYPES, so callers get an entry instead of undefined.
 * Its type RESEARCH makes the Pincrux check false.
 */
const unknownType: ProjectTypeInfo = {
  value: 'ETC',
  displayName: '기타',
  buttonText: '🎸 기타',
  type: 'RESEARCH',
}

export const useDynamicResearchConstant = createGlobalStore<ResearchConstantStore>((_, get) => ({
  ...researchConstants,

  getResearchTypeDisplayName: type => get().getResearchTypeInfo(type).displayName,
  getResearchTypeInfo: type => get().PROJECT_TYPES.find(({ value }) => value === type) ?? unknownType,
  isPincruxTypeOfResearch: type => get().getResearchTypeInfo(type).type === 'PINCRUX',
  getIsSupportedLink: url => get().forms.some(isFormServiceOf(url)),
}))

export const updateResearchConstants = (part?: Partial<ResearchConstants>) =>
  takeConstants(useDynamicResearchConstant, part)
