/*
 * Draws the head of a project: its purpose beside the reward, then the title, then author and
 * organization. The visibility hook can swap the title for a hiding text, while the other parts
 * stay readable. Whether the project is closed is worked out once per render and given to both
 * reward and title, so that they agree.
 */
import { StyleSheet, Text, View } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { isResearchClosed } from '@/Helper/researchState'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { ResearchRewardsCredit } from '@/Segment/Research/ResearchRewardsCredit'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { useVisibleParts } from './useVisibleParts'

/** What the project is, what it gives and who asks. */
export const ResearchDetailInfoSection = () => {
  const research = useResearchDetailScreenStore(state => state.researchDetail)
  // The project holds only a value, and this list supplies the name to display. If no entry
  // matches, the Text stays empty but in place, which keeps the reward at the right end of the
  // row.
  const purposes = useDynamicResearchConstant(state => state.researchPurposes)
  const hidingText = useDynamicResearchConstant(state => state.RESEARCH_TITLE_HIDING_TEXT)
  // When the title may be read, an empty displayingTitle falls back to title, as `||` skips empty
  // texts too.
  const visible = useVisibleParts()
  const closed = isResearchClosed(research)
  // Both may be missing. Empty parts are filtered out before the join, so the dot stands only
  // between two texts: nickname "mint" and organization " Lab " give "by. mint • Lab", and a blank
  // organization gives "by. mint".
  const { author, organization } = research

  return (
    <View style={styles.section}>
      <View style={styles.row}>
        <Text style={styles.purpose}>
          {purposes.find(({ value }) => value === research.purpose)?.displayName}
        </Text>
        <ResearchRewardsCredit research={research} closed={closed} />
      </View>
      <Text
        role="heading"
        lineBreakStrategyIOS="hangul-word"
        style={[styles.title, closed && styles.closedTitle]}
      >
        {visible.contents ? research.displayingTitle || research.title : hidingText}
      </Text>
      <Text style={styles.author}>
        {[author?.nickname && `by. ${author.nickname}`, organization?.trim()].filter(Boolean).join(' • ')}
      </Text>
    </View>
  )
}

const { blue, grey } = themeColors()
/**
 * closedTitle overrides only the colour, and does so because it comes after title in the style
 * array.
 */
const styles = StyleSheet.create({
  section: {
    paddingTop: moderateScale(8),
    paddingBottom: moderateScale(20),
    paddingHorizontal: moderateScale(20),
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  purpose: { ...font.semibold, fontSize: moderateScale(13), color: blue.text },
  title: {
    ...font.bold,
    marginTop: moderateScale(10),
    fontSize: moderateScale(20),
    lineHeight: moderateScale(29),
    color: grey.black,
  },
  closedTitle: { color: grey.mild },
  author: {
    ...font.medium,
    marginTop: moderateScale(8),
    fontSize: moderateScale(13),
    color: grey.mild,
  },
})
