/*
 * Draws the last step of the wizard: the chosen method and the price in detail, read from the
 * wizard's store with nothing to edit. The screen leaves out its short cost row during this step,
 * so the detail here takes its place.
 */
import { StyleSheet, View } from 'react-native'
import { PageHeader } from '@/Component/Header'
import { moderateScale } from '@/Helper/scale'
import { ResearchCostDetail, ResearchUploadMethodCard } from '@/Segment/ResearchForm'
import { Description } from './Description'
import { PricedPart } from './PricedPart'
import { useResearchExtendScreenStore } from './researchExtendScreenStore'

export const ResearchExtendConfirmPage = () => (
  <>
    <PageHeader text="프로젝트 재등록 내역" />
    <Description text="재등록 전 설정하신 조건을 한 번 더 확인해주세요. '결제하기' 버튼을 누르면 결제 페이지로 이동합니다." />
    <View style={styles.sections}>
      <ResearchExtendConfirmMethodSection />
      <ResearchExtendConfirmCostSection />
    </View>
  </>
)

const ResearchExtendConfirmMethodSection = () => {
  // Absent while no method is chosen, and then no card is drawn.
  const uploadMethod = useResearchExtendScreenStore(state => state.researchExtendInput.uploadMethod)
  return (
    uploadMethod && <ResearchUploadMethodCard method={uploadMethod} uploadMethod={uploadMethod} available />
  )
}

const ResearchExtendConfirmCostSection = () => {
  const title = useResearchExtendScreenStore(state => state.extendingResearch.title)
  // Can still be the price of an older input, until the request that goNextStep sends on the way
  // here is answered.
  const bill = useResearchExtendScreenStore(state => state.bill)
  return (
    <PricedPart>
      <ResearchCostDetail minimize title={title} bill={bill} />
    </PricedPart>
  )
}

const styles = StyleSheet.create({ sections: { gap: moderateScale(32), padding: moderateScale(16) } })
