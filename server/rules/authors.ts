import type { Member } from '../world'

/** How a member signs what they write. It follows the member's nickname. */
export const authorOf = ({ user }: Member) => ({
  get nickname() {
    return user.nickname
  },
  get userType() {
    return user.userType
  },
})

/** Replies name nobody behind an anonymous text. */
export const anonymousAuthor = { nickname: '익명' }
