import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { H3, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'

interface Props {
  title: string
  text: string
  children?: ReactNode
}

/** Answers a question that may come up at the field above. */
export const HelpBox = ({ title, text, children }: Props) => (
  <View style={styles.box}>
    <H3 style={styles.title}>{title}</H3>
    <H4 style={styles.text}>{text}</H4>
    {children}
  </View>
)

const { grey } = themeColors()
const styles = StyleSheet.create({
  box: {
    marginTop: moderateScale(24),
    padding: moderateScale(16),
    borderRadius: moderateScale(10),
    backgroundColor: '#F6F7FA',
  },
  title: { marginBottom: moderateScale(6), fontFamily: 'Pretendard-SemiBold', color: grey.main },
  text: { lineHeight: moderateScale(19), color: grey.mild },
})
