import { StyleSheet, Text, View } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'

const { grey, purple } = themeColors()

interface Props {
  title: string
  text: string
  button: string
  onPress: () => void
}

/** In place of a list without votes: says why, and what to do about it. */
export const CategoryNotice = ({ title, text, button, onPress }: Props) => (
  <View style={styles.block}>
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.text}>{text}</Text>
    <RadiusButtonNew color="PURPLE" text={button} onPress={onPress} style={styles.button} />
  </View>
)

const styles = StyleSheet.create({
  block: { width: '100%', alignItems: 'center', paddingBottom: moderateScale(80) },
  title: { fontFamily: 'Pretendard-Bold', fontSize: moderateScale(18), color: grey.deep },
  text: {
    marginTop: moderateScale(8),
    marginBottom: moderateScale(24),
    fontFamily: 'Pretendard-Regular',
    fontSize: moderateScale(14),
    color: grey.mild,
  },
  button: {
    width: '40%',
    minWidth: moderateScale(140),
    height: moderateScale(48),
    paddingVertical: 0,
    backgroundColor: purple.main,
  },
})
