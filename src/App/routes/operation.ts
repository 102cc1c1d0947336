/*
 * Ties operation route names to dynamic imports, so a screen's module is asked for on demand.
 * `stackRoutes` spreads the object into the full table, and `toComponent` turns each entry into
 * what the navigator draws. `satisfies` checks the entries but keeps their exact keys; with a
 * plain `StackEntries` annotation every key would turn optional and the spread could no longer
 * prove that no route is missing.
 */
import type { StackEntries } from '../screenEntry'

export const operationRoutes = {
  OperationCompleteDailyContentScreen: {
    load: async () =>
      (await import('@/Screen/Operation/CompleteDailyContent/OperationCompleteDailyContentScreen'))
        .OperationCompleteDailyContentScreen,
  },
  OperationDailyContentScreen: {
    load: async () =>
      (await import('@/Screen/Operation/DailyContent/OperationDailyContentScreen'))
        .OperationDailyContentScreen,
  },
  OperationDailyEmotionScreen: {
    load: async () =>
      (await import('@/Screen/Operation/DailyEmotion/OperationDailyEmotionScreen'))
        .OperationDailyEmotionScreen,
  },
  OperationExternalFortuneTellerScreen: {
    load: async () =>
      (await import('@/Screen/Operation/ExternalFortuneTeller/OperationExternalFortuneTellerScreen'))
        .OperationExternalFortuneTellerScreen,
  },
  OperationLuckyDrawScreen: {
    load: async () =>
      (await import('@/Screen/Operation/LuckyDraw/OperationLuckyDrawScreen')).OperationLuckyDrawScreen,
  },
  OperationPincruxAdvertisementDetailScreen: {
    // If `pincruxAdvertisement` is undefined, `toComponent` draws the plain page instead of this
    // screen; null would pass that check.
    load: async () =>
      (
        await import(
          '@/Screen/Operation/PincruxAdvertisement/Detail/OperationPincruxAdvertisementDetailScreen'
        )
      ).OperationPincruxAdvertisementDetailScreen,
    needs: ['pincruxAdvertisement'],
  },
  OperationPincruxAdvertisementParticipateScreen: {
    load: async () =>
      (
        await import(
          '@/Screen/Operation/PincruxAdvertisement/Participate/OperationPincruxAdvertisementParticipateScreen'
        )
      ).OperationPincruxAdvertisementParticipateScreen,
    needs: ['custom_url'],
  },
} satisfies StackEntries
