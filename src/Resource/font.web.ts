/**
 * One file of each part of the typeface holds every weight: see `public/index.html`. The whole one comes later:
 * `Device/typeface`.
 */
const weighing = (fontWeight: '400' | '500' | '600' | '700') => ({
  fontFamily: "'Pretendard Whole', 'Pretendard Variable', system-ui, sans-serif",
  fontWeight,
})

export const font = {
  regular: weighing('400'),
  medium: weighing('500'),
  semibold: weighing('600'),
  bold: weighing('700'),
}
