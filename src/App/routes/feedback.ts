import type { ScreenEntries } from '../screenEntry'

export const feedbackRoutes: ScreenEntries<'FeedbackListScreen' | 'FeedbackUploadScreen'> = {
  FeedbackListScreen: {},
  FeedbackUploadScreen: {},
}
