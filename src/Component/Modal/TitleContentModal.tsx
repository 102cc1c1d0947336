/*
 * Arranges texts and a ButtonPair inside a ModalContentContainer. It opens no window and keeps no
 * state, so what surrounds it decides when it shows. While sending is true, the container reports
 * that through HoldContext to the ground around the card.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { H1, H2, SmallText } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { ButtonPair } from './ButtonPair'
import { ModalContentContainer } from './ModalContentContainer'

interface Props {
  title: string
  content: string
  /**
   * Missing or empty, it leaves no gap between content and buttons beyond the content's own
   * margin.
   */
  furtherInfo?: string
  /** Room above the title. */
  head?: boolean
  /**
   * Taken as it is, not put through moderateScale like the margins; it counts only while head is
   * true.
   */
  headHeight?: number
  alignCenter?: boolean
  /** As with `ModalContentContainer`. */
  sending?: boolean
  /** Both buttons get the same room. */
  buttonSymmetric?: boolean
  /**
   * ButtonPair gets the shares 1 and 1, or 3 and 8 once buttonSymmetric is false.
   */
  LeftButton?: ReactNode
  RightButton?: ReactNode
}

/** A card with a title, a text and one or two buttons. */
export const TitleContentModal = ({
  title,
  content,
  furtherInfo,
  sending,
  head = true,
  headHeight = 28,
  alignCenter = true,
  buttonSymmetric = true,
  LeftButton,
  RightButton,
}: Props) => {
  // One value for title, content and furtherInfo, placed last in each style so that they line up
  // alike.
  const textAlign = alignCenter ? 'center' : 'left'
  return (
    <ModalContentContainer sending={sending}>
      {head && <View style={{ height: headHeight }} />}
      <H1 role="heading" style={[styles.title, { textAlign }]}>
        {title}
      </H1>
      <H2 style={[styles.content, { textAlign }]}>{content}</H2>
      {furtherInfo ? <SmallText style={[styles.furtherInfo, { textAlign }]}>{furtherInfo}</SmallText> : null}
      <ButtonPair
        LeftButton={LeftButton}
        RightButton={RightButton}
        gap={moderateScale(8)}
        shares={buttonSymmetric ? [1, 1] : [3, 8]}
      />
    </ModalContentContainer>
  )
}

/**
 * Has to stand before the styles, which read grey as soon as the module loads. The component reads
 * both only when it renders.
 */
const { grey } = themeColors()
const styles = StyleSheet.create({
  title: {
    marginBottom: moderateScale(16),
    paddingHorizontal: moderateScale(8),
    ...font.bold,
  },
  content: {
    marginBottom: moderateScale(28),
    paddingHorizontal: moderateScale(8),
    lineHeight: moderateScale(22),
    color: grey.main,
  },
  furtherInfo: {
    marginBottom: moderateScale(8),
    paddingHorizontal: moderateScale(8),
    color: grey.mild,
  },
})
