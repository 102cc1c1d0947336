/*
 * Shows the banners meant for the cost calculator in a carousel under a divider.
 */
import { StyleSheet, View } from 'react-native'
import { BannerCarousel } from '@/Component/Banner'
import { moderateScale } from '@/Helper/scale'
import { PROJECT_LOGS } from '@/Model/logs/project'
import { useAppNavigation } from '@/Navigation/navigation'
import { DividerComponent } from '@/Segment/ResearchForm'
import { useOperationStore } from '@/Store/operationStore'

export const ResearchUploadBannerSection = () => {
  const navigation = useAppNavigation()
  // The full list is selected and filtered during render. Filtering inside the selector would
  // return a new array each time, which the store's hook would take for a change.
  const banners = useOperationStore(state => state.banners)
  return (
    <View style={styles.section}>
      <DividerComponent />
      <BannerCarousel
        navigation={navigation}
        pages={banners.filter(({ placement }) => placement === 'RESEARCH_UPLOAD_ESTIMATE_COST')}
        aspectRatio={4}
        showIndicator={false}
        firebaseLogEventName={PROJECT_LOGS.landing.click_notice_banner}
      />
    </View>
  )
}

const styles = StyleSheet.create({ section: { gap: moderateScale(20) } })
