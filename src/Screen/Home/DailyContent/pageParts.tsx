import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { StepButtons } from '@/Component/Motion/StepButtons'
import { CreditSymbol } from '@/Component/Symbol'
import { H1, H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useDailyContentContext } from './DailyContentScreenProvider'

// What the four pages of the routine have in common.

export const PageTitle = ({ children }: { children: string }) => <H1 style={styles.title}>{children}</H1>

export const PageSubtitle = ({ children }: { children: string }) => (
  <H2 style={styles.subtitle}>{children}</H2>
)

/** The buttons at a page's foot. Where others take their place on the same page, a `key` tells them apart. */
export const PageFoot = ({ children }: { children: ReactNode }) => (
  <StepButtons style={styles.foot}>{children}</StepButtons>
)

export const pageButton = { minHeight: moderateScale(48) }

/** Leads to the next content, which still earns something. */
export const MoreCreditButton = ({ onPress }: { onPress: () => void }) => (
  <RadiusButtonV3
    color="PURPLE"
    text="10 더 받기"
    TextLeftIcon={<CreditSymbol size={20} color={themeColors().grey.white} />}
    onPress={onPress}
    style={pageButton}
  />
)

const { grey } = themeColors()
const styles = StyleSheet.create({
  title: {
    ...font.bold,
    fontSize: moderateScale(20),
    lineHeight: moderateScale(29),
    color: grey.black,
  },
  subtitle: { marginTop: moderateScale(6), lineHeight: moderateScale(21), color: grey.mild },
  foot: {
    gap: moderateScale(8),
    width: '100%',
    paddingHorizontal: moderateScale(20),
    paddingBottom: moderateScale(8),
  },
})

/** In place of a page's other buttons once the whole routine is done. */
export const FinishDayButton = () => {
  const { gotoCheckDailyAccomplishment } = useDailyContentContext()
  return (
    <RadiusButtonV3 color="PURPLE" text="완료" onPress={gotoCheckDailyAccomplishment} style={pageButton} />
  )
}
