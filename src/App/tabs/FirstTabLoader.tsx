import { useEffect } from 'react'
import { landingRoutes } from '../routes/landing'

/** The start's own requests leave first. */
const WAIT = 200

/** The first tab's code comes while the splash waits for the platform. */
export const FirstTabLoader = () => {
  useEffect(() => {
    const loading = setTimeout(() => landingRoutes.HomeLandingScreen.load?.().catch(() => {}), WAIT)
    return () => clearTimeout(loading)
  }, [])
  return null
}
