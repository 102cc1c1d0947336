/*
 * Draws the letter that the gift message is laid over: a coloured ground chosen by card type, a
 * thin frame and the type's picture near the top. It leaves the text to whoever places it.
 */
import { StyleSheet, View } from 'react-native'
import { GiftPicture } from './GiftPicture'
import type { GiftCard } from './giftCards'

/** Deep enough for each card's message to be read on it. */
const grounds: Record<GiftCard['type'], string> = {
  GIFT: '#8E3DB3',
  FLOWER: '#BFE0FB',
  LETTER: '#CBEBB2',
  DELIVERY: '#5B5CC9',
}

export const LetterCard = ({ type }: { type: GiftCard['type'] }) => (
  <View style={[styles.card, { backgroundColor: grounds[type] }]}>
    <View style={styles.frame} />
    <View style={styles.picture}>
      <GiftPicture type={type} size={72} />
    </View>
  </View>
)

/**
 * The height follows from the width: 330 wide gives 300 high. The picture spans 28 to 100 from the
 * top.
 */
const styles = StyleSheet.create({
  card: { width: '100%', aspectRatio: 1.1 },
  frame: {
    ...StyleSheet.absoluteFill,
    margin: 12,
    borderWidth: 1.5,
    borderColor: 'rgba(255, 255, 255, 0.6)',
    borderRadius: 14,
  },
  picture: { position: 'absolute', top: 28, left: 0, right: 0, alignItems: 'center' },
})
