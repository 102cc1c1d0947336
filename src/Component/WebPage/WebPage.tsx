import { useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ListFailed } from '@/Component/List/EndlessList'
import { themeColors } from '@/Component/Theme/theme'
import type { WebViewHandle, WebViewProps } from '@/Device/contract'
import { WebView } from '@/Device/WebView'

/** A web view that fills its place, says when its page didn't arrive, and tries again. */
export const WebPage = ({ ref, style, onLoadEnd, ...page }: WebViewProps) => {
  const view = useRef<WebViewHandle>(null)
  const [failed, setFailed] = useState(false)
  useImperativeHandle(ref, () => view.current as WebViewHandle)

  return (
    <View style={[styles.place, style]}>
      <WebView
        {...page}
        ref={view}
        style={styles.page}
        onLoadEnd={load => {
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
  failed: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themeColors().grey.white,
  },
})
