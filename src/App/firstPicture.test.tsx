import { readFileSync } from 'node:fs'
import { renderToStaticMarkup } from 'react-dom/server'
import { expect, test } from 'vitest'
import { BuiltInPicture } from '@/Screen/App/Splash/BuiltInPicture'

/** The drawings as pictures: the browser counts those as the page's first content. */
const toPictures = (drawings: string) =>
  drawings.replace(/<svg (.*?) style="(.*?)">(.*?)<\/svg>/g, (_, attributes, style, shapes) => {
    const picture = `<svg xmlns="http://www.w3.org/2000/svg" ${attributes}>${shapes}</svg>`
    return `<img alt="" style="${style}" src="data:image/svg+xml,${encodeURIComponent(picture)}" />`
  })

// After a change of the picture `npx vitest run src/App/firstPicture -u` brings the page up to date.
test('the page itself shows the splash before any code has come, the same one as the app', async () => {
  const page = readFileSync('public/index.html', 'utf8')
  const picture = toPictures(renderToStaticMarkup(<BuiltInPicture picture="DEFAULT" />))
  const drawn = page.replace(/(<div class="splash"[^>]*>).*(<\/div>)/, `$1${picture}$2`)
  await expect(drawn).toMatchFileSnapshot('../../public/index.html')
})
