import { createStore, type StoreApi } from 'zustand'

interface Motion {
  /** Somebody has begun to scroll. */
  moved: boolean
  /** The top is a screen's height away, or more. */
  far: boolean
  /** Ends when the list turns or rests. */
  goesDown: boolean
}

/** What floats over a list follows it through this. */
export interface ListMotion extends StoreApi<Motion> {
  follow: (place: { offset: number; height: number }) => void
}

const STEP = 8
const RESTS_AFTER = 400

export const createListMotion = (): ListMotion => {
  const store = createStore<Motion>(() => ({ moved: false, far: false, goesDown: false }))
  let lastOffset = 0
  let resting: ReturnType<typeof setTimeout>

  const follow: ListMotion['follow'] = ({ offset, height }) => {
    const way = offset - lastOffset
    if (Math.abs(way) < STEP) return
    lastOffset = offset
    store.setState({ moved: true, far: offset > height, goesDown: way > 0 && offset > 0 })
    clearTimeout(resting)
    resting = setTimeout(() => store.setState({ goesDown: false }), RESTS_AFTER)
  }
  return { ...store, follow }
}
