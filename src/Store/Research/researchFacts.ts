import { researchConstants } from '@/Model/constants/research'
import type { UploadMethod } from '@/Model/enumerations'
import type { Research } from '@/Model/research'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'

// What the research constants say about a project, read anew at each call.

/** One of the first projects, which ask new members about themselves. */
export const isWelcomeProject = ({ _id }: Research) => {
  const { WELCOME_RESEARCH_IDS, SPECIAL_WELCOME_RESEARCH_ID } = useDynamicResearchConstant.getState()
  return _id === SPECIAL_WELCOME_RESEARCH_ID || WELCOME_RESEARCH_IDS.includes(_id)
}

export const getResearchUploadMethodText = (method: UploadMethod = 'PAYMENT_PUBLISH') => {
  const { RESEARCH_UPLOAD_METHOD_NAME: sent } = useDynamicResearchConstant.getState()
  const names = { ...researchConstants.RESEARCH_UPLOAD_METHOD_NAME, ...sent }
  return names[method] ?? names.PAYMENT_PUBLISH
}

export const getResearchDefaultShareImage = ({ shareImageUrl, imageUrls }: Research) =>
  shareImageUrl || imageUrls?.[0] || useDynamicResearchConstant.getState().DEFAULT_RESEARCH_SHARE_IMAGE

/** Nobody calls it: `getResearchDefaultShareImage` is the name in use. */
export const getResearchShareImage = getResearchDefaultShareImage

/** The picture for sharing a project as a gift: "GIFT", "FLOWER", "LETTER" or "DELIVERY". */
export const getResearchGiftShareImage = (giftType: string) => {
  const constants = useDynamicResearchConstant.getState()
  switch (giftType) {
    case 'GIFT':
      return constants.GIFT_RESEARCH_SHARE_IMAGE
    case 'FLOWER':
      return constants.FLOWER_RESEARCH_SHARE_IMAGE
    case 'LETTER':
      return constants.LETTER_RESEARCH_SHARE_IMAGE
    case 'DELIVERY':
      return constants.DELIVERY_RESEARCH_SHARE_IMAGE
    default:
      return constants.DEFAULT_RESEARCH_SHARE_IMAGE
  }
}

/** What each participant of a manually rewarded project receives, in credits. */
export const getManualRewardCreditByEstimatedTime = (minutes: number) => {
  const { ONE_MINUTE_MINIMUM_MANUAL_CREDIT, MINIMUM_MANUAL_CREDIT } = useDynamicResearchConstant.getState()
  return Math.max(minutes * ONE_MINUTE_MINIMUM_MANUAL_CREDIT, MINIMUM_MANUAL_CREDIT)
}

/** Whether one of the form services that the app can watch serves the link. */
export const isSupportedResearchLink = (link: string) =>
  useDynamicResearchConstant.getState().getIsSupportedLink(link)
