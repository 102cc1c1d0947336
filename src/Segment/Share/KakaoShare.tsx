/*
 * Offers the KakaoTalk button, which shares a vote or a project as a feed and reports it
 * afterwards.
 */
import { axiosShareResearchOnKakao } from '@/Api/researches'
import { axiosShareVoteOnKakao } from '@/Api/votes'
import { shareResearchOnKakaoFeed, shareVoteOnKakaoFeed } from '@/Navigation/kakaoFeeds'
import { ShareButton } from './ShareButton'
import { type Gift, isResearch, type SharedItem, type ShareWayProps } from './sharedItem'
import { KakaoPicture } from './sharePictures'

/**
 * Votes return early, and a gift has no effect on them. In both branches the report follows the
 * awaited share, so a share that rejects isn't reported and the error reaches `ShareButton`.
 */
const shareOnKakao = async (item: SharedItem, gift?: Gift) => {
  if (!isResearch(item)) {
    await shareVoteOnKakaoFeed({ vote: item, buttonTitle: '투표 참여하기' })
    axiosShareVoteOnKakao(item._id)
    return
  }
  // A gift changes the button's title and adds its own fields; spreading an undefined `gift` adds
  // nothing.
  await shareResearchOnKakaoFeed({
    research: item,
    buttonTitle: gift ? '선물 확인하기' : '참여하기',
    isGiftShare: Boolean(gift),
    ...gift,
  })
  axiosShareResearchOnKakao(item._id)
}

export const KakaoShare = ({ item, gift, onShared }: ShareWayProps) => (
  <ShareButton
    text="카카오톡"
    Picture={<KakaoPicture />}
    share={() => shareOnKakao(item, gift)}
    onShared={onShared}
  />
)
