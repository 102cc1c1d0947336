/*
 * Fills the product map of a world with a small fixed store. An entry of the table gives only what
 * differs from a blank product; the loop derives the id, pictures, discount rate and description.
 * The key of an entry goes into both the id and the picture path, so renaming one changes both.
 */
import { BlankProduct, type Product } from '@/Model/commerce'
import { here } from '../http/here'
import { timesBefore } from '../rules/ago'
import type { World } from '../world'

type Offer = Pick<Product, 'name' | 'brand' | 'price' | 'credit' | 'status' | 'isDelivery' | 'prices'>

const offers: Record<string, Offer> = {
  coffee: {
    name: '아메리카노',
    brand: '골목커피',
    price: 4500,
    credit: 4500,
    prices: [
      { discountType: 'FIRST_EXCHANGE', originalCredit: 4500, discountCredit: 900, discountCreditRate: 80 },
    ],
  },
  icecream: { name: '싱글 아이스크림', brand: '눈꽃가게', price: 3900, credit: 3500 },
  hamburger: { name: '치즈버거 세트', brand: '버거정거장', price: 8500, credit: 7900 },
  chicken: { name: '반반 치킨', brand: '노을통닭', price: 21_000, credit: 19_900 },
  movie: { name: '영화 관람권', brand: '별빛극장', price: 14_000, credit: 14_000, status: 'SOLD_OUT' },
  blanket: { name: '무릎 담요', brand: '톨바네 상점', price: 12_000, credit: 9900, isDelivery: true },
  calendar: { name: '탁상 달력', brand: '톨바네 상점', price: 6000, credit: 6000, isDelivery: true },
}

/** Vouchers and things that are shipped, one of them sold out and one cheaper at the first exchange. */
export const addSampleProducts = (world: World) => {
  const ago = timesBefore(world.now())
  for (const [index, [key, offer]] of Object.entries(offers).entries()) {
    const _id = `product-${key}`
    // The offer is spread after the blank product, so a status or prices of its own win. The rate
    // compares credit with price: 3500 for 3900 gives 1 - 0.897 = 0.103, hence 10, and equal
    // amounts give 0.
    world.products.set(_id, {
      ...BlankProduct,
      ...offer,
      _id,
      displayName: offer.name,
      discountRate: Math.round((1 - offer.credit / offer.price) * 100),
      description: offer.isDelivery
        ? '집으로 보내 드려요'
        : '등록한 휴대폰 번호로 모바일 교환권을 보내 드려요',
      content: '크레딧으로 교환할 수 있어요. 교환한 상품은 되돌릴 수 없으니 신중하게 골라 주세요.',
      imageUrls: [here(`/resources/products/${key}.png`)],
      iconImageUrl: here(`/resources/products/${key}.png`),
      createdAt: ago(100 + index),
    })
  }
}
