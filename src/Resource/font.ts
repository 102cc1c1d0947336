/** The app's typeface by weight, for a text's style: `title: { ...font.bold, fontSize: moderateScale(14) }`. */
export const font = {
  regular: { fontFamily: 'Pretendard-Regular' },
  medium: { fontFamily: 'Pretendard-Medium' },
  semibold: { fontFamily: 'Pretendard-SemiBold' },
  bold: { fontFamily: 'Pretendard-Bold' },
}
