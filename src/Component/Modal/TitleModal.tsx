/*
 * Puts a heading and a ButtonPair into a ModalContentContainer, without a window or state of its
 * own. The sending flag is passed on, and the container tells the surrounding ground to hold.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { H1 } from '@/Component/Theme/StyledText'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { ButtonPair } from './ButtonPair'
import { ModalContentContainer } from './ModalContentContainer'

interface Props {
  title: string
  /** As with `ModalContentContainer`. */
  sending?: boolean
  /** Both buttons get the same room. */
  buttonSymmetric?: boolean
  /**
   * The shares for ButtonPair are 1 and 1, or 3 and 8 without buttonSymmetric.
   */
  LeftButton?: ReactNode
  RightButton?: ReactNode
}

/** A card with one sentence and one or two buttons. */
export const TitleModal = ({ title, sending, buttonSymmetric = true, LeftButton, RightButton }: Props) => (
  <ModalContentContainer sending={sending}>
    <H1 role="heading" style={styles.title}>
      {title}
    </H1>
    <ButtonPair
      LeftButton={LeftButton}
      RightButton={RightButton}
      gap={moderateScale(12)}
      shares={buttonSymmetric ? [1, 1] : [3, 8]}
    />
  </ModalContentContainer>
)

/**
 * The top margin adds to the card's padding: moderateScale(20) and then moderateScale(30) lie
 * above the sentence.
 */
const styles = StyleSheet.create({
  title: {
    marginTop: moderateScale(30),
    marginBottom: moderateScale(36),
    ...font.bold,
    textAlign: 'center',
  },
})
