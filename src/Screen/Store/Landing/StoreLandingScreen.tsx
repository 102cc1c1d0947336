import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { getUrlQueryString } from '@/Api/client'
import { themeColors } from '@/Component/Theme/theme'
import { WebPage } from '@/Component/WebPage'
import type { WebViewHandle } from '@/Device/contract'
import { originOf, secureOriginOf } from '@/Device/webAddress'
import { API_ENDPOINT } from '@/Model/settings'
import { useAppNavigation } from '@/Navigation/navigation'
import type { ScreenProps } from '@/Navigation/routes'
import { useBackKey } from '@/Navigation/useBackKey'
import { useHiddenTabBar } from '@/Navigation/useHiddenTabBar'
import { useDynamicServiceConstant } from '@/Store/Constants/dynamicServiceConstant'
import { useUserStore } from '@/Store/Member/userStore'
import { followStoreMessage } from './followStoreMessage'
import { loadsInPage } from './openPaymentLink'

const { grey } = themeColors()

type Parameters = ScreenProps<'StoreLandingScreen'>['route']['params']

const pathOf = (address: string) => (originOf(address) ? new URL(address).pathname : '')

/**
 * The page that the tab was opened for. Each opening for a page of its own loads that page, also the same one again,
 * and the next one without leads back to the front page; any other leaves the member where they were.
 */
const useOpenedPage = (params: Parameters) => {
  const [opened, setOpened] = useState({ params, asked: params?.urlParameter, count: 0 })
  if (opened.params !== params) {
    const asked = params?.urlParameter
    const isNew = asked !== undefined || opened.asked !== undefined
    setOpened({ params, asked, count: opened.count + Number(isNew) })
  }
  const openFrontPage = () => setOpened({ params, asked: undefined, count: opened.count + 1 })
  return { ...opened, openFrontPage }
}

/** The platform's web store. Only its own pages learn who the member is, and only they are heard. */
export const StoreLandingScreen = ({ route: { params } }: ScreenProps<'StoreLandingScreen'>) => {
  const navigation = useAppNavigation()
  const storeUrl = useDynamicServiceConstant(state => state.WEBVIEW_STORE_URL)
  const pathsWithoutBack = useDynamicServiceConstant(state => state.WEBVIEW_BACKWARD_DISABLED_PATHs)
  const { asked, count, openFrontPage } = useOpenedPage(params)
  const view = useRef<WebViewHandle>(null)
  const [page, setPage] = useState({ url: storeUrl, canGoBack: false })
  const [failed, setFailed] = useState(false)
  // The platform's own origin gets the token with every call anyway.
  const platformOrigin = originOf(API_ENDPOINT)
  const storeOrigin = originOf(storeUrl) === platformOrigin ? platformOrigin : secureOriginOf(storeUrl)
  const mayGoBack = !pathsWithoutBack.includes(pathOf(page.url))

  useHiddenTabBar(page.url !== storeUrl && !failed)

  const tellToken = () => {
    if (storeOrigin) view.current?.postMessage(`jwt:${useUserStore.getState().jwt}`, storeOrigin)
  }
  const enter = useEffectEvent(tellToken)
  const leave = useEffectEvent(() => {
    // What was bought there has changed the balance.
    if (useUserStore.getState().isLoggedIn()) useUserStore.getState().refreshUserInfo()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: the handle is a new one at each drawing, the screen isn't
  useEffect(() => {
    const ends = [navigation.onFocus(() => enter()), navigation.onBlur(() => leave())]
    return () => {
      for (const end of ends) end()
    }
  }, [])

  useBackKey(() => {
    if (pathOf(page.url) === pathOf(storeUrl)) navigation.navigate('HomeLandingScreen', {})
    else if (!page.canGoBack) openFrontPage()
    else if (mayGoBack) view.current?.goBack()
    return true
  })

  return (
    <WebPage
      key={count}
      ref={view}
      source={{ uri: storeUrl + getUrlQueryString(asked) }}
      style={styles.page}
      swipeBack={mayGoBack}
      mayLoad={loadsInPage}
      onMessage={({ text, origin }) => {
        if (storeOrigin === undefined || origin !== storeOrigin) return
        followStoreMessage(text, () => {
          if (useUserStore.getState().jwt) tellToken()
        })
      }}
      onNavigation={setPage}
      onLoadEnd={({ good }) => setFailed(!good)}
    />
  )
}

const styles = StyleSheet.create({ page: { backgroundColor: grey.white } })
