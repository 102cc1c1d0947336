/*
 * Lets the author choose how the project is registered. The choice goes into the editing form,
 * where the bottom button looks for it before it lets the author go on.
 */
import { StyleSheet } from 'react-native'
import { PageHeader } from '@/Component/Header'
import { moderateScale } from '@/Helper/scale'
import type { UploadMethod } from '@/Model/enumerations'
import { ResearchUploadMethodInputV2 } from '@/Segment/ResearchForm'
import { useResearchEditScreenStore } from '@/Store/Research/researchEditScreenStore'
import { useEditField } from './editForm'

/**
 * Offered when there is no coupon, or when the coupon names no methods of its own.
 */
const usualMethods: UploadMethod[] = ['PAYMENT', 'MANUAL_REWARD', 'PAYMENT_PUBLISH', 'ZERO_REWARD']

export const ResearchEditSelectUploadMethodPage = () => (
  <>
    <PageHeader text="프로젝트 등록 방식 선택" style={styles.header} />
    <ResearchEditSelectUploadMethodSection />
  </>
)

const ResearchEditSelectUploadMethodSection = () => {
  const coupon = useResearchEditScreenStore(state => state.editingResearch.appliedCoupon)
  // Tapping the chosen method again clears it: with PAYMENT set, another PAYMENT stores undefined,
  // and the step's button is disabled.
  const [uploadMethod, setUploadMethod] = useEditField('uploadMethod')
  return (
    <ResearchUploadMethodInputV2
      screenType="EDIT"
      allowingMethods={coupon?.allowingUploadMethods ?? usualMethods}
      uploadMethod={uploadMethod}
      toggleUploadMethod={method => setUploadMethod(method === uploadMethod ? undefined : method)}
    />
  )
}

const styles = StyleSheet.create({ header: { marginBottom: moderateScale(32) } })
