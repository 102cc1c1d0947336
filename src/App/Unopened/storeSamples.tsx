/*
 * Samples of store, credit history and partner components, each a function that takes nothing and
 * returns what to show. Modals whose visibility lies in a store are wrapped in `Opened`, which
 * sets that store after mounting. The product screens get a route written by hand, so they need no
 * navigator to pass one. The partner sample stands inside a provider, from which `PartnerCode` and
 * the parts it draws take their registration store.
 */
import { type ReactNode, useEffect } from 'react'
import { View } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { MypageCreditHistoryServiceGettingReadyModal } from '@/Screen/Mypage/CreditHistory/MypageCreditHistoryServiceGettingReadyModal'
import { useMypageCreditHistoryScreenStore } from '@/Screen/Mypage/CreditHistory/mypageCreditHistoryScreenStore'
import { MypagePartnerModal } from '@/Screen/Mypage/PartnerFunction/MypagePartnerModal'
import { useMypagePartnerStore } from '@/Screen/Mypage/PartnerFunction/mypagePartnerStore'
import { PartnerRegistrationCodePage } from '@/Screen/Partner/Registration/PartnerRegistrationCodePage'
import { PartnerRegistrationModal } from '@/Screen/Partner/Registration/PartnerRegistrationModal'
import {
  PartnerRegistrationProvider,
  usePartnerRegistrationStore,
} from '@/Screen/Partner/Registration/partnerRegistrationStore'
import { StoreProductScreen } from '@/Screen/Store/Product/StoreProductScreen'
import { ProductFeedItem } from '@/Screen/Store/ProductFeedItem'
import { useOperationStore } from '@/Store/operationStore'
import type { Samples } from './samples'

const ProductCards = () => {
  const products = useOperationStore(state => state.products)
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 16, padding: 16 }}>
      {products.map(product => (
        <ProductFeedItem key={product._id} product={product} onPress={() => {}} style={{ width: '46%' }} />
      ))}
    </View>
  )
}

/**
 * The outer call fixes the id and the inner function is the sample: `product('product-coffee')`
 * draws nothing yet, it gives back the function that will. The id serves as the route's key too.
 */
const product = (productId: string) => () => (
  <StoreProductScreen route={{ key: productId, name: 'StoreProductScreen', params: { productId } }} />
)

/** Opens a card that no flow opens. */
const Opened = ({ open, children }: { open: () => void; children: ReactNode }) => {
  // The effect runs again whenever `open` is another function, so callers pass constants of the
  // module. An arrow written inline in a component would be new at each render and could open a
  // card again that was just closed. React takes what `open` returns as the cleanup, so it should
  // return nothing.
  useEffect(open, [open])
  return children
}

const openGettingReady = () =>
  useMypageCreditHistoryScreenStore.getState().setServiceGettingReadyModalVisible(true)
const openProcess = () => useMypagePartnerStore.getState().setModalVisible(true)

/** The short code of a single organisation. */
const PartnerCode = () => {
  // The hook gives the store itself here, and `getState` takes the action out of it without a
  // selector.
  const { tryRegister } = usePartnerRegistrationStore().getState()
  return (
    <View style={{ flex: 1, paddingTop: 40 }}>
      <PartnerRegistrationCodePage />
      <RadiusButtonNew text="등록하기" onPress={tryRegister} />
      <PartnerRegistrationModal />
    </View>
  )
}

export const storeSamples: Samples = {
  // Returns an element, so the hook in `ProductCards` belongs to that component, however the
  // gallery calls this function.
  ProductFeedItem: () => <ProductCards />,
  'StoreProductScreen, voucher': product('product-coffee'),
  'StoreProductScreen, delivery': product('product-blanket'),
  'StoreProductScreen, sold out': product('product-movie'),
  MypageCreditHistoryServiceGettingReadyModal: () => (
    <Opened open={openGettingReady}>
      <MypageCreditHistoryServiceGettingReadyModal />
    </Opened>
  ),
  MypagePartnerProcessModal: () => (
    <Opened open={openProcess}>
      <MypagePartnerModal />
    </Opened>
  ),
  // The provider has to stand outside `PartnerCode`, since a component can't read from a provider
  // that it renders itself.
  PartnerRegistrationModal: () => (
    <PartnerRegistrationProvider opening={undefined}>
      <PartnerCode />
    </PartnerRegistrationProvider>
  ),
}
