/** An organisation whose members share a credit account. */
export interface Partner {
  _id: string
  /** Screens show what stands before the first "|". */
  name: string
  /** A `PartnerType` value. */
  type: string
  categories: string[]
  /** The first is the logo. */
  imageUrls: string[]
  description: string
  content: string
  createdAt: string
  viewsNum: number
  hidden: boolean
  deleted: boolean
  unusedImgs: string[]
  /** The balance of the shared account. */
  credit?: number
}

export const BlankPartner: Partner = {
  _id: '',
  name: '',
  type: '',
  categories: [],
  imageUrls: [],
  description: '',
  content: '',
  createdAt: '',
  viewsNum: 0,
  hidden: false,
  deleted: false,
  unusedImgs: [],
  credit: 0,
}

/** A partner association that members join by a code. */
export interface Association {
  _id: string
  name: string
  code: string
  advantages: string[]
  /** Percent off the registration of projects. */
  researchDiscountRate: number
  imageUrls?: string[]
}

export const BlankAssociation: Association = {
  _id: '',
  name: '',
  code: '',
  advantages: [''],
  researchDiscountRate: 0,
}
