/*
 * Shows the vote's body as text that can be selected. The selector picks the content alone, so the
 * section doesn't depend on the vote's other fields.
 */
import { StyleSheet, Text } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useVoteDetailContext } from '../VoteDetailProvider'

/**
 * The line break strategy works on iOS only, where it keeps Korean words whole.
 */
export const VoteDetailContentSection = () => {
  const content = useVoteDetailContext(state => state.voteDetail.content)
  return (
    <SectionContainer>
      <Text selectable lineBreakStrategyIOS="hangul-word" style={styles.content}>
        {content}
      </Text>
    </SectionContainer>
  )
}

const styles = StyleSheet.create({
  content: {
    ...font.regular,
    fontSize: moderateScale(15),
    lineHeight: moderateScale(24),
    color: themeColors().grey.deep,
  },
})
