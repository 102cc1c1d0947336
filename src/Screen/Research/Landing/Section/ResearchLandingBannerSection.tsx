import { StyleSheet, View } from 'react-native'
import { useShallow } from 'zustand/react/shallow'
import { BannerCarousel } from '@/Component/Banner'
import { PROJECT_LOGS } from '@/Model/logs/project'
import { useAppNavigation } from '@/Navigation/navigation'
import { useOperationStore } from '@/Store/operationStore'

/** The platform's own news about projects, above the list. */
export const ResearchLandingBannerSection = () => {
  const navigation = useAppNavigation()
  const banners = useOperationStore(
    useShallow(state => state.banners.filter(({ placement }) => placement === 'RESEARCH_NOTICE')),
  )
  return (
    <View style={styles.top}>
      <BannerCarousel
        pages={banners}
        navigation={navigation}
        fullPage
        aspectRatio={4}
        showIndicator={false}
        firebaseLogEventName={PROJECT_LOGS.landing.click_notice_banner}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  // A list that begins with its sticky row draws that twice, one over the other.
  top: { minHeight: 1 },
})
