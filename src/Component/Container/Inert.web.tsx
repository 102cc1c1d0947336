import type { ReactNode } from 'react'

/** What it holds rests `when` it isn't shown: neither the keyboard nor a screen reader gets into it. */
export const Inert = ({ when, children }: { when: boolean; children?: ReactNode }) => (
  <div inert={when} style={{ display: 'contents' }}>
    {children}
  </div>
)
