/*
 * Gives a visitor the choice between going to the login and going back; a logged-in member sees
 * nothing here.
 */
import { StyleSheet, View } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'

interface Props {
  loggedIn: boolean
}

/** A visitor's two ways on. */
export const OperationDailyContentButtonsSection = ({ loggedIn }: Props) => {
  const { navigate, goBack } = useAppNavigation()
  // The bottom button covers members instead, and shows only once they have taken part.
  if (loggedIn) return null
  return (
    <View style={styles.buttons}>
      <RadiusButtonNew
        color="PURPLE"
        text="나만의 운세 보러가기"
        onPress={() => navigate('AuthLandingScreen')}
      />
      <RadiusButtonNew color="PURPLE" priority="SECONDARY" text="다음에 보기" onPress={goBack} />
    </View>
  )
}

const styles = StyleSheet.create({ buttons: { gap: moderateScale(8) } })
