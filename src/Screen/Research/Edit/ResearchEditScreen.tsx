import { useEffect, useEffectEvent } from 'react'
import type { Research } from '@/Model/research'
import { type AppNavigation, useAppNavigation } from '@/Navigation/navigation'
import type { ScreenProps } from '@/Navigation/routes'
import { MemberPage } from '@/Segment/MemberPage/MemberPage'
import { givePage } from '@/Segment/MemberPage/pageScripts'
import { formMessages, type ResearchPageMessages } from '@/Segment/MemberPage/researchPageMessages'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { refreshCredit } from '@/Store/Member/creditHistoryStore'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { useResearchEditScreenStore } from '@/Store/Research/researchEditScreenStore'
import { useResearchStore } from '@/Store/Research/researchStore'

const getEditMessages = (navigation: AppNavigation, { _id }: Research): ResearchPageMessages => ({
  goto_research_: researchId => {
    if (!researchId) return
    navigation.replace('ResearchDetailScreen', { researchId })
    // To make a project one without rewards costs credits, and starts it.
    refreshCredit()
    useResearchStore.getState().ensureListed(researchId)
  },
  ...formMessages,
  // The project's own screen below shows the notice that fits.
  show_request_inspection_modal: () => useResearchDetailScreenStore.getState().updateResearchDetail(_id),
  goback_app: () => navigation.goBack(),
})

/** Projects are edited on a page of the platform. */
export const ResearchEditScreen = ({ route: { params } }: ScreenProps<'ResearchEditScreen'>) => {
  const { research } = params
  const navigation = useAppNavigation()
  const address = useDynamicResearchConstant(state => state.RESEARCH_EDIT_PAGE_URL)

  // The native form of the same knows which project is being edited, too.
  const prepare = useEffectEvent(() =>
    useResearchEditScreenStore.getState().handleResearchEditStart(research),
  )
  useEffect(() => {
    prepare()
  }, [])

  return (
    <MemberPage
      address={`${address}?researchId=${encodeURIComponent(research._id)}`}
      messages={getEditMessages(navigation, research)}
      makeScript={token => givePage({ JWT_TOKEN: token })}
      leadsItself
    />
  )
}
