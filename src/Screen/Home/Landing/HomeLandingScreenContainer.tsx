/*
 * Puts the home tab together: a scrolling page of sections, an overlay at its bottom, the modal
 * and the components that run the screen's effects. The service day and the member's id form the
 * key of the scroll view, so a change of either mounts the sections anew. The overlay, the modal
 * and the effects stand outside it and live on through such a change.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { useServiceDay } from '@/Helper/useServiceDay'
import { useUserStore } from '@/Store/Member/userStore'
import { HomeLandingDailyRoutineCalendarSection } from './DailyRoutine/HomeLandingDailyRoutineCalendarSection'
import {
  HomeLandingUseEffectBackButton,
  HomeLandingUseEffectRecordDay,
  HomeLandingUseEffectRefreshNews,
  HomeLandingUseEffectShowModal,
} from './homeLandingEffects'
import { useHomeLandingScreenStore } from './homeLandingScreenStore'
import { Later } from './Later'
import { HomeLandingModal } from './Modal/HomeLandingModal'
import { HomeLandingGuideSection } from './Section/HomeLandingGuideSection'
import { HomeLandingHeaderSection } from './Section/HomeLandingHeaderSection'
import { HomeLandingMyCreditSection } from './Section/HomeLandingMyCreditSection'
import { HomeLandingNoticeRowSection } from './Section/HomeLandingNoticeRowSection'
import { HomeLandingResearchSection } from './Section/HomeLandingResearchSection'
import { HomeLandingUploadedResearchStatusSection } from './Section/HomeLandingUploadedResearchStatusSection'
import { HomeLandingVoteUploadSection } from './Section/HomeLandingVoteUploadSection'
import { HomeLandingWeeklyIdolSection } from './Section/HomeLandingWeeklyIdolSection'

const { grey } = themeColors()

/**
 * The height varies by place, so it comes in as a prop and is laid over the fixed style.
 */
const Border = ({ height = 10 }: { height?: number }) => <View style={[styles.border, { height }]} />

export const HomeLandingScreenContainer = () => {
  // The ref lives in a store and not in this component, so that other code can reach the same
  // scroll view.
  const homeScrollViewRef = useHomeLandingScreenStore(state => state.homeScrollViewRef)
  // Part of the key below: a change of member drops the scroll position and the local state of the
  // sections, so nothing of one member's page carries over to the next.
  const userId = useUserStore(state => state.user._id)
  const day = useServiceDay()
  // stickyHeaderIndices counts the direct children of the scroll view, so the header has to stay
  // the first one. The borders of the lower sections sit inside Later together with their section,
  // so that no border appears ahead of it.
  return (
    <>
      <View style={styles.page}>
        <ScrollView
          // Another day or another member finds a fresh page.
          key={`${day} ${userId}`}
          ref={homeScrollViewRef.bind}
          stickyHeaderIndices={[0]}
          showsVerticalScrollIndicator={false}
          // The closed store panel hangs above the header.
          bounces={false}
          overScrollMode="never"
        >
          <HomeLandingHeaderSection />
          <HomeLandingNoticeRowSection />
          <HomeLandingWeeklyIdolSection>
            <HomeLandingMyCreditSection />
            <Border />
            <HomeLandingDailyRoutineCalendarSection />
            <Border />
            <Later>
              <HomeLandingResearchSection />
            </Later>
            <Later>
              <Border />
              <HomeLandingVoteUploadSection />
            </Later>
            <Later>
              <Border height={16} />
              <HomeLandingGuideSection />
            </Later>
          </HomeLandingWeeklyIdolSection>
        </ScrollView>
        <View style={styles.overlay}>
          <HomeLandingUploadedResearchStatusSection />
        </View>
      </View>
      <HomeLandingModal />
      <HomeLandingUseEffectBackButton />
      <HomeLandingUseEffectShowModal />
      <HomeLandingUseEffectRecordDay />
      <HomeLandingUseEffectRefreshNews />
    </>
  )
}

/**
 * `box-none` lets touches pass through the overlay's empty area to the page beneath, while its
 * children still receive their own.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: grey.white },
  border: { marginVertical: 32, backgroundColor: '#F3F6FB' },
  overlay: { position: 'absolute', bottom: 0, left: 0, right: 0, pointerEvents: 'box-none' },
})
