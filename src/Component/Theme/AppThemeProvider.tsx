import type { ReactNode } from 'react'
import { ThemeProvider } from 'styled-components/native'
import { theme } from './theme'

/** Hands the theme to every styled component below it. */
export const AppThemeProvider = ({ children }: { children: ReactNode }) => (
  <ThemeProvider theme={theme}>{children}</ThemeProvider>
)
