import { createMemory, type RememberFields } from '@/Helper/memory'
import type { AdvancedProperty } from '@/Model/conditions'
import type { Partner } from '@/Model/partner'
import type { User, UserProperty } from '@/Model/user'
import { useAdvancedPropertyStore } from './advancedPropertyStore'
import { useUserStore } from './userStore'

/**
 * The platform gives the member back whole, though perhaps as they were before credit came or went:
 * `const { newest } = rememberUser()`, wait, `setUser(newest(reply.updatedUser))`.
 */
export const rememberUser: RememberFields<User> = createMemory(
  () => useUserStore,
  state => state.user,
)

export const rememberUserProperty: RememberFields<UserProperty> = createMemory(
  () => useUserStore,
  state => state.userProperty,
)

export const rememberPartners: RememberFields<{ belongedPartnerInfos: Partner[] }> = createMemory(
  () => useUserStore,
  ({ belongedPartnerInfos }) => ({ belongedPartnerInfos }),
)

/** The answers to screening questions. */
export const rememberAdvancedProperties: RememberFields<{ advancedProperties: AdvancedProperty[] }> =
  createMemory(
    () => useAdvancedPropertyStore,
    ({ advancedProperties }) => ({ advancedProperties }),
  )
