/*
 * Plays Kakao in the browser: signing in runs through `signInWith`, and a sent message becomes a
 * banner whose press follows the link. `init` has to come before such a press, and `login` before
 * `getProfile`, since they leave the key and the email in this module's variables.
 */
import { addresses } from './addresses'
import { showBanner } from './banner'
import type { Kakao, KakaoFeed } from './contract'
import { rememberForOutside } from './fromOutside'
import { signInWith } from './standIn'

let appKey = ''
let email = ''

/** What happens on the phone of whoever gets the message. */
const openFeed = ({ link: { executionParams, mobileWebUrl } }: KakaoFeed) => {
  if (!executionParams) return addresses.open(mobileWebUrl)
  window.tolvane?.feed?.('address', `kakao${appKey}://kakaolink?${new URLSearchParams(executionParams)}`)
}

export const kakao: Kakao = {
  init: nativeAppKey => {
    appKey = nativeAppKey
  },
  login: async () => {
    const answer = await signInWith('kakao')
    email = answer.email
    return { accessToken: answer.accessToken }
  },
  getProfile: async () => ({ email }),
  sendFeed: async feed => {
    rememberForOutside('kakaoFeeds', feed)
    showBanner(`카카오톡 메시지를 보냈어요\n${feed.title}`, () => openFeed(feed))
    // As long as KakaoTalk takes to open.
    await new Promise(done => setTimeout(done, 300))
  },
}
