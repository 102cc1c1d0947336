import { SymbolSheet } from '@/Component/Symbol/SymbolSheet'
import { Circle, Path } from '@/Device/svg'

/** An open eye, or one struck through. */
export const EyeSymbol = ({ struck, color }: { struck: boolean; color: string }) => (
  <SymbolSheet color={color} strokeWidth={1.8}>
    <Path d="M2.500 12C4.500 8 8 5.700 12 5.700S19.500 8 21.500 12C19.500 16 16 18.300 12 18.300S4.500 16 2.500 12z" />
    <Circle cx={12} cy={12} r={3} />
    {struck && <Path d="M4.500 4.500l15 15" />}
  </SymbolSheet>
)
