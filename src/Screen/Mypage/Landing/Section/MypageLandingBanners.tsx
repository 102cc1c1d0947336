/*
 * Shows the banners of one placement as a carousel, or nothing when there are none. Two thin
 * sections fix the placement, shape and log name for notices and advertisements.
 */
import { useShallow } from 'zustand/react/shallow'
import { BannerCarousel } from '@/Component/Banner'
import { SectionContainer } from '@/Component/Container'
import { MYPAGE_LOGS } from '@/Model/logs/mypage'
import { useAppNavigation } from '@/Navigation/navigation'
import { useOperationStore } from '@/Store/operationStore'

interface Props {
  placement: 'MYPAGE_NOTICE' | 'MYPAGE_AD'
  aspectRatio: number
  log: string
}

const MypageLandingBanners = ({ placement, aspectRatio, log }: Props) => {
  const navigation = useAppNavigation()
  // `filter` builds a new array at each call. `useShallow` compares the items instead, without
  // which the selector's result would look changed each time.
  const banners = useOperationStore(
    useShallow(state => state.banners.filter(banner => banner.placement === placement)),
  )
  // Stands after the hooks, which have to run in the same order at each render.
  if (banners.length === 0) return null
  return (
    <SectionContainer>
      <BannerCarousel
        pages={banners}
        navigation={navigation}
        aspectRatio={aspectRatio}
        showIndicator={false}
        firebaseLogEventName={log}
      />
    </SectionContainer>
  )
}

export const MypageLandingNoticeBannerSection = () => (
  <MypageLandingBanners
    placement="MYPAGE_NOTICE"
    aspectRatio={4}
    log={MYPAGE_LOGS.landing.click_notice_banner}
  />
)

export const MypageLandingAdBannerSection = () => (
  <MypageLandingBanners placement="MYPAGE_AD" aspectRatio={7 / 3} log={MYPAGE_LOGS.landing.click_ad_banner} />
)
