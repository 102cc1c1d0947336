/*
 * Draws a screening question with its options and keeps the choice made on the card. A list too
 * long for its space moves on by one row at a time: a timer scrolls and sets `first`, and that
 * change starts the next timer. A drag ends this, and reduced motion keeps it from running. A
 * press updates the choice and may open the project with the chosen values.
 */
import { useEffect, useRef, useState } from 'react'
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native'
import { RadioButton } from '@/Component/Choice'
import { useReduceMotion } from '@/Component/Motion/useReduceMotion'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import type { PropertyQuestion } from '@/Model/conditions'
import type { Research } from '@/Model/research'
import type { AppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { chooseAnswer } from './chooseAnswer'

/** Above and below each option, so that a finger finds it. */
const ROOM = 10
/**
 * The height of one row, 40 before scaling. The scrolling counts in it, so it has to follow the
 * rows' real height and padding, or the list stops between two rows.
 */
const STEP = moderateScale(20) + 2 * ROOM
/**
 * In milliseconds.
 */
const STEP_TIME = 2000
/** So many options have room; a longer list moves by itself. */
const ROWS_ON_SHOW = 4
/** Options further down are drawn fainter, but every one can be read. */
const FAINTEST = 0.6

interface Props {
  research: Research
  question: PropertyQuestion
  navigation: AppNavigation
}

/** A project's screening question on its card. An answer opens the project, which goes on from there. */
export const ResearchAskProperty = ({ research, question, navigation }: Props) => {
  const { content, options = [], maxChoiceNum } = question
  const [chosen, setChosen] = useState<string[]>([])
  // The top row as the timer left it. Dragging doesn't update it, but also stops the timer.
  const [first, setFirst] = useState(0)
  // Never set back, so a list once dragged stays still as long as the card is mounted.
  const [heldStill, setHeldStill] = useState(false)
  const list = useRef<ScrollView>(null)
  const isCalm = useReduceMotion()
  const moves = options.length > ROWS_ON_SHOW && !heldStill && !isCalm

  useEffect(() => {
    if (!moves) return
    const moving = setTimeout(() => {
      // With six options `first` runs 0, 1, 2 and then 0 again, as 2 + 4 reaches the end.
      const next = first + ROWS_ON_SHOW < options.length ? first + 1 : 0
      list.current?.scrollTo({ y: next * STEP, animated: true })
      setFirst(next)
    }, STEP_TIME)
    // Also stops a pending step when the list is dragged or the card goes away.
    return () => clearTimeout(moving)
  }, [moves, first, options.length])

  const onPressOption = (value: string) => {
    const selectedValues = chooseAnswer(chosen, value, maxChoiceNum)
    setChosen(selectedValues)
    // A press that leaves its value out of the choice stays on the card. The new values are passed
    // on directly, since `chosen` still holds the old ones in this call.
    if (selectedValues.includes(value))
      navigation.navigate('ResearchDetailScreen', { research: { ...research, selectedValues } })
  }

  // The outer `Pressable` has no action: it catches presses beside the options, which could
  // otherwise reach a card around it. While the list moves, the top row has opacity 1, the next
  // 0.75, and the rest stop at 0.6.
  return (
    <Pressable accessible={false} tabIndex={-1} style={styles.block}>
      <Text lineBreakStrategyIOS="hangul-word" style={styles.question}>
        {content}
      </Text>
      <ScrollView
        ref={list}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        onScrollBeginDrag={() => setHeldStill(true)}
        style={styles.options}
      >
        {options.map((option, place) => (
          <RadioButton
            key={option.content}
            text={option.content}
            squareShaped={Number(maxChoiceNum) > 1}
            selected={chosen.includes(option.value)}
            onPress={() => onPressOption(option.value)}
            skipBottomMargin
            textStyle={styles.option}
            selectedTextStyle={styles.option}
            style={[
              styles.row,
              { opacity: moves ? Math.min(1, Math.max(FAINTEST, 1 - 0.25 * (place - first))) : 1 },
            ]}
          />
        ))}
      </ScrollView>
    </Pressable>
  )
}

const { grey } = themeColors()
const styles = StyleSheet.create({
  block: { gap: moderateScale(4), cursor: 'auto' },
  question: {
    ...font.bold,
    fontSize: moderateScale(16),
    lineHeight: moderateScale(23),
    color: grey.deep,
  },
  options: { maxHeight: moderateScale(175) },
  row: { paddingVertical: ROOM },
  option: { fontSize: moderateScale(13), color: grey.black },
})
