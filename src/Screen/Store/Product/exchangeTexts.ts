import { now } from '@/Helper/clock'

const dayNames = ['일요일', '월요일', '화요일', '수요일', '목요일', '금요일', '토요일']

/** Vouchers ordered before this hour still go out on the same day. */
const LAST_HOUR = 13

/** The next day on which vouchers are sent; nothing when there is none. */
export const getExchangeDay = (exchangeDays: number[]) => {
  const days = [...exchangeDays].sort((one, other) => one - other)
  const today = now().getDay()
  if (days.includes(today) && now().getHours() < LAST_HOUR) return '오늘'
  return dayNames[days.find(day => day > today) ?? days[0]] ?? ''
}

/** With hyphens at which no line breaks. */
export const formatPhoneNumber = (phoneNumber: string) =>
  phoneNumber.replace(/^(\d{2,3})(\d{3,4})(\d{4})$/, '$1-$2-$3').replaceAll('-', '\u2011')
