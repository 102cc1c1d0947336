/*
 * Draws the bar with the member's credit and the notification part, and the store panel behind it.
 * The panel is placed before the row, so the row is painted over it, and it waits in Later so that
 * the bar can appear first. A press on the credit toggles the panel through the home tab's store.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { CaretSymbolV2, CreditSymbol } from '@/Component/Symbol'
import { H1 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { toLocaleString } from '@/Helper/text'
import { font } from '@/Resource/font'
import { useUserStore } from '@/Store/Member/userStore'
import { useHomeLandingContext } from '../HomeLandingScreenProvider'
import { Later } from '../Later'
import { HomeLandingStoreProductSection } from './HomeLandingStoreProductSection'
import { NotificationPart } from './NotificationPart'

const { grey, orange } = themeColors()

/** Stays at the top while the page scrolls. The store panel comes out from behind it. */
export const HomeLandingHeaderSection = () => (
  <View>
    <Later>
      <HomeLandingStoreProductSection />
    </Later>
    <SectionContainer style={styles.row}>
      <CreditPart />
      <NotificationPart />
    </SectionContainer>
  </View>
)

/**
 * Each value has its own selector, so this part renders again only when the credit or the expanded
 * state changes. The label for screen readers carries the amount, since it replaces the text
 * inside the button.
 */
const CreditPart = () => {
  const credit = useUserStore(state => state.user.credit)
  const expanded = useHomeLandingContext(state => state.storeSectionExpanded)
  const toggle = useHomeLandingContext(state => state.toggleStoreSection)
  const amount = toLocaleString(credit)
  return (
    <TouchableOpacity
      role="button"
      aria-label={`내 크레딧 ${amount}, 스토어 상품 보기`}
      aria-expanded={expanded}
      activeOpacity={1}
      onPress={toggle}
      style={styles.credit}
    >
      <CreditSymbol size={20} color="#FF8F1F" />
      <H1 style={styles.amount}>{amount}</H1>
      <CaretSymbolV2 direction={expanded ? 'UP' : 'DOWN'} />
    </TouchableOpacity>
  )
}

/**
 * The row needs its opaque background: without it the panel would show through while it stands
 * behind the bar.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
    backgroundColor: grey.white,
  },
  credit: { flexDirection: 'row', alignItems: 'center', height: '100%' },
  amount: { ...font.semibold, marginLeft: 4, fontSize: moderateScale(16), color: orange.text },
})
