/*
 * Builds a speech bubble from a rounded box with fixed text and a small triangle as its tip. Both
 * have the same colour, so they read as one shape.
 */
import { StyleSheet, Text, View } from 'react-native'
import Svg, { Path } from '@/Device/svg'
import { font } from '@/Resource/font'

/** Points to the write button on its right. */
export const SuggestionTooltipPicture = () => (
  <View style={styles.picture}>
    <View style={styles.bubble}>
      <Text style={styles.text}>제목부터 선택지까지 AI가 추천해 드려요</Text>
    </View>
    <Svg width={7} height={12} viewBox="0 0 7 12">
      <Path d="M0 0l7 6l-7 6z" fill="#2E313D" />
    </Svg>
  </View>
)

/**
 * The bubble grows into what the tip leaves: 250 - 7 = 243. The height is fixed, so the text has
 * to fit on one line.
 */
const styles = StyleSheet.create({
  picture: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', width: 250, height: 25 },
  bubble: { flexGrow: 1, justifyContent: 'center', height: 25, borderRadius: 6, backgroundColor: '#2E313D' },
  text: { ...font.medium, fontSize: 12, color: '#FFFFFF', textAlign: 'center' },
})
