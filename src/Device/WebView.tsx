import { useImperativeHandle, useRef } from 'react'
import { WebView as NativeWebView } from 'react-native-webview'
import type { WebViewProps } from './contract'

/** The phones want the last value of an injected script to be a plain one. */
const injected = (script: string) => `${script}\n;true;`

export const WebView = ({
  ref,
  source,
  style,
  scriptBefore,
  scriptAfter,
  onMessage,
  onNavigation,
  onLoadEnd,
  mayLoad,
  swipeBack,
}: WebViewProps) => {
  const view = useRef<NativeWebView>(null)
  useImperativeHandle(ref, () => {
    const runScript = (script: string) => view.current?.injectJavaScript(injected(script))
    return {
      runScript,
      postMessage: text =>
        runScript(`window.dispatchEvent(new MessageEvent('message', { data: ${JSON.stringify(text)} }))`),
      focus: () => view.current?.requestFocus(),
      goBack: () => view.current?.goBack(),
      reload: () => view.current?.reload(),
    }
  }, [])

  return (
    <NativeWebView
      ref={view}
      source={source}
      style={style}
      injectedJavaScriptBeforeContentLoaded={scriptBefore && injected(scriptBefore)}
      injectedJavaScript={scriptAfter && injected(scriptAfter)}
      // Without a handler the kit gives pages no way to post.
      onMessage={({ nativeEvent: { data, url } }) => onMessage?.({ text: data, url })}
      onNavigationStateChange={({ url, canGoBack }) => onNavigation?.({ url, canGoBack })}
      onLoadEnd={({ nativeEvent }) => onLoadEnd?.(!('code' in nativeEvent))}
      onShouldStartLoadWithRequest={({ url }) => mayLoad?.(url) ?? true}
      // Every address reaches `mayLoad`, and links to a new window stay in this one.
      originWhitelist={['*']}
      setSupportMultipleWindows={false}
      allowsBackForwardNavigationGestures={swipeBack}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
    />
  )
}
