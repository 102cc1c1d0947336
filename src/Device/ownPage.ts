export type Page = Window & typeof globalThis & { ReactNativeWebView?: { postMessage(text: string): void } }

/**
 * Browser only: the frame's page when it is of the app's own origin. The browser hides every other one, and its own word
 * that a page can't be reached.
 */
export const ownPage = (frame: HTMLIFrameElement | null): Page | null => {
  const page = frame?.contentWindow as Page | null | undefined
  try {
    return page?.document && page.location.href !== 'about:blank' ? page : null
  } catch {
    return null
  }
}
