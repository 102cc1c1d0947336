/*
 * Picks a picture and colour for a notification, first by its exact type, then by its category,
 * with the alarm for what is left.
 */
import { AlarmIcon, CommunityIcon, ResearchIcon } from '@/Component/Icon'
import { themeColors } from '@/Component/Theme/theme'
import { CreditCoinIcon } from '@/Component/Toast/CreditCoinIcon'
import type { Notification } from '@/Model/notification'

const SIZE = 28
const { blue, purple } = themeColors()

/**
 * Compares whole names: for 'VOTE' it accepts NEW_COMMENT_TO_VOTE and NEW_REPLY_TO_VOTE and
 * nothing longer or shorter.
 */
const isAbout = (type: string, subject: string) =>
  [`NEW_COMMENT_TO_${subject}`, `NEW_REPLY_TO_${subject}`].includes(type)

/** What kind of thing a notification tells of. */
export const NotificationIcon = ({ type, category }: Pick<Notification, 'type' | 'category'>) => {
  // The types must be tested ahead of the categories. A new comment in the category RESEARCH gets
  // the blue community icon here; with the category first it would get the research icon.
  if (isAbout(type, 'RESEARCH')) return <CommunityIcon size={SIZE} fill={blue.main} />
  if (isAbout(type, 'VOTE')) return <CommunityIcon size={SIZE} fill={purple.main} />
  if (type === 'WIN_EXTRA_CREDIT') return <CreditCoinIcon width={SIZE} height={SIZE} />
  if (category === 'RESEARCH') return <ResearchIcon size={SIZE} fill={blue.main} />
  if (category === 'VOTE') return <CommunityIcon size={SIZE} fill={purple.main} />
  return <AlarmIcon size={SIZE} fill={blue.main} color="none" />
}
