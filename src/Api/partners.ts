import type { Partner } from '@/Model/partner'
import { accepted, forMember, having, listed, reported, unlessFound } from './answer'
import { client, getUrlQueryString, path } from './client'
import type { FindMovement } from './users'

export const axiosGetPartnersByCode = (code: string) =>
  reported(listed(client.get<Partner[]>(`partners${getUrlQueryString({ code })}`)))

export const axiosGetPartnerById = (partnerId: string) =>
  reported(having(client.get<Partner>(path`partners/${partnerId}`), '_id'))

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
  /** The credits moved; some platforms give a spending a minus. */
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

export const axiosDepositPartnerCredit = (deposit: PartnerCreditMovement, find: FindMovement) =>
  reported(
    unlessFound(forMember(accepted(client.patch('partners/deposit-credit', deposit))), find),
    '입금에 실패했습니다.\n잠시 후 다시 시도해주세요.',
  )

export const axiosWithdrawPartnerCredit = (withdrawal: PartnerCreditMovement, find: FindMovement) =>
  reported(
    unlessFound(forMember(accepted(client.patch('partners/withdraw-credit', withdrawal))), find),
    '출금에 실패했습니다.\n잠시 후 다시 시도해주세요.',
  )

/** Nobody calls it: no screen does any of this. The same holds for the next three. */
export const followPartner = (partnerId: string) => accepted(client.patch(path`partners/follow/${partnerId}`))
export const unfollowPartner = (partnerId: string) =>
  accepted(client.patch(path`partners/unfollow/${partnerId}`))
export const updatePost = () => accepted(client.patch('partners/post'))
export const updateProduct = () => accepted(client.patch('partners/product'))
