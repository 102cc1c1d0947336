/*
 * Opens the phone's share sheet and reduces its result to dismissed or shared, with a null target
 * becoming undefined.
 */
import { Share } from 'react-native'
import type { ShareSheet } from './contract'

export const shareSheet: ShareSheet = {
  share: async ({ text }) => {
    const { action, activityType } = await Share.share({ message: text })
    return action === Share.dismissedAction
      ? { action: 'dismissed' }
      : { action: 'shared', target: activityType ?? undefined }
  },
}
