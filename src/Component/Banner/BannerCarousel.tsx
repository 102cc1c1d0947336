/*
 * Shows banners in a paged horizontal scroller that a timer moves on. The measured width ties the
 * parts together: it sizes the pages, gives the timer its scroll target and turns the scroll
 * offset into the page number on show. The timer keeps its own index, apart from that number.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useReduceMotion } from '@/Component/Motion/useReduceMotion'
import { H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import type { Banner } from '@/Model/operation'
import type { AppNavigation } from '@/Navigation/navigation'
import { BannerCarouselPage, type BannerLook } from './BannerCarouselPage'

const SHOWING_TIME = 3000

interface Props extends BannerLook {
  pages: Banner[]
  navigation: AppNavigation
  showIndicator?: boolean
  containerStyle?: StyleProp<ViewStyle>
  pageStyle?: StyleProp<ViewStyle>
}

/** Banners side by side; they move on by themselves. */
export const BannerCarousel = ({
  pages,
  navigation,
  showIndicator = true,
  containerStyle,
  pageStyle,
  ...look
}: Props) => {
  const list = useRef<ScrollView>(null)
  // Zero until the first layout; till then a page falls back to a width worked out from the
  // device's.
  const [width, setWidth] = useState(0)
  const [pageNumber, setPageNumber] = useState(1)
  // A swipe doesn't change it: the next step leads to the page after the last automatic one.
  const automaticIndex = useRef(0)

  // An effect event sees the latest `pages` and `width`, so the interval needn't restart when they
  // change. A plain closure would keep the width of 0 from the first render.
  const step = useEffectEvent(() => {
    const next = automaticIndex.current + 1
    // Wraps after the last page: with three pages 360 wide the targets run 360, 720, 0. A single
    // page stays at 0.
    automaticIndex.current = next < pages.length ? next : 0
    list.current?.scrollTo({ x: automaticIndex.current * width })
  })
  const isStill = useReduceMotion()
  // With reduced motion on, no timer runs and the pages move by swipe only. Turning it on later
  // clears the running interval.
  useEffect(() => {
    if (isStill) return
    const stepping = setInterval(step, SHOWING_TIME)
    return () => clearInterval(stepping)
  }, [isStill])

  // Has to come after the hooks, which must run in the same order on every render, also when
  // `pages` is empty.
  if (!pages.length) return null
  return (
    <View style={[styles.strip, containerStyle]}>
      <ScrollView
        ref={list}
        horizontal
        pagingEnabled
        snapToInterval={width}
        snapToAlignment="start"
        decelerationRate="normal"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onLayout={event => setWidth(Math.floor(event.nativeEvent.layout.width))}
        onScroll={event => {
          // Without the check, a width of 0 would give NaN or Infinity. The nearest page counts:
          // at width 360 an offset of 200 gives 0.56, rounded to 1, so page 2.
          if (width) setPageNumber(Math.round(event.nativeEvent.contentOffset.x / width) + 1)
        }}
        style={styles.list}
      >
        {pages.map(banner => (
          <BannerCarouselPage
            key={banner._id}
            banner={banner}
            navigation={navigation}
            width={width}
            style={pageStyle}
            {...look}
          />
        ))}
      </ScrollView>
      {showIndicator && pages.length > 1 && (
        <View style={styles.indicator}>
          <H4 style={styles.indicatorText}>{`${pageNumber} / ${pages.length}`}</H4>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  strip: { position: 'relative', overflow: 'hidden' },
  list: { width: '100%', overflow: 'hidden' },
  indicator: {
    position: 'absolute',
    right: 5,
    bottom: 5,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: moderateScale(4),
    paddingHorizontal: moderateScale(12),
    borderRadius: 6,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  indicatorText: { color: themeColors().grey.white },
})
