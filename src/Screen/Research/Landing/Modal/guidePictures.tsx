/*
 * Holds the three small pictures for the reasons in the landing guide. They share one scaled size
 * and a 40 by 40 grid, so they line up in a column whatever the screen.
 */
import Svg, { Circle, Path, Rect } from '@/Device/svg'
import { moderateScale } from '@/Helper/scale'

/**
 * Scales just the drawn size; the coordinates stay on the grid of 40, so a shape is edited without
 * regard to the scale.
 */
const size = moderateScale(40)
/**
 * The round caps matter for the shortest strokes: a line one unit long with a width of 2.6 appears
 * as a rounded dot.
 */
const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const

/** A chart that rises. */
export const DataPicture = () => (
  <Svg width={size} height={size} viewBox="0 0 40 40">
    <Rect x={5} y={5} width={30} height={30} rx={8} fill="#E3DEFF" />
    <Path d="M13 27v-5M20 27V17M27 27V12" stroke="#654CF0" strokeWidth={4} {...round} />
  </Svg>
)

/** A price tag with a percent sign. */
export const DiscountPicture = () => (
  <Svg width={size} height={size} viewBox="0 0 40 40">
    <Path
      d="M20.5 5H31a4 4 0 0 1 4 4v10.5a4 4 0 0 1-1.200 2.800L22.300 33.800a4 4 0 0 1-5.700 0L6.200 23.400a4 4 0 0 1 0-5.700L17.700 6.200A4 4 0 0 1 20.5 5z"
      fill="#FFD9A0"
    />
    <Circle cx={29} cy={11} r={2.2} fill="#FFFFFF" />
    <Path d="M24 16l-8 10" stroke="#F07F13" strokeWidth={2.6} {...round} />
    <Circle cx={16.2} cy={18} r={2.2} fill="#F07F13" />
    <Circle cx={23.8} cy={24} r={2.2} fill="#F07F13" />
  </Svg>
)

/** A sheet of answers that arrives at speed. */
export const DataCollectionPicture = () => (
  <Svg width={size} height={size} viewBox="0 0 40 40">
    <Rect x={13} y={5} width={22} height={30} rx={5} fill="#C7DFFB" />
    <Path
      d="M19 14l2 2l3.5-4M19 25l2 2l3.5-4M29 14h1M29 25h1"
      stroke="#1B58B5"
      strokeWidth={2.6}
      fill="none"
      {...round}
    />
    <Path d="M4 13h5M6 20h3M4 27h5" stroke="#599BDF" strokeWidth={2.6} {...round} />
  </Svg>
)
