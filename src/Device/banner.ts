/** What a phone's system would show above the app. Browser only. */
const SHOWN_FOR = 6_000

export const showBanner = (text: string, onPress?: () => void) => {
  const banner = document.createElement('button')
  banner.type = 'button'
  // As text content, markup in the message shows as plain characters; `pre-line` below keeps its
  // line breaks.
  banner.textContent = text
  banner.style.cssText =
    'position:fixed;top:12px;left:12px;right:12px;z-index:9999;padding:14px 16px;border:0;border-radius:16px;background:#fff;color:#292a2f;box-shadow:0 6px 24px #0003;font:500 14px/20px Pretendard Variable,sans-serif;text-align:left;white-space:pre-line'
  banner.onclick = () => {
    banner.remove()
    onPress?.()
  }
  document.body.append(banner)
  // Still fires after a press, harmlessly: removing a detached element does nothing. Each banner
  // has its own timer.
  setTimeout(() => banner.remove(), SHOWN_FOR)
}
