/*
 * Shares a text through the browser's own sheet, or copies it and shows a banner where there is
 * none.
 */
import { showBanner } from './banner'
import { clipboard } from './clipboard'
import type { ShareSheet } from './contract'
import { rememberForOutside } from './fromOutside'

export const shareSheet: ShareSheet = {
  share: async ({ text }) => {
    rememberForOutside('shares', text)
    if (!navigator.share) {
      await clipboard.setText(text)
      showBanner('공유할 내용을 복사했어요')
      return { action: 'shared', target: 'clipboard' }
    }
    try {
      await navigator.share({ text })
      return { action: 'shared' }
    } catch {
      // Closing the sheet rejects, too, so a rejection becomes an answer here.
      return { action: 'dismissed' }
    }
  },
}
