/*
 * Shows the project's description, or a hiding text from the dynamic constants when the viewer may
 * not read it yet. Below it, a notice about personal data appears for those whose participation in
 * this project is in the research store. The two have conditions of their own: the notice does not
 * ask the visibility hook.
 */
import { StyleSheet, Text, View } from 'react-native'
import { SectionHeaderText } from '@/Component/Text'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { useResearchStore } from '@/Store/Research/researchStore'
import { useVisibleParts } from './useVisibleParts'

export const ResearchDetailContentSection = () => {
  const content = useResearchDetailScreenStore(state => state.researchDetail.content)
  const hidingText = useDynamicResearchConstant(state => state.RESEARCH_CONTENT_HIDING_TEXT)
  // One flag decides both which text is shown and whether it can be selected, so the hiding text
  // cannot be selected for copying.
  const visible = useVisibleParts()
  return (
    <View style={styles.section}>
      <SectionHeaderText title="내용" style={styles.header} />
      <Text selectable={visible.contents} lineBreakStrategyIOS="hangul-word" style={styles.content}>
        {visible.contents ? content : hidingText}
      </Text>
      <PersonalInfoNotice />
    </View>
  )
}

/** For those who took part: what becomes of what they told. */
const PersonalInfoNotice = () => {
  const research = useResearchDetailScreenStore(state => state.researchDetail)
  // `some` gives a boolean, so a new list of participations causes a render only when the answer
  // changes. With an empty list it is false and the notice stays away.
  const participated = useResearchStore(state =>
    state.researchParticipations.some(({ researchId }) => researchId === research._id),
  )
  // Both must hold: a participation in this very project, and usePersonalInfoPurpose set on it.
  // Returning null also leaves out the notice's top margin.
  if (!participated || !research.usePersonalInfoPurpose) return null
  // Each pair is a label, which is the line's key as well, and a field of the project. An
  // undefined field becomes an empty text through the default in the destructuring, so its line
  // still appears with the label alone. The default does not cover null, which would be printed as
  // a word.
  return (
    <View style={styles.notice}>
      <Text style={styles.noticeTitle}>{'ℹ\uFE0F 개인정보 수집 및 이용 안내'}</Text>
      {[
        ['개인정보 수집 목적', research.personalInfoProcessorCollectPurpose],
        ['개인정보 수집 항목', research.personalInfoProcessorCollectItems],
        ['개인정보 보유 및 이용 기간', research.personalInfoProcessorUsagePeriod],
        ['개인정보 처리 담당자 연락처', research.personalInfoProcessorContact],
      ].map(([label, text = '']) => (
        <Text key={label} selectable lineBreakStrategyIOS="hangul-word" style={styles.noticeText}>
          {` - ${label}: ${text}`}
        </Text>
      ))}
    </View>
  )
}

const { grey } = themeColors()
const styles = StyleSheet.create({
  section: { paddingTop: moderateScale(24), paddingHorizontal: moderateScale(20) },
  header: { marginBottom: moderateScale(10) },
  content: {
    ...font.regular,
    fontSize: moderateScale(14),
    lineHeight: moderateScale(23),
    color: grey.deep,
  },
  notice: { gap: moderateScale(4), marginTop: 24 },
  noticeTitle: { ...font.semibold, fontSize: moderateScale(13), color: grey.main },
  noticeText: {
    ...font.regular,
    fontSize: moderateScale(12),
    lineHeight: moderateScale(19),
    color: grey.mild,
  },
})
