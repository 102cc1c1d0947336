import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { BorderedTextInputV2 } from '@/Component/Input'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'

/** A field as high as a finger: a touch anywhere in its frame sets the cursor. */
export const AccountTextInput = (props: ComponentProps<typeof BorderedTextInputV2>) => (
  <BorderedTextInputV2
    activeBorderColor={themeColors().purple.main}
    style={styles.frame}
    textStyle={styles.text}
    {...props}
  />
)

const styles = StyleSheet.create({
  frame: { paddingVertical: 0, borderRadius: moderateScale(8) },
  text: { minHeight: moderateScale(48), fontSize: moderateScale(15) },
})
