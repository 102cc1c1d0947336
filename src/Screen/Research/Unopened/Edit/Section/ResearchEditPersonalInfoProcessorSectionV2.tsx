/*
 * Binds the personal-data questions to the editing form. The whole form input is read from the
 * store, and each answer goes back as a patch holding just the field that changed.
 */
import { SectionContainer } from '@/Component/Container'
import { ResearchPersonalInfoProcessorContactInputV2 } from '@/Segment/ResearchForm'
import { type ResearchEditInput, useResearchEditScreenStore } from '@/Store/Research/researchEditScreenStore'

/** What happens to the participants' personal data. */
export const ResearchEditPersonalInfoProcessorSectionV2 = () => {
  // Takes the whole input, so this section renders again when any field of the form changes, not
  // only its own.
  const input = useResearchEditScreenStore(state => state.researchEditInput)
  const setInput = useResearchEditScreenStore(state => state.setResearchEditInput)
  // Builds a setter for one field: set('usePersonalInfoPurpose')(true) calls setInput({
  // usePersonalInfoPurpose: true }). The generic ties the value's type to the field's name. One
  // prop below is named differently from its field: the setter for retention and usage period
  // writes personalInfoProcessorUsagePeriod.
  const set =
    <Field extends keyof ResearchEditInput>(field: Field) =>
    (value: ResearchEditInput[Field]) =>
      setInput({ [field]: value })
  return (
    <SectionContainer>
      <ResearchPersonalInfoProcessorContactInputV2
        usePersonalInfoPurpose={input.usePersonalInfoPurpose}
        setUsePersonalInfoPurpose={set('usePersonalInfoPurpose')}
        usePersonalInfoPurposeForPrizeDraw={input.usePersonalInfoPurposeForPrizeDraw}
        setUsePersonalInfoPurposeForPrizeDraw={set('usePersonalInfoPurposeForPrizeDraw')}
        usePersonalInfoPurposeForElsePurpose={input.usePersonalInfoPurposeForElsePurpose}
        setUsePersonalInfoPurposeForElsePurpose={set('usePersonalInfoPurposeForElsePurpose')}
        personalInfoProcessorCollectPurpose={input.personalInfoProcessorCollectPurpose}
        setPersonalInfoProcessorCollectPurpose={set('personalInfoProcessorCollectPurpose')}
        personalInfoProcessorCollectItems={input.personalInfoProcessorCollectItems}
        setPersonalInfoProcessorCollectItems={set('personalInfoProcessorCollectItems')}
        personalInfoProcessorUsagePeriod={input.personalInfoProcessorUsagePeriod}
        setPersonalInfoProcessorRetentionAndUsagePeriod={set('personalInfoProcessorUsagePeriod')}
        personalInfoProcessorContact={input.personalInfoProcessorContact}
        setPersonalInfoProcessorContact={set('personalInfoProcessorContact')}
      />
    </SectionContainer>
  )
}
