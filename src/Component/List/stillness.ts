const STILL_AFTER = 250

let lastMove = Number.NEGATIVE_INFINITY

/** Lists say here that they move. */
export const noteScroll = () => {
  lastMove = performance.now()
}

/** Runs an action as soon as no list moves, for what would make it stutter; gives a function that calls it off. */
export const whenStill = (action: () => void) => {
  let timer: ReturnType<typeof setTimeout>
  const wait = (time: number) => {
    timer = setTimeout(() => {
      const moving = lastMove + STILL_AFTER - performance.now()
      if (moving > 0) wait(moving)
      else action()
    }, time)
  }
  wait(STILL_AFTER)
  return () => clearTimeout(timer)
}
