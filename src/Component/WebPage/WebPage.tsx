import { useImperativeHandle, useRef, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { ListFailed } from '@/Component/List/EndlessList'
import { themeColors } from '@/Component/Theme/theme'
import type { WebViewHandle, WebViewProps } from '@/Device/contract'
import { WebView } from '@/Device/WebView'

/** A web view that fills its place, shows that its page is on the way, says when it didn't arrive, and tries again. */
export const WebPage = ({ ref, style, onLoadStart, onLoadEnd, ...page }: WebViewProps) => {
  const view = useRef<WebViewHandle>(null)
  const [loading, setLoading] = useState(true)
  const [failed, setFailed] = useState(false)
  useImperativeHandle(ref, () => view.current as WebViewHandle)

  return (
    <View style={[styles.place, style]}>
      {loading && (
        <View style={styles.loading}>
          <ActivityIndicator size="large" color={themeColors().blue.main} />
        </View>
      )}
      <WebView
        {...page}
        ref={view}
        // The spinner lies behind the page, which covers it as soon as there is something to see.
        style={[styles.page, loading && styles.clear]}
        onLoadStart={() => {
          setLoading(true)
          onLoadStart?.()
        }}
        onLoadEnd={load => {
          setLoading(false)
          setFailed(!load.good)
          onLoadEnd?.(load)
        }}
      />
      {failed && (
        <View role="alert" style={styles.failed}>
          <ListFailed
            onRetry={() => {
              setFailed(false)
              view.current?.reload()
            }}
          />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  place: { flex: 1 },
  page: { flex: 1 },
  clear: { backgroundColor: 'transparent' },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  failed: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themeColors().grey.white,
  },
})
