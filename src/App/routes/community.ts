/*
 * Community screens below the tab, each fetched when its `load` is called.
 */
import type { StackEntries } from '../screenEntry'

export const communityRoutes = {
  CommunityCategoryScreen: {
    // The browser's stack reads no `options`: there the fade has no effect and the screen shows at
    // once.
    load: async () =>
      (await import('@/Screen/Community/Category/CommunityCategoryScreen')).CommunityCategoryScreen,
    needs: ['category'],
    options: { animation: 'fade' },
  },
  CommunityCategoryListScreen: {
    load: async () =>
      (await import('@/Screen/Community/CategoryList/CommunityCategoryListScreen'))
        .CommunityCategoryListScreen,
    options: { animation: 'fade' },
  },
} satisfies StackEntries
