/*
 * Shows an address or given markup in an iframe behind the props and handle of `WebViewProps`. A
 * load passes `startLoad`, which asks `mayLoad`; a readable document then goes through `begin`,
 * which gives it a way to post and runs the first script, and `finish` runs the second and reports
 * the end. Where `ownPage` gives null, only the address in `asked` is known. The refs carry the
 * state between these steps, because the listeners outlive single renders.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { takeStepsAlong, undoUnseenSteps } from './browserBack'
import type { WebViewProps } from './contract'
import { hearBackKey } from './hearBackKey'
import { ownPage, type Page } from './ownPage'
import { documentAnnouncement } from './standIns'
import { isWebAddress } from './webAddress'

/**
 * A relative address is resolved against the app's own and so isn't foreign. Markup has no address
 * and isn't foreign either.
 */
const isForeign = (address?: string) =>
  address !== undefined && new URL(address, window.location.href).origin !== window.location.origin

/** Everything but leading the app's own page away. */
const foreignRights =
  'allow-scripts allow-same-origin allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox allow-downloads'

/**
 * 0 means that the browser doesn't tell the status; `finish` then takes the load for a good one.
 */
const statusOf = (page: Page) => {
  const [load] = page.performance.getEntriesByType('navigation') as PerformanceNavigationTiming[]
  return load?.responseStatus ?? 0
}

/** How many steps lie behind the page in its frame. Not every Safari tells: then those count that were seen to begin. */
const countSteps = (page: Page | null, begun: string[]) =>
  page?.navigation?.currentEntry?.index ?? Math.max(begun.length - 1, 0)

/**
 * The script runs in the frame's global scope, not in the app's. An error is only logged, so that
 * the steps after it in `begin` and `finish` still happen.
 */
const run = (page: Page | null, script?: string) => {
  if (!page || !script) return
  try {
    page.eval(script)
  } catch (error) {
    console.warn('A script failed in the web view:', error)
  }
}

/** A frame of the page's own origin stands in for the phone's web view. Other documents show too, but nothing reaches into them. */
export const WebView = ({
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
}: WebViewProps) => {
  const frame = useRef<HTMLIFrameElement>(null)
  const asked = useRef('')
  // True while the effect below sets the source. `startLoad` has already been asked about that
  // address, and the `navigate` listener must not ask and report again.
  const isOpening = useRef(false)
  const begun = useRef<string[]>([])
  // The number of steps at which the page last stood, which `keepPlace` compares with the present
  // one.
  const place = useRef(0)
  const address = 'uri' in source ? source.uri : undefined
  const markup = 'html' in source ? source.html : undefined

  const reportNavigation = useEffectEvent((page: Page | null) =>
    onNavigation?.({
      url: page?.location.href ?? asked.current,
      canGoBack: page !== null && countSteps(page, begun.current) > 0,
    }),
  )

  const receive = useEffectEvent((text: string, origin: string) => onMessage?.({ text, origin }))

  // A refused address leaves `asked` untouched, so that `reload` still returns to the last one
  // that was let through.
  const startLoad = useEffectEvent((url: string) => {
    if (!(mayLoad?.(url) ?? true) || !isWebAddress(url)) return false
    asked.current = url
    onLoadStart?.()
    return true
  })

  const failLoad = useEffectEvent(() => onLoadEnd?.({ good: false }))

  // Stands in for a history where the browser has no `navigation`. After a, b and a again, the
  // list holds only a.
  const noteStep = (url: string) => {
    // One that equals the last is a reload, one that equals the last but one a step back.
    if (url === begun.current.at(-2)) begun.current.pop()
    else if (url !== begun.current.at(-1)) begun.current.push(url)
  }

  /** A page below another screen stays where it is. */
  const keepPlace = (page: Page) => {
    // If a hidden page has fallen from 3 steps to 1, 2 steps are to be undone. `place` stays at 3
    // meanwhile, so that the page is measured against its old place when it begins again.
    const steps = countSteps(page, begun.current)
    const isUnseen = frame.current !== null && getComputedStyle(frame.current).visibility === 'hidden'
    if (isUnseen && steps < place.current) undoUnseenSteps(place.current - steps)
    else place.current = steps
  }

  /** Once for every document: at its very start when it announces itself, else when it has loaded. */
  const begin = useEffectEvent((page: Page | null) => {
    // `ReactNativeWebView` also marks a document as begun: the `document` event and `finish` both
    // come here, and the later one must change nothing.
    if (!page || page.ReactNativeWebView) return
    // A document made from markup has no address of its own, so its messages carry an empty
    // origin.
    const origin = markup === undefined ? page.location.origin : ''
    // The microtask lets the page's call to `postMessage` return before the app's handler runs.
    page.ReactNativeWebView = { postMessage: text => queueMicrotask(() => receive(String(text), origin)) }
    page.navigation?.addEventListener('navigate', event => {
      const { url, sameDocument } = event.destination
      // Moves within one document pass without a question. Other moves that the page starts are
      // cancelled when `startLoad` refuses them.
      if (!sameDocument && !isOpening.current && !startLoad(url)) event.preventDefault()
    })
    page.navigation?.addEventListener('currententrychange', () => reportNavigation(page))
    hearBackKey(page)
    // The step is noted before `keepPlace` and the report, since both may count `begun`.
    noteStep(page.location.href)
    keepPlace(page)
    run(page, scriptBefore)
    reportNavigation(page)
  })

  const finish = useEffectEvent(() => {
    const page = ownPage(frame.current)
    // Catches documents that didn't announce themselves; for the others this returns at once.
    begin(page)
    run(page, scriptAfter)
    if (!page) reportNavigation(null)
    // An error page loads like any other, so only its status tells it apart. Without a readable
    // page, a foreign address counts as arrived but sealed, and one of the app's own origin as
    // failed.
    const status = page ? statusOf(page) : 0
    if (status >= 400) onLoadEnd?.({ good: false, status })
    else if (page) onLoadEnd?.({ good: true })
    else onLoadEnd?.(isForeign(asked.current) ? { good: true, sealed: true } : { good: false })
  })

  useEffect(() => {
    const element = frame.current
    if (!element) return
    const onDocument = () => begin(ownPage(element))
    const onLoad = () => finish()
    element.addEventListener('document', onDocument)
    element.addEventListener('load', onLoad)
    isOpening.current = true
    if (markup !== undefined) element.srcdoc = documentAnnouncement + markup
    else if (!address || !isWebAddress(address)) failLoad()
    else if (startLoad(address)) {
      element.src = address
      // An iframe prefers `srcdoc` to `src`, so earlier markup would otherwise hide the address.
      element.removeAttribute('srcdoc')
    }
    isOpening.current = false
    return () => {
      element.removeEventListener('document', onDocument)
      element.removeEventListener('load', onLoad)
    }
  }, [address, markup])

  // The cleanup of a layout effect runs before the frame leaves the document, while its steps can
  // still be counted.
  useLayoutEffect(() => {
    const element = frame.current
    return () => takeStepsAlong(countSteps(ownPage(element), begun.current))
  }, [])

  useImperativeHandle(
    ref,
    () => ({
      runScript: script => run(ownPage(frame.current), script),
      postMessage: (text, origin) => {
        const page = ownPage(frame.current)
        // A page at another origin than the given one doesn't get the text, and the caller isn't
        // told. The event is built by the frame's own class, as the page would expect of a real
        // one.
        if (page && (origin === '*' || origin === page.location.origin))
          page.dispatchEvent(new page.MessageEvent('message', { data: text }))
      },
      focus: () => frame.current?.contentWindow?.focus(),
      goBack: () => {
        const page = ownPage(frame.current)
        // The frame shares the tab's history: without the count, going back at the first page
        // could lead the app itself back.
        if (page && countSteps(page, begun.current) > 0) (page.navigation ?? page.history).back()
      },
      reload: () => {
        const page = ownPage(frame.current)
        // A page that can't be reached into can't be told to reload, so its address is set once
        // more.
        if (page) page.location.reload()
        else if (frame.current) frame.current.src = asked.current
      },
    }),
    [],
  )

  return (
    <View style={[styles.view, style]}>
      <iframe
        ref={frame}
        title="웹 페이지"
        sandbox={isForeign(address) ? foreignRights : undefined}
        allow="autoplay; clipboard-write; fullscreen; microphone"
        style={{ display: 'block', border: 0, width: '100%', height: '100%' }}
      />
    </View>
  )
}

const styles = StyleSheet.create({ view: { flex: 1, overflow: 'hidden' } })
