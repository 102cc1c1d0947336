import type { ReactNode } from 'react'
import { themeColors } from '@/Component/Theme/theme'
import { useFocusMemory } from './useFocusMemory'

interface Props {
  shown: boolean
  children: ReactNode
}

/**
 * A screen of the browser's navigators. While another one shows it rests unseen, at its full size: a list without one
 * would forget where it stood.
 */
export const Layer = ({ shown, children }: Props) => (
  <div
    data-layer
    ref={useFocusMemory(shown)}
    style={{
      position: 'absolute',
      inset: 0,
      display: 'flex',
      flexDirection: 'column',
      backgroundColor: themeColors().grey.white,
      visibility: shown ? undefined : 'hidden',
      contentVisibility: shown ? undefined : 'hidden',
    }}
  >
    {children}
  </div>
)
