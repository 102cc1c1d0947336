/*
 * Builds KakaoTalk messages for a project, a vote or a partner request and hands them to
 * `kakao.sendFeed`. The two content messages take the same path: choose the image, make a link
 * that carries the destination and that image, report the share, then send. The partner request
 * needs no such link and passes its code as an execution parameter.
 */
import { axiosShareContent } from '@/Api/share'
import { kakao } from '@/Device/kakao'
import { cutText } from '@/Helper/text'
import type { Research } from '@/Model/research'
import { PARTNER_REGISTRATION_IMAGE_URL, WEB_CLIENT_URL, WEB_SITE_URL } from '@/Model/settings'
import type { Vote } from '@/Model/vote'
import { getResearchDefaultShareImage, getResearchGiftShareImage } from '@/Store/Research/researchFacts'
import { getVoteShareImage } from '@/Store/Vote/voteFacts'
import { getContentDestination } from './getContentDestination'
import { buildOneLink } from './shareLinks'

/**
 * An empty displaying title counts as missing, so `title` is used then, too.
 */
const titleOf = ({ displayingTitle, title }: Research | Vote) => displayingTitle || title || ''

const LONGEST_DESCRIPTION = 60
/**
 * The limit includes the dots: 61 characters are cut to 56 and get three dots, while 60 stay as
 * they are.
 */
const shorten = (text = '') =>
  text.length > LONGEST_DESCRIPTION ? `${cutText(text, LONGEST_DESCRIPTION - 4)}...` : text

const toLink = (address: string) => ({ webUrl: address, mobileWebUrl: address })

interface ResearchFeed {
  research: Research
  buttonTitle?: string
  /** Makes the message a gift: the friend reads it only in the app. */
  message?: string
  isGiftShare?: boolean
  giftType?: string
}

/** Each sends one message through KakaoTalk, and fails when its link can't be made or Kakao doesn't take it. */
export const shareResearchOnKakaoFeed = async ({
  research,
  buttonTitle = '프로젝트 참여하기',
  message,
  isGiftShare,
  giftType,
}: ResearchFeed) => {
  // The picture depends on `isGiftShare` and `giftType` together, the words below on `message`
  // alone.
  const imageUrl =
    isGiftShare && giftType ? getResearchGiftShareImage(giftType) : getResearchDefaultShareImage(research)
  const destination = getContentDestination({ research })
  const link = toLink(await buildOneLink({ destination, shareImageUrl: imageUrl }))
  // Not awaited, so the message doesn't wait for the reply. A link that can't be made throws
  // before this, and then no share is reported.
  axiosShareContent({ researchId: research._id, kakao: true })

  // The text of `message` is not sent: it only switches to the gift words, which also replace the
  // caller's `buttonTitle`.
  const words = message
    ? {
        title: '선물 확인하기',
        description: '친구에게 선물이 도착했어요. 확인하지 않으면 선물이 사라져요.',
        buttonTitle: '선물 확인하기',
      }
    : {
        title: titleOf(research),
        description: shorten(research.content),
        buttonTitle,
      }
  await kakao.sendFeed({ ...words, imageUrl, link })
}

export const shareVoteOnKakaoFeed = async ({
  vote,
  buttonTitle = '앱에서 보기',
}: {
  vote: Vote
  buttonTitle?: string
}) => {
  const imageUrl = getVoteShareImage(vote)
  const destination = getContentDestination({ vote })
  // The image comes first because the link carries it, too.
  const link = toLink(await buildOneLink({ destination, shareImageUrl: imageUrl }))
  axiosShareContent({ voteId: vote._id, kakao: true })
  await kakao.sendFeed({
    title: titleOf(vote),
    description: shorten(vote.content),
    buttonTitle,
    imageUrl,
    link,
  })
}

/** Asks a friend to register, so that the member can send them partner credits. */
export const shareRequestPartnerRegisterOnKakaoFeed = ({ nickname = '회원' }: { nickname?: string }) =>
  kakao.sendFeed({
    title: '톨바네 파트너 등록 요청',
    description: `톨바네 계정이 파트너로 등록되지 않았어요! 아래 링크에서 등록하고, ${nickname}님이 보내는 크레딧을 받으세요`,
    buttonTitle: '등록하러 가기',
    imageUrl: PARTNER_REGISTRATION_IMAGE_URL,
    link: {
      webUrl: WEB_SITE_URL,
      mobileWebUrl: WEB_CLIENT_URL,
      executionParams: { kakaoLinkParams: JSON.stringify({ inAppLink: 'PARTNER_REGISTRATION' }) },
    },
  })
