import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { FastImageContainer } from '@/Component/Container/FastImageContainer'
import { CheckSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'

const { grey } = themeColors()

interface Props {
  size?: number
  active: boolean
  activeColor?: string
  inactiveColor?: string
  activeCheckSymbolColor?: string
  inactiveCheckSymbolColor?: string
  style?: StyleProp<ViewStyle>
}

/** Five sixths of the circle, rounded down to one decimal. */
const getCheckSize = (size: number) => Math.floor((size * 50) / 6) / 10

const Circle = ({
  size = 18,
  active,
  activeColor = '#8BBFF5',
  inactiveColor = '#CCCCCC',
  activeCheckSymbolColor = grey.white,
  inactiveCheckSymbolColor = grey.white,
  style,
  children,
}: Props & { children?: ReactNode }) => (
  <View
    style={[
      styles.circle,
      { width: size, height: size, backgroundColor: active ? activeColor : inactiveColor },
      style,
    ]}
  >
    {children}
    <CheckSymbol
      size={getCheckSize(size)}
      color={active ? activeCheckSymbolColor : inactiveCheckSymbolColor}
      style={styles.check}
    />
  </View>
)

/** A mark alone: the row around it takes the press and is the check box for screen readers. */
export const CircleCheckBox = (props: Props) => <Circle {...props} />

/** As `CircleCheckBox`, but golden while active. */
export const GoldenCircleCheckBox = (props: Props) => {
  const { size = 18, active } = props
  return (
    <Circle {...props}>
      {active && (
        <FastImageContainer
          source={require('./golden_circle.png')}
          style={[styles.disc, { width: size, height: size }]}
        />
      )}
    </Circle>
  )
}

const styles = StyleSheet.create({
  circle: { position: 'relative', alignItems: 'center', justifyContent: 'center', borderRadius: 100 },
  // Above the disc, which the browser would otherwise draw over it.
  check: { position: 'relative' },
  disc: { position: 'absolute', top: 0, left: 0, borderRadius: 100 },
})
