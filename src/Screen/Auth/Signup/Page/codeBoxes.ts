export const CODE_LENGTH = 6

/**
 * What the boxes hold once `text` stands in one of them: a digit, or several that were pasted or that the phone
 * offered. `next` is the box behind the last digit, or the same box when it was emptied.
 * Nothing comes back for a text that is no number.
 */
export const fillCodeBoxes = (digits: string[], box: number, text: string) => {
  const typed = text.replace(/\s/g, '')
  if (!/^\d*$/.test(typed)) return
  if (!typed) return { digits: digits.map((digit, index) => (index === box ? '' : digit)), next: box }

  const isWholeCode = typed.length >= CODE_LENGTH
  const start = isWholeCode ? 0 : box
  // A digit typed into a full box takes the place of the old one.
  const isReplacing = typed.length === 2 && digits[box] !== ''
  const added = isReplacing ? typed.replace(digits[box], '') : typed.slice(-CODE_LENGTH)
  return {
    digits: digits.map((digit, index) => added[index - start] ?? digit),
    next: Math.min(start + added.length, CODE_LENGTH),
  }
}
