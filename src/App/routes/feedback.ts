/*
 * Feedback's list and upload screens, kept in separate modules so that opening one doesn't fetch
 * the other.
 */
import type { StackEntries } from '../screenEntry'

export const feedbackRoutes = {
  FeedbackListScreen: {
    load: async () => (await import('@/Screen/Feedback/FeedbackListScreen')).FeedbackListScreen,
  },
  FeedbackUploadScreen: {
    load: async () => (await import('@/Screen/Feedback/FeedbackUploadScreen')).FeedbackUploadScreen,
  },
} satisfies StackEntries
