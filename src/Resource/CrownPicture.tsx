/*
 * Draws two crowns: a square one with gems, sized by a number, and a small one that fits its
 * container while keeping its 24 by 18 proportions.
 */
import Svg, { Circle, Ellipse, Path } from '@/Device/svg'
import { Sparkle } from './Sparkle'

/**
 * Later shapes lie on earlier ones. The body, its darker right half and the band repeat the same
 * lower corner at (119, 120), so a change to the outline belongs in all three paths, or the
 * shading would stick out past the edge.
 */
export const CrownPicture = ({ size = 160 }: { size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 160 160">
    <Ellipse cx={80} cy={136} rx={58} ry={8} fill="#F5F3FF" />
    <Path d="M30 62l24 26L80 44l26 44l24-26l-11 58a8 8 0 0 1-8 6H49a8 8 0 0 1-8-6z" fill="#FFC043" />
    <Path d="M80 44l26 44l24-26l-11 58a8 8 0 0 1-8 6H80z" fill="#FFB020" />
    <Path d="M38.5 108h83l-2.5 12a8 8 0 0 1-8 6H49a8 8 0 0 1-8-6z" fill="#F59A1F" />
    <Circle cx={30} cy={57} r={8} fill="#FF8F1F" />
    <Circle cx={80} cy={38} r={9} fill="#FF8F1F" />
    <Circle cx={130} cy={57} r={8} fill="#FF8F1F" />
    <Path d="M80 78l11 13l-11 13l-11-13z" fill="#654CF0" />
    <Path d="M80 78l11 13H69z" fill="#A498F5" />
    <Circle cx={56} cy={117} r={4} fill="#FFE7B8" />
    <Circle cx={80} cy={117} r={4} fill="#FFE7B8" />
    <Circle cx={104} cy={117} r={4} fill="#FFE7B8" />
    <Sparkle x={44} y={26} size={18} color="#A498F5" />
    <Sparkle x={120} y={22} size={24} color="#FFD36B" />
    <Sparkle x={146} y={86} size={14} color="#654CF0" />
    <Sparkle x={14} y={92} size={14} color="#FFB020" />
  </Svg>
)

/** The crown without its gems, which spans its container. */
export const SmallCrownPicture = () => (
  <Svg width="100%" height="100%" viewBox="0 0 24 18">
    <Path
      d="M2 4l5.5 4.500L12 1l4.5 7.500L22 4l-2.2 11.500a1.5 1.5 0 0 1-1.5 1.200H5.700a1.5 1.5 0 0 1-1.5-1.200z"
      fill="#FFB020"
    />
  </Svg>
)
