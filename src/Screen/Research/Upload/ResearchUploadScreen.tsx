/*
 * Prepares the upload store and then leaves the registration to a web page. The page gets the
 * member's token and an app flag through a script, and its messages come back to handlers that
 * were given this screen's navigation.
 */
import { useEffect, useEffectEvent } from 'react'
import { useAppNavigation } from '@/Navigation/navigation'
import type { ScreenProps } from '@/Navigation/routes'
import { MemberPage } from '@/Segment/MemberPage/MemberPage'
import { announceToken, givePage } from '@/Segment/MemberPage/pageScripts'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { useUserStore } from '@/Store/Member/userStore'
import { useResearchUploadScreenStore } from '@/Store/Research/researchUploadScreenStore'
import { getRegistrationMessages } from './registrationMessages'

/** Projects are registered on a page of the platform. */
export const ResearchUploadScreen = ({ route }: ScreenProps<'ResearchUploadScreen'>) => {
  const navigation = useAppNavigation()
  const address = useDynamicResearchConstant(state => state.RESEARCH_UPLOAD_PAGE_URL)

  const prepare = useEffectEvent(() => {
    const { setReuploadingResearch, handleResearchUploadStart } = useResearchUploadScreenStore.getState()
    const research = route.params?.reuploadingResearch
    // A project to be uploaded again has to be in the store before the start is handled below, so
    // that the start can find it.
    if (research) setReuploadingResearch(research)
    handleResearchUploadStart()
    useUserStore.getState().refreshUserInfo()
  })
  // Runs once per mount. New route params on a screen that is already open don't start the upload
  // again.
  useEffect(() => prepare(), [])

  return (
    <MemberPage
      address={address}
      messages={getRegistrationMessages(navigation)}
      makeScript={token => `${givePage({ JWT_TOKEN: token, IS_APP: true })}\n${announceToken}`}
      leadsItself
    />
  )
}
