/** Nothing else opens in a web view: other addresses run scripts, read files or start apps. */
export const isWebAddress = (address: string) => /^https?:\/\//i.test(address)

/** Scheme, host and port of a page's address, written as browsers do. */
export const originOf = (address: string) =>
  isWebAddress(address) && URL.canParse(address) ? new URL(address).origin : undefined

/** Lets a script run in pages of one origin alone: the page itself tells where it stands. */
export const onlyAt = (origin: string, script: string) =>
  `if (location.origin === ${JSON.stringify(origin)}) {\n${script}\n}`
