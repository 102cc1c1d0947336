const bring = require('expo/internal/async-require-module')

/** In the browser the page names the script with what several screens share: see `metro.config.js`. */
const shared = globalThis.document?.getElementById('shared-code')?.getAttribute('href')

/** How often each module stayed out. A web page in place of its script counts as loaded, so the next try has another address. */
const failures = {}

/** What `import()` means in the built app. */
module.exports = async (id, paths, name) => {
  if (!shared) return bring(id, paths, name)
  const places = failures[id] ? { ...paths, [id]: `${paths[id]}?${failures[id]}` } : paths
  bring.prefetch(id, places)
  await globalThis.__loadBundleAsync(shared)
  return bring(id, places, name).catch(error => {
    failures[id] = (failures[id] ?? 0) + 1
    throw error
  })
}
