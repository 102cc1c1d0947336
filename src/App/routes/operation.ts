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
  OperationCompleteDailyContentScreen: {},
  OperationDailyContentScreen: {},
  OperationDailyEmotionScreen: {},
  OperationExternalFortuneTellerScreen: {},
  OperationLuckyDrawScreen: {},
  OperationPincruxAdvertisementDetailScreen: { needs: ['pincruxAdvertisement'] },
  OperationPincruxAdvertisementParticipateScreen: { needs: ['custom_url'] },
}
