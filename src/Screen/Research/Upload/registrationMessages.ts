import { showBlackToast } from '@/Helper/toast'
import type { AppNavigation } from '@/Navigation/navigation'
import { formMessages, type ResearchPageMessages } from '@/Segment/MemberPage/researchPageMessages'
import { refreshCredit } from '@/Store/Member/creditHistoryStore'
import { useResearchStore } from '@/Store/Research/researchStore'

/** What follows when a project was registered on the page. */
const settleRegistration = async (researchId: string) => {
  // A project without rewards has cost credits, and has started.
  refreshCredit()
  useResearchStore.getState().ensureListed(researchId)
  await useResearchStore.getState().deleteResearchDraft()
  await useResearchStore.getState().getAllUploadedResearches()
}

/** The platform may have a project whose author, and page, never heard that it was registered. */
const leave = (navigation: AppNavigation) => {
  navigation.goBack()
  refreshCredit()
  useResearchStore.getState().getAllUploadedResearches()
}

export const getRegistrationMessages = (navigation: AppNavigation): ResearchPageMessages => ({
  goto_research_: researchId => {
    if (researchId) navigation.replace('ResearchDetailScreen', { researchId, silent: true })
    settleRegistration(researchId)
  },
  ...formMessages,
  draft_saved: () => {
    navigation.goBack()
    useResearchStore.getState().appendResearchDraft()
    showBlackToast({ text1: '임시 저장이 완료되었습니다.' })
  },
  delete_draft: () => {
    showBlackToast({ text1: '임시 저장된 프로젝트가 삭제되었습니다.' })
    navigation.goBack()
    useResearchStore.getState().deleteResearchDraft()
  },
  goback_app: () => leave(navigation),
})
