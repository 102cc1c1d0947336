/*
 * Loads one product by the id in the route and shows it with a button that opens an exchange
 * dialog. StoreProductScreen owns the loading and ends in a spinner, an empty guide or
 * ProductPage. ProductPage wraps everything in DeliveryProvider, so that the dialog finds the
 * store from which it exchanges, and picks the delivery or the voucher dialog by isDelivery. The
 * dialog opens only for a certified member.
 */
import { useEffect, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { axiosGetStoreProductById } from '@/Api/operation'
import { BottomButton } from '@/Component/Button'
import { BottomButtonContainer, EmptyGuide, FastImageContainer, Screen } from '@/Component/Container'
import { ScreenHeader } from '@/Component/Header'
import { TruckSymbol } from '@/Component/Symbol'
import { H1, H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { showBlackToast } from '@/Helper/toast'
import type { Product } from '@/Model/commerce'
import type { ScreenProps } from '@/Navigation/routes'
import { font } from '@/Resource/font'
import { useUserStore } from '@/Store/Member/userStore'
import { DeliveryProvider } from './DeliveryProvider'
import { HtmlText } from './HtmlText'
import { ProductDeliveryConfirmModal } from './Modal/ProductDeliveryConfirmModal'
import { ProductExchangeConfirmModal } from './Modal/ProductExchangeConfirmModal'
import { ProductPrice } from './ProductPrice'
import { StoreProductScreenHeader } from './StoreProductScreenHeader'

/** One product, and the way to get it for credits. */
export const StoreProductScreen = ({ route: { params } }: ScreenProps<'StoreProductScreen'>) => {
  const productId = params?.productId
  // Undefined means that no answer has come yet, and a null product that loading gave nothing. The
  // id is kept beside the product to show which request the answer belongs to.
  const [answer, setAnswer] = useState<{ productId?: string; product: Product | null }>()

  useEffect(() => {
    // Each run of the effect has its own flag. The cleanup clears it, so a slow answer for an
    // earlier id, or one after leaving the screen, neither shows a toast nor replaces the current
    // product.
    let wanted = true
    const load = async () => {
      // Without an id no request is made; the null leads to the same toast and guide as a product
      // that wasn't found.
      const product = productId ? await axiosGetStoreProductById(productId) : null
      if (!wanted) return
      if (!product) showBlackToast({ text1: '상품 정보를 불러오는 데 실패했습니다.' })
      setAnswer({ productId, product })
    }
    load()
    return () => {
      wanted = false
    }
  }, [productId])

  // Comparing the ids makes an old answer count as loading in the very render in which productId
  // changes. Otherwise the former product would show until the new answer arrives.
  const isLoading = !answer || answer.productId !== productId
  if (!isLoading && answer.product) return <ProductPage product={answer.product} />
  return (
    <View style={styles.screen}>
      <ScreenHeader LeftComponents="BACK_BUTTON" />
      {isLoading ? (
        <ActivityIndicator size="large" color={themeColors().purple.main} style={styles.loading} />
      ) : (
        <EmptyGuide title="상품 정보를 불러올 수 없습니다." />
      )}
    </View>
  )
}

const ProductPage = ({ product }: { product: Product }) => {
  const [modalOpen, setModalOpen] = useState(false)
  // Disables the button below, which is the only way to open the dialog from this page.
  const isSoldOut = product.status === 'SOLD_OUT'

  // The store is asked at the moment of the press, so a certification completed while this page
  // stayed mounted counts without a new render.
  const exchange = () => {
    if (useUserStore.getState().isCertified()) setModalOpen(true)
    else showBlackToast({ text1: '마이페이지에서 본인인증을 완료한 후에 이용해주세요.' })
  }

  // Holds what both dialogs take alike. The open state is passed separately because one calls it
  // open and the other visible.
  const modal = { _id: product._id, onClose: () => setModalOpen(false) }
  return (
    <DeliveryProvider opening={product}>
      <Screen
        ScreenHeader={<StoreProductScreenHeader displayName="스토어" />}
        ScreenContent={<ProductContent product={product} />}
        BottomButton={
          <BottomButtonContainer>
            <BottomButton
              color={isSoldOut ? 'GREY' : 'PURPLE'}
              text={isSoldOut ? '일시 품절' : '교환하기'}
              disabled={isSoldOut}
              onPress={exchange}
            />
          </BottomButtonContainer>
        }
        Modal={
          product.isDelivery ? (
            <ProductDeliveryConfirmModal {...modal} open={modalOpen} />
          ) : (
            <ProductExchangeConfirmModal {...modal} visible={modalOpen} />
          )
        }
      />
    </DeliveryProvider>
  )
}

const ProductContent = ({ product }: { product: Product }) => {
  // Only the first picture is shown. A missing or empty list gives undefined, and the image is
  // left out.
  const [picture] = product.imageUrls ?? []
  return (
    <View>
      {picture && <FastImageContainer source={{ uri: picture }} style={styles.picture} />}
      <View style={styles.content}>
        {product.brand && <H3 style={styles.brand}>{product.brand}</H3>}
        <H1 role="heading" style={styles.name}>
          {product.name}
        </H1>
        <ProductPrice product={product} />
        {product.isDelivery && (
          <View style={styles.delivery}>
            <DeliveryTruckIcon />
            <H3 style={styles.brand}>무료배송</H3>
          </View>
        )}
        <View style={styles.description}>
          <HtmlText html={product.description ?? ''} />
        </View>
      </View>
    </View>
  )
}

const DeliveryTruckIcon = () => <TruckSymbol size={28} color={themeColors().grey.mild} />

/**
 * Read once when the module loads, for the styles below; DeliveryTruckIcon and the spinner call
 * themeColors again at each render.
 */
const { grey } = themeColors()
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: grey.white },
  loading: { flex: 1 },
  picture: { width: '100%', aspectRatio: 1, backgroundColor: grey.inactive },
  content: { padding: moderateScale(20) },
  brand: { color: grey.mild },
  name: {
    marginTop: 4,
    marginBottom: moderateScale(12),
    ...font.semibold,
    fontSize: moderateScale(18),
  },
  delivery: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: moderateScale(12) },
  description: {
    minHeight: moderateScale(500),
    marginTop: moderateScale(20),
    padding: moderateScale(16),
    borderWidth: 1,
    borderColor: grey.disabled,
    borderRadius: 12,
  },
})
