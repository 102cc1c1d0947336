import { type ReactNode, startTransition, useEffect, useState } from 'react'
import { ActivityIndicator, StyleSheet } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { PlainPage } from './PlainPage'

/** Code that comes within so many milliseconds shows no wheel, which would only flash. */
const PATIENCE = 400

/** A component whose code is asked for when it first shows, and again when the member says so after a failure. */
export const lazyComponent = <Props extends object>(load: () => Promise<(props: Props) => ReactNode>) => {
  let known: ((props: Props) => ReactNode) | undefined

  return (props: Props) => {
    const [Component, setComponent] = useState(() => known)
    const [wait, setWait] = useState<'SHORT' | 'LONG' | 'FAILED'>('SHORT')
    const failed = wait === 'FAILED'

    useEffect(() => {
      if (Component || failed) return
      const patience = setTimeout(() => setWait('LONG'), PATIENCE)
      load()
        .finally(() => clearTimeout(patience))
        .then(
          loaded => {
            known = loaded
            startTransition(() => setComponent(() => loaded))
          },
          () => setWait('FAILED'),
        )
    }, [Component, failed])

    if (Component) return <Component {...props} />
    if (wait === 'SHORT') return null
    if (wait === 'LONG')
      return (
        <ActivityIndicator
          size="large"
          color={themeColors().purple.main}
          aria-label="화면 준비 중"
          style={styles.wheel}
        />
      )
    return (
      <PlainPage
        title="화면을 불러오지 못했어요"
        text="인터넷 연결을 확인하고 다시 시도해 주세요."
        button={{ text: '다시 시도', onPress: () => setWait('SHORT') }}
      />
    )
  }
}

const styles = StyleSheet.create({ wheel: { flex: 1 } })
