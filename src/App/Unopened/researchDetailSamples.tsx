/*
 * Shows parts of the research detail and participation screens on their own. The first two samples
 * work through the stores: one asks for a modal, the other loads comments, each in an effect after
 * the first draw. The participation header needs a screen provider instead, which is opened with a
 * blank project.
 */
import { useEffect } from 'react'
import { BlankResearch } from '@/Model/research'
import { appNavigation } from '@/Navigation/navigation'
import { ResearchCommentsBox } from '@/Screen/Research/Detail/Comment/ResearchCommentsBox'
import { ResearchDetailScreenModal } from '@/Screen/Research/Detail/Modal/ResearchDetailScreenModal'
import { ResearchParticipateModal } from '@/Screen/Research/Participate/Modal/ResearchParticipateModal'
import { ResearchParticipateScreenHeader } from '@/Screen/Research/Participate/ResearchParticipateScreenHeader'
import { ResearchParticipateScreenProvider } from '@/Screen/Research/Participate/ResearchParticipateScreenProvider'
import { useResearchDetailCommentStore } from '@/Store/Research/researchDetailCommentStore'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { useResearchStore } from '@/Store/Research/researchStore'
import type { Samples } from './samples'

const UnableToEdit = () => {
  // The modal below gets no props; which one to show is told through the store, once.
  useEffect(() => useResearchDetailScreenStore.getState().showResearchDetailModal('UNABLE_TO_EDIT'), [])
  return <ResearchDetailScreenModal />
}

/** What people say to the first listed project that anybody has said something to. */
const Comments = () => {
  // With comment counts of 0, 0 and 4 this gives the third project's id. If no project has
  // comments it is undefined, and nothing is requested.
  const researchId = useResearchStore(
    state => state.researches.find(({ commentsNum }) => commentsNum > 0)?._id,
  )
  const comments = useResearchDetailCommentStore(state => state.researchDetailComments)
  useEffect(() => {
    const { getResearchDetailComments, clearResearchDetailCommentStates } =
      useResearchDetailCommentStore.getState()
    if (researchId) getResearchDetailComments(researchId)
    // Returned, not called: React runs it as the cleanup when the project changes or the sample
    // closes, so that old comments don't stay in the shared store.
    return clearResearchDetailCommentStates
  }, [researchId])
  return <ResearchCommentsBox comments={comments} />
}

export const researchDetailSamples: Samples = {
  ResearchDetailUnableToEditModal: () => <UnableToEdit />,
  ResearchCommentsBox: () => <Comments />,
  ResearchParticipateScreenHeader: () => (
    <ResearchParticipateScreenProvider
      opening={{ params: { researchDetail: BlankResearch }, navigation: appNavigation }}
    >
      <ResearchParticipateScreenHeader />
      <ResearchParticipateModal />
    </ResearchParticipateScreenProvider>
  ),
}
