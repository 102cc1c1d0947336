/** The day that a moment counts for, "YYYY-MM-DD": the platform's days begin at 07:00 in the machine's time zone. */
export const serviceDayOf = (moment: Date) => {
  const day = new Date(moment)
  day.setHours(day.getHours() - 7)
  const twoDigits = (number: number) => `${number}`.padStart(2, '0')
  return `${day.getFullYear()}-${twoDigits(day.getMonth() + 1)}-${twoDigits(day.getDate())}`
}
