/*
 * Chooses what stands in a card's title place from the viewer's `standing`. The checks run in
 * order: a welcome project that is due, then the readable contents, then a hidden title, and last
 * the screening question. The first three share one pressable title, while the question is handed
 * to `ResearchAskProperty`.
 */
import { StyleSheet, Text } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import type { Research } from '@/Model/research'
import type { AppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { ResearchAskProperty } from './ResearchAskProperty'
import type { ResearchStanding } from './researchStanding'

interface Props {
  research: Research
  standing: ResearchStanding
  navigation: AppNavigation
  onPress: () => void
}

/** What a project is about, or what stands between the viewer and knowing it. */
export const TitlePart = ({ research, standing, navigation, onPress }: Props) => {
  // Read before the branches, though one alone needs it, because hooks have to run in the same
  // order on each render.
  const hidingText = useDynamicResearchConstant(state => state.RESEARCH_TITLE_HIDING_TEXT)
  const { needsWelcomeProject, seesContents, question, closed } = standing
  const titleStyle = [styles.title, closed && styles.closedTitle]
  const drawTitle = (title: string) => (
    <Text
      role="link"
      lineBreakStrategyIOS="hangul-word"
      numberOfLines={2}
      onPress={onPress}
      style={titleStyle}
    >
      {title}
    </Text>
  )

  // Comes before `seesContents`, so a viewer who may read the contents still gets this notice
  // while a welcome project is due. It doesn't reach authors, for whom the standing sets the flag
  // to false.
  if (needsWelcomeProject)
    return drawTitle('톨바네와 친해진 후 참여 가능 여부를 확인 할 수 있는 프로젝트입니다.')
  if (seesContents)
    return (
      <>
        {drawTitle(research.displayingTitle || research.title)}
        {research.target ? (
          <Text numberOfLines={1} style={styles.target}>
            {research.target}
          </Text>
        ) : null}
      </>
    )
  // With a question at hand, the `key` below remounts the component when the project changes, so
  // no local state carries over to another one.
  if (!question) return drawTitle(hidingText)
  return (
    <ResearchAskProperty key={research._id} research={research} question={question} navigation={navigation} />
  )
}

const { grey } = themeColors()
const styles = StyleSheet.create({
  title: {
    ...font.bold,
    fontSize: moderateScale(16),
    lineHeight: moderateScale(23),
    color: grey.deep,
  },
  closedTitle: { color: grey.mild },
  target: {
    ...font.regular,
    marginTop: moderateScale(4),
    fontSize: moderateScale(13),
    lineHeight: moderateScale(18),
    color: grey.mild,
  },
})
