/*
 * Keeps texts by key in AsyncStorage; a key without a text gives null.
 */
import AsyncStorage from '@react-native-async-storage/async-storage'
import type { TextStore } from './contract'

export const textStore: TextStore = {
  get: key => AsyncStorage.getItem(key),
  set: (key, text) => AsyncStorage.setItem(key, text),
  remove: key => AsyncStorage.removeItem(key),
}
