import { StyleSheet, TextInput } from 'react-native'

/** Nobody sees it: it tells password managers for which account they keep the new password below. */
export const AccountNameField = ({ email }: { email: string }) => (
  <TextInput
    value={email}
    editable={false}
    autoComplete="username"
    textContentType="username"
    style={styles.hidden}
  />
)

const styles = StyleSheet.create({ hidden: { display: 'none' } })
