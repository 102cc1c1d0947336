/** A copy in random order, each order as likely as any other. */
export const getShuffledArray = <Item>(items: Item[]) => {
  const shuffled = [...items]
  for (let last = shuffled.length - 1; last > 0; last--) {
    const chosen = Math.floor(Math.random() * (last + 1))
    ;[shuffled[chosen], shuffled[last]] = [shuffled[last], shuffled[chosen]]
  }
  return shuffled
}
