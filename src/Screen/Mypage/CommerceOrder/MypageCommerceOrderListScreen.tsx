/*
 * Lists the member's paid orders grouped by day of payment, with a spinner, a failure notice or an
 * invitation to the store in place of an empty list. The orders come from the commerce store; the
 * request made on mount only reports whether it succeeded, and that result drives the local state.
 * Pressing an order hands the order object itself to the detail screen.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { ActivityIndicator, FlatList, StyleSheet, TouchableOpacity, View } from 'react-native'
import { EmptyGuide } from '@/Component/Container'
import { CreditSymbol } from '@/Component/Symbol'
import { H2, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { toLocaleString } from '@/Helper/text'
import type { CommerceOrder } from '@/Model/commerce'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { getMyPaidCommerceOrders, useCommerceStore } from '@/Store/Member/commerceStore'
import { MypageScreen } from '../MypageScreen'
import { OwnListFailed } from '../OwnListFailed'
import { OrderItem, OrderStatus } from './OrderItem'
import { groupByPaymentDay } from './orderGroups'

/** What the member has bought, by the day of payment. */
export const MypageCommerceOrderListScreen = () => {
  const orders = useCommerceStore(state => state.orders)
  const [state, setState] = useState<'LOADING' | 'LOADED' | 'FAILED'>('LOADING')

  // Serves both the first load and the retry button. Going back to LOADING first makes a retry
  // replace the failure notice with the spinner, and a falsy answer ends in FAILED.
  const load = async () => {
    setState('LOADING')
    setState((await getMyPaidCommerceOrders()) ? 'LOADED' : 'FAILED')
  }
  // A new load is made on every render. The effect event lets the effect call it without naming it
  // as a dependency, which would start a request again after each render.
  const start = useEffectEvent(load)
  useEffect(() => {
    start()
  }, [])

  // The number of orders is checked before the state, so orders already in the store stay on view
  // while a reload runs or after it fails.
  return (
    <MypageScreen title="구매 내역">
      {orders.length === 0 ? (
        inPlaceOfOrders(state, load)
      ) : (
        <FlatList
          data={groupByPaymentDay(orders)}
          keyExtractor={({ day }) => day}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <View style={styles.group}>
              <H2 role="heading" style={styles.day}>{`${item.day} 결제`}</H2>
              {item.orders.map(order => (
                <Order key={order.orderNo} order={order} />
              ))}
            </View>
          )}
        />
      )}
    </MypageScreen>
  )
}

/**
 * Called only when there are no orders. An empty list means that nothing was bought only in the
 * LOADED state, so the other two must be ruled out before NoOrders may be shown.
 */
const inPlaceOfOrders = (state: 'LOADING' | 'LOADED' | 'FAILED', load: () => void) => {
  if (state === 'LOADING')
    return <ActivityIndicator size="large" color={themeColors().purple.main} style={styles.loading} />
  return state === 'FAILED' ? <OwnListFailed onRetry={load} /> : <NoOrders />
}

const NoOrders = () => {
  const navigation = useAppNavigation()
  return (
    <EmptyGuide
      title="아직 구매한 상품이 없어요"
      text="크레딧으로 상품을 구매해 보세요!"
      button={{
        text: '스토어 구경하기',
        onPress: () => navigation.navigate('StoreLandingScreen', {}),
      }}
    />
  )
}

/**
 * The credit line depends on a comparison, not on the bare amount: with 0 the expression gives
 * false, which draws nothing, whereas a bare 0 would be put into a View as text, which React
 * Native doesn't allow.
 */
const Order = ({ order }: { order: CommerceOrder }) => {
  const navigation = useAppNavigation()
  return (
    <TouchableOpacity
      role="button"
      activeOpacity={0.8}
      onPress={() => navigation.navigate('MypageCommerceOrderDetailScreen', { order })}
      style={styles.order}
    >
      <OrderStatus order={order} />
      {order.lineItems?.map(item => (
        <OrderItem key={item.skuId} item={item}>
          {order.creditAmount > 0 && (
            <View style={styles.credit}>
              <CreditSymbol size={16} color="#FF8F1F" />
              <H4 style={styles.creditText}>{`${toLocaleString(order.creditAmount)} 사용`}</H4>
            </View>
          )}
        </OrderItem>
      ))}
    </TouchableOpacity>
  )
}

const { grey, orange } = themeColors()
const styles = StyleSheet.create({
  loading: { flex: 1 },
  list: { gap: moderateScale(30), paddingTop: 30, paddingBottom: moderateScale(30), paddingHorizontal: 16 },
  group: { gap: moderateScale(14) },
  day: { ...font.bold },
  order: {
    gap: moderateScale(12),
    padding: moderateScale(16),
    borderWidth: 1,
    borderColor: grey.disabled,
    borderRadius: 16,
  },
  credit: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  creditText: { ...font.medium, color: orange.text },
})
