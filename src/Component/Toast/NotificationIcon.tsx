/*
 * Picks an icon by the notification's type: blue for words on research, purple for those on votes,
 * a coin for won credit.
 */
import { AlarmIcon, CommunityIcon } from '@/Component/Icon'
import { themeColors } from '@/Component/Theme/theme'
import { CreditCoinIcon } from './CreditCoinIcon'

/** What kind of notification it is, by its `NotificationType`. */
export const NotificationIcon = ({ type }: { type?: string }) => {
  const { blue, purple } = themeColors()
  switch (type) {
    case 'NEW_COMMENT_TO_RESEARCH':
    case 'NEW_REPLY_TO_RESEARCH':
      return <CommunityIcon size={32} fill={blue.main} />
    case 'NEW_COMMENT_TO_VOTE':
    case 'NEW_REPLY_TO_VOTE':
      return <CommunityIcon size={32} fill={purple.main} />
    case 'WIN_EXTRA_CREDIT':
      return <CreditCoinIcon width={32} height={32} />
    // An unknown or missing type ends here, so it still gets an icon.
    default:
      return <AlarmIcon size={32} fill={blue.main} color="none" />
  }
}
