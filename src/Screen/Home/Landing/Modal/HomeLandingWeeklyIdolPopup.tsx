/*
 * Shows the nickname, picture and income of last week's top earner, all taken from the operation
 * store, and invites the reader to do the same. The button closes the popup and then parts ways:
 * members go to the destination that getMaxCreditDestination gives, visitors to the login page.
 * Without an earner nothing is drawn.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { FastImageContainer } from '@/Component/Container'
import { AnimatedPopup } from '@/Component/Modal'
import { ScrollingPart } from '@/Component/Modal/ScrollingPart'
import { CreditSymbol } from '@/Component/Symbol'
import { H1, H2, H4 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { toLocaleString } from '@/Helper/text'
import { navigateInAppScreen } from '@/Navigation/navigateInAppScreen'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { useUserStore } from '@/Store/Member/userStore'
import { getMaxCreditDestination } from '@/Store/maxCreditDestination'
import { useOperationStore } from '@/Store/operationStore'
import { useHomeLandingContext } from '../HomeLandingScreenProvider'
import { saveHomeLandingLog } from '../saveHomeLandingLog'

const { grey, purple, orange } = themeColors()

/** Last week's top earner, and where the credit came from. */
export const HomeLandingWeeklyIdolPopup = () => {
  const navigation = useAppNavigation()
  const setModalVisible = useHomeLandingContext(state => state.setModalVisible)
  const weeklyIdol = useOperationStore(state => state.weeklyIdol)
  // Stands after the hooks, so their order stays the same whether or not there is an earner.
  if (!weeklyIdol) return null

  const challenge = () => {
    setModalVisible(false)
    // Login is checked at the press, not at render, and so is the destination. A member returns
    // here, which keeps the log below to visitors.
    if (useUserStore.getState().isLoggedIn())
      return navigateInAppScreen({ navigation, destination: getMaxCreditDestination().destination })
    saveHomeLandingLog('NONMEMBER_PRESS_WEEKLY_IDOL_CTA')
    navigation.navigate('AuthLandingScreen')
  }

  // The defaults step in for undefined only. Without details the list holds just the total.
  // Details of 0 or less are left out: of 300, 0 and 50, two rows remain. The total is the
  // earner's own credit field and isn't added up from the rows, so the two agree only if the data
  // does. Labels serve as keys and have to differ from each other.
  const { userNickname = '', credit, creditDetails = [], backgroundImageUrl } = weeklyIdol
  return (
    <AnimatedPopup
      name="저번 주 톨스타"
      visible
      setModalVisible={setModalVisible}
      containerStyle={styles.card}
    >
      <View style={styles.pill}>
        <H2 style={styles.pillText}>저번 주 톨스타</H2>
      </View>
      <FastImageContainer source={{ uri: backgroundImageUrl }} style={styles.picture} />
      <H4 style={styles.caption}>닉네임을 기반으로 AI가 그린 이미지입니다</H4>
      <H1 style={styles.nickname}>{`${userNickname}님`}</H1>
      <ScrollingPart style={styles.credits} contentContainerStyle={styles.rows}>
        {creditDetails
          .filter(detail => detail.credit > 0)
          .map(detail => (
            <Row key={detail.label} label={detail.label}>
              <H2 style={styles.amount}>{`© ${toLocaleString(detail.credit)}`}</H2>
            </Row>
          ))}
        <Row label="저번 주 획득 크레딧">
          <CreditSymbol size={16} color="#FF8F1F" />
          <H2 style={[styles.amount, styles.total]}>{toLocaleString(credit)}</H2>
        </Row>
      </ScrollingPart>
      <RadiusButtonV3 text="나도 도전하기" variant="SOLID" onPress={challenge} style={styles.button} />
    </AnimatedPopup>
  )
}

/**
 * The label takes all the free width, which pushes the amount, and the coin of the last row, to
 * the right edge.
 */
const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <H2 style={styles.label}>{label}</H2>
    {children}
  </View>
)

/**
 * The card grows with its content up to 90% of the height, and the credit rows sit in a
 * ScrollingPart for when they don't fit. The picture has only a width; its ratio of 1 gives it the
 * same height.
 */
const styles = StyleSheet.create({
  card: { width: '86%', maxHeight: '90%', padding: moderateScale(20) },
  pill: {
    alignSelf: 'center',
    marginBottom: 16,
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderRadius: 100,
    backgroundColor: '#F5F4FF',
  },
  pillText: { ...font.semibold, color: purple.main },
  picture: { alignSelf: 'center', width: '64%', aspectRatio: 1, borderRadius: 16 },
  caption: { marginTop: 8, textAlign: 'center', color: grey.mild },
  nickname: {
    ...font.semibold,
    marginTop: 12,
    marginBottom: 16,
    fontSize: moderateScale(18),
    textAlign: 'center',
  },
  credits: { marginBottom: 16, borderRadius: 12, backgroundColor: '#F3F6FB' },
  rows: { gap: 8, paddingVertical: 14, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1, marginRight: 8, color: '#37373E' },
  amount: { ...font.semibold, color: '#37373E' },
  total: { marginLeft: 2, color: orange.text },
  button: { minHeight: 44 },
})
