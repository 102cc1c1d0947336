/*
 * Lets the member pick today's emotion and record it, or change the one already recorded. The pick
 * stays local until the button sends it through updateDailyEmotion, which closes the popup once
 * the save succeeds. The choices, their descriptions and the greeting come from the operation
 * constants.
 */
import { useState } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { H1, H2, H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { now } from '@/Helper/clock'
import { moderateScale } from '@/Helper/scale'
import { useBusy } from '@/Helper/useBusy'
import { font } from '@/Resource/font'
import { useDynamicOperationConstant } from '@/Store/Constants/dynamicOperationConstant'
import { DailyEmotionImage } from './DailyEmotionImage'
import { useDailyEmotionContext } from './DailyEmotionScreenProvider'
import { getAskText } from './diaryDates'

/** While the card fades out, nothing on it is sent any more. */
export const TodayEmotionPopup = ({ closing }: { closing: boolean }) => {
  const focusedEmotion = useDailyEmotionContext(state => state.focusedEmotion)
  const updateDailyEmotion = useDailyEmotionContext(state => state.updateDailyEmotion)
  const emotions = useDynamicOperationConstant(state => state.EMOTIONS)
  const askTexts = useDynamicOperationConstant(state => state.EMOTION_ASK_TEXTS)
  // Computed once, so the question stays put if the hour turns while the card is open. At 10
  // o'clock getAskText takes the first entry whose hour is above 10.
  const [greeting] = useState(() => getAskText(askTexts, now().getHours()))
  // A recorded day starts with its emotion picked, so it can be changed at once; later changes of
  // focusedEmotion don't reach this state.
  const [picked, setPicked] = useState(focusedEmotion?.mainEmotion)
  const [loading, run] = useBusy()
  // Undefined without a pick or for a value the constants lack; then no face is faded and there is
  // no button to send with.
  const selected = emotions.find(({ value }) => value === picked)

  // Pressing the selected face again clears the pick, which hides the description and the button
  // but leaves the saved record untouched.
  return (
    <>
      <H1 role="heading" style={styles.title}>
        {greeting}
      </H1>
      <H3 style={styles.text}>톨바네 다이어리에 나의 감정을 기록해 보세요</H3>
      <View role="radiogroup" aria-label="오늘의 감정" style={styles.grid}>
        {emotions.map(({ value, name }) => (
          <TouchableOpacity
            key={value}
            role="radio"
            aria-checked={value === selected?.value}
            aria-label={name}
            activeOpacity={1}
            onPress={() => setPicked(value === selected?.value ? undefined : value)}
            style={[styles.cell, selected && value !== selected.value && styles.faded]}
          >
            <DailyEmotionImage mainEmotion={value} size={64} />
          </TouchableOpacity>
        ))}
      </View>
      {selected && (
        <>
          <H2 style={styles.description}>{selected.description}</H2>
          <RadiusButtonV3
            color="PURPLE"
            text={focusedEmotion ? '감정 수정하기' : '감정 기록하기'}
            loading={loading}
            loadingText="기록하는 중"
            disabled={closing}
            onPress={() => run(() => updateDailyEmotion({ mainEmotion: selected.value }))}
            style={styles.button}
          />
        </>
      )}
    </>
  )
}

const { grey } = themeColors()
/**
 * A third of the width for each cell puts three faces in a row.
 */
const styles = StyleSheet.create({
  title: { ...font.bold, fontSize: moderateScale(18), textAlign: 'center' },
  text: { marginTop: moderateScale(6), color: grey.mild, textAlign: 'center' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginVertical: moderateScale(16) },
  cell: { alignItems: 'center', width: '33.333%', paddingVertical: moderateScale(8) },
  faded: { opacity: 0.3 },
  description: { lineHeight: moderateScale(21), color: grey.main, textAlign: 'center' },
  button: { minHeight: 48, marginTop: moderateScale(16) },
})
