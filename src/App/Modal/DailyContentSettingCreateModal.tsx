/*
 * Lets a member pick a new daily routine and saves it. Picks are kept in local state in the order
 * they were tapped; the confirm button opens up once the routine is full. Saving creates a setting
 * or updates the present one, logs the change, and then either closes the modal or moves on to the
 * question about sleep times.
 */
import { useState } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { SectionContainer } from '@/Component/Container'
import { FreeStyleModal } from '@/Component/Modal'
import { CheckSymbol } from '@/Component/Symbol'
import { H1 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useBusy } from '@/Helper/useBusy'
import { useIsShown } from '@/Helper/useIsShown'
import { HOME_LANDING_LOGS } from '@/Model/logs/home'
import type { DailyContentSetting, DailyContentType } from '@/Model/operation'
import { font } from '@/Resource/font'
import { useAppStore } from '@/Store/appStore'
import { saveActionLog } from '@/Store/eventLogging'
import { useOperationStore } from '@/Store/operationStore'

const { purple } = themeColors()

/**
 * Both the upper limit in toggle and the number needed before confirming; the subtitle spells out
 * the same 3 in its text and has to change along with it.
 */
const ROUTINE_LENGTH = 3

const contents: { value: DailyContentType; label: string }[] = [
  { value: 'FORTUNE', label: '운세 보기' },
  { value: 'VOTE', label: '랜덤 투표하기' },
  { value: 'EMOTION', label: '감정 기록하기' },
  { value: 'SLEEP', label: '기상·취침 관리' },
]

/**
 * Returns the setting from the store's reply, or undefined when there was none; save takes that as
 * a failure.
 */
const saveRoutine = async (contents: DailyContentType[]) => {
  const { dailyContentSetting, createDailyContentSetting, updateDailyContentSetting } =
    useOperationStore.getState()
  // Creating and updating take differently shaped arguments and name their result differently, so
  // both are brought to one shape here.
  if (!dailyContentSetting) return (await createDailyContentSetting({ contents }))?.newDailyContentSetting
  const reply = await updateDailyContentSetting({ dailyContentSetting: { contents } })
  return reply?.updatedDailyContentSetting
}

/**
 * Compares with undefined rather than testing for truth, so a time of 0 would count as set. A
 * routine without SLEEP never lacks times.
 */
const lacksSleepTimes = ({ contents = [], wakeupTime, sleepTime }: DailyContentSetting) =>
  contents.includes('SLEEP') && (wakeupTime === undefined || sleepTime === undefined)

/** The member chooses the three parts of the daily routine anew. */
export const DailyContentSettingCreateModal = () => {
  const setAppModalVisible = useAppStore(state => state.setAppModalVisible)
  // Starts empty even if a routine exists: the present choice is not marked.
  const [chosen, setChosen] = useState<DailyContentType[]>([])
  const [saving, run] = useBusy()
  const isShown = useIsShown()

  const toggle = (value: DailyContentType) => {
    // A chosen part can always be taken back. With three chosen, a tap on a fourth does nothing
    // until one of them is dropped.
    if (chosen.includes(value)) setChosen(chosen.filter(other => other !== value))
    else if (chosen.length < ROUTINE_LENGTH) setChosen([...chosen, value])
  }

  const save = async () => {
    const setting = await saveRoutine(chosen)
    // On failure the modal stays open with the picks intact, and no log is written.
    if (!setting) return
    saveActionLog(HOME_LANDING_LOGS.todayTolvane.update_daily_content_setting)
    // The log above is written even if the modal has gone meanwhile, because the change was saved.
    // Only the steps that touch the app modal are skipped, as another one may be showing by now.
    if (!isShown()) return
    // Judged by the saved setting, not by the picks, because only the setting carries the times.
    // showAppModal takes the place of closing; hiding afterwards would hide the new modal too.
    if (lacksSleepTimes(setting)) useAppStore.getState().showAppModal('REQUIRE_SLEEP_TIME')
    else setAppModalVisible(false)
  }

  return (
    <FreeStyleModal name="루틴 수정하기" setModalVisible={setAppModalVisible}>
      <SectionContainer style={styles.section}>
        <H1 role="heading" style={styles.title}>
          루틴 수정하기
        </H1>
        <H1 style={styles.subTitle}>매일하고 싶은 루틴 3개 골라주세요</H1>
        <View style={styles.contents}>
          {contents.map(({ value, label }) => {
            const isChosen = chosen.includes(value)
            return (
              <TouchableOpacity
                key={value}
                role="checkbox"
                aria-checked={isChosen}
                aria-label={label}
                activeOpacity={0.8}
                onPress={() => toggle(value)}
                style={[styles.content, isChosen && styles.chosen]}
              >
                <H1 style={[styles.label, isChosen && styles.chosenLabel]}>{label}</H1>
                {isChosen && <CheckSymbol size={16} color={purple.main} />}
              </TouchableOpacity>
            )
          })}
        </View>
        <RadiusButtonV3
          text="확인"
          disabled={chosen.length < ROUTINE_LENGTH}
          loading={saving}
          onPress={() => run(save)}
          style={styles.button}
        />
      </SectionContainer>
    </FreeStyleModal>
  )
}

const styles = StyleSheet.create({
  section: { paddingBottom: moderateScale(16) },
  title: { marginBottom: moderateScale(8), ...font.bold, fontSize: moderateScale(22) },
  subTitle: {
    marginBottom: moderateScale(16),
    ...font.bold,
    fontSize: moderateScale(16),
    color: '#4B37C9',
  },
  contents: { gap: moderateScale(12), marginBottom: moderateScale(36) },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: moderateScale(16),
    paddingHorizontal: moderateScale(22),
    borderWidth: 1.5,
    borderColor: '#F3F6FB',
    borderRadius: 12,
  },
  chosen: { borderColor: '#EFEDFF', backgroundColor: '#F7F6FF' },
  label: { ...font.semibold, fontSize: moderateScale(16), color: '#37373E' },
  chosenLabel: { color: purple.main },
  button: { minHeight: moderateScale(48) },
})
