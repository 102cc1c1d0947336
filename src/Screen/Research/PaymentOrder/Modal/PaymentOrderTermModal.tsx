/*
 * Shows the service terms in a bottom sheet with the consent box beneath them. The terms are built
 * with the company name from the constants store and scroll by themselves, while the heading and
 * the box stay in place. A tap on the box flips the consent in the order store, and a short timer
 * then hides the modal through that same store.
 */
import { StyleSheet, Text, useWindowDimensions } from 'react-native'
import { ScrollingPart } from '@/Component/Modal/ScrollingPart'
import { Sheet } from '@/Component/Modal/Sheet'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useDynamicCompanyConstant } from '@/Store/Constants/dynamicCompanyConstant'
import { Agreement } from '../Agreement'
import { usePaymentOrderContext, usePaymentOrderStore } from '../PaymentOrderScreenProvider'
import { getServiceTerms } from './serviceTerms'

/** So long the author sees the tick before the sheet leaves. */
const CLOSING_DELAY = 300

/** The terms of the project service: the only place where the author can accept them. */
export const PaymentOrderTermModal = () => {
  // The sheet takes 64% of the window, so a height of 800 gives 512. The hook renders again when
  // the window changes size.
  const { height } = useWindowDimensions()
  const company = useDynamicCompanyConstant(state => state.companyName)
  return (
    <Sheet style={[styles.sheet, { height: height * 0.64 }]}>
      <Text role="heading" style={styles.title}>
        톨바네 프로젝트 서비스 사용에 대한 동의서
      </Text>
      <Text lineBreakStrategyIOS="hangul-word" style={styles.introduction}>
        아래와 같이 서비스 이용 시 <Text style={styles.strong}>청약철회(환급)에 제한이 있음을 고지</Text>
        드립니다. 내용을 자세히 읽으신 후 동의 여부를 결정해 주세요.
      </Text>
      <ScrollingPart style={styles.terms} contentContainerStyle={styles.termsContent}>
        <Text lineBreakStrategyIOS="hangul-word" style={styles.text}>
          {getServiceTerms(company)}
        </Text>
      </ScrollingPart>
      <ServiceUseAgreement />
    </Sheet>
  )
}

const ServiceUseAgreement = () => {
  const agreed = usePaymentOrderContext(state => state.agreeServiceUse)
  const store = usePaymentOrderStore()
  // The agreement section opens this sheet only while the consent is off, so the toggle starts
  // from false here and turns it on.
  const onPressAgree = () => {
    store.getState().toggleAgreeServiceUse()
    // The store is read again when the timer fires, and the timer needs nothing from the rendered
    // sheet.
    setTimeout(() => store.getState().setModalVisible(false), CLOSING_DELAY)
  }
  return (
    <Agreement
      text="위의 약관을 확인했으며, 서비스 사용에 동의합니다."
      checked={agreed}
      onPress={onPressAgree}
      style={styles.agreement}
    />
  )
}

/**
 * Read once as the module loads, not on each render.
 */
const { grey, blue } = themeColors()
const styles = StyleSheet.create({
  sheet: {
    alignSelf: 'stretch',
    paddingTop: moderateScale(24),
    paddingHorizontal: moderateScale(20),
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  title: { ...font.bold, fontSize: moderateScale(17), color: grey.black },
  introduction: {
    ...font.regular,
    marginTop: moderateScale(8),
    fontSize: moderateScale(13),
    lineHeight: moderateScale(20),
    color: grey.main,
  },
  strong: { ...font.bold, color: grey.black },
  terms: {
    flexGrow: 1,
    marginTop: moderateScale(16),
    borderRadius: 12,
    backgroundColor: blue.mild,
  },
  termsContent: { padding: moderateScale(16) },
  text: {
    ...font.regular,
    fontSize: moderateScale(12),
    lineHeight: moderateScale(19),
    color: grey.main,
  },
  agreement: { alignSelf: 'flex-end' },
})
