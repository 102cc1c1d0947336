/*
 * Connects the questions about personal data to the calculator state: what the data is used for,
 * and who processes it, which items, why and for how long. Each answer is merged on its own, so
 * the others stay as they are. The answers also decide whether the author can go on, since canGoOn
 * wants the processor named once a prize draw or another purpose is switched on.
 */
import { SectionContainer } from '@/Component/Container'
import { ResearchPersonalInfoProcessorContactInputV2 } from '@/Segment/ResearchForm'
import { useCalculateContext } from '../ResearchCalculateProvider'

export const ResearchCalculatePersonalInfoProcessorSection = () => {
  const input = useCalculateContext(state => state.input)
  // This setter also asks for a price, so each change of a text starts a request and keeps the
  // right button disabled until the newest one is answered.
  const setInput = useCalculateContext(state => state.setResearchCalculateInput)
  return (
    <SectionContainer>
      <ResearchPersonalInfoProcessorContactInputV2
        usePersonalInfoPurpose={input.usePersonalInfoPurpose}
        setUsePersonalInfoPurpose={use => setInput({ usePersonalInfoPurpose: use })}
        usePersonalInfoPurposeForPrizeDraw={input.usePersonalInfoPurposeForPrizeDraw}
        setUsePersonalInfoPurposeForPrizeDraw={use => setInput({ usePersonalInfoPurposeForPrizeDraw: use })}
        usePersonalInfoPurposeForElsePurpose={input.usePersonalInfoPurposeForElsePurpose}
        setUsePersonalInfoPurposeForElsePurpose={use =>
          setInput({ usePersonalInfoPurposeForElsePurpose: use })
        }
        personalInfoProcessorCollectPurpose={input.personalInfoProcessorCollectPurpose}
        setPersonalInfoProcessorCollectPurpose={text =>
          setInput({ personalInfoProcessorCollectPurpose: text })
        }
        personalInfoProcessorCollectItems={input.personalInfoProcessorCollectItems}
        setPersonalInfoProcessorCollectItems={text => setInput({ personalInfoProcessorCollectItems: text })}
        personalInfoProcessorUsagePeriod={input.personalInfoProcessorUsagePeriod}
        setPersonalInfoProcessorRetentionAndUsagePeriod={text =>
          setInput({ personalInfoProcessorUsagePeriod: text })
        }
        personalInfoProcessorContact={input.personalInfoProcessorContact}
        setPersonalInfoProcessorContact={text => setInput({ personalInfoProcessorContact: text })}
      />
    </SectionContainer>
  )
}
