/*
 * Holds the user constants and names a kind of credit history entry. A type that the current list
 * does not know is called '기타', so the caller gets a text for it too.
 */
import { type UserConstants, userConstants } from '@/Model/constants/user'
import { createGlobalStore } from '@/Store/globalStore'
import { takeConstants } from './takeConstants'

interface UserConstantStore extends UserConstants {
  getCreditHistoryName: (type: string) => string
}

export const useDynamicUserConstant = createGlobalStore<UserConstantStore>((_, get) => ({
  ...userConstants,

  getCreditHistoryName: type =>
    get().creditHistoryTypes.find(({ value }) => value === type)?.displayName ?? '기타',
}))

export const updateUserConstants = (part?: Partial<UserConstants>) =>
  takeConstants(useDynamicUserConstant, part)
