/*
 * Shows a spinner, a failure notice or the account cards, as the screen's store has them. The
 * notice and the cards don't exclude each other: accounts the store still holds stay listed below
 * it.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { AccountCard } from './AccountCard'
import { MissingAccounts } from './MissingAccounts'
import { useMultiAccountScreenStore } from './multiAccountScreenStore'

export const MultiAccountListSection = ({ jwt }: { jwt: string }) => {
  const accounts = useMultiAccountScreenStore(state => state.accounts)
  const failed = useMultiAccountScreenStore(state => state.failed)
  // Derived, not stored: there are no accounts and no failure yet. Whichever comes first takes the
  // spinner away.
  const isWaiting = accounts.length === 0 && !failed
  return (
    <SectionContainer>
      {isWaiting && <ActivityIndicator color={themeColors().purple.main} style={styles.waiting} />}
      {failed && <MissingAccounts jwt={jwt} />}
      <View role="radiogroup">
        {accounts.map(account => (
          <AccountCard key={account._id} account={account} />
        ))}
      </View>
    </SectionContainer>
  )
}

const styles = StyleSheet.create({ waiting: { marginTop: moderateScale(48) } })
