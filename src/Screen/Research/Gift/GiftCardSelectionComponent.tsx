/*
 * Draws one choice of gift card: a coloured square with the card's picture and its name below. It
 * holds no state; the parent says whether it is selected and reacts to the press, and the radio
 * role expects a radio group around it.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { font } from '@/Resource/font'
import { GiftPicture } from './GiftPicture'
import type { GiftCard } from './giftCards'

interface Props {
  card: GiftCard
  isSelected: boolean
  onPress: () => void
}

/**
 * The picture takes 0.8 of this, 57.6, which fits inside the 68 left between the two borders.
 */
const SIZE = 72

export const GiftCardSelectionComponent = ({ card, isSelected, onPress }: Props) => (
  <TouchableOpacity
    role="radio"
    aria-checked={isSelected}
    aria-label={card.name}
    activeOpacity={0.8}
    onPress={onPress}
    style={styles.button}
  >
    <View style={[styles.square, { backgroundColor: card.color }, isSelected && styles.selected]}>
      <GiftPicture type={card.type} size={SIZE * 0.8} />
    </View>
    <H3 style={isSelected ? styles.selectedName : styles.name}>{card.name}</H3>
  </TouchableOpacity>
)

const { grey } = themeColors()
/**
 * The square has its border in both states, transparent until selected, so that a selection
 * changes a colour and moves nothing.
 */
const styles = StyleSheet.create({
  button: { alignItems: 'center', gap: 8 },
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: 16,
  },
  selected: { borderColor: 'rgba(0, 0, 0, 0.6)' },
  name: { color: grey.mild },
  selectedName: { ...font.semibold, color: '#000000' },
})
