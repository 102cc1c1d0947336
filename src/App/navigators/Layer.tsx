import type { MouseEventHandler, ReactNode } from 'react'
import { themeColors } from '@/Component/Theme/theme'

interface Props {
  shown: boolean
  onClickCapture?: MouseEventHandler
  children: ReactNode
}

/**
 * A screen of the browser's navigators. While another one shows it rests unseen, at its full size: a list without one
 * would forget where it stood.
 */
export const Layer = ({ shown, onClickCapture, children }: Props) => (
  <div
    onClickCapture={onClickCapture}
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
