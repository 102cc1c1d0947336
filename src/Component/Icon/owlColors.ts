import { OwlCharacterColors } from '@/Model/enumerations'

/** The pair of a visitor, whatever the offset. */
const VISITOR = 22

/** An offset that gives everybody another pair than their own. */
export const pickOffset = () => 1 + Math.floor(Math.random() * (OwlCharacterColors.length - 1))

/** A member's own pair of owl colours: the same id always gets the same pair for the same offset. */
export const owlColorsOf = (userId = '', offset = 0) => {
  if (!userId) return OwlCharacterColors[VISITOR]
  let sum = offset
  for (const letter of userId.slice(-8).split('')) sum += letter.charCodeAt(0)
  return OwlCharacterColors[sum % OwlCharacterColors.length]
}
