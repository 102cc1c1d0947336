/*
 * Makes single-colour icons from path strings through one factory. Each call fixes a drawing and
 * its grid and returns a component that takes only a size and a fill. The grid serves both as the
 * viewBox and as the default size, so an icon without props is drawn at the scale of its path.
 */
import { themeColors } from '@/Component/Theme/theme'
import Svg, { Path } from '@/Device/svg'

interface Props {
  size?: number | string
  fill?: string
}

/**
 * The even-odd rule turns a shape lying inside another into a hole, whichever way it is drawn, and
 * overlapping shapes would cut each other out. The default fill is read at each render, not at
 * load. A size of 48 on a grid of 24 doubles the drawing.
 */
const icon =
  (drawing: string, grid = 24) =>
  ({ size = grid, fill = themeColors().grey.unfocused }: Props) => (
    <Svg width={size} height={size} viewBox={`0 0 ${grid} ${grid}`}>
      <Path d={drawing} fill={fill} fillRule="evenodd" />
    </Svg>
  )

/** A speech bubble with two lines of text cut out. */
export const CommunityIcon = icon(
  'M12 2.5a9.5 9.5 0 1 0 0 19h8.5a1 1 0 0 0 1-1V12A9.5 9.5 0 0 0 12 2.5zM8 8.5h8a1 1 0 0 1 0 2H8a1 1 0 0 1 0-2zM11.5 13.5H16a1 1 0 0 1 0 2h-4.5a1 1 0 0 1 0-2z',
)
/**
 * The door is a notch in the single outline, so it does not depend on the even-odd rule.
 */
export const HomeIcon = icon(
  'M10.7 3.2a2 2 0 0 1 2.6 0l7 6A2 2 0 0 1 21 10.7V19a2 2 0 0 1-2 2h-4.5v-5a1.5 1.5 0 0 0-1.5-1.5h-2A1.5 1.5 0 0 0 9.5 16v5H5a2 2 0 0 1-2-2v-8.3a2 2 0 0 1 .7-1.5z',
)
/**
 * The head ends at y = 13 and the shoulders begin at 14.5; this gap keeps the two shapes apart.
 */
export const MypageSvgIcon = icon(
  'M17 8a5 5 0 1 1-10 0a5 5 0 0 1 10 0zM12 14.5c5 0 9 2.2 9 5.2c0 .8-.6 1.3-1.3 1.3H4.3C3.6 21 3 20.5 3 19.7c0-3 4-5.2 9-5.2z',
)
/**
 * Three heads and three bodies in one path. The side figures stop short of the middle one, as an
 * overlap would show up as a hole.
 */
export const PartnerIcon = icon(
  'M15.5 8a3.5 3.5 0 1 1-7 0a3.5 3.5 0 0 1 7 0zM12 13c3.3 0 6 2 6 4.7c0 .8-.6 1.3-1.3 1.3H7.3C6.6 19 6 18.5 6 17.7C6 15 8.7 13 12 13zM7 10a2.3 2.3 0 1 1-4.6 0A2.3 2.3 0 0 1 7 10zM21.6 10a2.3 2.3 0 1 1-4.6 0a2.3 2.3 0 0 1 4.6 0zM4.7 13.6c.6 0 1.2.1 1.7.3c-1.2 1-1.9 2.3-1.9 3.8v.3H1.9c-.5 0-.9-.4-.9-.9c0-2 1.6-3.5 3.7-3.5zM19.3 13.6c2.1 0 3.7 1.5 3.7 3.5c0 .5-.4.9-.9.9h-2.6v-.3c0-1.5-.7-2.8-1.9-3.8c.5-.2 1.1-.3 1.7-.3z',
)
/** A clipboard with a check mark cut out. */
export const ResearchIcon = icon(
  'M9.5 2h5A1.5 1.5 0 0 1 16 3.5H17.5A2.5 2.5 0 0 1 20 6v13.5a2.5 2.5 0 0 1-2.5 2.5h-11A2.5 2.5 0 0 1 4 19.5V6a2.5 2.5 0 0 1 2.5-2.5H8A1.5 1.5 0 0 1 9.5 2zM9 5.5a.8.8 0 0 0 0 1.6h6a.8.8 0 0 0 0-1.6zM16.4 11.2a1.1 1.1 0 0 0-1.6 0L11 15.1l-1.8-1.8a1.1 1.1 0 0 0-1.6 1.6l2.6 2.5a1.1 1.1 0 0 0 1.6 0l4.6-4.6a1.1 1.1 0 0 0 0-1.6z',
)
/** A shop front. */
export const StoreIcon = icon(
  'M4.5 2h13a1.5 1.5 0 0 1 1.4 1l1.6 4.6A1.5 1.5 0 0 1 19 9.5H3A1.5 1.5 0 0 1 1.5 7.6L3.1 3a1.5 1.5 0 0 1 1.4-1zM3 11h16v7.5a1.5 1.5 0 0 1-1.5 1.5H17v-5a1.2 1.2 0 0 0-1.2-1.2h-1.6A1.2 1.2 0 0 0 13 15v5H4.5A1.5 1.5 0 0 1 3 18.5zM6.5 13.8a1 1 0 0 0-1 1v1.7a1 1 0 0 0 1 1h3a1 1 0 0 0 1-1v-1.7a1 1 0 0 0-1-1z',
  22,
)
