import { getAdvertisingId } from 'expo-tracking-transparency'
import type { AdvertisingId } from './contract'

export const advertisingId: AdvertisingId = {
  get: async () => {
    const id = getAdvertisingId() ?? ''
    // Some phones tell zeros in place of an id that their owner withholds.
    return { id, limited: /^[0-]*$/.test(id) }
  },
}
