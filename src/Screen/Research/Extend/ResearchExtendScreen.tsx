/*
 * Puts the wizard together: the store's step picks the page, the header and what stands above the
 * bottom button. All wizards share one global store, so the hook below ties it to the project with
 * which this screen was opened. It fills the store when the screen comes into view and empties it
 * when the screen goes, in both cases only after a look at whose project the store holds.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet } from 'react-native'
import { Screen } from '@/Component/Container'
import { StepScreenHeader, TitleAndCloseIconScreenHeader } from '@/Component/Header'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import type { ScreenProps } from '@/Navigation/routes'
import { useIsOnTop } from '@/Navigation/useIsOnTop'
import { ResearchCostRow } from '@/Segment/ResearchForm'
import { useUserStore } from '@/Store/Member/userStore'
import { PricedPart } from './PricedPart'
import { ResearchExtendBottomButton } from './ResearchExtendBottomButton'
import { ResearchExtendConfirmPage } from './ResearchExtendConfirmPage'
import { ResearchExtendExtendInfoPage } from './ResearchExtendExtendInfoPage'
import { ResearchExtendNotice } from './ResearchExtendNotice'
import { ResearchExtendSelectUploadMethodPage } from './ResearchExtendSelectUploadMethodPage'
import { useResearchExtendScreenStore } from './researchExtendScreenStore'

/**
 * Keyed by the store's steps: a new step needs its page here, or the lookup by step finds none to
 * draw.
 */
const pages = {
  UPLOAD_METHOD: ResearchExtendSelectUploadMethodPage,
  EXTEND_INFO: ResearchExtendExtendInfoPage,
  CONFIRM: ResearchExtendConfirmPage,
}

/** An author gives a project more participants or more time. */
export const ResearchExtendScreen = ({ route: { params } }: ScreenProps<'ResearchExtendScreen'>) => {
  const step = useResearchExtendScreenStore(state => state.researchExtendStep)
  const Page = pages[step]
  useWizard(params)
  return (
    // Every step begins at its top.
    <Screen
      key={step}
      ScreenHeader={<ResearchExtendScreenHeader />}
      ScreenContent={<Page />}
      contentContainerStyle={styles.content}
      BottomButton={
        <>
          <ResearchExtendCostRowSection />
          {step === 'EXTEND_INFO' && <ResearchExtendNotice />}
          <ResearchExtendBottomButton />
        </>
      }
    />
  )
}

/** Starts the wizard when it comes into view, also after another project's wizard stood above it. */
const useWizard = (opening: ScreenProps<'ResearchExtendScreen'>['route']['params']) => {
  const navigation = useAppNavigation()
  const isOnTop = useIsOnTop()
  // Compares the object and not its id, so a copy of the same project counts as another wizard's.
  // Reads the store at the time of the call, because another screen may have filled it since the
  // last render.
  const isOwn = () => useResearchExtendScreenStore.getState().extendingResearch === opening.research

  const start = useEffectEvent(async () => {
    // Coming back into view with the store untouched keeps what the author has entered. If another
    // wizard has used the store meanwhile, this one starts over from its first step.
    if (isOwn()) return
    useUserStore.getState().refreshUserInfo()
    const { handleResearchExtendStart } = useResearchExtendScreenStore.getState()
    // False means that the last paid bill couldn't be asked for. A start that a newer one has
    // overtaken answers true, so it doesn't close a screen.
    if (!(await handleResearchExtendStart(opening))) navigation.goBack()
  })
  useEffect(() => {
    if (isOnTop) start()
  }, [isOnTop])

  const leave = useEffectEvent(() => {
    // Without this check, a screen that goes late would wipe the input of the wizard that has
    // taken over the store.
    if (isOwn()) useResearchExtendScreenStore.getState().clearStates()
  })
  useEffect(() => () => leave(), [])
}

const title = '프로젝트 재등록'

const ResearchExtendScreenHeader = () => {
  const isFirst = useResearchExtendScreenStore(state => state.researchExtendStep === 'UPLOAD_METHOD')
  const goPrevStep = useResearchExtendScreenStore(state => state.goPrevStep)
  // The first step has no step to go back to, so it offers to close instead.
  if (isFirst) return <TitleAndCloseIconScreenHeader title={title} />
  return <StepScreenHeader title={title} onPressBack={goPrevStep} />
}

const ResearchExtendCostRowSection = () => {
  const bill = useResearchExtendScreenStore(state => state.bill)
  const isConfirming = useResearchExtendScreenStore(state => state.researchExtendStep === 'CONFIRM')
  if (isConfirming) return null
  return (
    <PricedPart>
      <ResearchCostRow bill={bill} />
    </PricedPart>
  )
}

const styles = StyleSheet.create({ content: { paddingBottom: moderateScale(56) } })
