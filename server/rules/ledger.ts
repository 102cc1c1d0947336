import type { CreditHistory } from '@/Model/user'
import { refuse } from '../http/refuse'
import type { Member, World } from '../world'

interface Movement {
  /** One of the types that the app counts or names. */
  type: string
  /** The entry's title, read by the member. */
  reason: string
  subReason?: string
  /** Above 0 for credit received, below 0 for credit spent. */
  amount: number
  /** When it happened, if not now. */
  createdAt?: string
}

/**
 * Books one movement of a member's credit; nothing else changes a balance.
 * It refuses what the member can't pay, so call it before any other change that the request makes.
 */
export const book = (
  world: World,
  member: Member,
  { type, reason, subReason, amount, createdAt = world.stamp() }: Movement,
) => {
  if (!Number.isSafeInteger(amount) || amount === 0) refuse('크레딧은 1 이상의 정수로 입력해 주세요')
  const balance = member.user.credit + amount
  if (balance < 0) refuse(`크레딧이 부족해요. 지금 ${member.user.credit.toLocaleString()}크레딧이 있어요`)
  const entry: CreditHistory = {
    _id: world.newId(),
    type,
    reason,
    ...(subReason && { subReason }),
    scale: Math.abs(amount),
    isIncome: amount > 0,
    balance,
    createdAt,
  }
  member.user.credit = balance
  member.activities.creditHistories.unshift(entry)
  return entry
}
