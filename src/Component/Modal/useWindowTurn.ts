import { useEffect, useState } from 'react'
import { Platform } from 'react-native'
import { create } from 'zustand'

/** Milliseconds that a window takes at most to slide in or out. One whose owner has left doesn't tell its end. */
const LONGEST_SLIDE = 600
/** After this nothing waits for a window: one that never came up tells neither that it came nor that it went. */
const LONGEST_WAIT = 1_000

const useOpenWindow = create<{ open?: symbol }>()(() => ({}))
/** The newest is the last one. */
const wanted = new Set<symbol>()
/** The window that slides in or out; each time is a record of its own, so that a late timer ends no other. */
let sliding: { window: symbol } | undefined

const startSlide = (window: symbol, longest: number) => {
  const slide = { window }
  sliding = slide
  setTimeout(() => slide === sliding && endSlide(), longest)
}

const endSlide = () => {
  sliding = undefined
  openNewest()
}

const openNewest = () => {
  const { open } = useOpenWindow.getState()
  const newest = [...wanted].at(-1)
  const next = open ?? newest
  if (sliding || newest === open || !next) return
  startSlide(next, LONGEST_WAIT)
  useOpenWindow.setState({ open: open ? undefined : newest })
}

const want = (window: symbol) => {
  wanted.add(window)
  openNewest()
  return () => {
    wanted.delete(window)
    openNewest()
  }
}

/** A slide that has been given up may still tell its end: it ends no later one of the other direction. */
const hearEnd = (window: symbol, isThere: boolean) => {
  const isOpen = useOpenWindow.getState().open === window
  if (sliding?.window === window && isOpen === isThere) endSlide()
}

/** Its owner has left in the middle of a slide. One that was still coming will come, and go again. */
const abandon = (window: symbol) => {
  if (sliding?.window !== window) return
  const isComing = useOpenWindow.getState().open === window
  startSlide(window, isComing ? 2 * LONGEST_SLIDE : LONGEST_SLIDE)
  useOpenWindow.setState({ open: undefined })
}

/**
 * An iPhone loses a window that opens while another one still slides out, or puts it invisibly over everything; one that
 * is hidden while it still slides in may stay for good. There one is open at a time, the newest that is wanted: it sends an
 * older one away, which comes back after it. Each slide ends before the next one begins.
 */
export const useWindowTurn = (isWanted: boolean) => {
  const [window] = useState(() => Symbol('window'))
  const isOpen = useOpenWindow(({ open }) => open === window)
  const takesTurns = Platform.OS === 'ios'

  useEffect(() => {
    if (takesTurns && isWanted) return want(window)
  }, [takesTurns, isWanted, window])
  useEffect(() => () => abandon(window), [window])

  return {
    isShown: takesTurns ? isOpen : isWanted,
    onShow: () => hearEnd(window, true),
    onDismiss: () => hearEnd(window, false),
  }
}
