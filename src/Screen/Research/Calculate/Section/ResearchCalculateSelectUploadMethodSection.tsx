/*
 * Lets the author choose how the project is registered, limited to the methods that the applied
 * coupon allows. Pressing the chosen method again clears it. When a coupon arrives that refuses
 * the chosen method, the choice is dropped and a new price is asked for.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { moderateScale } from '@/Helper/scale'
import { ResearchInputHeader, ResearchUploadMethodInputV2 } from '@/Segment/ResearchForm'
import { getAllowedMethods } from '../calculatorRules'
import { useCalculateContext } from '../ResearchCalculateProvider'

export const ResearchCalculateSelectUploadMethodSection = () => {
  const uploadMethod = useCalculateContext(state => state.input.uploadMethod)
  const appliedCoupon = useCalculateContext(state => state.appliedCoupon)
  const setInput = useCalculateContext(state => state.setResearchCalculateInput)
  const allowingMethods = getAllowedMethods(appliedCoupon)

  // An effect event sees the latest uploadMethod without making the effect run on each choice.
  // With PAYMENT chosen, a coupon that allows only ZERO_REWARD sets the method to undefined;
  // taking a coupon away changes nothing.
  const dropRefusedMethod = useEffectEvent(() => {
    if (appliedCoupon && uploadMethod && !allowingMethods.includes(uploadMethod))
      setInput({ uploadMethod: undefined })
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: another coupon is the reason to look again
  useEffect(() => dropRefusedMethod(), [appliedCoupon])

  return (
    <View style={styles.section}>
      <ResearchInputHeader text="등록 방식" required style={styles.header} />
      <ResearchUploadMethodInputV2
        isCalculator
        allowingMethods={allowingMethods}
        uploadMethod={uploadMethod}
        toggleUploadMethod={method =>
          setInput({ uploadMethod: method === uploadMethod ? undefined : method })
        }
      />
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: moderateScale(14) },
  header: { paddingHorizontal: 16 },
})
