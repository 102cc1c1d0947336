/*
 * Asks for the lucky draw on mount and shows the card choice while the store's step is SELECT, the
 * result otherwise. The store outlives the screen, so clearStates on unmount makes the next visit
 * start afresh.
 */
import { useEffect } from 'react'
import { useLuckyDrawScreenStore } from './luckyDrawScreenStore'
import { OperationLuckyDrawResultPage } from './OperationLuckyDrawResultPage'
import { OperationLuckyDrawSelectPage } from './OperationLuckyDrawSelectPage'

/** Five cards, one prize. */
export const OperationLuckyDrawScreen = () => {
  const step = useLuckyDrawScreenStore(state => state.step)
  useEffect(() => {
    const { getLuckyDraw, clearStates } = useLuckyDrawScreenStore.getState()
    getLuckyDraw()
    return clearStates
  }, [])
  return step === 'SELECT' ? <OperationLuckyDrawSelectPage /> : <OperationLuckyDrawResultPage />
}
