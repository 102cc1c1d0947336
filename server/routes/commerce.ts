import { Hono } from 'hono'
import { memberAsking } from '../asking'
import type { World } from '../world'

export const commerceRoutes = (world: World) =>
  new Hono()
    .get('/commerce/header-products', context => {
      const products = [...world.products.values()].filter(({ status }) => status !== 'SOLD_OUT')
      return context.json({
        products: products.slice(0, 10).map(({ imageUrls }) => ({ thumbnailImageUrls: imageUrls })),
      })
    })
    .get('/commerce/orders/paid', context => context.json({ orders: memberAsking(world, context).orders }))
