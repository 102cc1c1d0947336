/*
 * Decides which parts of a project the present viewer may read, from their standing in it and the
 * questions still to answer. The hook applies the same rule to the open project for the sections.
 */
import type { Research } from '@/Model/research'
import { getResearchStanding } from '@/Segment/Research/researchStanding'
import { useAdvancedPropertyStore } from '@/Store/Member/advancedPropertyStore'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { useReading } from '@/Store/useReading'

/** What a viewer may read who has yet to answer the project's screening questions. */
export const getVisibleParts = (research: Research) => {
  // A needed welcome project hides the contents, and the target from everyone but the author. Open
  // questions bear directly on the target alone.
  const { author, seesContents, needsWelcomeProject } = getResearchStanding(research)
  const { doesUserHaveToAnswerAdvancedPropertyQuestions: hasToAnswer } = useAdvancedPropertyStore.getState()
  const { advancedConditions: conditions } = research
  return {
    /** Its title and its description. */
    contents: seesContents && !needsWelcomeProject,
    target: author || (!needsWelcomeProject && !hasToAnswer({ conditions })),
  }
}

export const useVisibleParts = () => {
  const research = useResearchDetailScreenStore(state => state.researchDetail)
  return useReading(() => getVisibleParts(research))
}
