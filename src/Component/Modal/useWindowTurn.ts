import { useEffect, useState } from 'react'
import { Platform } from 'react-native'
import { create } from 'zustand'

/** Milliseconds after which a window is gone that can't tell so any more, since its owner has left. */
const LONGEST_LEAVING = 600
/** After this nothing waits for a hidden window: one that never came up doesn't tell that it went. */
const LONGEST_WAIT = 1_000

const useOpenWindow = create<{ open?: symbol }>()(() => ({}))
/** The newest is the last one. */
const wanted = new Set<symbol>()
/** The window that slides out; each time is a record of its own, so that a late timer ends no other. */
let leaving: { window: symbol } | undefined

const openNewest = () => {
  const { open } = useOpenWindow.getState()
  const newest = [...wanted].at(-1)
  if (leaving || newest === open) return
  if (open) {
    leaving = { window: open }
    endAfter(LONGEST_WAIT)
  }
  useOpenWindow.setState({ open: open ? undefined : newest })
}

const endAfter = (milliseconds: number) => {
  const ending = leaving
  setTimeout(() => ending === leaving && endLeaving(), milliseconds)
}

const endLeaving = () => {
  leaving = undefined
  openNewest()
}

const want = (window: symbol) => {
  wanted.add(window)
  openNewest()
  return () => {
    wanted.delete(window)
    openNewest()
  }
}

/**
 * An iPhone loses a window that opens while another one still slides out, or puts it invisibly over everything. There one
 * is open at a time, the newest that is wanted: it sends an older one away, which comes back after it.
 */
export const useWindowTurn = (isWanted: boolean) => {
  const [window] = useState(() => Symbol('window'))
  const isOpen = useOpenWindow(({ open }) => open === window)
  const takesTurns = Platform.OS === 'ios'

  useEffect(() => {
    if (takesTurns && isWanted) return want(window)
  }, [takesTurns, isWanted, window])
  useEffect(
    () => () => {
      if (leaving?.window === window) endAfter(LONGEST_LEAVING)
    },
    [window],
  )

  const onDismiss = () => {
    if (leaving?.window === window) endLeaving()
  }
  return { isShown: isWanted && (isOpen || !takesTurns), onDismiss }
}
