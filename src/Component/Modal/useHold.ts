import { createContext, use, useEffect } from 'react'

/** Tells the ground around a card whether it may close. */
export const HoldContext = createContext<(held: boolean) => void>(() => {})

/** Closing wouldn't stop what is on its way: until its answer has come, neither the back key nor a tap beside the card does. */
export const useHold = (sending: boolean) => {
  const hold = use(HoldContext)
  useEffect(() => {
    hold(sending)
    return () => hold(false)
  }, [hold, sending])
}
