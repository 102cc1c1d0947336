/*
 * Tells a member how much credit today's routine brought. The amount is looked up in the operation
 * store by today's date string, and the confirm button hides the popup through the app store.
 * Nothing is claimed or changed here.
 */
import { StyleSheet, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { FreeStylePopup } from '@/Component/Modal'
import { CreditSymbol } from '@/Component/Symbol'
import { H1 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { getUnifiedDateString } from '@/Helper/serviceDay'
import { toLocaleString } from '@/Helper/text'
import { font } from '@/Resource/font'
import { StackedCoinsPicture } from '@/Resource/StackedCoinsPicture'
import { useAppStore } from '@/Store/appStore'
import { useOperationStore } from '@/Store/operationStore'

const { purple } = themeColors()

/** The credit that was won for today's routine. */
export const CheckDailyAccomplishmentCreditPopup = () => {
  const setAppModalVisible = useAppStore(state => state.setAppModalVisible)
  // The selector returns the bare credit rather than the whole entry, so the popup renders again
  // only when that value changes. It is undefined while the list has no entry for today.
  const credit = useOperationStore(state => {
    // Worked out on every run of the selector, so the lookup follows the date instead of keeping
    // the one from mount. The entries' dateString must have the format that getUnifiedDateString
    // returns, since they are compared as plain strings.
    const today = getUnifiedDateString()
    return state.dailyAccomplishments.find(({ dateString }) => dateString === today)?.credit
  })
  return (
    <FreeStylePopup name="연속 달성 크레딧" setModalVisible={setAppModalVisible}>
      <View style={styles.column}>
        <View style={styles.picture}>
          <StackedCoinsPicture />
        </View>
        <View style={styles.board}>
          <CreditSymbol size={19} style={styles.coin} />
          <H1 style={styles.credit}>{`${toLocaleString(credit)}이 당첨되었어요!`}</H1>
        </View>
        <RadiusButtonV3
          variant="HOLLOW"
          text="확인"
          onPress={() => setAppModalVisible(false)}
          style={styles.button}
        />
      </View>
    </FreeStylePopup>
  )
}

/**
 * The credit's text may shrink, so a long amount wraps beside the coin instead of pushing out of
 * the board.
 */
const styles = StyleSheet.create({
  column: { width: '100%' },
  picture: { alignItems: 'center', marginBottom: moderateScale(12) },
  board: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: moderateScale(14),
    padding: moderateScale(20),
    borderRadius: 8,
    backgroundColor: '#f7f6ff',
  },
  coin: { marginRight: moderateScale(4) },
  credit: {
    flexShrink: 1,
    ...font.semibold,
    fontSize: moderateScale(17),
    lineHeight: moderateScale(22),
    color: purple.main,
  },
  button: { minHeight: moderateScale(40) },
})
