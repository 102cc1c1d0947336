/*
 * Draws the two parts of an order's card: a row for one bought item and a coloured line for the
 * shipping status. The row leaves room after the price for whatever the caller passes as children.
 * The status wording and colour aren't fixed here but looked up in the operation constants, so the
 * two parts share nothing but the styles.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { FastImageContainer } from '@/Component/Container'
import { H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { toLocaleString } from '@/Helper/text'
import type { CommerceOrder } from '@/Model/commerce'
import { font } from '@/Resource/font'
import { useDynamicOperationConstant } from '@/Store/Constants/dynamicOperationConstant'

interface ItemProps {
  /**
   * Taken from the element type of lineItems, so the row follows the order model without a type of
   * its own.
   */
  item: CommerceOrder['lineItems'][number]
  /** Stands beside the price. */
  children?: ReactNode
}

/** One thing that was bought. */
export const OrderItem = ({ item, children }: ItemProps) => (
  <View style={styles.item}>
    <FastImageContainer source={{ uri: item.imageUrl }} style={styles.picture} />
    <View style={styles.texts}>
      <H3 style={styles.brand}>{item.brand}</H3>
      <H3 style={styles.name}>{item.name}</H3>
      <View style={styles.line}>
        <H3 style={styles.price}>{`${toLocaleString(item.price)}원`}</H3>
        {children}
      </View>
    </View>
  </View>
)

/** How far the order has come; nothing when that isn't known. */
export const OrderStatus = ({ order }: { order: CommerceOrder }) => {
  const statuses = useDynamicOperationConstant(state => state.SHIPPING_STATUSES)
  // The match is strict, so a code must equal the listed value in type as well. An order without
  // shipping gives undefined here instead of throwing, and normally finds no entry.
  const status = statuses.find(({ value }) => value === order.shipping?.statusCode)
  return status ? <H3 style={[styles.status, { color: status.textColor }]}>{status.status}</H3> : null
}

const { grey } = themeColors()
/**
 * The status has no colour here because it comes with the entry found at render time. The line
 * wraps, so a long price and its children can take two rows on a narrow screen.
 */
const styles = StyleSheet.create({
  item: { flexDirection: 'row', gap: moderateScale(14) },
  picture: { width: 80, height: 80, borderRadius: 12 },
  texts: { flex: 1, justifyContent: 'center', gap: 3 },
  brand: { ...font.bold },
  name: { color: grey.main },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  price: { ...font.bold },
  status: { ...font.semibold },
})
