/*
 * Maps the store routes to lazily imported screens; neither names a needed parameter, so both open
 * from a bare link.
 */
import type { StackEntries } from '../screenEntry'

export const storeRoutes = {
  StoreMotivationProductSelectScreen: {
    load: async () =>
      (await import('@/Screen/Store/MotivationProduct/StoreMotivationProductSelectScreen'))
        .StoreMotivationProductSelectScreen,
  },
  StoreProductScreen: {
    load: async () => (await import('@/Screen/Store/Product/StoreProductScreen')).StoreProductScreen,
  },
} satisfies StackEntries
