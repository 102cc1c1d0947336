/*
 * Draws one round of sharing as a button: a tap runs `share` through `useBusy`, a spinner replaces
 * the picture meanwhile, and the outcome goes to `onShared` or to a failure message.
 */
import type { ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native'
import { H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { tellSharingFailed } from '@/Helper/toast'
import { useBusy } from '@/Helper/useBusy'

interface Props {
  text: string
  Picture: ReactNode
  /**
   * Has to reject when sharing fails, as any resolved value counts as shared.
   */
  share: () => Promise<unknown>
  onShared: () => void
}

/** One way to share, running once at a time. When it fails, the member can try again. */
export const ShareButton = ({ text, Picture, share, onShared }: Props) => {
  const [sharing, run] = useBusy()

  // Both handlers go into one `then`, so the failure message answers a rejected `share` only, not
  // an error thrown by `onShared`. The promise is returned so that `run` can follow it to the end.
  const press = () => share().then(onShared, tellSharingFailed)

  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-busy={sharing}
      activeOpacity={0.8}
      onPress={() => run(press)}
      style={styles.button}
    >
      <View style={styles.picture}>
        {sharing ? <ActivityIndicator size="large" color={themeColors().grey.mild} /> : Picture}
      </View>
      <H3 style={styles.text}>{text}</H3>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', gap: moderateScale(8), minWidth: moderateScale(72) },
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    width: moderateScale(57),
    height: moderateScale(57),
  },
  text: { color: themeColors().grey.deep },
})
