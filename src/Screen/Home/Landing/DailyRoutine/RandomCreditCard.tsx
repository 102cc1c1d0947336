/*
 * Draws a card that announces the gift of the seventh day, with a button that opens
 * `OperationCompleteDailyContentScreen`. Pressing it only navigates; no credit is booked and no
 * state changed here. `BottomPart` decides when the card is there, by
 * `showCheck7DayAccomplishmentCredit`.
 */
import { StyleSheet, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { H1 } from '@/Component/Theme/PlainText'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { RandomCreditPicture } from '../Resource/RandomCreditPicture'

/** Leads to the screen that pays the gift out. */
export const RandomCreditCard = () => {
  const navigation = useAppNavigation()
  return (
    <View style={styles.section}>
      <View style={styles.card}>
        <RandomCreditPicture height={140} />
        <H1 style={styles.title}>7일 차 랜덤 선물이 도착했어요!</H1>
        <RadiusButtonV3
          text="랜덤 선물 받기"
          color="PURPLE"
          variant="SOLID"
          onPress={() => navigation.navigate('OperationCompleteDailyContentScreen')}
          style={styles.button}
        />
      </View>
    </View>
  )
}

/**
 * The card centres its children, which would leave the button as narrow as its text; `alignSelf:
 * 'stretch'` gives it the card's full inner width.
 */
const styles = StyleSheet.create({
  // In line with the routine's cards, which may stand below.
  section: { marginTop: 20, paddingHorizontal: 12 },
  card: { alignItems: 'center', padding: 20, borderRadius: 20, backgroundColor: '#F3F6FB' },
  title: {
    ...font.bold,
    marginTop: 20,
    marginBottom: 8,
    fontSize: moderateScale(20),
    lineHeight: moderateScale(30),
    textAlign: 'center',
    color: '#37373E',
  },
  button: { alignSelf: 'stretch', minHeight: 48 },
})
