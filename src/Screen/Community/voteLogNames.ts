/*
 * Translates the log names of one list into the props that vote cards take, so that a card needn't
 * know which list it stands in.
 */
import type { VoteCardLogNames } from '@/Component/Vote'
import { VOTE_LOGS } from '@/Model/logs/vote'

/**
 * Plain strings only: a part of VOTE_LOGS whose entries are functions has to be resolved first, as
 * getCategoryLogNames does.
 */
interface VoteLogs {
  play_video: string
  goto_vote_detail: string
  participate: string
  see_vote_result: string
  goto_stat: string
  share: string
}

/** What the cards of a list log, from the list's own part of the log names. */
export const toLogNames = (logs: VoteLogs): VoteCardLogNames => ({
  firebaseLogNameOnVideoPlay: logs.play_video,
  firebaseLogNameOnGotoVoteDetail: logs.goto_vote_detail,
  firebaseLogNameOnParticiapte: logs.participate,
  firebaseLogNameOnShowResult: logs.see_vote_result,
  firebaseLogNameOnGotoStatistic: logs.goto_stat,
  firebaseLogNameOnShare: logs.share,
})

/**
 * Each entry here is a function of the category, called at once to give toLogNames its finished
 * strings.
 */
export const getCategoryLogNames = (category: string) => {
  const logs = VOTE_LOGS.category
  return toLogNames({
    play_video: logs.play_video(category),
    goto_vote_detail: logs.goto_vote_detail(category),
    participate: logs.participate(category),
    see_vote_result: logs.see_vote_result(category),
    goto_stat: logs.goto_stat(category),
    share: logs.share(category),
  })
}
