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
  VoteDetailScreen: { needs: ['vote', 'voteId'] },
  VoteUploadScreen: {},
  VoteAdvertisementScreen: { needs: ['voteDetail'] },
}
