/*
 * Lets the member record today's emotion, or look at the recorded one and change it. The page is
 * in one of two modes, derived from the saved record and a local `editing` flag, and the grid, the
 * highlight and the buttons all follow it. A pick stays local until the button sends it through
 * the context's `updateTodayEmotion`; the saved record then comes back from the context and turns
 * the page to its read-only look.
 */
import { useState } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { FastImageContainer, ScrollViewPage, SectionContainer } from '@/Component/Container'
import { CalendarSymbol } from '@/Component/Symbol'
import { H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { HOME_DAILYCONTENT_LOGS } from '@/Model/logs/dailyContent'
import { OPERATION_RESOURCE_PREFIX } from '@/Model/settings'
import { useDynamicOperationConstant } from '@/Store/Constants/dynamicOperationConstant'
import { saveActionLog } from '@/Store/eventLogging'
import { useDailyContentContext } from '../DailyContentScreenProvider'
import { HomeDailyContentHeader } from '../HomeDailyContentHeader'
import { FinishDayButton, PageFoot, PageTitle, pageButton } from '../pageParts'

/** How the member feels today. */
export const DailyContentEmotionPage = () => {
  const context = useDailyContentContext()
  const { todayDailyEmotion, participating, didNotCheckTodayDailyAccomplishment } = context
  const emotions = useDynamicOperationConstant(state => state.EMOTIONS)
  const [editing, setEditing] = useState(false)
  // The choice not yet sent. It is not filled from the saved record, so on a page opened with one,
  // editing starts with nothing highlighted.
  const [picked, setPicked] = useState<string>()
  // Without a record the page is editable whatever `editing` says; the flag matters only once
  // there is one.
  const editable = !todayDailyEmotion || editing
  // While editing, the local pick is shown even if it is empty; otherwise the saved emotion is.
  const highlighted = editable ? picked : todayDailyEmotion?.mainEmotion
  // Follows the pick and not the highlight: a page opened on a saved record shows no description,
  // while one just saved here keeps it.
  const description = emotions.find(({ value }) => value === picked)?.description

  // A second tap on the same emotion clears the pick, which disables the record button again.
  const toggleSelectedEmotion = (value: string) => setPicked(value === picked ? undefined : value)
  const onPressUpdateEmotion = async () => {
    // Also narrows the type, since the request needs an emotion.
    if (!picked) return
    // The id is undefined for a first record, and that is how the action tells a new one from a
    // change.
    const saved = await context.updateTodayEmotion({
      dailyEmotionId: todayDailyEmotion?._id,
      mainEmotion: picked,
    })
    // After a failed save, editing and the pick are kept, so the member can press again. For a
    // first record the flag is already false, and the new record itself ends the editable mode.
    if (saved) setEditing(false)
  }
  const onPressEdit = () => {
    saveActionLog(HOME_DAILYCONTENT_LOGS.emotion_page.start_emotion_edit)
    setEditing(true)
  }

  // The foot's key changes with the mode, so it is mounted anew when recording turns into viewing
  // or back. While the day's gift waits, the finish button takes the place of the description, the
  // calendar and both record buttons, in either mode.
  return (
    <ScrollViewPage
      UpperPart={<HomeDailyContentHeader credit={10} />}
      PageContent={
        <SectionContainer style={styles.section}>
          <PageTitle>오늘 기분이 어떠신가요?</PageTitle>
          <View role="radiogroup" aria-label="오늘의 감정" style={styles.grid}>
            {emotions.map(({ value, name }) => (
              <TouchableOpacity
                key={value}
                role="radio"
                aria-checked={value === highlighted}
                aria-label={name}
                disabled={!editable}
                activeOpacity={0.7}
                onPress={() => toggleSelectedEmotion(value)}
                style={[styles.cell, value === highlighted && (editable ? styles.picked : styles.recorded)]}
              >
                <FastImageContainer
                  source={{ uri: `${OPERATION_RESOURCE_PREFIX}/daily-emotions/${value}.png` }}
                  style={[styles.picture, !editable && styles.faded]}
                />
              </TouchableOpacity>
            ))}
          </View>
        </SectionContainer>
      }
      BottomPart={
        <PageFoot key={editable ? 'RECORD' : 'RECORDED'}>
          {didNotCheckTodayDailyAccomplishment ? (
            <FinishDayButton />
          ) : (
            <>
              {description && <H2 style={styles.description}>{description}</H2>}
              <View style={styles.row}>
                {!editable && (
                  <TouchableOpacity
                    accessibilityRole="button"
                    accessibilityLabel="감정 달력"
                    activeOpacity={0.7}
                    onPress={context.gotoMonthlyEmotion}
                    style={styles.calendar}
                  >
                    <CalendarSymbol size={24} color={themeColors().purple.main} strokeWidth={1.5} />
                  </TouchableOpacity>
                )}
                {editable ? (
                  <RadiusButtonV3
                    color="PURPLE"
                    text="기록하기"
                    disabled={!picked}
                    loading={participating}
                    onPress={onPressUpdateEmotion}
                    style={[pageButton, styles.main]}
                  />
                ) : (
                  <RadiusButtonV3
                    color="PURPLE"
                    variant="HOLLOW"
                    text="수정하기"
                    onPress={onPressEdit}
                    style={[pageButton, styles.main]}
                  />
                )}
              </View>
            </>
          )}
        </PageFoot>
      }
    />
  )
}

const { grey, purple } = themeColors()
/**
 * Three cells of 31.5% fill 94.5% of a row, and `space-between` shares the other 5.5% between the
 * two gaps; a fourth cell wraps. The picked and recorded colours come later in the style array
 * than `cell`, so they replace its background.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: moderateScale(20), paddingTop: moderateScale(8) },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: moderateScale(10),
    marginTop: moderateScale(20),
  },
  cell: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '31.5%',
    aspectRatio: 1,
    borderRadius: 16,
    backgroundColor: '#F7F8FA',
  },
  picked: { backgroundColor: purple.light },
  recorded: { backgroundColor: '#D5D8E0' },
  picture: { width: '70%', aspectRatio: 1 },
  faded: { opacity: 0.5 },
  description: { lineHeight: moderateScale(21), color: grey.main, textAlign: 'center' },
  row: { flexDirection: 'row', gap: moderateScale(8) },
  calendar: {
    alignItems: 'center',
    justifyContent: 'center',
    width: moderateScale(48),
    height: moderateScale(48),
    borderRadius: 8,
    backgroundColor: purple.mild,
  },
  main: { flex: 1 },
})
