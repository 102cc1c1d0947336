/*
 * Offers the button that builds a link to the item, puts it on the clipboard, then reports the
 * share and shows a toast. Failures while building or copying reach `ShareButton` through the
 * rejected promise.
 */
import { axiosShareContent } from '@/Api/share'
import { axiosShareVoteOnDynamicLink } from '@/Api/votes'
import { clipboard } from '@/Device/clipboard'
import { showBlackToast } from '@/Helper/toast'
import { buildOneLink } from '@/Navigation/shareLinks'
import { getResearchGiftShareImage } from '@/Store/Research/researchFacts'
import { ShareButton } from './ShareButton'
import {
  type Gift,
  getItemDestination,
  getItemImage,
  isResearch,
  type SharedItem,
  type ShareWayProps,
} from './sharedItem'
import { LinkPicture } from './sharePictures'

const copyLink = async (item: SharedItem, gift?: Gift) => {
  // A gift without a `giftType` gets the item's own picture, like a plain share.
  const shareImageUrl = gift?.giftType ? getResearchGiftShareImage(gift.giftType) : getItemImage(item)
  // Both steps are awaited before the toast, so it never announces a link that wasn't copied.
  await clipboard.setText(await buildOneLink({ destination: getItemDestination(item), shareImageUrl }))
  if (isResearch(item)) {
    // Not awaited: the toast doesn't wait for the report.
    axiosShareContent({ researchId: item._id, oneLink: true })
    showBlackToast({ text1: '프로젝트 링크가 복사되었습니다!' })
  } else {
    axiosShareContent({ voteId: item._id, oneLink: true })
    axiosShareVoteOnDynamicLink(item._id)
    showBlackToast({ text1: '투표 링크가 복사되었습니다!' })
  }
}

export const LinkCopy = ({ item, gift, onShared }: ShareWayProps) => (
  <ShareButton
    text="링크 복사"
    Picture={<LinkPicture />}
    share={() => copyLink(item, gift)}
    onShared={onShared}
  />
)
