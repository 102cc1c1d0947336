/*
 * Holds the state the home tab's parts share: the open modal and the sliding store panel. The
 * panel reports its height through onStoreSectionLayout, and toggleStoreSection then uses that
 * height as the distance to open, so the first layout has to come before a toggle can open it
 * fully. The position lives in an Animated.Value, which moves without a store update for each
 * frame.
 */
import { Animated } from 'react-native'
import { createStore } from 'zustand'
import { createModalState, type ModalState } from '@/Helper/modalState'
import { createScreenStore } from '@/Helper/screenStore'
import { HOME_LANDING_LOGS } from '@/Model/logs/home'
import type { AppNavigation } from '@/Navigation/navigation'
import { getDailyContentState } from '@/Store/dailyContentState'
import { saveActionLog } from '@/Store/eventLogging'

export type HomeLandingModalType =
  'ONBOARDING' | 'CONFIRM_TURNOFF_NOTIFICATION' | 'CONFIRM_EXIT' | 'WEEKLY_IDOL'

interface HomeLanding extends ModalState<HomeLandingModalType, object> {
  storeSectionExpanded: boolean
  storeSectionHeight: number
  /** How far the store panel stands below its place, where its lower edge meets that of the header. */
  translateY: Animated.Value

  closeWelcomeResearchInduceModal: () => void
  toggleStoreSection: () => void
  onStoreSectionLayout: (event: { nativeEvent: { layout: { height: number } } }) => void
  /** Opens the page of the routine that is due. Nobody calls it: each card opens its own. */
  gotoDailyContent: () => void
}

/** What the sections of the home tab share. */
export const [HomeLandingScreenProvider, useHomeLandingContext, useHomeLandingStore] = createScreenStore({
  create: ({ navigation }: { navigation: AppNavigation }) =>
    createStore<HomeLanding>()((set, get) => ({
      ...createModalState(set, get),
      storeSectionExpanded: false,
      storeSectionHeight: 0,
      translateY: new Animated.Value(0),

      closeWelcomeResearchInduceModal: () => set({ modalVisible: false, modalType: undefined }),

      toggleStoreSection: () => {
        saveActionLog(HOME_LANDING_LOGS.header.toggle_store_header)
        // Read before the flip below, so true means that the panel is now closing: it goes to -10.
        // False opens it by the measured height, such as 240.
        const { storeSectionExpanded, storeSectionHeight, translateY } = get()
        set({ storeSectionExpanded: !storeSectionExpanded })
        Animated.timing(translateY, {
          toValue: storeSectionExpanded ? -10 : storeSectionHeight,
          duration: 350,
          useNativeDriver: false,
        }).start()
      },

      onStoreSectionLayout: ({ nativeEvent: { layout } }) => {
        // A height of 240.7 is kept as 240. Setting translateY also stops a running slide, so a
        // layout in mid-motion puts the panel at once at 240 when expanded or at -240 when not.
        const storeSectionHeight = Math.floor(layout.height)
        set({ storeSectionHeight })
        get().translateY.setValue(get().storeSectionExpanded ? storeSectionHeight : -storeSectionHeight)
      },

      gotoDailyContent: () => {
        saveActionLog({ name: HOME_LANDING_LOGS.todayTolvane.goto_daily_content })
        const { nextContent } = getDailyContentState()
        if (nextContent) navigation.navigate('HomeDailyContentScreen', { page: nextContent })
      },
    })),
  missing: 'HomeLanding 콘텍스트가 제공되지 않았습니다.',
})
