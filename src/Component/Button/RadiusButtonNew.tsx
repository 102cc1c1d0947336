import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { H3 } from '@/Component/Theme/StyledText'
import { moderateScale } from '@/Helper/scale'
import { ButtonArea } from './ButtonArea'
import { ButtonSpinner } from './ButtonSpinner'
import { type ButtonColor, type ButtonLook, type ButtonPriority, busyLook } from './values'

const looks: Record<ButtonColor, { PRIMARY: ButtonLook } & Partial<Record<ButtonPriority, ButtonLook>>> = {
  BLUE: {
    PRIMARY: { background: '#8BBFF5', label: '#FFFFFF' },
    SECONDARY: { background: '#EEEEEE', label: '#8BBFF5' },
  },
  RED: {
    PRIMARY: { background: '#FF6B6B', label: '#FFFFFF' },
    SECONDARY: { background: '#FFE3E3', label: '#FF6B6B' },
  },
  PURPLE: {
    PRIMARY: { background: '#BDB5EC', label: '#FFFFFF' },
    SECONDARY: { background: '#EEEEEE', label: '#8F84D0' },
    TERNARY: { background: '#D6D4E2', label: '#FFFFFF' },
  },
  GREY: { PRIMARY: { background: '#999999', label: '#FFFFFF' } },
}

interface Props {
  color?: ButtonColor
  priority?: ButtonPriority
  text: string
  loadingText?: string
  onPress?: () => void
  disabled?: boolean
  loading?: boolean
  greyOnDisabled?: boolean
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** The full-width button of many modals. */
export const RadiusButtonNew = ({
  color = 'BLUE',
  priority = 'PRIMARY',
  text,
  loadingText,
  onPress,
  disabled = false,
  loading = false,
  greyOnDisabled = true,
  style,
  textStyle,
}: Props) => {
  const busy = disabled || loading
  const look = busy && greyOnDisabled ? busyLook : (looks[color][priority] ?? looks[color].PRIMARY)
  return (
    <ButtonArea
      busy={busy}
      loading={loading}
      onPress={() => onPress?.()}
      style={[styles.box, { backgroundColor: look.background }, style]}
    >
      <H3 style={[styles.label, { color: look.label }, textStyle]}>{(loading && loadingText) || text}</H3>
      {loading && <ButtonSpinner color={look.label} />}
    </ButtonArea>
  )
}

const styles = StyleSheet.create({
  box: {
    width: '100%',
    padding: moderateScale(8),
    paddingVertical: moderateScale(16),
    borderRadius: 6,
  },
  label: { flexShrink: 1, fontFamily: 'Pretendard-Medium', textAlign: 'center' },
})
