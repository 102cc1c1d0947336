import type { ScreenEntries } from '../screenEntry'

export const communityRoutes: ScreenEntries<'CommunityCategoryScreen' | 'CommunityCategoryListScreen'> = {
  CommunityCategoryScreen: { needs: ['category'], options: { animation: 'fade' } },
  CommunityCategoryListScreen: { options: { animation: 'fade' } },
}
