/*
 * Puts the email form, the other ways to log in and the footer on one scrolling page that makes
 * room for the keyboard. The form's text lives in a store outside the components, so this screen
 * looks after its life: it fills in the last address on opening and clears everything on leaving.
 * Both ways in get the same pop count from the route.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { KeyboardAvoidingContainer } from '@/Component/Container/KeyboardAvoidingContainer'
import { ScrollViewPage } from '@/Component/Container/ScrollViewPage'
import { SectionContainer } from '@/Component/Container/SectionContainer'
import { ScreenHeader } from '@/Component/Header'
import { H1 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import type { ScreenProps } from '@/Navigation/routes'
import { font } from '@/Resource/font'
import { useLoginScreenStore } from './loginScreenStore'
import { EmailLogin } from './Section/EmailLogin'
import { Footer } from './Section/Footer'
import { OtherWays } from './Section/OtherWays'

export const LoginScreen = ({ route: { params } }: ScreenProps<'LoginScreen'>) => {
  useEffect(() => {
    const { setInitialInput, clearStates } = useLoginScreenStore.getState()
    setInitialInput()
    // React calls this on unmount. Without it the typed password would stay in the store and show
    // up at the next visit.
    return clearStates
  }, [])

  return (
    <KeyboardAvoidingContainer style={styles.screen}>
      <ScrollViewPage
        UpperPart={<ScreenHeader LeftComponents="BACK_BUTTON" />}
        PageContent={
          <SectionContainer style={styles.section}>
            <H1 role="heading" style={styles.title}>
              로그인
            </H1>
            <EmailLogin popWhenSucceed={params?.popWhenSucceed} />
            <View style={styles.line} />
            <OtherWays popWhenSucceed={params?.popWhenSucceed} />
            <Footer />
          </SectionContainer>
        }
        contentContainerStyle={styles.page}
      />
    </KeyboardAvoidingContainer>
  )
}

const { grey } = themeColors()
/**
 * The page and the section both grow to the full height, which gives the footer's automatic top
 * margin the space to push it to the bottom.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: grey.white },
  page: { flexGrow: 1 },
  section: { flexGrow: 1, paddingTop: moderateScale(12), paddingBottom: moderateScale(24) },
  title: {
    marginBottom: moderateScale(28),
    ...font.bold,
    fontSize: moderateScale(26),
    color: grey.deep,
  },
  line: { height: 1, marginVertical: moderateScale(20), backgroundColor: '#E7E9EF' },
})
