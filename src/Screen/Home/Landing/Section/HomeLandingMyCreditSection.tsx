/*
 * Shows a member the credit of the last week and a visitor an invitation, each above the same kind
 * of button. The two are separate components, so the earnings and the best offer are looked up for
 * members only. Each logs its own event before it navigates: members go to the destination with
 * the most credit, visitors to onboarding.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { CaretSymbolV2, CreditSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { toLocaleString } from '@/Helper/text'
import { navigateInAppScreen } from '@/Navigation/navigateInAppScreen'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { useUserStore } from '@/Store/Member/userStore'
import { getMaxCreditDestination, useMaxCredit } from '@/Store/maxCreditDestination'
import { HomeLandingSectionHeader } from '../HomeLandingSectionHeader'
import { getLastWeekIncome, useEarnings } from '../income'
import { saveHomeLandingLog } from '../saveHomeLandingLog'

const { grey, orange, purple } = themeColors()

/** What a visitor is promised. */
const CREDIT_FOR_VISITORS = 1_600

/** What the last week brought, and the way to more. */
export const HomeLandingMyCreditSection = () => {
  // The selector gives a boolean, so the section switches when login changes but doesn't render
  // again for other changes of the user.
  const isMember = useUserStore(state => state.isLoggedIn())
  return <SectionContainer>{isMember ? <MemberCredit /> : <VisitorCredit />}</SectionContainer>
}

const MemberCredit = () => {
  const navigation = useAppNavigation()
  // The hook supplies the earnings and getLastWeekIncome works the sum out from them, so it is
  // derived anew at each render and kept nowhere.
  const { lastWeekIncome } = getLastWeekIncome(useEarnings())
  const credit = useMaxCredit()

  const collect = () => {
    saveHomeLandingLog('GOTO_COLLECT_CREDIT')
    // The destination is asked for at the press. The credit on the button comes from the render,
    // through useMaxCredit, so both have to rest on the same choice for the button to keep its
    // word.
    navigateInAppScreen({ navigation, destination: getMaxCreditDestination().destination })
  }
  return (
    <>
      <HomeLandingSectionHeader title="내 일주일 누적 크레딧" />
      <View style={styles.income}>
        <CreditSymbol size={moderateScale(26)} color="#FF8F1F" />
        <Text style={styles.incomeText}>{toLocaleString(lastWeekIncome)}</Text>
      </View>
      <CollectButton text="더 모으러 가기" credit={credit} onPress={collect} />
    </>
  )
}

/**
 * Takes no figure from a store: the button shows the fixed 1,600.
 */
const VisitorCredit = () => {
  const navigation = useAppNavigation()
  const collect = () => {
    saveHomeLandingLog('NONMEMBER_GOTO_COLLECT_CREDIT')
    navigation.navigate('HomeOnboardingScreen')
  }
  return (
    <>
      <HomeLandingSectionHeader title="지금부터 모을 수 있는 크레딧이 이만큼!" />
      <Text style={styles.invitation}>지금 바로 시작해보세요</Text>
      <CollectButton text="바로 모으러 가기" credit={CREDIT_FOR_VISITORS} onPress={collect} />
    </>
  )
}

/**
 * Shared by both views, which differ only in text, credit and action. The credit comes as a plain
 * number and is formatted here.
 */
const CollectButton = ({ text, credit, onPress }: { text: string; credit: number; onPress: () => void }) => (
  <TouchableOpacity role="button" activeOpacity={1} onPress={onPress} style={styles.button}>
    <Text style={styles.buttonText}>{text}</Text>
    <CreditSymbol size={16} color={grey.white} style={styles.coin} />
    <Text style={[styles.buttonText, styles.offer]}>{toLocaleString(credit)}</Text>
    <CaretSymbolV2 color={grey.white} direction="RIGHT" />
  </TouchableOpacity>
)

/**
 * The scaled sizes are worked out once, when the module loads. The offer's flex fills the rest of
 * the button, so the caret stands at its right end however long the number is.
 */
const styles = StyleSheet.create({
  income: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(6),
    marginTop: moderateScale(4),
    marginBottom: moderateScale(16),
  },
  incomeText: { ...font.bold, fontSize: moderateScale(28), color: orange.text },
  invitation: {
    ...font.semibold,
    marginTop: moderateScale(4),
    marginBottom: moderateScale(16),
    fontSize: moderateScale(22),
    color: grey.black,
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: moderateScale(56),
    paddingVertical: moderateScale(12),
    paddingLeft: moderateScale(20),
    paddingRight: moderateScale(12),
    borderRadius: 12,
    backgroundColor: purple.main,
  },
  buttonText: { ...font.semibold, fontSize: moderateScale(16), color: grey.white },
  coin: { marginLeft: moderateScale(8), marginRight: 2 },
  offer: { flex: 1 },
})
