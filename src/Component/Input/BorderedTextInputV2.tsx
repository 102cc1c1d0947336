import type { ReactNode, Ref } from 'react'
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { H2 } from '@/Component/Theme/StyledText'
import { moderateScale } from '@/Helper/scale'
import { BlackTextInput } from './BlackTextInput'
import { useFocus } from './useFocus'

const selectionColors = { BLACK: '#333333', BLUE: '#8BBFF5', PURPLE: '#ABACFF' }

interface Props {
  /** Reaches the text field, to give it the focus or take it away. */
  ref?: Ref<TextInput>
  color?: keyof typeof selectionColors
  headerText?: string
  headerTextStyle?: StyleProp<TextStyle>
  /** The row around the field. */
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  /** Settings of the platform's text field; they win over the member's own. */
  props?: TextInputProps
  RightComponent?: ReactNode
  /** The value is fine: the border keeps its colour without the focus. */
  active?: boolean
  activeBorderColor?: string
  /** Keeps room for a spinner, which turns while true. */
  loading?: boolean
  loadingIndicatorSize?: number
  loadingIndicatorColor?: string
  error?: boolean
  actionOnFocus?: () => void
}

/** The newest field: a header above, and room beside the text. */
export const BorderedTextInputV2 = ({
  ref,
  color = 'BLACK',
  headerText,
  headerTextStyle,
  style,
  textStyle,
  props,
  RightComponent,
  active = false,
  activeBorderColor,
  loading,
  loadingIndicatorSize = 20,
  loadingIndicatorColor,
  error = false,
  actionOnFocus,
}: Props) => {
  const [focused, { onFocus, onBlur }] = useFocus()
  const selectionColor = activeBorderColor ?? selectionColors[color]
  const idleColor = error ? '#FF6B6B' : '#333333'
  return (
    <>
      {headerText ? <H2 style={[styles.header, headerTextStyle]}>{headerText}</H2> : null}
      <View style={[styles.row, { borderColor: active || focused ? selectionColor : idleColor }, style]}>
        <BlackTextInput
          ref={ref}
          accessibilityLabel={headerText}
          selectionColor={selectionColor}
          onFocus={() => {
            actionOnFocus?.()
            onFocus()
          }}
          onBlur={onBlur}
          style={[styles.field, textStyle]}
          {...props}
        />
        {RightComponent}
        {loading !== undefined && (
          <View style={[styles.loadingSlot, { width: loadingIndicatorSize }]}>
            {loading && (
              <ActivityIndicator
                size={loadingIndicatorSize}
                color={loadingIndicatorColor ?? selectionColor}
              />
            )}
          </View>
        )}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  header: { marginBottom: moderateScale(10), color: '#383535' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 6,
  },
  // A field in the browser never shrinks below its own idea of a width unless it is told to.
  // It is as high as the spinner, so the row keeps its height when the spinner comes.
  field: { flex: 1, minWidth: 0, minHeight: 20, padding: 0 },
  loadingSlot: { marginLeft: moderateScale(8) },
})
