/*
 * Shows the one sentence that the rules give for the wizard's present state, or nothing when they
 * give none.
 */
import { StyleSheet, Text } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { getExtensionNotice } from './extensionRules'
import { useResearchExtendScreenStore } from './researchExtendScreenStore'

/** Stands above the button that it speaks of. */
export const ResearchExtendNotice = () => {
  // The rule can serve as the selector itself, since the store's state holds the three fields that
  // it reads.
  const notice = useResearchExtendScreenStore(getExtensionNotice)
  return (
    notice && (
      <Text lineBreakStrategyIOS="hangul-word" style={styles.notice}>
        {notice}
      </Text>
    )
  )
}

/**
 * Read once when the module loads, so the styles keep the colours of that moment.
 */
const { blue, grey } = themeColors()
const styles = StyleSheet.create({
  notice: {
    paddingHorizontal: moderateScale(16),
    paddingBottom: moderateScale(14),
    backgroundColor: blue.mild,
    ...font.regular,
    fontSize: moderateScale(13),
    lineHeight: moderateScale(20),
    color: grey.main,
  },
})
