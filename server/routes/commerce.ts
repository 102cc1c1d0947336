/*
 * Feeds the store's page and takes its orders, which are paid in credits alone. Prices depend on
 * the member, so the wallet and the purchase both go through the purchase rules instead of reading
 * a price off the product. A purchase looks for an earlier order, finds the product, takes the
 * payment and only then records the order on the member.
 */
import { Hono } from 'hono'
import { blankCommerceOrder, type CommerceOrder } from '@/Model/commerce'
import { memberAsking } from '../http/asking'
import { idText, optional, readBody, record, text } from '../http/input'
import { creditFor, findProduct, payProduct } from '../rules/purchases'
import type { World } from '../world'

const place = record({
  street: text({ max: 200 }),
  detail: text({ max: 200 }),
  /** What the buyer asks of the delivery. */
  request: optional(text({ max: 200 })),
})

export const commerceRoutes = (world: World) => {
  const routes = new Hono()

  routes.get('/commerce/header-products', context => {
    // Sold-out products are dropped before the cut to ten, so they do not use up places in the
    // header.
    const products = [...world.products.values()].filter(({ status }) => status !== 'SOLD_OUT')
    return context.json({
      products: products.slice(0, 10).map(({ imageUrls }) => ({ thumbnailImageUrls: imageUrls })),
    })
  })

  /** For the store's page: what the member has, what each product costs them, and whether they may buy at all. */
  routes.get('/commerce/wallet', context => {
    const member = memberAsking(world, context)
    // Pairs of product id and price, turned into one object below so that the page can look a
    // price up by id.
    const prices = [...world.products.values()].map(product => [product._id, creditFor(member, product)])
    return context.json({
      balance: member.user.credit,
      prices: Object.fromEntries(prices),
      isCertified: Boolean(member.user.unique_key),
    })
  })

  routes.get('/commerce/orders/paid', context =>
    context.json({ orders: memberAsking(world, context).orders }),
  )

  /**
   * The store's page buys one product with credits. It makes up the `orderNo`: an order that comes twice, because its
   * answer was lost, is paid once.
   */
  routes.post('/commerce/orders', async context => {
    const member = memberAsking(world, context)
    const { orderNo, productId, address } = await readBody(context, {
      orderNo: idText,
      productId: idText,
      address: optional(place),
    })
    // Comes before the product is looked up and paid, so a repeat still gets its order when the
    // product has since sold out. Nothing is awaited from here to the unshift, so two copies
    // arriving together cannot both pay. Only the member's own orders are searched.
    const earlier = member.orders.find(order => order.orderNo === orderNo)
    if (earlier) return context.json({ newOrder: earlier })
    const product = findProduct(world, productId)
    // If this refuses, no order has been made yet, so nothing has to be undone.
    const credit = payProduct(world, member, product, address?.street)
    const createdAt = world.stamp()
    // The order is covered wholly by credits: at a credit of 500, creditAmount, the line's price,
    // itemsPrice and creditDiscountPrice are all 500. Address and shipping are kept only for a
    // product that is delivered; for others the address is null even if one was sent.
    const newOrder: CommerceOrder = {
      ...blankCommerceOrder,
      orderNo,
      userId: member.user._id,
      includeShipping: product.isDelivery ?? false,
      address: (product.isDelivery && address) || null,
      creditAmount: credit,
      phoneNumber: member.phoneNumber,
      lineItems: [
        {
          skuId: productId,
          name: product.name,
          brand: product.brand ?? '',
          price: credit,
          imageUrl: product.imageUrls[0] ?? '',
        },
      ],
      status: 'PAID',
      prices: { ...blankCommerceOrder.prices, itemsPrice: credit, creditDiscountPrice: credit },
      createdAt,
      updatedAt: createdAt,
      paidAt: createdAt,
      ...(product.isDelivery && { shipping: { statusCode: 'ORDERED' } }),
    }
    // Put in front, so the list of paid orders begins with the newest.
    member.orders.unshift(newOrder)
    return context.json({ newOrder })
  })

  return routes
}
