/*
 * Sets the shared upload guide into the page with a margin above; it holds no state and passes
 * nothing on.
 */
import { StyleSheet } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { VoteUploadGuide } from '@/Component/Vote'
import { moderateScale } from '@/Helper/scale'

export const VoteUploadGuideSection = () => (
  <SectionContainer style={styles.section}>
    <VoteUploadGuide />
  </SectionContainer>
)

const styles = StyleSheet.create({ section: { marginTop: moderateScale(24) } })
