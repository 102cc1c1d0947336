import type { ReactNode } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { ChevronRightIcon, WalletIcon } from '@/Component/Icon'
import { H2, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { toLocaleString } from '@/Helper/text'
import { font } from '@/Resource/font'

interface Props {
  /** Whose account it is, for those who don't see its picture. */
  owner?: string
  credit?: number
  /** Names the list behind the row. */
  text: string
  color: 'PURPLE' | 'BLUE'
  /** In place of the wallet. */
  Picture?: ReactNode
  /** Left out where there is nothing to see. */
  onPress?: () => void
}

/** How much credit an account holds, and the way to its movements. */
export const CreditRow = ({ owner, credit, text, color, Picture, onPress }: Props) => {
  const balance = `${toLocaleString(credit)} 크레딧`
  const { main, mild } = color === 'BLUE' ? themeColors().blue : themeColors().purple
  return (
    <TouchableOpacity
      role={onPress ? 'button' : undefined}
      aria-label={owner && `${owner} ${balance} ${text}`}
      activeOpacity={0.8}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.row, { backgroundColor: mild }]}
    >
      <View style={[styles.disc, { backgroundColor: main }]}>{Picture ?? <WalletIcon />}</View>
      <H2 style={styles.credit}>{balance}</H2>
      <H4 style={styles.text}>{text}</H4>
      <ChevronRightIcon />
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: moderateScale(10),
    paddingRight: moderateScale(16),
    borderRadius: 100,
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 18,
    overflow: 'hidden',
  },
  credit: { flex: 1, marginLeft: moderateScale(12), ...font.bold },
  text: { color: themeColors().grey.main },
})
