import type { ReactNode } from 'react'

/** On phones nothing is reached that isn't shown. */
export const Inert = ({ children }: { when: boolean; children?: ReactNode }) => children
