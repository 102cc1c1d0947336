import { useRef } from 'react'
import { WebPage } from '@/Component/WebPage'
import type { WebViewLoad } from '@/Device/contract'
import type { Vote } from '@/Model/vote'
import { useVoteAdvertisementScreenStore } from './voteAdvertisementScreenStore'

/** How long a page has been there before it counts as seen, in milliseconds. */
const LOOKING_TIME = 1_000

export const VoteAdvertisementWebView = ({ vote }: { vote: Vote }) => {
  const waiting = useRef(false)
  const { _id: voteId, outerLink } = vote
  if (!outerLink) return null

  const onLoadEnd = ({ good }: WebViewLoad) => {
    if (!good || waiting.current) return
    waiting.current = true
    // Whoever leaves before then has still seen it.
    setTimeout(() => {
      waiting.current = false
      useVoteAdvertisementScreenStore.getState().participateAdvertisementVote({ voteId })
    }, LOOKING_TIME)
  }

  return <WebPage source={{ uri: outerLink }} onLoadEnd={onLoadEnd} />
}
