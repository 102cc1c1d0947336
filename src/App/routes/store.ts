import type { ScreenEntries } from '../screenEntry'

export const storeRoutes: ScreenEntries<'StoreMotivationProductSelectScreen' | 'StoreProductScreen'> = {
  StoreMotivationProductSelectScreen: {},
  StoreProductScreen: { needs: ['productId'] },
}
