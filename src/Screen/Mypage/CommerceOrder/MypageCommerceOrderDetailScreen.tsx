/*
 * Shows one commerce order in full: the way of its parcel, the items, the address and the payment,
 * with a link to customer service under the scrolling part. The whole order arrives in the route's
 * parameters, and nothing is loaded here. Each section looks at the order itself or is guarded by
 * its caller, so an order without shipping or prices simply has fewer sections.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { H2, H3, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { cutText, toLocaleString } from '@/Helper/text'
import { convertTimeToYYMMDD } from '@/Helper/timeText'
import type { CommerceOrder } from '@/Model/commerce'
import { openKakaoChatURL } from '@/Navigation/outsidePages'
import type { ScreenProps } from '@/Navigation/routes'
import { font } from '@/Resource/font'
import { useUserStore } from '@/Store/Member/userStore'
import { MypageScreen } from '../MypageScreen'
import { CommerceOrderShippingDetail } from './CommerceOrderShippingDetail'
import { OrderItem, OrderStatus } from './OrderItem'

/**
 * Text of exactly the longest length stays whole: with 20, a brand of 20 characters is left alone
 * and one of 21 is cut and gets dots. A missing text becomes an empty one.
 */
const shorten = (text = '', longest: number) =>
  text.length > longest ? `${cutText(text, longest)}...` : text

/**
 * The items are keyed by skuId, so an order must not hold the same one on two lines. Brand and
 * name are shortened in a copy of the item, which leaves the order in the route's parameters
 * unchanged. The foot stands outside the ScrollView and so stays in view.
 */
export const MypageCommerceOrderDetailScreen = ({
  route: {
    params: { order },
  },
}: ScreenProps<'MypageCommerceOrderDetailScreen'>) => (
  <MypageScreen title="주문 상세 정보">
    <ScrollView>
      <CommerceOrderShippingDetail order={order} />
      <View style={styles.section}>
        <View style={styles.head}>
          {order.paidAt && (
            <H2 style={styles.title}>{`${convertTimeToYYMMDD(order.paidAt, { splitter: '.' })} 결제`}</H2>
          )}
          <OrderStatus order={order} />
        </View>
        {order.lineItems?.map(item => (
          <OrderItem
            key={item.skuId}
            item={{ ...item, brand: shorten(item.brand, 20), name: shorten(item.name, 40) }}
          />
        ))}
      </View>
      <Address order={order} />
      {order.prices && <Payment order={order} />}
    </ScrollView>
    <View style={styles.foot}>
      <H3 style={styles.title}>배송 문의</H3>
      <H4 style={styles.footText}>교환/환불 및 배송 정보는 톨바네 고객센터로 문의 부탁드립니다</H4>
      <Text role="link" onPress={openKakaoChatURL} style={styles.link}>
        톨바네 고객센터
      </Text>
    </View>
  </MypageScreen>
)

const Address = ({ order: { includeShipping, address, phoneNumber } }: { order: CommerceOrder }) => {
  // Read before the early return below, because React needs the same hooks in the same order at
  // each render.
  const nickname = useUserStore(state => state.user.nickname)
  // An order can have an address and still need no shipping; then the section is left out too.
  if (!includeShipping || !address) return null
  return (
    <View style={styles.section}>
      <H2 role="heading" style={styles.title}>
        배송지
      </H2>
      {nickname && <H3 style={styles.strong}>{`${nickname}님의 배송지`}</H3>}
      <View style={styles.lines}>
        <H3>{address.street}</H3>
        <H3>{address.detail}</H3>
        <H3>{phoneNumber}</H3>
        {address.request ? <H3>{`배송 요청 사항 | ${address.request}`}</H3> : null}
      </View>
    </View>
  )
}

/**
 * Reads prices without a check, so it must be rendered only when the order has them, as the screen
 * does. The total is the finalPrice of the order and isn't added up from the lines above it. The
 * shipping fee has a line only if the order includes shipping, even when that fee is 0.
 */
const Payment = ({ order: { includeShipping, prices } }: { order: CommerceOrder }) => (
  <View style={[styles.section, styles.lastSection]}>
    <H2 role="heading" style={styles.title}>
      결제 정보
    </H2>
    <Amount label="상품 금액" amount={prices.itemsPrice} />
    <Amount label="크레딧 사용" amount={prices.creditDiscountPrice} />
    {includeShipping && <Amount label="배송비" amount={prices.shippingPrice} />}
    <View style={styles.divider} />
    <View style={styles.amount}>
      <H2 style={styles.title}>총 결제 금액</H2>
      <H2 style={styles.title}>{`${toLocaleString(prices.finalPrice)}원`}</H2>
    </View>
  </View>
)

/**
 * One line of the bill, with the label at the left and the amount in won at the right. The amount
 * is written as it comes: the credit discount gets no minus sign here.
 */
const Amount = ({ label, amount }: { label: string; amount: number }) => (
  <View style={styles.amount}>
    <H3 style={styles.mild}>{label}</H3>
    <H3 style={styles.strong}>{`${toLocaleString(amount)}원`}</H3>
  </View>
)

const { grey, purple } = themeColors()
/**
 * lastSection has to follow section in the style array, since the later entry wins and takes away
 * the thick line at the bottom. In foot, paddingVertical overrides padding at top and bottom,
 * leaving 20 at the sides and 16 above and below, both scaled.
 */
const styles = StyleSheet.create({
  section: {
    gap: moderateScale(12),
    padding: moderateScale(20),
    borderBottomWidth: 10,
    borderBottomColor: grey.inactive,
  },
  lastSection: { borderBottomWidth: 0 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { ...font.bold },
  strong: { ...font.semibold },
  mild: { color: grey.mild },
  lines: { gap: 4 },
  amount: { flexDirection: 'row', justifyContent: 'space-between' },
  divider: { height: 1, backgroundColor: grey.disabled },
  foot: {
    gap: 4,
    padding: moderateScale(20),
    paddingVertical: moderateScale(16),
    backgroundColor: grey.inactive,
  },
  footText: { color: grey.main },
  link: {
    alignSelf: 'flex-start',
    paddingVertical: 8,
    ...font.medium,
    fontSize: moderateScale(13),
    color: purple.text,
    textDecorationLine: 'underline',
  },
})
