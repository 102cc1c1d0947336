/*
 * Draws the symbols that are solid or can be. `SymbolSheet` sets one fill and one stroke for the
 * whole drawing, and the shapes inside inherit them unless they name their own. Holes are cut with
 * the even-odd rule, so whatever lies behind the symbol shows through them.
 */
import { themeColors } from '@/Component/Theme/theme'
import { Circle, Path } from '@/Device/svg'
import { bellDrawing } from './bellDrawing'
import { type SymbolProps, SymbolSheet } from './SymbolSheet'

interface FillableProps extends SymbolProps {
  fill?: boolean
}

/**
 * A head and open shoulders. The hollow symbol leaves the lower edge open; the filled one appends
 * `z` to close it.
 */
const person = 'M12.5 8a3.5 3.5 0 1 1-7 0a3.5 3.5 0 0 1 7 0zM3 19.5c0-3.2 2.5-5.5 6-5.5s6 2.3 6 5.5'
/**
 * Begins with an absolute `M`, so it can be joined to the end of `person` as one path.
 */
const personBehind = 'M15.5 4.6a3.5 3.5 0 0 1 0 6.8M17.7 14.3c2 .8 3.3 2.7 3.3 5.2'

export const BellSymbol = ({ fill = false, ...props }: FillableProps) => (
  <SymbolSheet {...props} filled={fill}>
    <Path d={bellDrawing} />
  </SymbolSheet>
)

export const FilledAlarmSymbol = (props: SymbolProps) => <BellSymbol {...props} fill />

/**
 * The dot comes after the bell to lie on top of it, and its white stroke sets it apart from the
 * bell's colour.
 */
export const FilledAlarmWithRedDotSymbol = (props: SymbolProps) => (
  <SymbolSheet {...props} filled>
    <Path d={bellDrawing} />
    <Circle cx={18} cy={5.5} r={4.5} fill={themeColors().red.warning} stroke="white" />
  </SymbolSheet>
)

/**
 * Both states share one outline and stroke, so the heart keeps its size when `fill` changes.
 */
export const HeartSymbol = ({ fill = false, ...props }: FillableProps) => (
  <SymbolSheet {...props} filled={fill}>
    <Path d="M12 20S3.5 15.2 3.5 9.3A4.5 4.5 0 0 1 8 4.8c1.7 0 3.2.9 4 2.4c.8-1.5 2.3-2.4 4-2.4a4.5 4.5 0 0 1 4.5 4.5C20.5 15.2 12 20 12 20z" />
  </SymbolSheet>
)

export const PartnerHollowSymbol = (props: SymbolProps) => (
  <SymbolSheet {...props}>
    <Path d={person + personBehind} />
  </SymbolSheet>
)

/**
 * The arcs of the person behind are open lines. With the sheet's fill they would become solid
 * patches between their ends.
 */
export const PartnerFillSymbol = (props: SymbolProps) => (
  <SymbolSheet {...props} filled>
    <Path d={`${person}z`} />
    <Path fill="none" d={personBehind} />
  </SymbolSheet>
)

/**
 * The second outline is the hole of the lens. Its radius is 4.3, but the stroke of 2 at the
 * default size covers 1 of that, which leaves 3.3 open around the dot.
 */
export const CameraSymbolV2 = (props: SymbolProps) => (
  <SymbolSheet {...props} filled>
    <Path
      fillRule="evenodd"
      d="M6 8h1.8l1.3-2.1a2 2 0 0 1 1.7-.9h2.4a2 2 0 0 1 1.7.9L16.2 8H18a3 3 0 0 1 3 3v5a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3v-5a3 3 0 0 1 3-3zM16.3 13.3a4.3 4.3 0 1 0-8.6 0a4.3 4.3 0 0 0 8.6 0z"
    />
    <Circle cx={12} cy={13.3} r={1} stroke="none" />
  </SymbolSheet>
)

/** The coin beside every amount of credit: a disc with a C cut out. */
export const CreditSymbol = ({ color = '#FF8F1F', ...props }: SymbolProps) => (
  <SymbolSheet {...props} color={color} filled>
    <Path
      stroke="none"
      fillRule="evenodd"
      d="M22 12a10 10 0 1 1-20 0a10 10 0 0 1 20 0zM16.1 7.9A5.8 5.8 0 1 0 16.1 16.1A1.2 1.2 0 0 0 14.4 14.4A3.4 3.4 0 1 1 14.4 9.6A1.2 1.2 0 0 0 16.1 7.9z"
    />
  </SymbolSheet>
)

/**
 * The stroke has the colour of the fill and rounds the crown's points.
 */
export const CrownSymbol = ({ color = '#FFB020', ...props }: SymbolProps) => (
  <SymbolSheet {...props} color={color} filled>
    <Path d="M3.5 7.5l4.7 3.7L12 5l3.8 6.2l4.7-3.7L18.8 18H5.2z" />
  </SymbolSheet>
)

/**
 * Three discs of radius 2, one above the other. Without `stroke="none"` the sheet's line would
 * make them thicker.
 */
export const VerticalDots = (props: SymbolProps) => (
  <SymbolSheet {...props} filled>
    <Path
      stroke="none"
      d="M14 5a2 2 0 1 1-4 0a2 2 0 0 1 4 0zM14 12a2 2 0 1 1-4 0a2 2 0 0 1 4 0zM14 19a2 2 0 1 1-4 0a2 2 0 0 1 4 0z"
    />
  </SymbolSheet>
)
