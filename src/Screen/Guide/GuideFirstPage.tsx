/*
 * Greets the member on the tour's opening step. The greeting takes the free height and so pushes
 * the button to the bottom; pressing it calls `goNext` on the guide's store, which moves from
 * `FIRST` to `RESEARCH_PARTICIPATE` and makes the parent swap this page out.
 */
import { StyleSheet, View } from 'react-native'
import { RadiusButton } from '@/Component/Button'
import { H1, H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { GreetingOwl } from '@/Resource/GreetingOwl'
import { Logo } from '@/Resource/Logo'
import { useGuideStore } from './guideStore'

export const GuideFirstPage = () => (
  <View style={styles.page}>
    <View style={styles.greeting}>
      <Logo style={styles.logo} />
      <GreetingOwl style={styles.owl} />
      <H2>톨바네에 오신 것을 환영해요!</H2>
      <H1 style={styles.question}>
        <H1 style={[styles.question, styles.name]}>톨바네</H1>에 대해 먼저 알아볼까요?
      </H1>
    </View>
    <RadiusButton type="PURPLE_CONFIRM" text="다음" onPress={useGuideStore().getState().goNext} />
  </View>
)

const { grey, purple } = themeColors()
/**
 * `name` must follow `question` in the style array, because both set a colour and the later one
 * wins. The owl may shrink when height is short.
 */
const styles = StyleSheet.create({
  page: { flex: 1, padding: 16 },
  greeting: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(12),
    paddingVertical: moderateScale(12),
  },
  logo: { width: '75%' },
  owl: { flexShrink: 1, width: '45%', aspectRatio: 1, marginVertical: moderateScale(12) },
  question: { ...font.bold, color: grey.main, textAlign: 'center' },
  name: { color: purple.text },
})
