/*
 * Shows one ad under a result card, or nothing when none fits. The project's own banner comes
 * first, otherwise chance decides among the operation store's banners for this place. The store's
 * `leave` goes along as the additional action of the banner page.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { BannerCarouselPage } from '@/Component/Banner'
import { moderateScale } from '@/Helper/scale'
import { PROJECT_LOGS } from '@/Model/logs/project'
import { useAppNavigation } from '@/Navigation/navigation'
import { useOperationStore } from '@/Store/operationStore'
import { useResearchParticipateContext } from '../ResearchParticipateScreenProvider'

/** The project's own banner, else one by chance of those that fit its type. */
export const ResearchParticipateModalAdBanner = () => {
  const navigation = useAppNavigation()
  const { banner: ownBanner, type } = useResearchParticipateContext(state => state.participatingResearch)
  const leave = useResearchParticipateContext(state => state.leave)
  // Chosen once in the state initializer, so a new render keeps the same ad. `getState()` doesn't
  // subscribe, so banners that arrive later don't change it either.
  const [banner] = useState(() => {
    // A banner without a `researchType` fits every project.
    const fitting = useOperationStore
      .getState()
      .banners.filter(
        ({ placement, researchType }) =>
          placement === 'RESEARCH_PARTICIPATION' && (!researchType || researchType === type),
      )
    // With three fitting banners a random 0.7 gives 2.1 and so index 2. With none the index is 0,
    // the lookup gives undefined, and nothing is rendered.
    return ownBanner ?? fitting[Math.floor(Math.random() * fitting.length)]
  })
  if (!banner) return null
  return (
    <View style={styles.place}>
      <BannerCarouselPage
        banner={banner}
        navigation={navigation}
        aspectRatio={4}
        additionalAction={leave}
        firebaseLogEventName={PROJECT_LOGS.participate.click_ad_banner}
        style={styles.banner}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  place: { width: '80%', marginTop: moderateScale(12) },
  banner: { width: '100%' },
})
