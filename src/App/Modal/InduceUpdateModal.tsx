/*
 * Tells about a newer app version and offers the way to the store. The logo, the notice and the
 * list of changes sit in the scrolling part, while the guide and the buttons stay outside it. The
 * list comes from the dynamic service constants; the buttons hide the modal through the app store.
 */
import { StyleSheet, View } from 'react-native'
import { RadiusButton } from '@/Component/Button'
import { InfoIcon } from '@/Component/Container'
import { ModalContentContainer } from '@/Component/Modal'
import { ScrollingPart } from '@/Component/Modal/ScrollingPart'
import { CheckSymbolOld } from '@/Component/Symbol'
import { H3, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { openAppStore } from '@/Navigation/outsidePages'
import { font } from '@/Resource/font'
import { Logo } from '@/Resource/Logo'
import { UpdateGuide } from '@/Segment/Update/UpdateGuide'
import { useAppStore } from '@/Store/appStore'
import { useDynamicServiceConstant } from '@/Store/Constants/dynamicServiceConstant'

/** Offers a new version that nobody has to take. */
export const InduceUpdateModal = () => {
  // May be missing or empty; then the Body is left out together with its divider and heading, and
  // the notice stands alone.
  const updateList = useDynamicServiceConstant(state => state.APP_VERSION_INFO.updateList)
  return (
    <ModalContentContainer style={styles.card}>
      <ScrollingPart>
        <HeaderImage />
        <View style={styles.divider} />
        <Header />
        {updateList?.length ? <Body updateList={updateList} /> : null}
      </ScrollingPart>
      <UpdateGuide />
      <Buttons />
    </ModalContentContainer>
  )
}

const HeaderImage = () => <Logo style={styles.logo} />

const Header = () => (
  <>
    <View style={styles.row}>
      <InfoIcon hollow color="#CCCCCC" symbolColor="#CCCCCC" />
      <H3 role="heading" style={styles.title}>
        버전 업데이트
      </H3>
    </View>
    <H3 style={styles.guide}>
      {'Tolvane가 업데이트 되었습니다!\n업데이트 후 더 많은 서비스를 경험해보세요.'}
    </H3>
  </>
)

/**
 * Each text serves as its row's key, so the entries of the list have to differ from one another.
 */
const Body = ({ updateList }: { updateList: string[] }) => (
  <>
    <View style={styles.divider} />
    <H4 style={styles.listTitle}>업데이트 항목</H4>
    {updateList.map(update => (
      <View key={update} style={[styles.row, styles.updateRow]}>
        <CheckSymbolOld size={12} color="#CECECE" style={styles.check} />
        <H4 style={styles.update}>{update}</H4>
      </View>
    ))}
  </>
)

/**
 * Kept outside the scrolling part, so that a long list of changes can't move the choice out of
 * sight.
 */
const Buttons = () => {
  const close = () => useAppStore.getState().setAppModalVisible(false)
  const update = () => {
    // Closed before leaving for the store, so the offer is no longer up when the member comes back
    // to the running app.
    close()
    openAppStore()
  }
  return (
    <View style={styles.buttons}>
      <RadiusButton type="PURPLE_CANCEL" text="나중에" onPress={close} style={{ flex: 5 }} />
      <RadiusButton type="PURPLE_CONFIRM" text="업데이트 하러 가기" onPress={update} style={{ flex: 7 }} />
    </View>
  )
}

/**
 * The card's maxHeight gives a long list a bound to scroll within; without it the card would grow
 * with each entry. The update texts may shrink, so they wrap beside their check mark, and
 * updateRow overrides the centring of row to keep that mark at the top.
 */
const styles = StyleSheet.create({
  card: { maxHeight: '92%', paddingBottom: moderateScale(20) },
  logo: { width: '30%' },
  divider: { height: 1.2, marginVertical: moderateScale(16), backgroundColor: '#f5f5f5' },
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(6) },
  title: { ...font.bold },
  guide: { marginTop: moderateScale(8), lineHeight: moderateScale(20), color: themeColors().grey.mild },
  listTitle: { marginBottom: moderateScale(8) },
  updateRow: { alignItems: 'flex-start' },
  // Beside the first line of a text that has several.
  check: { marginTop: moderateScale(4) },
  update: { flexShrink: 1, lineHeight: moderateScale(20), color: themeColors().grey.mild },
  buttons: { flexDirection: 'row', gap: moderateScale(16) },
})
