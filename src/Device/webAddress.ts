/** Nothing else opens in a web view: other addresses run scripts, read files or start apps. */
export const isWebAddress = (address: string) => /^https?:\/\//i.test(address)

/** Scheme, host and port of a page's address, written as browsers do. */
export const originOf = (address: string) =>
  isWebAddress(address) && URL.canParse(address) ? new URL(address).origin : undefined

/** What stays on the device can't be overheard: browsers trust it as they trust https. */
const isOnDevice = (host: string) => /^(localhost|127(\.\d+){3}|\[::1\])$/.test(host)

/** The origin of a page that may be told secrets: nobody on the way can read or change what it gets. */
export const secureOriginOf = (address: string) => {
  const origin = originOf(address)
  if (!origin) return
  const { protocol, hostname } = new URL(origin)
  return protocol === 'https:' || isOnDevice(hostname) ? origin : undefined
}

/** Lets a script run in pages of one origin alone: the page itself tells where it stands. */
export const onlyAt = (origin: string, script: string) =>
  `if (location.origin === ${JSON.stringify(origin)}) {\n${script}\n}`
