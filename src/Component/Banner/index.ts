export * from './BannerCarousel'
export * from './BannerCarouselPage'
