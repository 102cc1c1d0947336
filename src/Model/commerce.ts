/** One price of a store product. */
export interface PriceVariant {
  /** "FIRST_EXCHANGE" marks the price of a member's first exchange. */
  discountType: string
  originalCredit: number
  discountCredit: number
  discountCreditRate: number
}

export interface Product {
  _id: string
  name: string
  brand?: string
  /** What the member pays. */
  credit: number
  description: string
  content: string
  /** The price before the discount, in credits. */
  price: number
  /** Percent. */
  discountRate: number
  imageUrls: string[]
  createdAt: string
  type: string
  displayName: string
  iconImageUrl?: string
  /** "SOLD_OUT" */
  status?: string
  prices?: PriceVariant[]
  /** Shipped to an address. */
  isDelivery?: boolean
}

export const BlankProduct: Product = {
  _id: '',
  name: '',
  credit: 0,
  description: '',
  content: '',
  price: 0,
  discountRate: 0,
  imageUrls: [],
  createdAt: '',
  type: 'PRODUCT',
  displayName: '',
}

/** Credits exchanged for a product. */
export interface Exchange {
  _id: string
  email: string
  shippingAddress: string
  productId: string
  productName: string
  createdAt: string
  /** Money paid. */
  amount: number
  credit: number
  /** Such as "pending". */
  status: string
}

export const BlankExchange: Exchange = {
  _id: '',
  email: '',
  shippingAddress: '',
  productId: '',
  productName: '',
  createdAt: '',
  amount: 0,
  credit: 0,
  status: '',
}

export const exampleExchanges: Exchange[] = [
  {
    _id: 'abc',
    email: 'member@tolvane.example',
    shippingAddress: '',
    productId: 'coffee',
    productName: '아메리카노',
    createdAt: '2023-06-02T03:00:00.000Z',
    amount: 0,
    credit: 110,
    status: 'pending',
  },
  {
    _id: 'bcd',
    email: 'member@tolvane.example',
    shippingAddress: '',
    productId: 'candy',
    productName: '막대사탕',
    createdAt: '2023-06-15T03:00:00.000Z',
    amount: 0,
    credit: 25,
    status: 'pending',
  },
  {
    _id: 'cde',
    email: 'member@tolvane.example',
    shippingAddress: '서울특별시 중구 세종대로 110',
    productId: 'notebook',
    productName: '노트',
    createdAt: '2023-07-01T03:00:00.000Z',
    amount: 0,
    credit: 60,
    status: 'pending',
  },
]

/** A paid order of the gift store: amounts in won, `creditAmount` in credits. */
export interface CommerceOrder {
  orderNo: string
  userId: string
  includeShipping: boolean
  /** `request` is what the buyer asks of the delivery. */
  address: { street: string; detail: string; request?: string } | null
  creditAmount: number
  phoneNumber: string
  lineItems: { skuId: string; name: string; brand: string; price: number; imageUrl: string }[]
  status: string
  prices: {
    itemsPrice: number
    discountPrice: number
    creditDiscountPrice: number
    shippingPrice: number
    finalPrice: number
  }
  createdAt: string
  updatedAt: string
  paidAt?: string
  /** A value of the constant `SHIPPING_STATUSES`. */
  shipping?: { statusCode: string }
}

export const blankCommerceOrder: CommerceOrder = {
  orderNo: '',
  userId: '',
  includeShipping: true,
  address: null,
  creditAmount: 0,
  phoneNumber: '',
  lineItems: [],
  status: '',
  prices: { itemsPrice: 0, discountPrice: 0, creditDiscountPrice: 0, shippingPrice: 0, finalPrice: 0 },
  createdAt: '',
  updatedAt: '',
}
