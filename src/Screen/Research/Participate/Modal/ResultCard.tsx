/*
 * Holds the parts from which the result modals are built: the card, its texts, the amount of
 * credit and a list of thanks. The modals nest them in `ResultCard`, which centres them and sets
 * the gaps between them. The parts keep no state and read no store, so what they show is up to the
 * caller.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { ModalContentContainer } from '@/Component/Modal'
import { H1, H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

interface Props {
  children: ReactNode
  /**
   * Sets the width to 86%; without it the card's style names no width.
   */
  wide?: boolean
}

/** The white card that tells what became of somebody's answers. */
export const ResultCard = ({ children, wide }: Props) => (
  <ModalContentContainer style={[styles.card, wide && styles.wide]}>{children}</ModalContentContainer>
)

export const ResultTitle = ({ children }: { children: string }) => (
  <H1 role="heading" style={styles.title}>
    {children}
  </H1>
)
/**
 * Takes nodes rather than a string, so that `Strong` can stand in the middle of a sentence.
 */
export const ResultText = ({ children }: { children: ReactNode }) => <H2 style={styles.text}>{children}</H2>
/**
 * Meant for use inside `ResultText`: in React Native a nested text takes over the style around it,
 * so only what differs is set here.
 */
export const Strong = ({ children }: { children: string }) => <Text style={styles.strong}>{children}</Text>
/**
 * A missing credit reads as 0. Whether an amount is shown at all is the caller's choice, as in the
 * success modal.
 */
export const Amount = ({ credit = 0 }: { credit?: number }) => (
  <H1 style={styles.amount}>
    <Text style={styles.blue}>{`${credit} 크레딧`}</Text>을 드려요!
  </H1>
)

interface MessagesProps {
  /** The participant's name, for the last line. */
  owner: string
}

/**
 * The emoji serve as keys, so each line needs a different one. The honorific is added here, so
 * `owner` must be the bare name.
 */
export const Messages = ({ owner }: MessagesProps) => (
  <View style={styles.messages}>
    {[
      ['🏆', '이 연구에 기여했어요'],
      ['😄', '연구자가 무척 감사해 할 거예요'],
      ['📚', `${owner}님의 마이데이터가 쌓였어요!`],
    ].map(([emoji, text]) => (
      <H2 key={emoji} style={styles.message}>{`${emoji}  ${text}`}</H2>
    ))}
  </View>
)

const { grey, blue } = themeColors()
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: moderateScale(12), paddingVertical: moderateScale(24) },
  wide: { width: '86%' },
  title: { ...font.bold, color: grey.black, textAlign: 'center' },
  text: { lineHeight: moderateScale(21), color: grey.mild, textAlign: 'center' },
  strong: { ...font.bold, color: grey.deep },
  amount: { ...font.bold, color: grey.black },
  blue: { color: blue.main },
  messages: { alignSelf: 'stretch', gap: moderateScale(8), marginVertical: moderateScale(8) },
  message: { color: grey.main },
})
