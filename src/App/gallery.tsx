import type { ReactNode } from 'react'

/** The page of the kit is made for the browser; phones carry nothing of it. */
export const gallery: ReactNode = null
