/*
 * Draws a symbol and the formatted amount, blue while the project is open and grey once it is
 * closed. The comparison yields `false` for 0 or less, which React skips; a bare 0 would be handed
 * on as text.
 */
import { StyleSheet, Text, View } from 'react-native'
import { CreditSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { toLocaleString } from '@/Helper/text'
import { font } from '@/Resource/font'

/** What a participant receives; nothing is drawn for nothing. */
export const CreditAmount = ({ credit, closed = false }: { credit: number; closed?: boolean }) =>
  credit > 0 && (
    <View style={styles.amount}>
      <CreditSymbol size={moderateScale(20)} color={closed ? grey.unfocused : blue.main} />
      <Text style={[styles.text, closed && styles.closedText]}>{toLocaleString(credit)}</Text>
    </View>
  )

/**
 * Set when the module loads, thus before the component above is first drawn.
 */
const { blue, grey } = themeColors()
const styles = StyleSheet.create({
  amount: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(4) },
  text: { ...font.bold, fontSize: moderateScale(14), color: blue.main },
  closedText: { color: grey.mild },
})
