/*
 * Lets the member record getting up and going to bed, one row at a time. judgeRecording turns the
 * targets, the present minute and today's records into the titles and flags that shape the page. A
 * press on a row selects it, record sends it to the operation store, and the answer's message then
 * replaces the record button with the way onward. Changing the targets goes through setEditMode,
 * which makes the parent swap this page for the editor, so selection and message are gone
 * afterwards.
 */
import { useState } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { ScrollViewPage, SectionContainer } from '@/Component/Container'
import { CheckSymbol } from '@/Component/Symbol'
import { H1, H2, H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { now } from '@/Helper/clock'
import { moderateScale } from '@/Helper/scale'
import { useBusy } from '@/Helper/useBusy'
import { HOME_DAILYCONTENT_LOGS } from '@/Model/logs/dailyContent'
import { font } from '@/Resource/font'
import { useDynamicOperationConstant } from '@/Store/Constants/dynamicOperationConstant'
import { saveActionLog } from '@/Store/eventLogging'
import { useOperationStore } from '@/Store/operationStore'
import { useDailyContentContext } from '../DailyContentScreenProvider'
import { HomeDailyContentHeader } from '../HomeDailyContentHeader'
import {
  FinishDayButton,
  MoreCreditButton,
  PageFoot,
  PageSubtitle,
  PageTitle,
  pageButton,
} from '../pageParts'
import { ClockPicture } from './ClockPicture'
import { formatMinute, judgeRecording } from './sleepRules'

/**
 * The same two values name the row and go to the store as the type of the record.
 */
type Row = 'WAKEUP' | 'SLEEP'

/**
 * Both targets are minutes and must be set. The parent shows the setup page until they are.
 */
interface Props {
  wakeupTime: number
  sleepTime: number
  setEditMode: (editing: boolean) => void
}

const { record_wakeup_time, record_sleep_time } = HOME_DAILYCONTENT_LOGS.sleep_page

/** The member notes when they got up and when they go to bed. */
export const RecordPage = ({ wakeupTime, sleepTime, setEditMode }: Props) => {
  const context = useDailyContentContext()
  const { minute, participateTodayWakeup, participateTodaySleep, nextDailyContent } = context
  const shortestTerm = useDynamicOperationConstant(state => state.MIN_WAKE_SLEEP_TERM)
  const [selected, setSelected] = useState<Row>()
  // Holds the answer to the latest record made on this page. It is empty after a new mount, even
  // if something was recorded earlier today.
  const [message, setMessage] = useState<string>()
  const [recording, run] = useBusy()
  // Judged again in each render, so the titles follow the minute from the context. Its isRightTime
  // lifts the amount in the header from 5 to 6, and its isTooShort locks both rows and brings up
  // the reset box.
  const day = judgeRecording({
    wakeupTime,
    sleepTime,
    minute,
    participateTodayWakeup,
    participateTodaySleep,
    shortestTerm,
  })
  const isComplete = participateTodayWakeup && participateTodaySleep

  const record = () =>
    run(async () => {
      // The button is disabled without a selection, and this also narrows the type for the call
      // below.
      if (!selected) return
      // The time sent is read from the clock at the press, not taken from the context's minute,
      // and goes out in UTC, as toISOString writes it.
      const result = await useOperationStore
        .getState()
        .createDailySleep({ type: selected, calledAt: now().toISOString() })
      // A failed record leaves selection and message as they were, so the same button can be
      // pressed again. Nothing is logged for it.
      if (!result.succeed) return
      saveActionLog(selected === 'WAKEUP' ? record_wakeup_time : record_sleep_time)
      // Clearing the selection and setting the message belong together: only both make canRecord
      // below false and bring the onward button.
      setSelected(undefined)
      setMessage(result.recordResultMessage)
    })

  // The const assertion keeps each type as a literal, so that it fits setSelected.
  const rows = [
    { type: 'WAKEUP', label: '기상 시간', time: wakeupTime, done: participateTodayWakeup },
    { type: 'SLEEP', label: '취침 시간', time: sleepTime, done: participateTodaySleep },
  ] as const

  // At first there is neither selection nor message, so the record button stands there, disabled.
  // Selecting WAKEUP enables it. Once recorded, the message is set and the selection gone, and the
  // value turns false. Selecting SLEEP makes it true again, until both are recorded. It is also
  // the key of the foot, which is therefore mounted anew at each change.
  const canRecord = !isComplete && (selected || !message)
  // Finishing the day comes before all else, then recording, then moving on.
  const getButton = () => {
    if (context.didNotCheckTodayDailyAccomplishment) return <FinishDayButton />
    if (canRecord) {
      return (
        <RadiusButtonV3
          color="PURPLE"
          text="기록하기"
          disabled={!selected}
          loading={recording}
          onPress={record}
          style={pageButton}
        />
      )
    }
    // Both remaining buttons call the same function and differ only in what they offer the member.
    if (nextDailyContent) return <MoreCreditButton onPress={context.gotoNextDailyContent} />
    return (
      <RadiusButtonV3 color="PURPLE" text="확인" onPress={context.gotoNextDailyContent} style={pageButton} />
    )
  }

  return (
    <ScrollViewPage
      UpperPart={<HomeDailyContentHeader credit={day.isRightTime ? 6 : 5} />}
      PageContent={
        <SectionContainer style={styles.section}>
          <PageTitle>{day.title}</PageTitle>
          {day.subtitle ? <PageSubtitle>{day.subtitle}</PageSubtitle> : null}
          {day.isTooShort && <ResetBox shortestTerm={shortestTerm} onPress={() => setEditMode(true)} />}
          <View role="radiogroup" style={styles.rows}>
            {rows.map(({ type, label, time, done }) => {
              // Pressing the selected row again clears the selection, which disables the record
              // button.
              const isSelected = type === selected
              // A grey row can't be pressed. With targets too close together this holds for both
              // rows, so nothing can be selected until they are changed. The clock turns grey only
              // for a recorded row.
              const isGrey = done || day.isTooShort
              return (
                <TouchableOpacity
                  key={type}
                  role="radio"
                  aria-checked={isSelected}
                  disabled={isGrey}
                  activeOpacity={0.7}
                  onPress={() => setSelected(isSelected ? undefined : type)}
                  style={[styles.row, isSelected && styles.selected]}
                >
                  <ClockPicture done={done} />
                  <H2 style={[styles.label, isSelected && styles.purple, isGrey && styles.grey]}>{label}</H2>
                  <H1 style={[styles.time, isSelected && styles.purple, isGrey && styles.grey]}>
                    {formatMinute(time)}
                  </H1>
                  {(done || isSelected) && (
                    <CheckSymbol size={20} color={done ? grey.unfocused : purple.main} />
                  )}
                </TouchableOpacity>
              )
            })}
          </View>
          <TouchableOpacity accessibilityRole="button" onPress={() => setEditMode(true)} style={styles.link}>
            <H3 style={styles.linkText}>{'목표 시간 변경하기  >'}</H3>
          </TouchableOpacity>
        </SectionContainer>
      }
      BottomPart={
        <PageFoot key={canRecord ? 'RECORD' : 'RECORDED'}>
          {message && !context.didNotCheckTodayDailyAccomplishment && (
            <H2 style={styles.message}>{message}</H2>
          )}
          {getButton()}
        </PageFoot>
      }
    />
  )
}

/**
 * Tells the member that the targets lie too close together and leads to the editor. The shortest
 * term is in minutes and shown in whole hours: 240 becomes 4.
 */
const ResetBox = ({ shortestTerm, onPress }: { shortestTerm: number; onPress: () => void }) => (
  <View style={styles.reset}>
    <H2 style={styles.resetTitle}>현재 입력된 시간은 기상/취침 시간이 너무 짧아요!</H2>
    <H3 style={styles.resetText}>
      {`기상~취침 시간 격차가\n${Math.floor(shortestTerm / 60)}시간 이상 되도록 재설정해 주세요`}
    </H3>
    <RadiusButtonV3
      color="PURPLE"
      text="기상/취침 시간 다시 설정하기"
      onPress={onPress}
      style={styles.resetButton}
    />
  </View>
)

const { grey, purple, red } = themeColors()
/**
 * The border is there in each state and takes the background's colour until the row is selected,
 * so selecting moves nothing. In the text styles grey is listed after purple and wins where both
 * apply.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: moderateScale(20), paddingTop: moderateScale(8) },
  rows: { gap: moderateScale(10), marginTop: moderateScale(24) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(10),
    minHeight: moderateScale(64),
    paddingHorizontal: moderateScale(16),
    borderWidth: 1.5,
    borderColor: '#F7F8FA',
    borderRadius: 14,
    backgroundColor: '#F7F8FA',
  },
  selected: { borderColor: purple.light, backgroundColor: purple.mild },
  label: { flex: 1, color: grey.main },
  time: { ...font.bold, color: grey.deep },
  purple: { color: purple.text },
  grey: { color: grey.mild },
  link: { alignSelf: 'center', justifyContent: 'center', minHeight: 44, marginTop: moderateScale(8) },
  linkText: { color: grey.mild },
  message: {
    marginBottom: moderateScale(8),
    lineHeight: moderateScale(21),
    color: purple.text,
    textAlign: 'center',
  },
  reset: {
    alignItems: 'center',
    gap: moderateScale(6),
    marginTop: moderateScale(20),
    padding: moderateScale(16),
    borderRadius: 14,
    backgroundColor: '#FFF5F5',
  },
  resetTitle: { ...font.bold, color: red.text, textAlign: 'center' },
  resetText: { lineHeight: moderateScale(19), color: grey.main, textAlign: 'center' },
  resetButton: { alignSelf: 'stretch', minHeight: moderateScale(44), marginTop: moderateScale(6) },
})
