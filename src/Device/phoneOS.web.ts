import type { PhoneOS } from './contract'
import { answerFromOutside } from './fromOutside'

export const getPhoneOS = (): PhoneOS => answerFromOutside('phoneOS') ?? 'android'

/** What the app's own version and its store go by. */
export const getPlatform = (): PhoneOS | 'browser' => answerFromOutside('phoneOS') ?? 'browser'
