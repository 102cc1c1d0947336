import { useUserStore } from './userStore'

/** The member wants to read nothing that this one wrote. */
export const useIsBlocked = (userId = '') =>
  useUserStore(state => state.userRelation.blockedUserIds.includes(userId))
