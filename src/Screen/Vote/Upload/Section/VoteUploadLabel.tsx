/*
 * Draws the small heading above a part of the page. The heading role lets screen readers announce
 * it as one, and the margins set it closer to what follows than to what precedes.
 */
import { StyleSheet } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

export const VoteUploadLabel = ({ text }: { text: string }) => (
  <SectionContainer style={styles.section}>
    <H4 role="heading" style={styles.text}>
      {text}
    </H4>
  </SectionContainer>
)

const styles = StyleSheet.create({
  section: { marginTop: moderateScale(24), marginBottom: moderateScale(8) },
  text: { ...font.medium, color: themeColors().grey.mild },
})
