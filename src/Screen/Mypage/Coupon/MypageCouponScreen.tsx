/*
 * Lets the member type a coupon code and register it. The provider creates the store from the code
 * in the route, if there is one, and the form and the modal both read that store. The form changes
 * the code and starts the registration; a successful reply makes the store show the modal.
 */
import { StyleSheet } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { Screen } from '@/Component/Container'
import { BackButtonAndTitleScreenHeader } from '@/Component/Header'
import { BlackBorderTextInput } from '@/Component/Input'
import { MypageFunctionText } from '@/Component/Text'
import { globalStyles } from '@/Component/Theme/globalStyles'
import { H2, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import type { ScreenProps } from '@/Navigation/routes'
import { font } from '@/Resource/font'
import { useAppStore } from '@/Store/appStore'
import { CouponScreenProvider, useCouponScreenState, useCouponScreenStore } from './couponScreenStore'
import { MypageCouponModal } from './MypageCouponModal'

/**
 * The button stays disabled below this length: 15 characters are too few, 16 are enough.
 */
const SHORTEST_CODE = 16
/**
 * The field accepts no further typing beyond this length.
 */
const LONGEST_CODE = 32

/**
 * The route may come without params, in which case the store opens with no code. The form and the
 * modal must stay inside the provider, as they find their store through it.
 */
export const MypageCouponScreen = ({ route: { params } }: ScreenProps<'MypageCouponScreen'>) => (
  <CouponScreenProvider opening={{ couponCode: params?.couponCode }}>
    <Screen
      ScreenHeader={<MypageCouponScreenHeader />}
      ScreenContent={<CouponForm />}
      Modal={<MypageCouponModal />}
      contentContainerStyle={[globalStyles.screen__horizontalPadding, styles.content]}
    />
  </CouponScreenProvider>
)

const MypageCouponScreenHeader = () => <BackButtonAndTitleScreenHeader title="쿠폰 입력" />

const CouponForm = () => {
  const codeInput = useCouponScreenState(state => state.codeInput)
  const loading = useCouponScreenState(state => state.loading)
  // The actions are read once from the store without subscribing; only codeInput and loading cause
  // the form to render again.
  const { setCodeInput, registerCoupon } = useCouponScreenStore().getState()
  return (
    <>
      <MypageFunctionText text="쿠폰 등록" />
      <H2 style={styles.label}>쿠폰 등록하기</H2>
      <BlackBorderTextInput
        style={styles.field}
        props={{
          accessibilityLabel: '쿠폰 번호',
          placeholder: 'Ex. tolvane890123456',
          autoCapitalize: 'characters',
          autoCorrect: false,
          maxLength: LONGEST_CODE,
          value: codeInput,
          onChangeText: setCodeInput,
        }}
      />
      <RadiusButtonNew
        color="PURPLE"
        text="등록하기"
        disabled={codeInput.length < SHORTEST_CODE}
        loading={loading}
        onPress={() => {
          // Login is checked at the press and not on opening, so a code can be typed before
          // logging in. The registration starts only if the check passes.
          if (useAppStore.getState().checkLoginAndShowModal('COUPON')) registerCoupon()
        }}
      />
      <H4 style={styles.guide}>• 동일한 쿠폰은 1인 1회만 등록할 수 있습니다.</H4>
    </>
  )
}

const styles = StyleSheet.create({
  content: { paddingTop: moderateScale(16), paddingBottom: moderateScale(24) },
  label: { marginTop: moderateScale(24), marginBottom: moderateScale(8), ...font.semibold },
  field: { marginBottom: moderateScale(12), minHeight: 48 },
  guide: { marginTop: moderateScale(12), color: themeColors().grey.mild },
})
