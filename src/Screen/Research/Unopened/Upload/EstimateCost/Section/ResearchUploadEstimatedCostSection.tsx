/*
 * Shows the estimated registration cost on a card beside the picture of the chosen upload method.
 * Method, bill and sample multiplier come from the upload screen's store, so the card follows what
 * other sections write there. A second store decides whether a note about paying with credits
 * appears below; the price itself doesn't depend on it.
 */
import { StyleSheet, Text, View } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { CreditSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { ResearchUploadMethodImage } from '@/Segment/ResearchForm'
import { getCostTexts } from '@/Segment/ResearchForm/Cost/costTexts'
import { useBenefitStore } from '@/Store/Member/benefitStore'
import { useResearchUploadScreenStore } from '@/Store/Research/researchUploadScreenStore'

export const ResearchUploadEstimatedCostSection = () => {
  const uploadMethod = useResearchUploadScreenStore(state => state.researchUploadInput.uploadMethod)
  // The bill and the multiplier are read in one selector, so a change of either gives a new price
  // without this component keeping a copy.
  const price = useResearchUploadScreenStore(
    ({ bill, sampleMultiplier }) => getCostTexts(bill, sampleMultiplier.multiplier).price,
  )
  const mayPayWithCredits = useBenefitStore(state => state.getBooleanBenefit('useCreditForResearchPayment'))
  return (
    <SectionContainer style={styles.section}>
      <View style={styles.card}>
        <ResearchUploadMethodImage uploadMethod={uploadMethod} />
        <Text style={styles.label}>예상 등록 비용</Text>
        <Text style={styles.price}>{price}</Text>
      </View>
      {mayPayWithCredits && (
        <View style={styles.note}>
          <CreditSymbol size={moderateScale(16)} />
          <Text style={styles.noteText}>보유 크레딧은 결제 페이지에서 사용 가능합니다</Text>
        </View>
      )}
    </SectionContainer>
  )
}

const { grey, blue } = themeColors()
/**
 * The label takes all free width and so pushes the price to the right edge. Tabular digits are
 * equally wide, which keeps the price from jittering as its digits change.
 */
const styles = StyleSheet.create({
  section: { gap: moderateScale(10) },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(8),
    padding: moderateScale(16),
    borderRadius: 12,
    backgroundColor: blue.mild,
  },
  label: { flex: 1, ...font.medium, fontSize: moderateScale(13), color: grey.main },
  price: { ...font.bold, fontSize: moderateScale(17), fontVariant: ['tabular-nums'], color: grey.black },
  note: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(6) },
  noteText: { ...font.regular, fontSize: moderateScale(12), color: grey.mild },
})
