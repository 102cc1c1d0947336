import type { ScreenEntries } from '../screenEntry'

export const storeRoutes: ScreenEntries<'StoreMotivationProductSelectScreen' | 'StoreProductScreen'> = {
  StoreMotivationProductSelectScreen: {
    load: async () =>
      (await import('@/Screen/Store/MotivationProduct/StoreMotivationProductSelectScreen'))
        .StoreMotivationProductSelectScreen,
  },
  StoreProductScreen: {
    load: async () => (await import('@/Screen/Store/Product/StoreProductScreen')).StoreProductScreen,
  },
}
