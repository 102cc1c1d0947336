/*
 * Shows the banner components with sample banners that need no network, since their pictures are
 * SVGs written into data addresses.
 */
import { themeColors } from '@/Component/Theme/theme'
import type { Banner } from '@/Model/operation'
import { appNavigation } from '@/Navigation/navigation'
import { BannerCarousel, BannerCarouselPage } from '../Banner'
import { GallerySection, Samples } from './GallerySection'

const { blue, purple } = themeColors()

/**
 * The encoding matters: a bare # in a colour would end the address there and begin a fragment.
 */
const picture = (color: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="100"><rect width="400" height="100" fill="${color}"/><circle cx="330" cy="50" r="70" fill="white" opacity=".25"/></svg>`,
  )}`

/**
 * The colour doubles as the id, so no colour may appear twice.
 */
const banners: Banner[] = [purple.main, blue.main, '#F5B93B'].map(color => ({
  _id: color,
  imageUrls: [picture(color)],
  placement: 'RESEARCH_NOTICE',
}))

/**
 * The ratio 4 is that of the pictures, 400 by 100.
 */
const shared = { navigation: appNavigation, aspectRatio: 4, firebaseLogEventName: 'gallery' }

export const BannerSection = () => (
  <GallerySection title="Banner">
    <Samples name="BannerCarousel">
      <BannerCarousel {...shared} pages={banners} />
    </Samples>
    <Samples name="BannerCarouselPage">
      <BannerCarouselPage {...shared} banner={banners[1]} style={{ width: '100%' }} />
    </Samples>
  </GallerySection>
)
