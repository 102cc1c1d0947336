import type { ImageStyle } from 'expo-image'
import { useState } from 'react'
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native'
import { axiosViewBanner } from '@/Api/operation'
import { FastImageContainer } from '@/Component/Container/FastImageContainer'
import { deviceWidth, moderateScale } from '@/Helper/scale'
import type { Banner } from '@/Model/operation'
import { navigateInAppScreen } from '@/Navigation/navigateInAppScreen'
import type { AppNavigation } from '@/Navigation/navigation'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { getDemography } from '@/Store/Member/demography'
import { useUserStore } from '@/Store/Member/userStore'

export interface BannerLook {
  /** Width to height. */
  aspectRatio: number
  /** Spans the screen instead of leaving a margin at its sides. */
  fullPage?: boolean
  borderRadius?: number
  imageStyle?: StyleProp<ImageStyle>
  /** What is logged on a press. */
  firebaseLogEventName: string
}

interface Props extends BannerLook {
  banner: Banner
  navigation: AppNavigation
  width?: number
  /** The margin at the screen's sides while no `width` is given. */
  paddingHorizontal?: number
  /** Runs first on a press. */
  additionalAction?: () => void
  style?: StyleProp<ViewStyle>
}

/** One banner; a press follows it. */
export const BannerCarouselPage = ({
  banner,
  navigation,
  width,
  paddingHorizontal = 16,
  fullPage = false,
  aspectRatio,
  borderRadius = 8,
  additionalAction,
  firebaseLogEventName,
  style,
  imageStyle,
}: Props) => {
  // One of the pictures by chance, and the same one for as long as the banner shows.
  const [chance] = useState(() => Math.random())
  const { imageUrls = [] } = banner
  const uri = imageUrls[Math.floor(chance * imageUrls.length)]
  const fallbackWidth = fullPage ? deviceWidth : deviceWidth - 2 * moderateScale(paddingHorizontal)

  const follow = () => {
    additionalAction?.()
    const { user } = useUserStore.getState()
    axiosViewBanner({ userId: user._id, bannerId: banner._id, ...getDemography() })
    navigateInAppScreen({ navigation, destination: banner.destination })
    makeFirebaseLogEvent(firebaseLogEventName)
  }

  return (
    <TouchableOpacity
      role="button"
      aria-label="배너"
      activeOpacity={1}
      onPress={follow}
      style={[styles.page, { width: width || fallbackWidth, aspectRatio, borderRadius }, style]}
    >
      <FastImageContainer source={{ uri }} style={[styles.picture, { borderRadius }, imageStyle]} />
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
})
