/*
 * Loads the store's products once and shows their pictures in a panel that slides below the
 * header. The position, the open state and the height are shared through the home landing context:
 * the panel reports its layout there, and the height that comes back sizes the clipping frame.
 * While the panel is open, its strip rolls and its button can take focus. Pressing the button
 * leads to the store or, without a login, to the login page.
 */
import { useEffect, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { axiosGetCommerceProducts } from '@/Api/commerce'
import { RadiusButtonV3 } from '@/Component/Button'
import { FastImageContainer, SectionContainer } from '@/Component/Container'
import { RollingStrip } from '@/Component/Motion/RollingStrip'
import { shadowStyles } from '@/Component/Theme/globalStyles'
import { H3 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { HOME_LANDING_LOGS } from '@/Model/logs/home'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { saveActionLog } from '@/Store/eventLogging'
import { useUserStore } from '@/Store/Member/userStore'
import { useHomeLandingContext } from '../HomeLandingScreenProvider'

const { grey } = themeColors()

/**
 * A cell is 10 wider than its picture, which makes the gap between neighbours. RollingStrip gets
 * the same width as the cell style, so both must keep using this constant.
 */
const CELL_WIDTH = 58
const PICTURE_SIZE = 48
/** How far the panel's shadow reaches below it. */
const SHADOW = 14

interface Products {
  /**
   * The list may be missing, null or empty. In each case the cell asks for an undefined uri, and
   * the tile's own background still marks the place.
   */
  products: { thumbnailImageUrls?: string[] | null }[]
}

/**
 * Slides out from behind the header's lower edge, in a frame that always has room for all of it: Android looks for
 * touches only where the layout is, and not where a transform leads.
 */
export const HomeLandingStoreProductSection = () => {
  const translateY = useHomeLandingContext(state => state.translateY)
  const expanded = useHomeLandingContext(state => state.storeSectionExpanded)
  // SHADOW is added to this height because the frame clips its content. With a height of 200 the
  // frame is 214 high: the panel fills 200, and the last 14 leave its shadow visible.
  const height = useHomeLandingContext(state => state.storeSectionHeight)
  const onLayout = useHomeLandingContext(state => state.onStoreSectionLayout)
  const [products, setProducts] = useState<Products['products']>([])

  // Without a reply the list stays empty, and the panel still has its heading, its strip of fixed
  // height and its button.
  useEffect(() => {
    axiosGetCommerceProducts().then(reply => reply && setProducts(reply.products))
  }, [])

  return (
    <View style={[styles.frame, { height: height + SHADOW }]}>
      <Animated.View
        aria-hidden={!expanded}
        onLayout={onLayout}
        style={[styles.panel, shadowStyles.default, { transform: [{ translateY }] }]}
      >
        <ProductSelection products={products} />
      </Animated.View>
    </View>
  )
}

const ProductSelection = ({ products }: Products) => {
  const navigation = useAppNavigation()
  const expanded = useHomeLandingContext(state => state.storeSectionExpanded)

  // The login is read at the moment of the press, so the panel needn't redraw when it changes. The
  // log entry is written in both cases.
  const openStore = () => {
    saveActionLog(HOME_LANDING_LOGS.store.goto_select_product)
    if (useUserStore.getState().isLoggedIn()) navigation.navigate('StoreLandingScreen')
    else navigation.navigate('AuthLandingScreen')
  }

  // The panel stays mounted while it is out of sight, so its button must leave the focus order by
  // itself.
  return (
    <SectionContainer style={styles.content}>
      <H3 style={styles.heading}>🛒 스토어에 있는 상품을 구경해 볼까요?</H3>
      <RollingStrip
        cellWidth={CELL_WIDTH}
        rolling={expanded}
        cells={products.map(({ thumbnailImageUrls }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the list comes once and has no ids
          <View key={place} style={styles.cell}>
            <View style={styles.tile}>
              <FastImageContainer source={{ uri: thumbnailImageUrls?.[0] }} style={styles.picture} />
            </View>
          </View>
        ))}
        style={styles.strip}
      />
      <RadiusButtonV3
        text="스토어 구경하기"
        color="PURPLE"
        variant="SOLID"
        onPress={openStore}
        props={{ focusable: expanded }}
        style={styles.button}
      />
    </SectionContainer>
  )
}

/**
 * The panel's bottom of 100% puts it wholly above the frame, so a translateY of 0 hides it and one
 * equal to its height shows all of it. The frame lies over the page even when the panel is hidden;
 * box-none lets touches through to what is below, while the panel can still take its own.
 */
const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    top: '100%',
    // Behind the header, so that nothing shines through between them.
    marginTop: -1,
    left: 0,
    right: 0,
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  panel: {
    position: 'absolute',
    bottom: '100%',
    left: 0,
    right: 0,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: grey.white,
  },
  content: { gap: moderateScale(12), paddingTop: moderateScale(12), paddingBottom: moderateScale(16) },
  heading: { ...font.semibold },
  // As high as the pictures before they are there: the panel is measured once.
  strip: { height: PICTURE_SIZE },
  cell: { width: CELL_WIDTH },
  tile: {
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    borderRadius: 4,
    backgroundColor: '#F3F6FB',
    overflow: 'hidden',
  },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE },
  button: { minHeight: moderateScale(44) },
})
