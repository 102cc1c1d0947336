import { startTransition, useEffect, useState } from 'react'

/** False for the first drawing: what isn't on the first view waits until that one stands. */
export const useAfterFirstDraw = () => {
  const [isLater, setLater] = useState(false)
  useEffect(() => startTransition(() => setLater(true)), [])
  return isLater
}
