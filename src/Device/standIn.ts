/** Browser only: pages of the local platform play the sign-in and payment services. */

import type { Unsubscribe } from './contract'
import { type StandInMessage, type StandInParty, standInPages } from './standIns'

type Answer<Party extends StandInParty> = StandInMessage & { party: Party }

/** Hears only the page in this very frame, and only while it is one of the app's own origin. */
export const onStandInAnswer = <Party extends StandInParty>(
  frame: HTMLIFrameElement,
  party: Party,
  listener: (answer: Answer<Party>) => void,
): Unsubscribe => {
  const hear = ({ source, origin, data }: MessageEvent<Answer<Party> | undefined>) => {
    if (source === frame.contentWindow && origin === window.location.origin && data?.party === party)
      listener(data)
  }
  window.addEventListener('message', hear)
  return () => window.removeEventListener('message', hear)
}

/** Lays the page over the app's column until it answers; fails when the member closes it. */
export const signInWith = <Party extends 'kakao' | 'apple'>(party: Party) =>
  new Promise<Exclude<Answer<Party>, { canceled: true }>>((resolve, reject) => {
    const frame = document.createElement('iframe')
    frame.src = standInPages[party]
    frame.title = party
    frame.role = 'dialog'
    frame.ariaModal = 'true'
    frame.style.cssText =
      'position:fixed;inset:0;z-index:9998;width:100%;height:100%;border:0;background:#fff'
    const end = onStandInAnswer(frame, party, answer => {
      end()
      frame.remove()
      if ('canceled' in answer) reject(new Error('The member closed the sign-in page'))
      else resolve(answer as Exclude<Answer<Party>, { canceled: true }>)
    })
    document.body.append(frame)
    frame.focus()
  })
