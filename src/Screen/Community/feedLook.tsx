import { StyleSheet, View } from 'react-native'
import { moderateScale } from '@/Helper/scale'

/** Between two cards. */
export const Rule = () => <View style={styles.rule} />

const styles = StyleSheet.create({
  // The floating buttons cover nothing of the last card.
  content: { paddingBottom: moderateScale(60) },
  // A border, unlike a height, never falls between two pixels.
  rule: { borderBottomWidth: 0.6, borderBottomColor: '#CCCCCC' },
})

/** What every list of votes has in common. */
export const feedLook = { ItemSeparatorComponent: Rule, contentContainerStyle: styles.content }
