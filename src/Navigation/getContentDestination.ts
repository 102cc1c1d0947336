import type { Destination } from '@/Model/destination'
import type { Research } from '@/Model/research'
import type { Vote } from '@/Model/vote'
import { useUserStore } from '@/Store/Member/userStore'

/** Where the link to a shared project or vote leads. Its sharer is named only when logged in. */
export const getContentDestination = ({
  research,
  vote,
}: {
  research?: Research
  vote?: Vote
}): Destination => ({
  researchId: research?._id,
  voteId: vote?._id,
  sharerId: useUserStore.getState().user._id || undefined,
})
