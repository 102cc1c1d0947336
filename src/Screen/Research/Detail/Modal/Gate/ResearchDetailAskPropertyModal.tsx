/*
 * Puts the member through the unanswered screening questions of a project, one at a time. The
 * condition to ask comes from the property store; confirming saves the picked values there, which
 * leads to the next condition or to none, and then the modal hides itself. The picks are local
 * state that is emptied after each successful save.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { RadioButton } from '@/Component/Choice'
import { CloseCross } from '@/Component/Modal/CloseCross'
import { ScrollingPart } from '@/Component/Modal/ScrollingPart'
import { Sheet } from '@/Component/Modal/Sheet'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useBusy } from '@/Helper/useBusy'
import { PROJECT_LOGS } from '@/Model/logs/project'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { chooseAnswer } from '@/Segment/Research/chooseAnswer'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useAdvancedPropertyStore } from '@/Store/Member/advancedPropertyStore'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { useReading } from '@/Store/useReading'

/** The condition that the member has to answer next, with its question. */
const useAskedCondition = () => {
  // The conditions belong to the project, while the member's answers are in the property store, so
  // both are needed to find what is still open.
  const conditions = useResearchDetailScreenStore(state => state.researchDetail.advancedConditions)
  return useReading(() => {
    const { doesUserHaveToAnswerAdvancedPropertyQuestions, getAnswerRequiringCondition } =
      useAdvancedPropertyStore.getState()
    // Asked first, so undefined stands for nothing left to answer and the modal can close on it.
    if (!doesUserHaveToAnswerAdvancedPropertyQuestions({ conditions })) return undefined
    return getAnswerRequiringCondition({ conditions })
  })
}

/** Asks one screening question after the other, and closes once none is left. */
export const ResearchDetailAskPropertyModal = () => {
  const { goBack } = useAppNavigation()
  const condition = useAskedCondition()
  const question = condition?.question
  // Starts with the values handed over when the modal was opened, if there are any. The function
  // form reads them once, on the first render, so they don't overwrite later picks.
  const [picked, setPicked] = useState(
    () => useResearchDetailScreenStore.getState().opening?.selectedValues ?? [],
  )
  const [saving, run] = useBusy()

  const isDone = !question
  // Hiding the modal writes to a store, which mustn't happen during rendering, so it waits for the
  // effect. The early return below has to stay after the hooks, since React needs them called in
  // the same order on each render.
  useEffect(() => {
    if (isDone) useResearchDetailScreenStore.getState().setResearchDetailModalVisible(false)
  }, [isDone])
  if (!question) return null

  // A missing limit and a limit of 0 both count as 1, so an answer is always required and a
  // question without limits is single choice.
  const least = question.minChoiceNum || 1
  const most = question.maxChoiceNum || 1
  // The card may have asked another question.
  const chosen = picked.filter(value => question.options.some(option => option.value === value))

  const onPressOption = (value: string) => {
    // Only multiple choice can be full. With most at 3 and three values chosen, a fourth is
    // ignored, while tapping a chosen one still goes through. In single choice a tap always
    // reaches chooseAnswer, so the member can change the pick.
    const isFull = most > 1 && chosen.length >= most
    if (!isFull || chosen.includes(value)) setPicked(chooseAnswer(chosen, value, most))
  }

  // Saves the filtered choice, not the raw picks, so values that belong to no option of this
  // question are never sent.
  const confirm = async () => {
    makeFirebaseLogEvent(PROJECT_LOGS.detail.update_advanced_property)
    const saved = await useAdvancedPropertyStore.getState().updateAdvancedProperty({
      researchId: useResearchDetailScreenStore.getState().researchDetail._id,
      properties: [{ key: condition.key, values: chosen }],
    })
    // After a failed save the picks stay, and the member can confirm again without choosing anew.
    if (saved) setPicked([])
  }

  // The cross goes back from the screen instead of hiding the sheet, so the questions can't be
  // skipped that way.
  return (
    <Sheet style={styles.sheet}>
      <View style={styles.top}>
        <CloseCross onPress={goBack} />
      </View>
      <ScrollingPart contentContainerStyle={styles.content} style={styles.scroll}>
        <Text role="heading" style={styles.title}>
          아래 질문에 답변해 주세요.
        </Text>
        <Text lineBreakStrategyIOS="hangul-word" style={styles.guide}>
          특수한 참여자를 모집하고 있어요. 보다 신뢰성 있는 데이터 수집에 기여해 주세요!
        </Text>
        <Text lineBreakStrategyIOS="hangul-word" style={styles.question}>
          {most > 1 ? `${question.content} (최대 ${most}개)` : question.content}
        </Text>
        {question.options.map(({ content, value }) => (
          <RadioButton
            key={value}
            text={content}
            squareShaped={most > 1}
            selected={chosen.includes(value)}
            onPress={() => onPressOption(value)}
            skipBottomMargin
            style={styles.option}
            textStyle={styles.optionText}
            selectedTextStyle={styles.chosenText}
          />
        ))}
      </ScrollingPart>
      <View style={styles.foot}>
        <RadiusButtonNew
          text="확인"
          loadingText="잠시 기다려주세요"
          loading={saving}
          disabled={chosen.length < least}
          onPress={() => run(confirm)}
        />
      </View>
    </Sheet>
  )
}

const { grey } = themeColors()
/**
 * Shared by the plain and the chosen option style, so choosing an option doesn't change its size
 * or line height.
 */
const optionText = { fontSize: moderateScale(14), lineHeight: moderateScale(22) }
const styles = StyleSheet.create({
  sheet: { width: '100%', height: '64%' },
  top: { alignItems: 'flex-end', paddingTop: 16, paddingHorizontal: 16 },
  scroll: { flexGrow: 1 },
  content: { paddingBottom: moderateScale(16), paddingHorizontal: moderateScale(20) },
  title: { ...font.bold, fontSize: moderateScale(20), color: grey.black },
  guide: {
    ...font.medium,
    marginTop: moderateScale(8),
    fontSize: moderateScale(13),
    lineHeight: moderateScale(20),
    color: grey.mild,
  },
  question: {
    ...font.bold,
    marginTop: moderateScale(24),
    marginBottom: moderateScale(8),
    fontSize: moderateScale(15),
    lineHeight: moderateScale(23),
    color: grey.deep,
  },
  option: { minHeight: 40, paddingVertical: moderateScale(9) },
  optionText: { ...optionText, color: grey.main },
  chosenText: { ...font.semibold, ...optionText, color: grey.black },
  foot: { paddingBottom: moderateScale(20), paddingHorizontal: moderateScale(20) },
})
