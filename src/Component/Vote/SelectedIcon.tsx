import { StyleSheet, View } from 'react-native'
import { CheckSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'

/** Marks a chosen option; keeps its place while the option isn't. */
export const SelectedIcon = ({ selected }: { selected: boolean }) => (
  <View style={[styles.place, selected && styles.selected]}>
    {selected && <CheckSymbol size={12} color={themeColors().grey.white} />}
  </View>
)

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center', width: 20, height: 20, borderRadius: 10 },
  selected: { backgroundColor: themeColors().purple.text },
})
