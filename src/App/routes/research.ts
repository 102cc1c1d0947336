import type { ScreenEntries } from '../screenEntry'

export const researchRoutes: ScreenEntries<
  | 'ResearchCalculateScreen'
  | 'ResearchCompleteWelcomeProjectScreen'
  | 'ResearchDetailScreen'
  | 'ResearchEstimationInquireScreen'
  | 'ResearchGiftScreen'
  | 'ResearchEditScreen'
  | 'ResearchExtendScreen'
  | 'ResearchParticipateScreen'
  | 'ResearchUploadScreen'
> = {
  ResearchCalculateScreen: {},
  ResearchCompleteWelcomeProjectScreen: {},
  ResearchDetailScreen: { needs: ['research', 'researchId'] },
  ResearchEstimationInquireScreen: {},
  ResearchGiftScreen: { needs: ['research'] },
  ResearchEditScreen: { needs: ['research'] },
  ResearchExtendScreen: { needs: ['research'] },
  ResearchParticipateScreen: { needs: ['researchDetail', 'researchId'] },
  ResearchUploadScreen: { options: { gestureEnabled: false } },
}
