import type { PhoneOS } from './contract'
import { answerFromOutside } from './fromOutside'

export const getPhoneOS = (): PhoneOS => answerFromOutside('phoneOS') ?? 'android'
