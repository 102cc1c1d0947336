/*
 * Draws a magnifying glass with a glint inside its lens on the shared sheet, in mild grey unless a
 * colour is given.
 */
import { themeColors } from '@/Component/Theme/theme'
import { Path } from '@/Device/svg'
import { type SymbolProps, SymbolSheet } from './SymbolSheet'

export const MagnifierSymbol = ({ color = themeColors().grey.mild, ...props }: SymbolProps) => (
  <SymbolSheet {...props} color={color}>
    <Path d="M18 11a7 7 0 1 1-14 0a7 7 0 0 1 14 0zM8 11a3 3 0 0 1 3-3M17 17l3 3" />
  </SymbolSheet>
)
