/*
 * Offers a member who has taken part today a floating button to the external fortune teller
 * screen. Both the condition and the action come from the daily content context, so the button
 * appears as soon as participation is recorded.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useDailyContentContext } from '../DailyContentScreenProvider'
import { TarotPicture } from './pictures'

const { grey, purple } = themeColors()

/** Floats above the bottom button: a reading of the member's own. */
export const DailyContentExternalSiteSection = () => {
  const { participated, onPressGotoExternalFortuneTellingSite } = useDailyContentContext()
  if (!participated) return null
  return (
    <View style={styles.place}>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.8}
        onPress={onPressGotoExternalFortuneTellingSite}
        style={styles.fortuneTeller}
      >
        <TarotPicture size={36} />
        <H2 style={styles.fortuneTellerText}>나만의 사주풀이 신청하기</H2>
      </TouchableOpacity>
    </View>
  )
}

/**
 * With bottom at 100%, the place sits wholly above the top edge of the view around it. Being
 * absolute, it adds no height there, so the bottom button below keeps its position.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: '100%', width: '100%', alignItems: 'center', paddingBottom: 8 },
  fortuneTeller: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: '72%',
    gap: moderateScale(8),
    padding: moderateScale(8),
    borderRadius: 100,
    backgroundColor: purple.deep,
    boxShadow: '0 4px 16px rgba(63, 44, 168, 0.3)',
  },
  fortuneTellerText: { ...font.bold, color: grey.white },
})
