import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { View } from 'react-native'
import { WebView as NativeWebView } from 'react-native-webview'
import type { WebViewProps } from './contract'
import { getPhoneOS } from './phoneOS'
import { isWebAddress, onlyAt, originOf } from './webAddress'

/** The phones want the last value of an injected script to be a plain one. */
const injected = (script: string) => `${script}\n;true;`

/** What pages load inside themselves. */
const isPartOfPage = (address: string) => /^(about|blob|data):/i.test(address)

/** Android tells of a failed load first that it has ended, and at once afterwards that it has failed. */
const FAILURE_FOLLOWS_WITHIN = 50

export const WebView = (props: WebViewProps) =>
  'uri' in props.source && !isWebAddress(props.source.uri) ? (
    <UnopenedPage {...props} />
  ) : (
    <OpenedPage {...props} />
  )

const UnopenedPage = ({ style, onLoadEnd }: WebViewProps) => {
  const fail = useEffectEvent(() => onLoadEnd?.({ good: false }))
  useEffect(() => fail(), [])
  return <View style={style} />
}

const OpenedPage = ({
  ref,
  source,
  style,
  scriptBefore,
  scriptAfter,
  onMessage,
  onNavigation,
  onLoadStart,
  onLoadEnd,
  mayLoad,
  swipeBack,
  hardwareLayer,
}: WebViewProps) => {
  const view = useRef<NativeWebView>(null)
  const errorStatus = useRef<number>(undefined)
  const ending = useRef<ReturnType<typeof setTimeout>>(undefined)
  const hasDied = useRef(false)
  const [life, setLife] = useState(0)
  useEffect(() => () => clearTimeout(ending.current), [])

  useImperativeHandle(ref, () => {
    const runScript = (script: string) => view.current?.injectJavaScript(injected(script))
    return {
      runScript,
      postMessage: (text, origin) => {
        const tell = `window.dispatchEvent(new MessageEvent('message', { data: ${JSON.stringify(text)} }))`
        runScript(origin === '*' ? tell : onlyAt(origin, tell))
      },
      focus: () => view.current?.requestFocus(),
      goBack: () => view.current?.goBack(),
      reload: () => {
        if (hasDied.current) setLife(lives => lives + 1)
        else view.current?.reload()
        hasDied.current = false
      },
    }
  }, [])

  const end = () => {
    const status = errorStatus.current
    errorStatus.current = undefined
    ending.current = setTimeout(
      () => onLoadEnd?.(status ? { good: false, status } : { good: true }),
      FAILURE_FOLLOWS_WITHIN,
    )
  }
  const fail = () => {
    clearTimeout(ending.current)
    onLoadEnd?.({ good: false })
  }
  /** The phone has taken back the memory of the page. */
  const die = () => {
    hasDied.current = true
    fail()
  }

  return (
    <NativeWebView
      key={life}
      ref={view}
      source={source}
      style={style}
      injectedJavaScriptBeforeContentLoaded={scriptBefore && injected(scriptBefore)}
      injectedJavaScript={scriptAfter && injected(scriptAfter)}
      // Without a handler the kit gives pages no way to post.
      onMessage={({ nativeEvent: { data, url } }) => onMessage?.({ text: data, origin: originOf(url) ?? '' })}
      onNavigationStateChange={({ url, canGoBack }) => onNavigation?.({ url, canGoBack })}
      onLoadStart={({ nativeEvent }) => {
        // Android also tells of the moves that a page makes within itself.
        if (nativeEvent.loading || getPhoneOS() === 'ios') onLoadStart?.()
      }}
      onHttpError={({ nativeEvent }) => {
        errorStatus.current = nativeEvent.statusCode
      }}
      onLoad={end}
      onError={fail}
      onRenderProcessGone={die}
      onContentProcessDidTerminate={die}
      // Who shows the page says that it failed.
      renderError={() => <View />}
      onShouldStartLoadWithRequest={({ url }) =>
        isPartOfPage(url) || ((mayLoad?.(url) ?? true) && isWebAddress(url))
      }
      // Every address reaches `mayLoad`, and links to a new window stay in this one.
      originWhitelist={['*']}
      setSupportMultipleWindows={false}
      allowsBackForwardNavigationGestures={swipeBack}
      androidLayerType={hardwareLayer ? 'hardware' : 'none'}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
    />
  )
}
