import { axiosDeleteResearchDrafts, axiosGetAllUploadedResearches } from '@/Api/researches'
import { rememberDraft } from './rememberDraft'
import { rememberResearches } from './rememberResearches'

/** Until it has ended, the platform still shows the draft. */
let draftDeletion: Promise<unknown> | undefined

export const deleteDraft = () => {
  const deletion = axiosDeleteResearchDrafts()
  draftDeletion = deletion
  return deletion
}

/** The member's own projects and the one that they have begun, without what has changed here since the question. */
export const loadUploadedResearches = async () => {
  await draftDeletion
  const [researches, draft] = [rememberResearches(), rememberDraft()]
  const reply = await axiosGetAllUploadedResearches()
  return (
    reply && {
      uploadedResearches: reply.uploadedResearches.map(researches.newest),
      draft: draft.newest({ researchDraft: reply.researchDraft }),
    }
  )
}
