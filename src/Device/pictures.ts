/*
 * Leaves it to `expo-image` to load pictures before they are shown.
 */
import { Image } from 'expo-image'
import type { Pictures } from './contract'

export const pictures: Pictures = { prefetch: address => Image.prefetch(address) }
