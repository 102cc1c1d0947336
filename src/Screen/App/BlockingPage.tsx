import { type ReactNode, useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button/RadiusButtonV3'
import { FullViewPage } from '@/Component/Container/FullViewPage'
import { H1, H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { useBackKey } from '@/Navigation/useBackKey'

interface Props {
  Top: ReactNode
  Logo: ReactNode
  title: string
  text: string
  /** Below the text. */
  children?: ReactNode
  AboveButton?: ReactNode
  button: { text: string; onPress: () => void }
}

/** Stands in the way of the whole app: the back key doesn't leave it. */
export const BlockingPage = ({ Top, Logo, title, text, children, AboveButton, button }: Props) => {
  const navigation = useAppNavigation()
  useBackKey(() => true)

  // The start shows it alone. Anybody can make a link that puts it on other screens: that one blocks nobody.
  // biome-ignore lint/correctness/useExhaustiveDependencies: what lies below counts when it opens
  useEffect(() => {
    if (navigation.canGoBack()) navigation.goBack()
  }, [])

  return (
    <FullViewPage
      style={styles.page}
      PageContent={
        <>
          {/* The operators' text may be longer than a small phone. */}
          <ScrollView style={styles.upperBlock}>
            {Top}
            {Logo}
            <H1 style={styles.title}>{title}</H1>
            <H2 style={styles.text}>{text}</H2>
            {children}
          </ScrollView>
          <View>
            {AboveButton}
            <RadiusButtonV3 {...button} variant="LIGHT" style={styles.button} textStyle={styles.buttonText} />
          </View>
        </>
      }
    />
  )
}

const { grey, purple } = themeColors()
const styles = StyleSheet.create({
  page: {
    justifyContent: 'space-between',
    paddingHorizontal: moderateScale(16),
    paddingBottom: moderateScale(32),
    backgroundColor: '#A9A8FF',
  },
  upperBlock: { flexGrow: 0, flexShrink: 1, marginBottom: moderateScale(12) },
  title: {
    marginBottom: moderateScale(32),
    fontFamily: 'Pretendard-Medium',
    fontSize: moderateScale(36),
    color: grey.white,
  },
  text: { lineHeight: moderateScale(24), color: grey.white },
  button: { padding: moderateScale(16), borderRadius: 8 },
  buttonText: { fontFamily: 'Pretendard-Bold', fontSize: moderateScale(15), color: purple.text },
})
