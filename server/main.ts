/** The platform alone, for a look at its API: `npm run platform`. */
import { listen } from './http/listen'
import { createPlatform } from './platform'

const port = Number(process.env.PORT ?? 4000)
listen(createPlatform({ now: () => new Date() }), { port }).then(({ url }) => console.log(url))
