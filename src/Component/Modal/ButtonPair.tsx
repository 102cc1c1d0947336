import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

interface Props {
  LeftButton?: ReactNode
  RightButton?: ReactNode
  gap: number
  /** The shares of the left and the right button. */
  shares: [number, number]
}

/** One button over the whole row, or two that share it. */
export const ButtonPair = ({ LeftButton, RightButton, gap, shares }: Props) => {
  const isPair = Boolean(LeftButton && RightButton)
  return (
    <View style={[styles.row, { gap }]}>
      {LeftButton && <View style={{ flex: isPair ? shares[0] : 1 }}>{LeftButton}</View>}
      {RightButton && <View style={{ flex: isPair ? shares[1] : 1 }}>{RightButton}</View>}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignSelf: 'stretch' } })
