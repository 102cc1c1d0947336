import { StyleSheet, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { H1, H2 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { GreetingOwl } from '@/Resource/GreetingOwl'

interface Props {
  title: string
  text?: string
  button?: { text: string; onPress: () => void }
}

/** In place of a screen that has nothing to show: says why, and leads back. */
export const PlainPage = ({ title, text, button }: Props) => {
  const navigation = useAppNavigation()
  return (
    <View style={styles.page}>
      <GreetingOwl style={styles.owl} />
      <H1 style={styles.title}>{title}</H1>
      {text ? <H2 style={styles.text}>{text}</H2> : null}
      {button ? <RadiusButtonV3 {...button} style={styles.button} /> : null}
      {navigation.canGoBack() ? (
        <RadiusButtonV3
          variant="INVERTED"
          text="돌아가기"
          onPress={() => navigation.goBack()}
          style={styles.button}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: moderateScale(24),
    backgroundColor: themeColors().grey.white,
  },
  owl: { width: moderateScale(96), marginBottom: moderateScale(16) },
  title: { fontFamily: 'Pretendard-Bold', fontSize: moderateScale(18), color: themeColors().grey.deep },
  text: {
    marginTop: moderateScale(8),
    marginBottom: moderateScale(12),
    color: themeColors().grey.mild,
    textAlign: 'center',
  },
  button: { marginTop: moderateScale(12) },
})
