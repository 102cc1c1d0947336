/*
 * Shows the logo and one of two headlines, chosen by whether the visitor comes from onboarding.
 * Each headline has two lines inside one View with the heading role, so that they count as a
 * single heading. The coin is a view between texts, which is why its line is a row and not one
 * running text.
 */
import { StyleSheet, View } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { CreditSymbol } from '@/Component/Symbol'
import { H1 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { deviceWidth, moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { Logo } from '@/Resource/Logo'

/**
 * Nested in another H1 to colour a part of its line; it takes the headline style too, so that size
 * and weight match the words around it.
 */
const Purple = ({ text }: { text: string }) => <H1 style={[styles.headline, styles.purple]}>{text}</H1>

/** What somebody gets for an account. */
export const Header = ({ comeFromOnboarding }: { comeFromOnboarding: boolean }) => (
  <SectionContainer style={styles.section}>
    <Logo style={styles.logo} />
    {comeFromOnboarding ? (
      <View role="heading">
        <H1 style={styles.headline}>
          <Purple text="매일 10초 " />
          클릭만하고
        </H1>
        <H1 style={styles.headline}>저녁으로 공짜 치맥 어때?</H1>
      </View>
    ) : (
      <View role="heading" style={styles.lines}>
        <H1 style={styles.headline}>매일 10초 클릭하고</H1>
        <View style={styles.credit}>
          <CreditSymbol size={moderateScale(26)} style={styles.coin} />
          <H1 style={styles.headline}>
            <Purple text="1,600" /> 받아보세요
          </H1>
        </View>
      </View>
    )}
  </SectionContainer>
)

/**
 * The logo takes 60% of the device width, 240 on a width of 400, but never more than its section
 * has.
 */
const styles = StyleSheet.create({
  section: { alignItems: 'center', gap: moderateScale(28) },
  logo: { width: deviceWidth * 0.6, maxWidth: '100%' },
  lines: { alignItems: 'center' },
  headline: {
    ...font.bold,
    fontSize: moderateScale(24),
    lineHeight: moderateScale(36),
    color: themeColors().grey.deep,
    textAlign: 'center',
  },
  purple: { color: themeColors().purple.main },
  credit: { flexDirection: 'row', alignItems: 'center' },
  coin: { marginRight: moderateScale(4) },
})
