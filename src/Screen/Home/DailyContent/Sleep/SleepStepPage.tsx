/*
 * Lays out one step of the sleep setup: header, title and the step's own content in the scrolling
 * part, an optional guide and two buttons in the foot. It keeps no state; texts, handlers and the
 * loading flag come from the caller, who decides what the buttons lead to.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { ScrollViewPage, SectionContainer } from '@/Component/Container'
import { H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { PageFoot, PageTitle, pageButton } from '../pageParts'

/**
 * What a caller says about one button; colour, shape and size are fixed here. The loading flag is
 * passed on for the solid button.
 */
interface StepButton {
  text: string
  onPress: () => void
  loading?: boolean
}

interface Props {
  header: string
  title: string
  children: ReactNode
  /** Above the buttons. */
  guide?: string
  /**
   * Stands first, so on the left of a row or on top of a column. The setup uses it for going back
   * and the solid one for going on.
   */
  hollow: StepButton
  solid: StepButton
  /** The buttons stand below each other. */
  vertical?: boolean
}

/** One question on the way to the member's two times. */
export const SleepStepPage = ({ header, title, children, guide, hollow, solid, vertical }: Props) => (
  <ScrollViewPage
    PageContent={
      <SectionContainer style={styles.section}>
        <H4 style={styles.header}>{header}</H4>
        <PageTitle>{title}</PageTitle>
        <View style={styles.content}>{children}</View>
      </SectionContainer>
    }
    BottomPart={
      <PageFoot>
        {guide && <H4 style={styles.guide}>{guide}</H4>}
        <View style={vertical ? styles.column : styles.row}>
          <RadiusButtonV3
            color="PURPLE"
            variant="HOLLOW"
            text={hollow.text}
            onPress={hollow.onPress}
            style={[pageButton, !vertical && styles.half]}
          />
          <RadiusButtonV3
            color="PURPLE"
            text={solid.text}
            loading={solid.loading}
            onPress={solid.onPress}
            style={[pageButton, !vertical && styles.half]}
          />
        </View>
      </PageFoot>
    }
  />
)

/**
 * Read once, when the module loads. The component above may still use the styles, since it runs
 * only after the whole module has been evaluated. The flex of half shares out the width of a row;
 * in a column it would act on the height, so it is left off there.
 */
const { grey, purple } = themeColors()
const styles = StyleSheet.create({
  section: { paddingHorizontal: moderateScale(20), paddingTop: moderateScale(8) },
  header: { ...font.semibold, marginBottom: moderateScale(6), color: purple.text },
  content: { marginTop: moderateScale(32) },
  guide: {
    marginBottom: moderateScale(8),
    lineHeight: moderateScale(18),
    color: grey.mild,
    textAlign: 'center',
  },
  row: { flexDirection: 'row', gap: moderateScale(8) },
  column: { gap: moderateScale(8) },
  half: { flex: 1 },
})
