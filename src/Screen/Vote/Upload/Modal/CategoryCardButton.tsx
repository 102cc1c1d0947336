/*
 * Draws one category as a bordered card that acts as a radio button. It keeps no state: the caller
 * says whether it is selected and hears of each press, even on a card already selected.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { font } from '@/Resource/font'

const { grey, purple } = themeColors()

interface Props {
  label: string
  selected: boolean
  onPress: () => void
}

export const CategoryCardButton = ({ label, selected, onPress }: Props) => (
  <TouchableOpacity
    role="radio"
    aria-checked={selected}
    activeOpacity={0.7}
    onPress={onPress}
    style={[styles.card, selected && styles.selected]}
  >
    <Text style={[styles.label, selected && styles.selectedLabel]}>{label}</Text>
  </TouchableOpacity>
)

/**
 * Two cards of 49% fit in a row and leave 2% between them. The selected styles come later in their
 * arrays, so they override only the border and the label's weight and colour.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '49%',
    minHeight: 54,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: '#F3F6FB',
    borderRadius: 12,
    backgroundColor: grey.white,
  },
  selected: { borderWidth: 1.5, borderColor: purple.main },
  label: { ...font.medium, fontSize: 15, color: '#222222', textAlign: 'center' },
  selectedLabel: { ...font.semibold, color: purple.main },
})
