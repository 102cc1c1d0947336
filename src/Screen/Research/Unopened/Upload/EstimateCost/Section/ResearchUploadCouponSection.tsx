/*
 * Lets the author enter a coupon code and apply it or take it off. The code and the applied coupon
 * live in the upload store, and the coupon decides the rest: while there is one, the field is
 * locked, the button removes it, and its name and benefit are shown below.
 */
import { StyleSheet, Text, View } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { SectionContainer } from '@/Component/Container'
import { BorderedTextInput } from '@/Component/Input'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { ResearchInputHeader } from '@/Segment/ResearchForm'
import { useBenefitStore } from '@/Store/Member/benefitStore'
import { useResearchUploadScreenStore } from '@/Store/Research/researchUploadScreenStore'

/** Not for members whose organisation has a discount already. */
export const ResearchUploadCouponSection = () => {
  const { researchUploadInput, couponCode, appliedCoupon, setCouponCode, applyCoupon, unapplyCoupon } =
    useResearchUploadScreenStore()
  // Compared inside the selector, so only a switch between some discount and none matters here,
  // not the rate itself.
  const hasDiscount = useBenefitStore(state => state.getMaxValueBenefit('paymentResearchDiscountRate') > 0)
  // Hides the section without touching the store: a coupon already applied stays there.
  if (researchUploadInput.uploadMethod !== 'PAYMENT' || hasDiscount) return null
  // Carries its own trailing space: a coupon named A reads "[A] 쿠폰이…", and one without a name
  // starts straight at 쿠폰이.
  const couponName = appliedCoupon?.name ? `[${appliedCoupon.name}] ` : ''

  return (
    <SectionContainer style={styles.section}>
      <ResearchInputHeader text="쿠폰 등록" />
      <View style={styles.row}>
        <BorderedTextInput
          active={Boolean(appliedCoupon)}
          style={styles.field}
          props={{
            accessibilityLabel: '쿠폰 코드',
            placeholder: '쿠폰 코드를 입력해주세요.',
            maxLength: 36,
            autoCapitalize: 'none',
            editable: !appliedCoupon,
            value: couponCode,
            onChangeText: setCouponCode,
          }}
        />
        <View style={styles.button}>
          {appliedCoupon ? (
            <RadiusButtonNew priority="SECONDARY" text="적용 해제" onPress={unapplyCoupon} />
          ) : (
            <RadiusButtonNew text="적용하기" onPress={applyCoupon} />
          )}
        </View>
      </View>
      {appliedCoupon && (
        <>
          <Text style={styles.text}>{`${couponName}쿠폰이 등록되었습니다.`}</Text>
          {appliedCoupon.advantageDescription && (
            <Text style={[styles.text, styles.benefit]}>
              {`적용 혜택: ${appliedCoupon.advantageDescription}`}
            </Text>
          )}
        </>
      )}
    </SectionContainer>
  )
}

const { grey, blue } = themeColors()
/**
 * Field and button share the row 9 to 4: of 260 units left after the gap, the field gets 180 and
 * the button 80. The benefit style follows text in its array, so its blue replaces the grey.
 */
const styles = StyleSheet.create({
  section: { gap: moderateScale(10) },
  row: { flexDirection: 'row', alignItems: 'stretch', gap: moderateScale(8) },
  field: { flex: 9, minWidth: 0, textAlign: 'center' },
  button: { flex: 4 },
  text: { ...font.regular, fontSize: moderateScale(13), color: grey.main },
  benefit: { color: blue.text },
})
