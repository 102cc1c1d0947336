import type { Product } from '@/Model/commerce'
import { refuse } from '../http/refuse'
import type { Member, World } from '../world'
import { book } from './ledger'

/** Members who came before this time pay less for the first thing that they take. */
const firstExchangeDeadline = '2025-02-13T15:00:00.000Z'

/** What the product costs this member. */
export const creditFor = ({ property }: Member, { credit, prices = [] }: Product) => {
  const first = prices.find(({ discountType }) => discountType === 'FIRST_EXCHANGE')
  const isFirst = property.createdAt < firstExchangeDeadline && property.hasAlreadyExchanged === false
  return isFirst && first ? first.discountCredit : credit
}

/** Takes the credit for a product, in the store as in the app, and tells how much it was. */
export const payProduct = (world: World, member: Member, product: Product, address?: string) => {
  if (!member.user.unique_key) refuse('본인인증을 완료한 후에 이용해 주세요')
  if (product.status === 'SOLD_OUT') refuse('일시 품절된 상품이에요')
  if (product.isDelivery && !address) refuse('배송지를 입력해 주세요')
  // A voucher is sent to the phone.
  if (!product.isDelivery && !member.phoneNumber)
    refuse('등록된 휴대폰 번호가 없어요. 본인인증을 다시 해 주세요')
  const credit = creditFor(member, product)
  book(world, member, { type: 'PRODUCT_EXCHANGE', reason: product.name, amount: -credit })
  member.property.hasAlreadyExchanged = true
  return credit
}

export const findProduct = (world: World, productId: string) =>
  world.products.get(productId) ?? refuse('상품을 찾을 수 없어요', 404)
