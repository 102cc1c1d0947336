/*
 * Keeps the user constants, which start as the built-in ones and can be replaced by the server's,
 * together with a lookup of display names for credit history types.
 */
import { type UserConstants, userConstants } from '@/Model/constants/user'
import { createGlobalStore } from './globalStore'

interface UserConstantStore extends UserConstants {
  getCreditHistoryName: (type: string) => string
}

export const useDynamicUserConstant = createGlobalStore<UserConstantStore>((_, get) => ({
  ...userConstants,

  // Reads the list through `get()` at each call, so an update from the server counts at once. An
  // unlisted type gets '기타' ("other").
  getCreditHistoryName: type =>
    get().creditHistoryTypes.find(({ value }) => value === type)?.displayName ?? '기타',
}))

/** Each constant that the server sends replaces the built-in one whole. */
export const updateUserConstants = (part?: Partial<UserConstants>) =>
  useDynamicUserConstant.setState({ ...part })
