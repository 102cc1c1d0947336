/*
 * Draws the Apple button and starts the Apple sign-in when it is pressed. What follows is up to
 * the two callbacks it passes on: one for a login, one for an account that still has to sign up.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { RadiusButtonV2 } from '@/Component/Button'
import { appleSignIn } from '@/Device/appleSignIn'
import { useBusy } from '@/Helper/useBusy'
import { enterWithApple } from './enterWithApple'
import { AppleLogo } from './logos'
import { socialButtonStyles } from './socialButtonStyles'
import type { WaysOn } from './waysOn'

interface Props extends WaysOn {
  isSignIn?: boolean
  style?: StyleProp<ViewStyle>
}

/** Not there at all on phones without Apple sign-in. */
export const AppleLoginButton = ({ isSignIn = false, onLoginSucceed, onSignupRequired, style }: Props) => {
  // Called before the support check below, because React needs the same hooks in the same order on
  // every render. Each press goes through run, and the busy flag itself isn't used here.
  const [, run] = useBusy()
  if (!appleSignIn.isSupported()) return null
  return (
    <View style={style}>
      <RadiusButtonV2
        color="BLACK"
        priority="PRIMARY"
        text={isSignIn ? 'Apple로 로그인' : 'Apple로 시작하기'}
        TextLeftIcon={<AppleLogo />}
        onPress={() => run(() => enterWithApple({ onLoginSucceed, onSignupRequired }))}
        style={[socialButtonStyles.button, { backgroundColor: '#000000' }]}
        textStyle={socialButtonStyles.label}
      />
    </View>
  )
}
