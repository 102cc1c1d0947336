/*
 * Tells readers in a small pill that whoever comments on this vote shows their gender and age. The
 * section decides for itself whether it appears: it reads one flag of the vote from the screen's
 * store and renders nothing when the flag is false or missing, so VoteSections can list it without
 * a condition.
 */
import { StyleSheet, Text, View } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { GendersPicture } from '@/Resource/GendersPicture'
import { useVoteDetailContext } from '../VoteDetailProvider'

export const VoteDetailRevealDemoInfoSection = () => {
  const revealDemoInfo = useVoteDetailContext(state => state.voteDetail.revealDemoInfo)
  if (!revealDemoInfo) return null
  return (
    <SectionContainer style={styles.section}>
      <View style={styles.pill}>
        <View style={styles.badge}>
          <GendersPicture />
        </View>
        <Text lineBreakStrategyIOS="hangul-word" style={styles.text}>
          댓글 작성 시 성별/연령이 공개되는 게시글이에요
        </Text>
      </View>
    </SectionContainer>
  )
}

/**
 * The component above may use these constants because its body runs only after the whole module
 * has been evaluated.
 */
const { grey, purple } = themeColors()
const styles = StyleSheet.create({
  section: { marginBottom: moderateScale(20) },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(10),
    padding: moderateScale(6),
    paddingRight: moderateScale(16),
    borderWidth: 1,
    borderColor: purple.pastel,
    borderRadius: 100,
  },
  badge: { padding: 6, borderRadius: 100, backgroundColor: purple.mild },
  text: {
    flex: 1,
    ...font.medium,
    fontSize: moderateScale(12),
    lineHeight: moderateScale(17),
    color: grey.main,
  },
})
