/*
 * Shows one account as a radio button that unfolds its nickname and credit when chosen. The card
 * keeps no state: a press writes the account's id to the screen's store, and each card compares
 * that id with its own. Choosing one card thereby releases the other.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { CheckSymbolOld } from '@/Component/Symbol'
import { H1, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import type { User } from '@/Model/user'
import { useMultiAccountScreenStore } from './multiAccountScreenStore'

export const AccountCard = ({ account }: { account: User }) => {
  // The selector yields a boolean, so a new choice changes the result only for the card chosen and
  // the one released.
  const isChosen = useMultiAccountScreenStore(state => state.selectedAccountId === account._id)
  // While this is true the card takes no press, so the choice can't be changed from here.
  const loading = useMultiAccountScreenStore(state => state.loading)
  // Pressing the chosen card again sets the same id: a press never clears the choice.
  const choose = () => useMultiAccountScreenStore.getState().setSelectedAccountId(account._id)

  // An empty email gives way to the nickname just as a missing one does, hence `||`. A missing
  // credit is shown as 0.
  return (
    <TouchableOpacity
      role="radio"
      aria-checked={isChosen}
      activeOpacity={1}
      disabled={loading}
      onPress={choose}
      style={[styles.card, isChosen && styles.chosenCard]}
    >
      <View style={styles.header}>
        <H1 style={[styles.email, isChosen && styles.chosenEmail]}>{account.email || account.nickname}</H1>
        {isChosen && <CheckSymbolOld size={18} color="#8F84D0" />}
      </View>
      {isChosen && (
        <View style={styles.facts}>
          <Fact title="닉네임" value={account.nickname} />
          <Fact title="보유 크레딧" value={`${account.credit ?? 0}`} />
        </View>
      )}
    </TouchableOpacity>
  )
}

/**
 * The title takes a fixed share of the row, so the dividers and values of several facts line up
 * below each other.
 */
const Fact = ({ title, value }: { title: string; value: string }) => (
  <View style={styles.fact}>
    <H4 style={styles.factTitle}>{`•   ${title}`}</H4>
    <View style={styles.divider} />
    <H4 style={styles.factValue}>{value}</H4>
  </View>
)

const { grey, purple } = themeColors()
/**
 * The chosen style changes colours only. The border keeps its width, so the card grows by the
 * facts alone.
 */
const styles = StyleSheet.create({
  card: {
    marginBottom: moderateScale(16),
    paddingVertical: moderateScale(12),
    paddingHorizontal: moderateScale(16),
    borderWidth: 1,
    borderColor: '#D3D4D4',
    borderRadius: 8,
    backgroundColor: '#F5F5F5',
  },
  chosenCard: { borderColor: purple.text, backgroundColor: grey.white },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  email: { flexShrink: 1, minWidth: 0, color: grey.mild },
  chosenEmail: { color: purple.text },
  facts: { gap: moderateScale(8), marginTop: moderateScale(16), marginLeft: moderateScale(8) },
  fact: { flexDirection: 'row', alignItems: 'center' },
  factTitle: { width: '30%', color: grey.deep },
  factValue: { flexShrink: 1, color: grey.deep },
  divider: {
    width: 1,
    height: moderateScale(4),
    marginRight: moderateScale(16),
    backgroundColor: grey.deep,
  },
})
