import { type ReactNode, startTransition, useEffect, useState } from 'react'
import { PlainPage } from './PlainPage'

/** A component whose code is asked for when it first shows, and again when the member says so after a failure. */
export const lazyComponent = <Props extends object>(load: () => Promise<(props: Props) => ReactNode>) => {
  let known: ((props: Props) => ReactNode) | undefined

  return (props: Props) => {
    const [Component, setComponent] = useState(() => known)
    const [failed, setFailed] = useState(false)

    useEffect(() => {
      if (Component || failed) return
      load().then(
        loaded => {
          known = loaded
          startTransition(() => setComponent(() => loaded))
        },
        () => setFailed(true),
      )
    }, [Component, failed])

    if (Component) return <Component {...props} />
    if (!failed) return null
    return (
      <PlainPage
        title="화면을 불러오지 못했어요"
        text="인터넷 연결을 확인하고 다시 시도해 주세요."
        button={{ text: '다시 시도', onPress: () => setFailed(false) }}
      />
    )
  }
}
