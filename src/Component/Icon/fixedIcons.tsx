/*
 * Draws icons whose lines and sizes are mostly set here, with props for the few things that vary,
 * such as a colour or a state. Most are strokes that share the same rounded ends and joins, and
 * the two scrap icons share one outline. Theme colours are read while rendering, so no colour is
 * fixed when the module loads.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { bellDrawing } from '@/Component/Symbol/bellDrawing'
import { themeColors } from '@/Component/Theme/theme'
import Svg, { Circle, Path, type SvgProps } from '@/Device/svg'
import { moderateScale } from '@/Helper/scale'

/**
 * The const assertion keeps the literal type 'round'; a plain string would not fit the props for
 * line ends and joins.
 */
const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const
/**
 * A closed outline on a grid of 24, so it can be filled as well as stroked.
 */
const bookmark = 'M7 4h10a1.5 1.5 0 0 1 1.5 1.5V20L12 15.8L5.5 20V5.5A1.5 1.5 0 0 1 7 4z'

interface AlarmIconProps {
  size?: number
  fill?: string
  /** The colour of the lines. */
  color?: string
  style?: StyleProp<ViewStyle>
}

/**
 * A color of 'none' makes the outline take the fill, which gives a solid bell: fill 'red' with
 * color 'none' strokes in red too. With the defaults only the outline shows.
 */
export const AlarmIcon = ({
  size = 24,
  fill = 'none',
  color = themeColors().grey.icon,
  style,
}: AlarmIconProps) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" style={style}>
    <Path d={bellDrawing} fill={fill} stroke={color === 'none' ? fill : color} strokeWidth={1.5} {...round} />
  </Svg>
)

/**
 * Width and height should keep the ratio 3 : 2 of the viewBox. By SVG's default scaling the mark
 * is fitted and centred, not stretched, so 36 by 12 only adds empty space at the sides.
 */
interface CheckIconProps {
  width?: number
  height?: number
  color?: string
}

export const CheckIcon = ({ width = 18, height = 12, color = themeColors().purple.text }: CheckIconProps) => (
  <Svg width={width} height={height} viewBox="0 0 18 12" fill="none">
    <Path d="M2 5.8l4.7 4.7L16 1.5" stroke={color} strokeWidth={2} {...round} />
  </Svg>
)

/**
 * Lid, box, ribbon and both loops form one path, so a single stroke colour covers them all.
 */
export const BoxRibbonIcon = () => (
  <Svg width={24} height={24} viewBox="0 0 24 24" fill="none">
    <Path
      d="M4 8h16a1 1 0 0 1 1 1v3H3V9a1 1 0 0 1 1-1zM4.5 12v6.5A1.5 1.5 0 0 0 6 20h12a1.5 1.5 0 0 0 1.5-1.5V12M12 8v12M12 8C9 8 7 7 7 5.3C7 4 8 3.3 9.2 3.6C10.8 4 12 6 12 8zM12 8c3 0 5-1 5-2.7c0-1.3-1-2-2.2-1.7C13.2 4 12 6 12 8z"
      stroke={themeColors().grey.icon}
      strokeWidth={2}
      {...round}
    />
  </Svg>
)

/**
 * The grid of 24 is drawn at 20, which thins the stroke from 2 to about 1.67.
 */
export const MarkedBookIcon = ({ color = themeColors().grey.unfocused }: { color?: string }) => (
  <Svg width={20} height={20} viewBox="0 0 24 24" fill="none">
    <Path
      d="M5 18V6a2.5 2.5 0 0 1 2.5-2.5H19v14H7.5A2.5 2.5 0 0 0 5 20M19 17.5v3.5H7.5A2.5 2.5 0 0 1 5 18.5M11 3.5v6.5l2.3-1.8l2.2 1.8V3.5"
      stroke={color}
      strokeWidth={2}
      {...round}
    />
  </Svg>
)

/** A project's clipboard in a ring. */
export const ResearchThumbnailIcon = ({ available = false }: { available?: boolean }) => {
  const { blue, grey } = themeColors()
  // Only the outer size is scaled; the shapes stay on the grid of 38. There the ring's radius of
  // 18.4 plus half its stroke, 0.6, makes 19, so it just touches the edge without being clipped.
  const size = moderateScale(38)
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 38 38"
      fill="none"
      stroke={available ? blue.main : grey.unfocused}
    >
      <Circle cx={19} cy={19} r={18.4} strokeWidth={1.2} />
      <Path
        d="M15.5 11.5H14a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2v-12a2 2 0 0 0-2-2h-1.5M16.5 9.5h5a1 1 0 0 1 1 1v2h-7v-2a1 1 0 0 1 1-1zM15.8 20.3l2.3 2.3l4.2-4.6"
        strokeWidth={1.7}
        {...round}
      />
    </Svg>
  )
}

/** The scrap sign of the dark bottom bar. */
export const ScrapIcon = ({ scrapped = false }: { scrapped?: boolean }) => (
  <Svg width={24} height={24} viewBox="0 0 24 24" fill={scrapped ? 'white' : 'none'}>
    <Path d={bookmark} stroke="white" strokeWidth={2} {...round} />
  </Svg>
)

/**
 * The same outline at 16 instead of 24, so its stroke comes out about 1.33 wide. Here the state
 * changes the line colour too, not just the fill.
 */
export const ScrapSmallIcon = ({ scrapped = false }: { scrapped?: boolean }) => {
  const color = scrapped ? themeColors().purple.main : themeColors().grey.icon
  return (
    <Svg width={16} height={16} viewBox="0 0 24 24" fill={scrapped ? color : 'none'}>
      <Path d={bookmark} stroke={color} strokeWidth={2} {...round} />
    </Svg>
  )
}

/** A white wallet for a coloured disc. */
export const WalletIcon = (props: SvgProps) => (
  <Svg width={16} height={16} viewBox="0 0 16 16" {...props}>
    <Path
      d="M3.8 2h7.7a1 1 0 0 1 1 1v.8H3.8a.9.9 0 0 1 0-1.8zM2 5h10.5A1.5 1.5 0 0 1 14 6.5v.8h-2.7a2 2 0 0 0 0 4H14v1.2a1.5 1.5 0 0 1-1.5 1.5h-9A1.5 1.5 0 0 1 2 12.5zM11.3 8.5H14v1.6h-2.7a.8.8 0 0 1 0-1.6z"
      fill="white"
    />
  </Svg>
)

/**
 * Sets no stroke width, so SVG's default of 1 applies. Props land on the Svg and leave the path's
 * own colour and opacity as they are.
 */
export const ChevronRightIcon = (props: SvgProps) => (
  <Svg width={16} height={16} viewBox="0 0 16 16" fill="none" {...props}>
    <Path d="M6 4l4 4l-4 4" stroke="#7D7898" strokeOpacity={0.6} {...round} />
  </Svg>
)
