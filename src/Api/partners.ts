import type { Partner } from '@/Model/partner'
import { accepted, forMember, listed, type MayFail, reported } from './answer'
import { client, getUrlQueryString, path } from './client'

export const axiosGetPartnersByCode = (code: string) =>
  reported(listed(client.get<Partner[]>(`partners${getUrlQueryString({ code })}`)))

export const axiosGetPartnerById = (partnerId: string) =>
  reported(client.get<Partner>(path`partners/${partnerId}`))

/** One movement of a partner's shared account. */
export interface PartnerCreditHistory {
  _id: string
  createdAt: string
  /** May be empty. */
  reason: string
  /** The member who moved the credit. */
  userEmail: string
  /** True for a deposit into the account. */
  isIncome: boolean
  /** The credits moved, without sign. */
  scale: number
  /** The account after this movement. */
  balance: number
}

/** Newest first; with the id of the oldest entry held, those before it. */
export const axiosGetPartnerCreditHistories = (query: { partnerId: string; creditHistoryId?: string }) =>
  reported(
    forMember(
      listed(client.get<PartnerCreditHistory[]>(`partners/creditHistories${getUrlQueryString(query)}`)),
    ),
  )

interface PartnerCreditMovement {
  partnerId: string
  credit: number
  reason: string
}

export const axiosDepositPartnerCredit = (deposit: PartnerCreditMovement) =>
  reported(
    accepted(client.patch('partners/deposit-credit', deposit)),
    '입금에 실패했습니다.\n잠시 후 다시 시도해주세요.',
  )

export const axiosWithdrawPartnerCredit = (withdrawal: PartnerCreditMovement) =>
  reported(
    accepted(client.patch('partners/withdraw-credit', withdrawal)),
    '출금에 실패했습니다.\n잠시 후 다시 시도해주세요.',
  )

export const followPartner = (partnerId: string): MayFail<unknown> =>
  accepted(client.patch(path`partners/follow/${partnerId}`))
export const unfollowPartner = (partnerId: string): MayFail<unknown> =>
  accepted(client.patch(path`partners/unfollow/${partnerId}`))
export const updatePost = (): MayFail<unknown> => accepted(client.patch('partners/post'))
export const updateProduct = (): MayFail<unknown> => accepted(client.patch('partners/product'))
