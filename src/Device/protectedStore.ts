/*
 * Keeps texts in the phone's protected storage through `expo-secure-store`, where a missing key
 * reads as `null`.
 */
import * as SecureStore from 'expo-secure-store'
import type { TextStore } from './contract'

export const protectedStore: TextStore = {
  get: key => SecureStore.getItemAsync(key),
  set: (key, text) => SecureStore.setItemAsync(key, text),
  remove: key => SecureStore.deleteItemAsync(key),
}
