import type { ScreenEntries } from '../screenEntry'

export const operationRoutes: ScreenEntries<
  | 'OperationCompleteDailyContentScreen'
  | 'OperationDailyContentScreen'
  | 'OperationDailyEmotionScreen'
  | 'OperationExternalFortuneTellerScreen'
  | 'OperationLuckyDrawScreen'
  | 'OperationPincruxAdvertisementDetailScreen'
  | 'OperationPincruxAdvertisementParticipateScreen'
> = {
  OperationCompleteDailyContentScreen: {
    load: async () =>
      (await import('@/Screen/Operation/CompleteDailyContent/OperationCompleteDailyContentScreen'))
        .OperationCompleteDailyContentScreen,
  },
  OperationDailyContentScreen: {},
  OperationDailyEmotionScreen: {},
  OperationExternalFortuneTellerScreen: {
    load: async () =>
      (await import('@/Screen/Operation/ExternalFortuneTeller/OperationExternalFortuneTellerScreen'))
        .OperationExternalFortuneTellerScreen,
  },
  OperationLuckyDrawScreen: {},
  OperationPincruxAdvertisementDetailScreen: { needs: ['pincruxAdvertisement'] },
  OperationPincruxAdvertisementParticipateScreen: { needs: ['custom_url'] },
}
