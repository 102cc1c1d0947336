import { useResearchStore } from '@/Store/researchStore'
import { useReading } from '@/Store/useReading'

export const useTodayWelcomeProject = () =>
  useReading(() => useResearchStore.getState().getTodayWelcomeProjectState())
