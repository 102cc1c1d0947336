import { themeColors } from '@/Component/Theme/theme'

const { grey } = themeColors()

/** How a field looks that can't be changed now. */
export const lockedLook = { backgroundColor: '#F2F2F2', borderColor: '#CCCCCC', color: grey.mild }
