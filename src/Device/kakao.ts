// `@react-native-kakao/social` is imported by nobody: Android doesn't build `share` without it.
import { initializeKakaoSDK } from '@react-native-kakao/core'
import { shareFeedTemplate } from '@react-native-kakao/share'
import { login, me } from '@react-native-kakao/user'
import type { Kakao, KakaoFeedLink } from './contract'

/**
 * Builds the link for the picture and for the button alike. Both kinds of phone get the same
 * parameters; without parameters neither key is there, since spreading `undefined` adds nothing.
 */
const toLink = ({ webUrl, mobileWebUrl, executionParams }: KakaoFeedLink) => ({
  webUrl,
  mobileWebUrl,
  // The kit reads whatever stands there, also `undefined`.
  ...(executionParams && {
    androidExecutionParams: executionParams,
    iosExecutionParams: executionParams,
  }),
})

export const kakao: Kakao = {
  init: nativeAppKey => {
    // A failed start is logged and goes no further, because the caller gets no promise to wait
    // for.
    initializeKakaoSDK(nativeAppKey).catch(error => console.log('Kakao is not available:', error))
  },
  login: async () => {
    // This `login` is the kit's: inside a method, its own name isn't in scope.
    const { accessToken } = await login()
    return { accessToken }
  },
  getProfile: async () => {
    const { email } = await me()
    return { email }
  },
  sendFeed: async ({ title, description, imageUrl, link, buttonTitle }) => {
    await shareFeedTemplate({
      template: {
        content: { title, description, imageUrl, link: toLink(link) },
        buttons: [{ title: buttonTitle, link: toLink(link) }],
      },
    })
  },
}
