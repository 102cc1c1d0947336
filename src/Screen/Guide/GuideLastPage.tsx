/*
 * Closes the tour with two ways out, both through navigation and not through the guide's store.
 * The main button goes back to the screen beneath the guide, while a link to sign up is added for
 * whoever is not logged in. Either way the guide's screen is removed, and its cleanup records the
 * tour as seen.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { LinearGradeintContainer } from '@/Component/Header'
import { StepButtons } from '@/Component/Motion/StepButtons'
import { H1, H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { GreetingOwl } from '@/Resource/GreetingOwl'
import { useUserStore } from '@/Store/Member/userStore'

export const GuideLastPage = () => {
  const navigation = useAppNavigation()
  // The selector calls `isLoggedIn` and so yields its result: the link follows a login that
  // happens while the page is open.
  const isMember = useUserStore(state => state.isLoggedIn())
  // Signing up uses `replace`, so going back from there does not land on the finished tour again.
  return (
    <View style={styles.page}>
      <View style={styles.farewell}>
        <View style={styles.icon}>
          <GreetingOwl style={styles.owl} />
        </View>
        <H1 style={styles.text}>
          그럼 이제 <H1 style={styles.name}>톨바네</H1>를 시작해볼까요?
        </H1>
      </View>
      <StepButtons>
        <TouchableOpacity role="button" activeOpacity={0.8} onPress={navigation.goBack}>
          <LinearGradeintContainer
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            colors={colors}
            style={styles.start}
          >
            <H2 style={styles.startText}>톨바네 시작하기</H2>
          </LinearGradeintContainer>
        </TouchableOpacity>
        {!isMember && (
          <Text role="link" onPress={() => navigation.replace('SignupScreen', {})} style={styles.signup}>
            바로 회원가입하기
          </Text>
        )}
      </StepButtons>
    </View>
  )
}

const { grey, purple, blue } = themeColors()
const colors = [blue.main, purple.main]
/**
 * Where a style spreads a font and also sets `fontSize`, the size comes after the spread so that
 * it has the last word.
 */
const styles = StyleSheet.create({
  page: { flex: 1, padding: 16 },
  farewell: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: moderateScale(28) },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 128,
    height: 128,
    borderRadius: 32,
    backgroundColor: purple.pastel,
  },
  owl: { width: 96, height: 96 },
  text: { ...font.medium, color: grey.main, textAlign: 'center' },
  name: { ...font.bold, fontSize: moderateScale(22), color: purple.text },
  start: { alignItems: 'center', padding: moderateScale(16), borderRadius: 10 },
  startText: { ...font.bold, color: grey.white },
  signup: {
    padding: moderateScale(14),
    ...font.medium,
    fontSize: moderateScale(14),
    color: purple.text,
    textAlign: 'center',
    textDecorationLine: 'underline',
  },
})
