import type { User } from '@/Model/user'
import { useUserStore } from './userStore'

/**
 * For what changes the member: the server may have done it though it gave no answer. Reads the member anew, and finds them
 * changed or not: `axiosChangeNickname(nickname, findChange(user => user.nickname === nickname))`.
 */
export const findChange = (isChanged: (user: User) => boolean) => async (wasRefused: boolean) => {
  if (wasRefused) return null
  await useUserStore.getState().refreshUserInfo()
  const { user } = useUserStore.getState()
  return isChanged(user) ? user : null
}
