/** Two digits at least: 7 becomes "07". */
export const digitStandizer = (number: number) => (number < 10 ? `0${number}` : `${number}`)

/** An amount with its thousands separated; "0" for what is no number. */
export const toLocaleString = (amount?: number | string | null) =>
  Number(amount) ? String(amount).replace(/\B(?=(\d{3})+(?!\d))/g, ',') : '0'

export const trimNonNumber = (text: string) => text.replace(/[^0-9]/g, '')

/** How addresses of videos begin, and what ends the id that follows. */
const videoAddresses = [
  ['https://www.youtube.com/watch?v=', '&'],
  ['https://youtu.be/', '?'],
  ['https://youtube.com/shorts/', '?'],
]

/** The id of a YouTube video by its address; empty for any other text. */
export const getYoutubeVideoId = (address = '') => {
  const form = videoAddresses.find(([beginning]) => address.startsWith(beginning))
  if (!form) return ''
  const [beginning, end] = form
  return address.slice(beginning.length).split(end)[0]
}

/** As much of a text as there is room for, without half an emoji at its end. */
export const cutText = (text: string, length: number) => text.slice(0, length).replace(/[\uD800-\uDBFF]$/, '')

/** The whole number with which a text begins: 12 for "12a", 0 for "a" and for nothing. */
export const getLeadingNumber = (text: string) => Number(/^\d+/.exec(text)?.[0] ?? 0)
