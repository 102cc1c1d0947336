import { useEffect, useEffectEvent } from 'react'
import { askBeforeReload } from '@/Device/askBeforeReload'

/** For a screen that asks before it closes: a reload in the browser would close it without a word. */
export const useAskBeforeReload = (wouldAsk: () => boolean) => {
  const decide = useEffectEvent(wouldAsk)
  useEffect(() => askBeforeReload(() => decide()), [])
}
