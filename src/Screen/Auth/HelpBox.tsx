/*
 * Draws a tinted box with a title, an explaining text and, if one is given, a link below them.
 */
import { StyleSheet, View } from 'react-native'
import { BodyText, H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { TextLink } from './TextLink'

interface Props {
  title: string
  text: string
  /**
   * Text and action come as one object, so a link can't be shown without something to do.
   */
  link?: { text: string; onPress: () => void }
}

/** Answers a question that may come up at the field above. */
export const HelpBox = ({ title, text, link }: Props) => (
  <View style={styles.box}>
    <H3 style={styles.title}>{title}</H3>
    <BodyText style={styles.text}>{text}</BodyText>
    {link && <TextLink link={link.text} onPress={link.onPress} style={styles.link} />}
  </View>
)

const { grey } = themeColors()
/**
 * The link is only as wide as its text. Its negative margin takes back 10 of the box's 14 bottom
 * padding, both scaled.
 */
const styles = StyleSheet.create({
  box: {
    marginTop: moderateScale(24),
    padding: moderateScale(14),
    borderRadius: moderateScale(10),
    backgroundColor: '#F6F7FA',
  },
  title: { marginBottom: moderateScale(6), ...font.semibold, color: grey.main },
  text: { lineHeight: moderateScale(18), color: grey.mild },
  link: { alignSelf: 'flex-start', marginBottom: moderateScale(-10) },
})
