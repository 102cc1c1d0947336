/*
 * Runs the attempts to start and shares their state with the splash components. An attempt ends in
 * the app store; once that holds both a finished start and an answer about the install, the effect
 * leaves the splash. A failed attempt keeps the screen, and the guide then offers another.
 */
import { createContext, type ReactNode, useContext, useEffect, useState } from 'react'
import { useAppNavigation } from '@/Navigation/navigation'
import { useAppStore } from '@/Store/appStore'
import { attemptStart } from './attemptStart'
import { leaveSplash } from './leaveSplash'

/** Milliseconds after which a start that still runs offers help. */
const PATIENCE = 10_000

interface SplashScreenState {
  /** An attempt to start is running, or has succeeded. */
  bootstrapping: boolean
  showErrorGuide: boolean
  loading: boolean
  bootstrap: () => Promise<void>
}

const SplashScreenContext = createContext<SplashScreenState | null>(null)

export const useSplashScreenContext = () => {
  const context = useContext(SplashScreenContext)
  if (!context) throw new Error('스플래시 화면 콘텍스트가 제공되지 않았습니다.')
  return context
}

export const SplashScreenProvider = ({ children }: { children: ReactNode }) => {
  const navigation = useAppNavigation()
  const bootstrapped = useAppStore(state => state.bootstrapped)
  const installConversionData = useAppStore(state => state.installConversionData)
  // True before any attempt, so the time a first visitor has for the picture doesn't count as a
  // failure.
  const [bootstrapping, setBootstrapping] = useState(true)
  const [showErrorGuide, setShowErrorGuide] = useState(false)

  const bootstrap = async () => {
    setBootstrapping(true)
    setShowErrorGuide(false)
    // Another try can only be pressed in the guide, so the timer of the attempt before has fired
    // by then and can't cut the new wait short.
    setTimeout(() => setShowErrorGuide(true), PATIENCE)
    setBootstrapping(await attemptStart())
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only what the start waited for opens the next screen
  useEffect(() => {
    // Undefined means still waiting, while null is an answer: attemptStart sets it when the
    // deadline passes.
    if (bootstrapped && installConversionData !== undefined) leaveSplash(navigation)
  }, [bootstrapped, installConversionData])

  // A failed start on a first visit still counts as loading until the install data comes or its 12
  // seconds are over.
  const loading = bootstrapping || installConversionData === undefined
  return (
    <SplashScreenContext value={{ bootstrapping, showErrorGuide, loading, bootstrap }}>
      {children}
    </SplashScreenContext>
  )
}
