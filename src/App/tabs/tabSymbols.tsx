// Only the tab bar shows these.

import { SymbolSheet } from '@/Component/Symbol/SymbolSheet'
import { Path } from '@/Device/svg'

/**
 * Call it at module level only: each call makes a new component type, and one made during a render
 * would remount the symbol every time. The path is fixed by then, so just the colour comes in as a
 * prop.
 */
const lines = (drawing: string) => (props: { color: string }) => (
  <SymbolSheet {...props} strokeWidth={1.8}>
    <Path d={drawing} />
  </SymbolSheet>
)

/**
 * Each M in a path lifts the pen and starts a new stroke, so one `Path` can hold a symbol's
 * separate parts.
 */
export const HomeSvgSymbol = lines(
  'M4 10.6L12 4l8 6.6V18a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2zM9.5 20v-5a1 1 0 0 1 1-1h3a1 1 0 0 1 1 1v5',
)
export const ResearchSvgSymbol = lines(
  'M9 4.5H7a2 2 0 0 0-2 2V18a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2V6.5a2 2 0 0 0-2-2h-2M9 4.5a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1V6H9zM8.8 13.2l2.2 2.2l4.2-4.4',
)
export const CommunitySvgSymbol = lines(
  'M7 4.5h10a3 3 0 0 1 3 3v6a3 3 0 0 1-3 3h-4.5L8.5 20v-3.5H7a3 3 0 0 1-3-3v-6a3 3 0 0 1 3-3zM8.5 9h7M8.5 12.2h4',
)
export const ProfileSvgSymbol = lines(
  'M15.6 8a3.6 3.6 0 1 1-7.2 0a3.6 3.6 0 0 1 7.2 0zM5 19.8c.5-3.3 3.3-5.3 7-5.3s6.5 2 7 5.3',
)
export const StoreSvgSymbol = lines(
  'M4 8.5L5.5 4h13L20 8.5a2.65 2.65 0 0 1-5.3 0a2.7 2.7 0 0 1-5.4 0a2.65 2.65 0 0 1-5.3 0zM5.2 11.6v6.9A1.5 1.5 0 0 0 6.7 20h10.6a1.5 1.5 0 0 0 1.5-1.5v-6.9M9.7 20v-4.3h4.6V20',
)
