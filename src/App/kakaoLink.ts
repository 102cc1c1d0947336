import { KAKAO_NATIVE_APP_KEY } from '@/Model/settings'

/** The addresses with which a Kakao message opens the app. */
export const kakaoLinkingOption = {
  prefixes: [`kakao${KAKAO_NATIVE_APP_KEY}://`],
  screens: { kakaolink: 'KakaoLinkScreen' },
} as const

/** The screen's parameters, or nothing for any other address. */
export const readKakaoLink = (address: string | null) => {
  const [prefix] = kakaoLinkingOption.prefixes
  if (!address?.startsWith(prefix)) return undefined
  const [path, query = ''] = address.slice(prefix.length).split('?')
  if (!Object.hasOwn(kakaoLinkingOption.screens, path)) return undefined
  return { kakaoLinkParams: new URLSearchParams(query).get('kakaoLinkParams') ?? undefined }
}
