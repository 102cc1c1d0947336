/*
 * Lets the author pick the method of the extension out of those that suit the project's kind of
 * data collection. The choice lives in the wizard's store, where the later steps read it.
 */
import { StyleSheet } from 'react-native'
import { PageHeader } from '@/Component/Header'
import { moderateScale } from '@/Helper/scale'
import { ResearchUploadMethodInputV2 } from '@/Segment/ResearchForm'
import { getExtendMethods, useResearchExtendScreenStore } from './researchExtendScreenStore'

export const ResearchExtendSelectUploadMethodPage = () => (
  <>
    <PageHeader text="프로젝트 재등록 방식 선택" style={styles.header} />
    <ResearchExtendSelectUploadMethodSection />
  </>
)

const ResearchExtendSelectUploadMethodSection = () => {
  const research = useResearchExtendScreenStore(state => state.extendingResearch)
  const uploadMethod = useResearchExtendScreenStore(state => state.researchExtendInput.uploadMethod)
  // Pressing the chosen method again takes the choice back. That also asks for a price, at
  // PAYMENT_PUBLISH while none is chosen, but nothing can be ordered.
  const setInput = useResearchExtendScreenStore(state => state.setResearchUploadInput)
  return (
    <ResearchUploadMethodInputV2
      screenType="EXTEND"
      allowingMethods={getExtendMethods(research)}
      uploadMethod={uploadMethod}
      toggleUploadMethod={method => setInput({ uploadMethod: method === uploadMethod ? undefined : method })}
    />
  )
}

const styles = StyleSheet.create({ header: { marginBottom: moderateScale(32) } })
