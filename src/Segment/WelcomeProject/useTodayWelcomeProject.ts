/*
 * Reads the state of today's welcome project from the research store through useReading.
 */
import { useResearchStore } from '@/Store/Research/researchStore'
import { useReading } from '@/Store/useReading'

export const useTodayWelcomeProject = () =>
  useReading(() => useResearchStore.getState().getTodayWelcomeProjectState())
