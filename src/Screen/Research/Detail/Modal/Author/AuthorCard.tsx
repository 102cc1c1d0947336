/*
 * Lays out the card shared by several author modals: a centred title, body text, an optional
 * smaller note, and whatever buttons the caller passes as children. Title and Content are rendered
 * inside Text elements, so callers can mix plain strings with the Blue and Bold helpers.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text } from 'react-native'
import { ModalContentContainer } from '@/Component/Modal'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

interface Props {
  Title: ReactNode
  /**
   * Given before scaling: the default 16 goes through moderateScale when the title is drawn.
   */
  titleSize?: number
  Content: ReactNode
  note?: string
  /** What costs credit is on its way: nothing closes the card meanwhile. */
  sending?: boolean
  /** The buttons, and what stands right above them. */
  children: ReactNode
}

/** Tells the author where the project stands, and what can be done about it. */
export const AuthorCard = ({ Title, titleSize = 16, Content, note, sending, children }: Props) => (
  <ModalContentContainer sending={sending} style={styles.card}>
    <Text role="heading" style={[styles.title, { fontSize: moderateScale(titleSize) }]}>
      {Title}
    </Text>
    <Text lineBreakStrategyIOS="hangul-word" style={styles.content}>
      {Content}
    </Text>
    {note && (
      <Text lineBreakStrategyIOS="hangul-word" style={styles.note}>
        {note}
      </Text>
    )}
    {children}
  </ModalContentContainer>
)

/**
 * Nested in an outer Text, this changes only the colour and inherits size and line height from the
 * title or content around it.
 */
export const Blue = ({ children }: { children: string }) => <Text style={styles.blue}>{children}</Text>
export const Bold = ({ children }: { children: string }) => <Text style={styles.bold}>{children}</Text>

/**
 * The components above read these styles only when they render, by which time the module has been
 * fully evaluated.
 */
const { blue, grey } = themeColors()
const styles = StyleSheet.create({
  card: { gap: moderateScale(14), paddingTop: moderateScale(28), paddingBottom: moderateScale(20) },
  title: { ...font.bold, color: grey.deep, textAlign: 'center' },
  content: {
    ...font.medium,
    fontSize: moderateScale(14),
    lineHeight: moderateScale(22),
    color: grey.main,
  },
  note: { ...font.regular, fontSize: moderateScale(12), lineHeight: moderateScale(18), color: grey.mild },
  blue: { color: blue.text },
  bold: { ...font.bold },
})
