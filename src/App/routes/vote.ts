import type { ScreenEntries } from '../screenEntry'

export const voteRoutes: ScreenEntries<
  | 'VoteStatisticsScreen'
  | 'VoteEditScreen'
  | 'VoteDetailScreen'
  | 'VoteUploadScreen'
  | 'VoteAdvertisementScreen'
> = {
  VoteStatisticsScreen: { needs: ['voteId'] },
  VoteEditScreen: { needs: ['voteDetail'] },
  VoteDetailScreen: {
    load: async () => (await import('@/Screen/Vote/Detail/VoteDetailScreen')).VoteDetailScreen,
    needs: ['vote', 'voteId'],
  },
  VoteUploadScreen: {},
  VoteAdvertisementScreen: {
    load: async () =>
      (await import('@/Screen/Vote/Advertisement/VoteAdvertisementScreen')).VoteAdvertisementScreen,
    needs: ['voteDetail'],
  },
}
