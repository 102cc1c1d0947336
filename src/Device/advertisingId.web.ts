/*
 * Gives a fixed id, or an empty one when limited; without an answer it counts as unlimited.
 */
import type { AdvertisingId } from './contract'
import { answerFromOutside } from './fromOutside'

export const advertisingId: AdvertisingId = {
  get: async () => {
    const limited = answerFromOutside('advertisingLimited') ?? false
    return { id: limited ? '' : '7e0f2a54-3c1d-4b8a-9f26-0d51c8a7be13', limited }
  },
}
