/** Pages outside the app. Their addresses are the server's and are read when they open. */
import { addresses } from '@/Device/addresses'
import { getPlatform } from '@/Device/phoneOS'
import { useDynamicServiceConstant } from '@/Store/Constants/dynamicServiceConstant'

const open = (
  name:
    | 'APPLE_APP_STORE_URL'
    | 'COMMUNITY_GUIDE_URL'
    | 'GOOGLE_PLAY_STORE_URL'
    | 'KAKAO_CHAT_URL'
    | 'NEW_USER_GUIDE_URL'
    | 'PRIVACY_TERMS'
    | 'PROJECT_GUIDE_URL'
    | 'SERVICE_TERMS'
    | 'WEB_SERVICE_URL',
) => addresses.open(useDynamicServiceConstant.getState()[name])

const appStores = {
  android: 'GOOGLE_PLAY_STORE_URL',
  ios: 'APPLE_APP_STORE_URL',
  browser: 'WEB_SERVICE_URL',
} as const

export const openAppStore = () => open(appStores[getPlatform()])
export const openServiceTerms = () => open('SERVICE_TERMS')
export const openPrivacyTerms = () => open('PRIVACY_TERMS')
export const openKakaoChatURL = () => open('KAKAO_CHAT_URL')
/** Nobody calls it: no screen leads there. The same holds for the next two. */
export const openNewUserGuide = () => open('NEW_USER_GUIDE_URL')
export const openProjectGuide = () => open('PROJECT_GUIDE_URL')
export const openCommunityGuide = () => open('COMMUNITY_GUIDE_URL')
