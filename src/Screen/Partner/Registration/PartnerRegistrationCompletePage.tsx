/*
 * Welcomes the member after a registration, with the name and picture of what was joined and a
 * list of advantages. Both ways of registering end here: one stores an association, the other
 * leaves the partner that the modal had shown, and the page takes whichever applies.
 */
import { StyleSheet, View } from 'react-native'
import { FastImageContainer } from '@/Component/Container'
import { H1, H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { usePartnerRegistrationState } from './partnerRegistrationStore'

export const PartnerRegistrationCompletePage = () => {
  const association = usePartnerRegistrationState(state => state.registeredAssociationData)
  const partner = usePartnerRegistrationState(state => state.registeredPartnerData)
  // An association with a name goes first; otherwise both name and picture come from the partner,
  // never one from each. The advantages below are read from the association in either case.
  const { name, imageUrls } = association.name ? association : partner
  // Undefined for a missing or an empty list, and then no picture is rendered.
  const [picture] = imageUrls ?? []
  return (
    <View style={styles.page}>
      {picture && <FastImageContainer source={{ uri: picture }} style={styles.picture} />}
      <H1 role="heading" style={styles.title}>
        {`<${name}>\n회원님, 환영합니다!`}
      </H1>
      <H3 style={styles.text}>이제 아래와 같은 혜택을 이용하실 수 있어요.</H3>
      <View style={styles.advantages}>
        {association.advantages
          ?.filter(advantage => advantage !== '')
          .map(advantage => (
            <H3 key={advantage} style={styles.text}>{`• ${advantage}`}</H3>
          ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 },
  picture: { width: 115, height: 115, marginBottom: moderateScale(24), borderRadius: 58 },
  title: {
    ...font.bold,
    fontSize: moderateScale(20),
    lineHeight: moderateScale(30),
    textAlign: 'center',
  },
  advantages: { marginTop: moderateScale(16), gap: moderateScale(6) },
  text: {
    marginTop: moderateScale(8),
    color: themeColors().grey.mild,
    lineHeight: moderateScale(20),
    textAlign: 'center',
  },
})
