/*
 * Confirms a finished payment and leads on to the project. Everything shown about the payment
 * comes from the route params, which the payment order fills in before it opens this screen. The
 * same params decide where the button goes, so the screen needs neither the order's store nor a
 * request of its own.
 */
import { StyleSheet, View } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { Screen } from '@/Component/Container'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import type { PaymentRouteParams, ScreenProps } from '@/Navigation/routes'
import { PaymentSucceedHeaderSection } from './Section/PaymentSucceedHeaderSection'
import { PaymentSucceedReasonSection } from './Section/PaymentSucceedReasonSection'
import { PaymentSucceedUserInfoSection } from './Section/PaymentSucceedUserInfoSection'

/** What an author has paid for, and the way to the project. */
export const PaymentSucceedScreen = ({ route: { params } }: ScreenProps<'PaymentSucceedScreen'>) => (
  <Screen
    ScreenContent={
      <>
        <PaymentSucceedHeaderSection />
        <PaymentSucceedReasonSection payment={params} />
        <PaymentSucceedUserInfoSection />
      </>
    }
    contentContainerStyle={styles.content}
    BottomButton={<PaymentSucceedBottomButton payment={params} />}
  />
)

const PaymentSucceedBottomButton = ({ payment }: { payment: PaymentRouteParams }) => {
  const navigation = useAppNavigation()
  const { research, onSucceedPaymentProps } = payment
  // Keyed by navigateAction, so a new action needs an entry here. Payments by credits alone carry
  // "GO_TO_RESEARCH"; gateway payments carry what the order was opened with, "GO_BACK" by default.
  const goOn = {
    GO_BACK: navigation.goBack,
    // Replacing takes this screen out of the stack, so going back from the project doesn't return
    // to the receipt.
    GO_TO_RESEARCH: () => navigation.replace('ResearchDetailScreen', { researchId: research._id }),
  }
  return (
    <View style={styles.bottom}>
      <RadiusButtonNew
        text="프로젝트 확인하기"
        onPress={goOn[onSucceedPaymentProps.navigateAction]}
        style={styles.button}
        textStyle={styles.buttonText}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  content: {
    gap: moderateScale(20),
    paddingTop: moderateScale(72),
    paddingBottom: moderateScale(64),
    paddingHorizontal: moderateScale(20),
  },
  bottom: {
    alignItems: 'center',
    paddingTop: moderateScale(20),
    paddingBottom: moderateScale(40),
    paddingHorizontal: moderateScale(20),
  },
  button: { borderRadius: 12 },
  buttonText: { fontSize: moderateScale(14) },
})
