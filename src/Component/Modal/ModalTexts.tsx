/*
 * Stacks header, title and content, centred, above whatever the modal shows next. An empty header
 * or content takes no room, whereas the title's heading is drawn even without a text, unless
 * TitleComponent replaces it.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { H1, H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

interface Props {
  /**
   * The empty string is turned into null before it is drawn, since React Native takes no bare
   * string inside a View.
   */
  header?: string
  title?: string
  /**
   * Applied after the title's own style, so it wins; it has no effect on a TitleComponent.
   */
  titleStyle?: StyleProp<TextStyle>
  /** Stands in the title's place. */
  TitleComponent?: ReactNode
  content?: string
}

/** The texts that open `StandardModal` and `StandardPopup`. */
export const ModalTexts = ({ header, title, titleStyle, TitleComponent, content }: Props) => (
  <View style={styles.texts}>
    {header ? <H1 style={styles.header}>{header}</H1> : null}
    {TitleComponent || (
      <H1 role="heading" style={[styles.title, titleStyle]}>
        {title}
      </H1>
    )}
    {content ? <H3 style={styles.content}>{content}</H3> : null}
  </View>
)

const styles = StyleSheet.create({
  texts: {
    alignItems: 'center',
    marginBottom: moderateScale(16),
    paddingHorizontal: moderateScale(20),
  },
  header: {
    marginBottom: moderateScale(16),
    ...font.semibold,
    fontSize: moderateScale(16),
    color: themeColors().purple.text,
    textAlign: 'center',
  },
  title: {
    marginBottom: moderateScale(16),
    ...font.semibold,
    fontSize: moderateScale(22),
    textAlign: 'center',
  },
  content: {
    marginBottom: moderateScale(8),
    ...font.medium,
    color: '#727582',
    textAlign: 'center',
  },
})
