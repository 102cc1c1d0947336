import { StyleSheet, Text, TouchableOpacity } from 'react-native'
import { RightCaretSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { VoteCategoryIcon } from '@/Component/Vote'
import { moderateScale } from '@/Helper/scale'
import type { VoteCategory } from '@/Model/vote'
import { font } from '@/Resource/font'

const { grey } = themeColors()

export const CategoryButton = ({ category, onPress }: { category: VoteCategory; onPress: () => void }) => (
  <TouchableOpacity role="button" activeOpacity={0.6} onPress={onPress} style={styles.row}>
    <VoteCategoryIcon category={category} />
    <Text style={styles.label}>{category.label ?? '기타'}</Text>
    <RightCaretSymbol size={16} color={grey.unfocused} />
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    minHeight: moderateScale(52),
    paddingHorizontal: moderateScale(8),
  },
  label: { flex: 1, ...font.medium, fontSize: moderateScale(15), color: grey.deep },
})
