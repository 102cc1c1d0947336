/** A field that holds something stands out from an empty one, whether it has the focus or not. */
export const getFieldLook = (filled: boolean, editable = true) => {
  if (filled) return { borderColor: '#D2D6E1', backgroundColor: '#FFFFFF' }
  return editable
    ? { borderColor: '#E9EBF1', backgroundColor: '#F9FBFD' }
    : { borderColor: '#D2D6E1', backgroundColor: '#E9EBF1' }
}
