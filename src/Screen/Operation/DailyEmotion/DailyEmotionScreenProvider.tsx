/*
 * Creates the store behind the emotion diary: the month shown, the focused day with its record,
 * and whether the popup is open. The calendar moves the month and presses days, while the popups
 * read the focus and today's one saves through updateDailyEmotion. A save is passed on to the
 * operation store, whose dailyEmotions the calendar draws, and closes the popup if it succeeds.
 */
import { createStore } from 'zustand'
import { createScreenStore } from '@/Helper/screenStore'
import { OPERATION_LOGS } from '@/Model/logs/dailyContent'
import type { DailyEmotion } from '@/Model/operation'
import type { AppNavigation } from '@/Navigation/navigation'
import { useAppStore } from '@/Store/appStore'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useUserStore } from '@/Store/Member/userStore'
import { useOperationStore } from '@/Store/operationStore'
import { type DiaryDate, getToday, moveByMonths } from './diaryDates'

interface DailyEmotionScreen {
  focusedDate: DiaryDate
  /** The record of the focused day, as it was when the day was pressed. */
  focusedEmotion?: DailyEmotion
  emotionPopupVisible: boolean
  calendarYear: number
  calendarMonth: number

  moveMonth: (direction: 'BACKWARD' | 'FOREWARD') => void
  onPressCalendarCell: (cell: { date: DiaryDate; emotion?: DailyEmotion }) => void
  closeEmotionPopup: () => void
  /** The back key never leaves an open popup behind. */
  handleBackButton: () => boolean
  updateDailyEmotion: (emotion: { mainEmotion: string }) => Promise<void>
}

const { record_emotion, update_emotion } = OPERATION_LOGS.daily_emotion

interface Opening {
  navigation: AppNavigation
  isStillOnTop: () => boolean
}

const createDailyEmotionScreen = ({ navigation, isStillOnTop }: Opening) =>
  createStore<DailyEmotionScreen>()((set, get) => {
    const today = getToday()
    return {
      focusedDate: today,
      emotionPopupVisible: false,
      calendarYear: today.year,
      calendarMonth: today.month,

      moveMonth: direction => {
        const { calendarYear: year, calendarMonth: month } = get()
        // Year and month move together: January 2025 counts as month 24300, and one back, 24299,
        // comes out as December 2024.
        const shown = moveByMonths({ year, month }, direction === 'BACKWARD' ? -1 : 1)
        set({ calendarYear: shown.year, calendarMonth: shown.month })
      },

      onPressCalendarCell: ({ date, emotion }) => {
        // A day without a record overwrites focusedEmotion with undefined, so the last day's
        // record can't linger. The focus moves before the login check, so a visitor's press marks
        // the day too.
        set({ focusedDate: date, focusedEmotion: emotion })
        if (useUserStore.getState().isLoggedIn()) set({ emotionPopupVisible: true })
        else useAppStore.getState().showAppModal('INDUCE_LOGIN_BY_DAILY_EMOTION')
      },
      closeEmotionPopup: () => set({ emotionPopupVisible: false }),
      handleBackButton: () => {
        if (get().emotionPopupVisible) get().closeEmotionPopup()
        else navigation.goBack()
        // By React Native's convention true marks the press as handled, which holds for both
        // branches.
        return true
      },

      updateDailyEmotion: async ({ mainEmotion }) => {
        const { focusedEmotion, focusedDate } = get()
        // The event goes out before the save, so it counts attempts and not successes.
        makeFirebaseLogEvent(focusedEmotion ? update_emotion : record_emotion)
        // An existing record is named by its id; a day without one is named by its date fields.
        const which = focusedEmotion ? { dailyEmotionId: focusedEmotion._id } : focusedDate
        const saved = await useOperationStore
          .getState()
          .updateDailyEmotion({ ...which, mainEmotion, isStillOnTop })
        // The member may look at another day by now.
        if (saved && get().focusedDate.dateString === focusedDate.dateString) get().closeEmotionPopup()
      },
    }
  })

export const [DailyEmotionScreenProvider, useDailyEmotionContext] = createScreenStore({
  create: createDailyEmotionScreen,
  missing: 'DailyEmotion 콘텍스트가 제공되지 않았습니다.',
})
