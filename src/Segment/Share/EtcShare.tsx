/*
 * Offers the "더보기" button, which passes a link and a message for the item to `shareDynamicLink`.
 * Projects and votes take separate branches, because they are reported under different ids and log
 * different events.
 */
import { axiosShareContent } from '@/Api/share'
import { axiosShareVoteOnDynamicLink } from '@/Api/votes'
import { shareDynamicLink } from '@/Navigation/shareLinks'
import { ShareButton } from './ShareButton'
import { getItemDestination, isResearch, type SharedItem, type ShareWayProps } from './sharedItem'
import { getShareMessage } from './shareMessage'
import { MorePicture } from './sharePictures'

const shareElsewhere = async (item: SharedItem) => {
  // The part that both branches have in common; each adds its own event names, and a project its
  // `fallbackUrl`.
  const link = { destination: getItemDestination(item), message: getShareMessage(item) }
  if (isResearch(item)) {
    // Not awaited and sent before the link is shared, so it goes out even when the member then
    // cancels.
    axiosShareContent({ researchId: item._id, oneLink: true })
    await shareDynamicLink({
      ...link,
      fallbackUrl: item.fallbackUrl,
      firebaseLogEventOnSuccess: 'share_research',
      firebaseLogEventOnCancel: 'stop_share_research',
    })
  } else {
    axiosShareContent({ voteId: item._id, oneLink: true })
    await shareDynamicLink({
      ...link,
      firebaseLogEventOnSuccess: 'share_vote',
      firebaseLogEventOnCancel: 'stop_share_vote',
    })
    // Reached only once `shareDynamicLink` has resolved; a rejection skips it.
    axiosShareVoteOnDynamicLink(item._id)
  }
}

/** The phone's own share sheet. A gift leaves through it as the plain project. */
export const EtcShare = ({ item, onShared }: Omit<ShareWayProps, 'gift'>) => (
  <ShareButton
    text="더보기"
    Picture={<MorePicture />}
    share={() => shareElsewhere(item)}
    onShared={onShared}
  />
)
