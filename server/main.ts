/** The platform alone, for a look at its API: `npm run platform`. */
import { listen } from './listen'
import { createPlatform } from './platform'

const { url } = await listen(createPlatform({ now: () => new Date() }), {
  port: Number(process.env.PORT ?? 4000),
})
console.log(url)
