/*
 * Holds the operation constants together with a look-up that joins them with the user store. Both
 * the member and the table are read at the moment of the call, so the answer follows a login or a
 * new table, but whoever needs it must ask again.
 */
import { type OperationConstants, operationConstants } from '@/Model/constants/operation'
import { createGlobalStore } from '@/Store/globalStore'
import { useUserStore } from '@/Store/Member/userStore'
import { takeConstants } from './takeConstants'

interface OperationConstantStore extends OperationConstants {
  /** Whether the member is an operator who may comment as other accounts. */
  getMultiAccountAvailable: () => boolean
}

export const useDynamicOperationConstant = createGlobalStore<OperationConstantStore>((_, get) => ({
  ...operationConstants,

  getMultiAccountAvailable: () => {
    const { user } = useUserStore.getState()
    return get().MULTI_ACCOUNT_TABLE.some(({ email }) => email === user.email)
  },
}))

export const updateOperationConstants = (part?: Partial<OperationConstants>) =>
  takeConstants(useDynamicOperationConstant, part)
