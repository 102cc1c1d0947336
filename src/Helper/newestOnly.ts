/** Tells the newest question's answer from a late one: `const isNewest = ask()`, wait, `if (!isNewest()) return`. */
export const newestOnly = () => {
  let newest = 0
  return () => {
    const mine = ++newest
    return () => mine === newest
  }
}
