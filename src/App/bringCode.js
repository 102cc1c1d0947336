const bring = require('expo/internal/async-require-module')

/** In the browser the page names the script with what several screens share: see `metro.config.js`. */
const shared = globalThis.document?.getElementById('shared-code')?.getAttribute('href')

/** What `import()` means in the built app. */
module.exports = async (id, paths, name) => {
  if (shared) {
    bring.prefetch(id, paths)
    await globalThis.__loadBundleAsync(shared)
  }
  return bring(id, paths, name)
}
