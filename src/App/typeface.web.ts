const weights = {
  'Pretendard-Regular': require('pretendard/dist/web/static/woff2-subset/Pretendard-Regular.subset.woff2'),
  'Pretendard-Medium': require('pretendard/dist/web/static/woff2-subset/Pretendard-Medium.subset.woff2'),
  'Pretendard-SemiBold': require('pretendard/dist/web/static/woff2-subset/Pretendard-SemiBold.subset.woff2'),
  'Pretendard-Bold': require('pretendard/dist/web/static/woff2-subset/Pretendard-Bold.subset.woff2'),
}

/**
 * The subset files hold every Korean syllable in use at a sixth of the full size. The browser fetches a weight once a
 * text needs it, and shows the text meanwhile.
 */
export const loadTypeface = () => {
  const sheet = document.createElement('style')
  sheet.textContent = Object.entries(weights)
    .map(([name, file]) => `@font-face { font-family: '${name}'; src: url('${file}'); font-display: swap }`)
    .join('\n')
  document.head.append(sheet)
}
