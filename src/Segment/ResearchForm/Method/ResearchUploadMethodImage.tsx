import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { moderateScale } from '@/Helper/scale'
import type { UploadMethod } from '@/Model/enumerations'
import { UploadMethodBadge } from './UploadMethodBadge'

interface Props {
  uploadMethod?: UploadMethod
  active?: boolean
  style?: StyleProp<ViewStyle>
  /** Stands in place of the usual size and of `style`. */
  forcedStyle?: StyleProp<ViewStyle>
}

/** The badge of a way to register projects. */
export const ResearchUploadMethodImage = ({
  uploadMethod = 'PAYMENT',
  active = true,
  style,
  forcedStyle,
}: Props) => (
  <View style={[styles.square, forcedStyle ?? [styles.usual, style]]}>
    <UploadMethodBadge method={uploadMethod} active={active} />
  </View>
)

const styles = StyleSheet.create({
  square: { width: moderateScale(44), aspectRatio: 1 },
  usual: { width: moderateScale(26) },
})
