import type { ReactNode } from 'react'
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native'

interface Props {
  label: string
  /** Where nothing enlarges it, it is a picture and no button. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

export const EnlargeablePicture = ({ label, onPress, style, children }: Props) =>
  onPress ? (
    <TouchableOpacity role="button" aria-label={label} activeOpacity={0.8} onPress={onPress} style={style}>
      {children}
    </TouchableOpacity>
  ) : (
    <View style={style}>{children}</View>
  )
