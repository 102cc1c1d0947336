/** Browser only: pages of the local platform play the sign-in and payment services. */

import { takeStepsAlong } from './browserBack'
import type { Unsubscribe } from './contract'
import { hearBackKey } from './hearBackKey'
import { ownPage } from './ownPage'
import { openPhoneWindow } from './phoneWindow'
import { type StandInMessage, type StandInParty, standInPages } from './standIns'

type Answer<Party extends StandInParty> = StandInMessage & { party: Party }

/**
 * Hears only the page in this very frame, and only while it is one of the app's own origin. Ends before the frame goes:
 * the steps in it go along.
 */
export const onStandInAnswer = <Party extends StandInParty>(
  frame: HTMLIFrameElement,
  party: Party,
  listener: (answer: Answer<Party>) => void,
): Unsubscribe => {
  const hear = ({ source, origin, data }: MessageEvent<Answer<Party> | undefined>) => {
    if (source === frame.contentWindow && origin === window.location.origin && data?.party === party)
      listener(data)
  }
  const enter = () => frame.contentWindow && hearBackKey(frame.contentWindow)
  window.addEventListener('message', hear)
  frame.addEventListener('document', enter)
  return () => {
    window.removeEventListener('message', hear)
    frame.removeEventListener('document', enter)
    takeStepsAlong(ownPage(frame)?.navigation?.currentEntry?.index ?? 0)
  }
}

/** Lays the page over the app, with whatever is open there, until it answers; fails when the member closes it. */
export const signInWith = <Party extends 'kakao' | 'apple'>(party: Party) =>
  new Promise<Exclude<Answer<Party>, { canceled: true }>>((resolve, reject) => {
    const frame = document.createElement('iframe')
    frame.src = standInPages[party]
    frame.title = party
    frame.style.cssText = 'display:block;width:100%;height:100%;border:0'

    const end = () => {
      stopHearing()
      close()
    }
    const cancel = () => {
      end()
      reject(new Error('The member closed the sign-in page'))
    }
    const stopHearing = onStandInAnswer(frame, party, answer => {
      if ('canceled' in answer) return cancel()
      end()
      resolve(answer as Exclude<Answer<Party>, { canceled: true }>)
    })
    const close = openPhoneWindow({
      role: 'dialog',
      name: party,
      style:
        'box-sizing:border-box;width:100%;max-width:none;height:100%;max-height:none;padding:0;border:0;background:#fff',
      content: [frame],
      onBack: cancel,
    })
    frame.focus()
  })
