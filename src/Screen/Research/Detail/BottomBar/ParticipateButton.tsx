/*
 * Starts an attempt at the open project. The press first records a trial with the server, then
 * makes sure that the user is still on this project and may go on, and ends in a modal or on the
 * participation screen. A recorded trial that stops at those checks is ended with
 * axiosExitResearchTrial.
 */
import { axiosCreateResearchTrial, axiosExitResearchTrial } from '@/Api/researches'
import { BottomButton } from '@/Component/Button'
import { useBusy } from '@/Helper/useBusy'
import { PROJECT_LOGS } from '@/Model/logs/project'
import type { Research } from '@/Model/research'
import { useAppNavigation } from '@/Navigation/navigation'
import { useIsStillOnTop } from '@/Navigation/useIsOnTop'
import { useAppStore } from '@/Store/appStore'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { rememberOpening, useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { isWelcomeProject } from '@/Store/Research/researchFacts'
import { barShare } from './barShare'
import { asksWhoYouAre } from './bottomBarRules'

/**
 * The login is checked before the certificate, and a no to the first skips the second. Welcome
 * projects and those without conditions pass unchecked.
 */
const mayGoOn = (research: Research) => {
  if (isWelcomeProject(research) || !asksWhoYouAre(research)) return true
  const { checkLoginAndShowModal, checkCertificateAndShowModal } = useAppStore.getState()
  return (
    checkLoginAndShowModal('RESEARCH_PARTICIPATE') && checkCertificateAndShowModal('RESEARCH_PARTICIPATE')
  )
}

export const ParticipateButton = () => {
  const navigation = useAppNavigation()
  const isStillOnTop = useIsStillOnTop()
  const [busy, run] = useBusy()

  /** The attempt is recorded before anything is checked. */
  const participate = async () => {
    // One snapshot serves the whole attempt, since the store may hold another project after the
    // await.
    const { researchDetail: research, ...detail } = useResearchDetailScreenStore.getState()
    const { _id: researchId } = research
    // Has to be taken before the await, to tell afterwards whether the same opening still lasts.
    const isStillOpen = rememberOpening()
    const trial = await axiosCreateResearchTrial({ researchId })
    const isStillHere = isStillOpen() && isStillOnTop()
    if (!trial) return isStillHere && detail.silentlyUpdateResearchDetail(researchId)
    // isStillHere comes first so that mayGoOn can't bring up a modal over another screen.
    if (!isStillHere || !mayGoOn(research)) return axiosExitResearchTrial({ researchId })

    const { showContinueParticipate } = research.participateOptions ?? {}
    // A missing or empty userTrials goes on to the cautions. Each branch returns, so one modal
    // opens at most.
    if (showContinueParticipate && trial.userTrials?.length)
      return detail.showResearchDetailModal('CONTINUE_PARTICIPATE')
    if (research.cautions?.length) return detail.showResearchDetailModal('CAUTIONS')
    makeFirebaseLogEvent(PROJECT_LOGS.detail.start_participate)
    navigation.navigate('ResearchParticipateScreen', { researchDetail: research })
  }

  return <BottomButton flex={barShare.main} text="참여하기" loading={busy} onPress={() => run(participate)} />
}
