import { StyleSheet, View } from 'react-native'
import { RadiusButton } from '@/Component/Button'
import { moderateScale } from '@/Helper/scale'

interface Props<Filter extends string> {
  /** Each filter with its words, in the order of the chips. */
  filters: Record<Filter, string>
  chosen: Filter
  onChoose: (filter: Filter) => void
  color?: 'PURPLE' | 'BLUE'
}

/** A row of chips over a list, one of which holds. */
export const FilterChips = <Filter extends string>({
  filters,
  chosen,
  onChoose,
  color = 'PURPLE',
}: Props<Filter>) => (
  <View role="radiogroup" aria-label="보기" style={styles.row}>
    {(Object.entries(filters) as [Filter, string][]).map(([filter, text]) => (
      <RadiusButton
        key={filter}
        text={text}
        type={`${color}_SMALL_${filter === chosen ? 'FILL' : 'HOLLOW'}`}
        onPress={() => onChoose(filter)}
        viewProps={{
          role: 'radio',
          'aria-checked': filter === chosen,
          hitSlop: { top: 8, bottom: 8 },
        }}
      />
    ))}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4, paddingVertical: moderateScale(12) },
})
