/*
 * Shows the steps of editing a research project. The wizard hands a project to the edit screen's
 * store and from then on draws the page that the store's step names, while the header, cost row
 * and button take no props from it. The two samples differ only in the `confirmed` flag that is
 * laid over the project.
 */
import { useEffect } from 'react'
import { Screen } from '@/Component/Container'
import { ResearchEditBasicInfoPage } from '@/Screen/Research/Unopened/Edit/ResearchEditBasicInfoPage'
import { ResearchEditBottomButton } from '@/Screen/Research/Unopened/Edit/ResearchEditBottomButton'
import { ResearchEditCostRowSection } from '@/Screen/Research/Unopened/Edit/ResearchEditCostRowSection'
import { ResearchEditDetailInfoPage } from '@/Screen/Research/Unopened/Edit/ResearchEditDetailInfoPage'
import { ResearchEditScreenHeader } from '@/Screen/Research/Unopened/Edit/ResearchEditScreenHeader'
import { ResearchEditSelectUploadMethodPage } from '@/Screen/Research/Unopened/Edit/ResearchEditSelectUploadMethodPage'
import { useResearchEditScreenStore } from '@/Store/Research/researchEditScreenStore'
import { useResearchStore } from '@/Store/Research/researchStore'
import type { Samples } from './samples'

/**
 * The keys are the store's step names; a step without an entry here would leave no page to draw.
 */
const pages = {
  UPLOAD_METHOD: ResearchEditSelectUploadMethodPage,
  BASIC_INFO: ResearchEditBasicInfoPage,
  DETAIL_INFO: ResearchEditDetailInfoPage,
}

/** Edits the author's newest project that waits for its inspection, or shows how it would be edited afterwards. */
const EditWizard = ({ confirmed }: { confirmed: boolean }) => {
  const research = useResearchStore(state => state.uploadedResearches.find(each => !each.confirmed))
  useEffect(() => {
    // The spread makes a copy, so the flag changes nothing in the list of uploaded projects.
    // Without an unconfirmed project no edit is started, and the page follows whatever step the
    // store holds.
    if (research) useResearchEditScreenStore.getState().handleResearchEditStart({ ...research, confirmed })
  }, [research, confirmed])
  // Of a confirmed project only the description can change, which stands on the last page.
  const step = useResearchEditScreenStore(state =>
    state.editScope === 'CONTENT' ? 'DETAIL_INFO' : state.researchEditStep,
  )
  // The step is also the key of `Screen`, so each new step mounts a fresh one and no state, such
  // as a scroll position, is carried over.
  const Page = pages[step]
  return (
    <Screen
      key={step}
      ScreenHeader={<ResearchEditScreenHeader />}
      ScreenContent={<Page />}
      contentContainerStyle={{ paddingBottom: 56 }}
      BottomButton={
        <>
          <ResearchEditCostRowSection />
          <ResearchEditBottomButton />
        </>
      }
    />
  )
}

export const researchEditSamples: Samples = {
  'ResearchEdit, before the inspection': () => <EditWizard confirmed={false} />,
  'ResearchEdit, confirmed': () => <EditWizard confirmed />,
}
