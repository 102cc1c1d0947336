/*
 * Shows the focused day when it isn't today, with a button that just closes the popup. A recorded
 * emotion brings its picture, score and description; otherwise a picture and a line tell a past
 * day from one still to come. The day and its record come from the screen's store, the emotion's
 * wording from the operation constants.
 */
import { StyleSheet, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { H1, H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { getUnifiedDateString, weekdays } from '@/Helper/serviceDay'
import { font } from '@/Resource/font'
import { useDynamicOperationConstant } from '@/Store/Constants/dynamicOperationConstant'
import { DailyEmotionImage } from './DailyEmotionImage'
import { useDailyEmotionContext } from './DailyEmotionScreenProvider'
import { CrystalBallPicture, TeddyBearPicture } from './diaryPictures'

/** Another day can only be looked at. */
export const NonTodayEmotionPopup = () => {
  const { year, month, date, dateString } = useDailyEmotionContext(state => state.focusedDate)
  const record = useDailyEmotionContext(state => state.focusedEmotion)
  const close = useDailyEmotionContext(state => state.closeEmotionPopup)
  const emotions = useDynamicOperationConstant(state => state.EMOTIONS)
  // Undefined both without a record and for a value the constants lack; either way getContent goes
  // on to the past or future text.
  const emotion = emotions.find(({ value }) => value === record?.mainEmotion)
  // Built from numbers, the date is in local time; the string '2026-02-01' would be read as UTC
  // and could land on the day before. February 1, 2026 gives index 0, a Sunday.
  const weekday = weekdays[new Date(year, month - 1, date).getDay()]

  const getContent = () => {
    // A missing or zero score yields null below, so no bare 0 ends up outside a text element.
    if (emotion) {
      return (
        <>
          <DailyEmotionImage mainEmotion={emotion.value} size={96} />
          {record?.score ? <H1 style={styles.score}>{`${record.score}점`}</H1> : null}
          <H2 style={styles.text}>{emotion.description}</H2>
        </>
      )
    }
    // Zero-padded strings with the year first sort like dates: '2026-02-28' comes before
    // '2026-03-01'.
    const isPast = dateString < getUnifiedDateString()
    return (
      <>
        {isPast ? <TeddyBearPicture /> : <CrystalBallPicture />}
        <H2 style={styles.text}>
          {isPast
            ? '감정 기록을 하지 않은 날이에요.'
            : '아직 다가오지 않은 날이에요\n과연 어떤 일이 일어날까요?'}
        </H2>
      </>
    )
  }

  return (
    <>
      <H1 role="heading" style={styles.title}>{`${year}.${month}.${date} ${weekday}요일`}</H1>
      <View style={styles.content}>{getContent()}</View>
      <RadiusButtonV3 color="PURPLE" text="확인" onPress={close} style={styles.button} />
    </>
  )
}

const { grey, purple } = themeColors()
const styles = StyleSheet.create({
  title: { ...font.bold, textAlign: 'center' },
  content: { alignItems: 'center', gap: moderateScale(12), marginVertical: moderateScale(24) },
  score: { ...font.bold, color: purple.text },
  text: { lineHeight: moderateScale(21), color: grey.main, textAlign: 'center' },
  button: { minHeight: 48 },
})
