/*
 * Draws a bordered card for an account of credits: a round picture beside a text, and a row of
 * buttons beneath. The card knows nothing of what the buttons do; its caller passes them in as
 * children. The button and the wallet picture defined here are made to fit into it, and lean on
 * the sizes of its rows.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { RadiusButtonV2 } from '@/Component/Button'
import { WalletIcon } from '@/Component/Icon'
import { H1 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'

interface Props {
  /**
   * A finished element, not a component, in spite of the capital letter: the card places it as it
   * is.
   */
  Picture: ReactNode
  /** The balance, or what the account is for. */
  text: string
  /** What can be done with it: buttons side by side. */
  children: ReactNode
}

/** An account of credits, as it stands over the list of its movements. */
export const AccountCard = ({ Picture, text, children }: Props) => (
  <View style={styles.card}>
    <View style={styles.row}>
      <View style={styles.picture}>{Picture}</View>
      <H1 style={styles.text}>{text}</H1>
    </View>
    <View style={styles.row}>{children}</View>
  </View>
)

interface ButtonProps {
  text: string
  color: 'PURPLE' | 'BLUE'
  priority?: 'PRIMARY' | 'SECONDARY'
  /**
   * Name of the event that is logged at each press.
   */
  log: string
  onPress: () => void
}

/** Something to do with the account. */
export const AccountButton = ({ text, color, priority = 'SECONDARY', log, onPress }: ButtonProps) => (
  <RadiusButtonV2
    color={color}
    priority={priority}
    text={text}
    onPress={() => {
      // Logged before the action runs, so the press is recorded even if onPress throws.
      makeFirebaseLogEvent(log)
      onPress()
    }}
    style={styles.button}
  />
)

/**
 * Fills its parent to 100% and has no size of its own. Within the card that parent is the 36-point
 * circle, which clips the square background to a round one.
 */
export const WalletPicture = ({ color = themeColors().purple.main }) => (
  <View style={[styles.wallet, { backgroundColor: color }]}>
    <WalletIcon />
  </View>
)

/**
 * Buttons have flex: 1 and so share the width of their row equally, while the text may shrink to
 * make room for the picture.
 */
const styles = StyleSheet.create({
  card: {
    gap: moderateScale(16),
    marginTop: moderateScale(12),
    padding: moderateScale(16),
    borderWidth: 1,
    borderColor: themeColors().grey.disabled,
    borderRadius: 16,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(10) },
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 18,
    overflow: 'hidden',
  },
  button: { flex: 1, minHeight: 44 },
  wallet: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    height: '100%',
  },
  text: { flexShrink: 1, ...font.bold, fontSize: moderateScale(18) },
})
