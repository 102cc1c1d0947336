import { StyleSheet } from 'react-native'
import { themeSizes } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { BlackTextInput } from './BlackTextInput'
import type { FieldProps } from './fieldProps'
import { useFocus } from './useFocus'

/** A field with a line below it. Here `style` wins over `props`; in the other fields it is the other way round. */
export const LinedTextInput = ({ style, props }: FieldProps) => {
  const [focused, handlers] = useFocus()
  return (
    <BlackTextInput
      {...handlers}
      {...props}
      style={[styles.field, { borderBottomColor: focused ? '#8BBFF5' : '#cccccc' }, props?.style, style]}
    />
  )
}

const styles = StyleSheet.create({
  field: {
    paddingTop: 0,
    paddingBottom: moderateScale(5),
    borderBottomWidth: 1.5,
    fontSize: themeSizes.header2,
  },
})
