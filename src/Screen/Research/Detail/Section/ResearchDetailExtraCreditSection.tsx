/*
 * Announces a draw among the participants, with a picture and a sentence built from two numbers of
 * the project. Without both numbers the whole section is left out, its border included.
 */
import { StyleSheet, Text, View } from 'react-native'
import { SectionHeaderText } from '@/Component/Text'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { StackedCoinsPicture } from '@/Resource/StackedCoinsPicture'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { researchDetailScreenStyles } from '../researchDetailScreenStyles'

/** What some participants win on top. */
export const ResearchDetailExtraCreditSection = () => {
  const { extraCredit, extraCreditReceiverNum } = useResearchDetailScreenStore(state => state.researchDetail)
  // Drops out on 0 as well as on undefined, so that a sentence such as 총 0분 cannot show. With 5
  // receivers and an extraCredit of 1000 the text says 총 5분께 1000크레딧; the numbers are printed as
  // stored, without dividing one by the other.
  if (!extraCredit || !extraCreditReceiverNum) return null
  // The nested Text elements flow and wrap as one sentence. The piece after the first number is a
  // string expression because JSX would trim its trailing space at the line's end.
  return (
    <View style={[styles.section, researchDetailScreenStyles.boundary]}>
      <SectionHeaderText title="추가 크레딧을 받아보세요!" />
      <View style={styles.picture}>
        <StackedCoinsPicture height={moderateScale(96)} />
      </View>
      <Text style={styles.text}>프로젝트 참여시 추첨을 통해</Text>
      <Text style={styles.text}>
        <Text style={styles.bold}>{`총 ${extraCreditReceiverNum}분`}</Text>
        {'께 '}
        <Text style={styles.bold}>{`${extraCredit}크레딧`}</Text>을 추가로 드립니다
      </Text>
    </View>
  )
}

const { grey } = themeColors()
/**
 * `bold` names only the font; what it leaves open, such as the colour, is inherited from the Text
 * around it.
 */
const styles = StyleSheet.create({
  section: { alignItems: 'center', paddingVertical: moderateScale(24), paddingHorizontal: moderateScale(20) },
  picture: { marginVertical: moderateScale(14) },
  text: {
    ...font.medium,
    fontSize: moderateScale(14),
    lineHeight: moderateScale(22),
    color: grey.deep,
    textAlign: 'center',
  },
  bold: { ...font.bold },
})
