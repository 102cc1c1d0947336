/*
 * Lets somebody go on to the bottom tabs without logging in.
 */
import { useAppNavigation } from '@/Navigation/navigation'
import { TextLink } from '../../TextLink'

export const LookAround = () => {
  const navigation = useAppNavigation()
  return (
    <TextLink text="일단 둘러볼게요" onPress={() => navigation.navigate('LandingBottomTabNavigator', {})} />
  )
}
