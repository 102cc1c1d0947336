import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { FormGround } from '@/Component/Container/FormGround'
import { CloseIcon } from '@/Component/Header/CloseIcon'
import { HeaderButton } from '@/Component/Header/HeaderButtons'
import { themeColors } from '@/Component/Theme/theme'
import { WebPage } from '@/Component/WebPage'
import type { WebViewHandle } from '@/Device/contract'
import { onlyAt, originOf } from '@/Device/webAddress'
import { useAppNavigation } from '@/Navigation/navigation'
import { useBackKey } from '@/Navigation/useBackKey'
import { useUserStore } from '@/Store/Member/userStore'
import { pressableSeen, reportPressable } from './pageScripts'
import { followMessage, type ResearchPageMessages } from './researchPageMessages'
import { usePageKeyboard } from './usePageKeyboard'

interface Props {
  address: string
  messages: ResearchPageMessages
  /** Runs in each document of the page, once that has loaded. */
  makeScript: (token: string) => string
  /** The page has its own way out, and answers the back key. The app shows one while no such page stands there. */
  leadsItself?: boolean
}

/**
 * A page of the platform's web client that knows the member and talks to the app. Only pages of the address's own
 * origin get the session token, and only they are heard.
 */
export const MemberPage = ({ address, messages, makeScript, leadsItself = false }: Props) => {
  const navigation = useAppNavigation()
  const token = useUserStore(state => state.jwt)
  const view = useRef<WebViewHandle>(null)
  const shownAddress = useRef(address)
  const [hasLoaded, setHasLoaded] = useState(false)
  /** Only a page on which something can be pressed leads anywhere: what the address answers may be another one. */
  const [canBePressed, setCanBePressed] = useState(false)
  const leads = leadsItself && hasLoaded && canBePressed
  const [raiseKeyboard, keyboard] = usePageKeyboard(view)
  const origin = originOf(address)

  const tell = (text: string) => {
    if (origin) view.current?.postMessage(text, origin)
  }

  useBackKey(() => {
    if (!leads) return false
    tell('backbutton_pressed')
    return true
  })

  return (
    <FormGround style={styles.page}>
      <WebPage
        ref={view}
        source={{ uri: address }}
        scriptAfter={origin && onlyAt(origin, makeScript(token))}
        onMessage={message =>
          followMessage(message, {
            origin,
            messages: { [pressableSeen]: () => setCanBePressed(true), ...messages },
            servant: { raiseKeyboard },
          })
        }
        onNavigation={({ url }) => {
          shownAddress.current = url
        }}
        onLoadStart={() => {
          setHasLoaded(false)
          setCanBePressed(false)
        }}
        onLoadEnd={({ good }) => {
          setHasLoaded(good && originOf(shownAddress.current) === origin)
          tell(`jwt_${token}`)
          if (origin && leadsItself) view.current?.runScript(onlyAt(origin, reportPressable))
        }}
      />
      {leadsItself && !leads && (
        <HeaderButton fades label="닫기" onPress={navigation.goBack} style={styles.close}>
          <CloseIcon />
        </HeaderButton>
      )}
      {keyboard}
    </FormGround>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themeColors().grey.white },
  close: { position: 'absolute', top: 0, right: 0, alignItems: 'center', marginVertical: 0 },
})
