import type { ScreenEntries } from '../screenEntry'

export const feedbackRoutes: ScreenEntries<'FeedbackListScreen' | 'FeedbackUploadScreen'> = {
  FeedbackListScreen: {
    load: async () => (await import('@/Screen/Feedback/FeedbackListScreen')).FeedbackListScreen,
  },
  FeedbackUploadScreen: {
    load: async () => (await import('@/Screen/Feedback/FeedbackUploadScreen')).FeedbackUploadScreen,
  },
}
