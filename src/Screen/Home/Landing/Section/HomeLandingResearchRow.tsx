/*
 * Draws one research project as a pressable white box in one of two layouts, chosen by whether its
 * credit is zero. Both layouts share one handler, which logs the row's index and then opens the
 * detail screen with the whole research object. In the layout with credit, a condition that still
 * wants an answer adds a picture and can replace the title.
 */
import { Pressable, StyleSheet, TouchableOpacity, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { CreditDisplayBox } from '@/Component/Credit'
import { shadowStyles } from '@/Component/Theme/globalStyles'
import { H1 } from '@/Component/Theme/PlainText'
import Svg, { Path } from '@/Device/svg'
import { moderateScale } from '@/Helper/scale'
import { HOME_LANDING_LOGS } from '@/Model/logs/home'
import type { Research } from '@/Model/research'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { saveActionLog } from '@/Store/eventLogging'
import { useAdvancedPropertyStore } from '@/Store/Member/advancedPropertyStore'
import { useUserStore } from '@/Store/Member/userStore'
import { useReading } from '@/Store/useReading'

interface Props {
  research: Research
  /** Its place among the rows. */
  index: number
}

/** A project; one that first wants an answer shows the question instead of its title. */
export const HomeLandingResearchRow = ({ research, index }: Props) => {
  const navigation = useAppNavigation()
  // The selector returns a boolean, so other changes to the user don't redraw the row.
  const isAuthor = useUserStore(state => state.user._id === research.authorId)
  // Read on both paths although only the layout with credit uses it: hooks must run in the same
  // order on each render, so this can't move below the early return.
  const condition = useReading(() =>
    useAdvancedPropertyStore
      .getState()
      .getAnswerRequiringCondition({ conditions: research.advancedConditions }),
  )

  const open = () => {
    // The index counts from 0 and goes out as text, so the top row logs '0'.
    saveActionLog(HOME_LANDING_LOGS.research.goto_research_detail({ index: `${index}` }))
    navigation.navigate('ResearchDetailScreen', { research })
  }

  // Box and button both call the handler, but the innermost touchable takes the press, so one tap
  // opens the screen once. The box is kept out of the accessibility tree and the tab order, which
  // leaves the button as the single stop for that action.
  if (research.credit === 0)
    return (
      <Pressable accessible={false} tabIndex={-1} onPress={open} style={[styles.box, shadowStyles.default]}>
        <H1 style={[styles.title, styles.titleOverButton]}>{research.title}</H1>
        <RadiusButtonV3
          text="리서처 도와주기"
          TextRightIcon={<ResearchHelpIcon />}
          variant="INVERTED"
          onPress={open}
          style={styles.button}
        />
      </Pressable>
    )
  // With a condition, other members see the picture and the question, while the author sees the
  // picture beside the project's own title. Without one, there is just the title.
  return (
    <TouchableOpacity role="link" onPress={open} style={[styles.box, styles.row, shadowStyles.default]}>
      {condition && (
        <View style={styles.question}>
          <QuestionPicture />
        </View>
      )}
      <H1 props={{ numberOfLines: 2 }} style={[styles.title, styles.rowTitle]}>
        {condition && !isAuthor ? condition.question?.content : research.title}
      </H1>
      <CreditDisplayBox credit={research.credit} />
    </TouchableOpacity>
  )
}

const QuestionPicture = () => (
  <Svg width={18} height={18} viewBox="0 0 18 18">
    <Path
      d="M5.800 6.200a3.300 3.300 0 1 1 5 2.800c-1.100.700-1.700 1.300-1.700 2.500M9.100 14.600h.010"
      fill="none"
      stroke="#654CF0"
      strokeWidth={2.2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)

/** A sheet with a folded corner and two lines. */
const ResearchHelpIcon = () => (
  <Svg width={16} height={18} viewBox="0 0 16 18">
    <Path
      d="M9.500 1.500H4A2 2 0 0 0 2 3.500v11a2 2 0 0 0 2 2h8a2 2 0 0 0 2-2V6zM9.500 1.500V6H14M5 9.700h6M5 12.700h6"
      fill="none"
      stroke="#654CF0"
      strokeWidth={1.167}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)

/**
 * In rowTitle, flex 1 with minWidth 0 lets a long title shrink and wrap, so the credit box keeps
 * its place at the right.
 */
const styles = StyleSheet.create({
  box: { marginBottom: 8, padding: 16, borderRadius: 16, backgroundColor: '#FFFFFF' },
  row: { flexDirection: 'row', alignItems: 'center' },
  question: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    marginRight: 8,
    borderRadius: 8,
    backgroundColor: '#efedff',
  },
  title: { ...font.semibold, lineHeight: moderateScale(21), color: '#37373E' },
  rowTitle: { flex: 1, minWidth: 0, marginRight: 8 },
  titleOverButton: { marginBottom: 16 },
  button: { minHeight: 40 },
})
