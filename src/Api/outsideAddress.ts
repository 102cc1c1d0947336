/** Where an address on the web leads in the end; empty when nothing good answers there. The session token stays at home. */
export const findFinalAddress = async (address: string) => {
  if (!/^https?:\/\//i.test(address)) return ''
  try {
    const { ok, url } = await fetch(address, { credentials: 'omit' })
    return ok ? url : ''
  } catch {
    return ''
  }
}
