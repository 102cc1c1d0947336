/*
 * Maps the vote routes to lazily imported screens and names the parameters without which the plain
 * page takes their place. Only the upload screen opens with none.
 */
import type { StackEntries } from '../screenEntry'

export const voteRoutes = {
  VoteStatisticsScreen: {
    load: async () => (await import('@/Screen/Vote/Statistics/VoteStatisticsScreen')).VoteStatisticsScreen,
    needs: ['voteId'],
  },
  VoteEditScreen: {
    load: async () => (await import('@/Screen/Vote/Edit/VoteEditScreen')).VoteEditScreen,
    needs: ['voteDetail'],
    // A swipe would leave without asking.
    options: { gestureEnabled: false },
  },
  VoteDetailScreen: {
    // Either parameter will do, so a link with just `voteId` opens the screen and `vote` may be
    // undefined there.
    load: async () => (await import('@/Screen/Vote/Detail/VoteDetailScreen')).VoteDetailScreen,
    needs: ['vote', 'voteId'],
  },
  VoteUploadScreen: {
    load: async () => (await import('@/Screen/Vote/Upload/VoteUploadScreen')).VoteUploadScreen,
  },
  VoteAdvertisementScreen: {
    load: async () =>
      (await import('@/Screen/Vote/Advertisement/VoteAdvertisementScreen')).VoteAdvertisementScreen,
    needs: ['voteDetail'],
  },
} satisfies StackEntries
