import { themeColors } from '@/Component/Theme/theme'

const { grey } = themeColors()

/** A field that holds something stands out from an empty one, whether it has the focus or not. */
export const getFieldLook = (filled: boolean, editable = true) => {
  if (filled) return { borderColor: '#D2D6E1', backgroundColor: grey.white }
  return editable
    ? { borderColor: grey.disabled, backgroundColor: '#F9FBFD' }
    : { borderColor: '#D2D6E1', backgroundColor: grey.disabled }
}
