import { themeColors } from '@/Component/Theme/theme'

const { grey, purple } = themeColors()

/** The kit's purple buttons in colours that can be read. */
export const strong = { style: { backgroundColor: purple.main }, textStyle: { color: grey.white } }
export const calm = { style: { backgroundColor: grey.inactive }, textStyle: { color: purple.text } }
