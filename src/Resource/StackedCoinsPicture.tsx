/*
 * Draws three piles of coins and some sparkles on a ground of 200 by 120. The middle pile comes
 * first, so the two beside it overlap its edges. Within a pile the coins are drawn from the bottom
 * up, each covering the top of the one below.
 */
import Svg, { Ellipse, G, Path } from '@/Device/svg'
import { Sparkle } from './Sparkle'

/**
 * The step from one coin to the next. Six coins on y = 94 have their bottoms at 94, 83 and so on
 * to 39, and the ring lies on the top face at 94 - 66 = 28.
 */
const COIN_HEIGHT = 11

/** A pile of `count` coins that stands on `y`. */
const Stack = ({ x, y, count }: { x: number; y: number; count: number }) => (
  <G>
    {Array.from({ length: count }, (_, coin) => y - coin * COIN_HEIGHT).map(bottom => (
      <G key={bottom}>
        <Path
          d={`M${x - 25} ${bottom - COIN_HEIGHT}v${COIN_HEIGHT - 1}a25 8 0 0 0 50 0v-${COIN_HEIGHT - 1}z`}
          fill="#F07F13"
        />
        <Ellipse cx={x} cy={bottom - COIN_HEIGHT} rx={25} ry={8} fill="#FFB84D" />
      </G>
    ))}
    <Ellipse
      cx={x}
      cy={y - count * COIN_HEIGHT}
      rx={17}
      ry={4.8}
      fill="none"
      stroke="#F59A2A"
      strokeWidth={2.5}
    />
  </G>
)

/**
 * The width keeps the ground's proportions: a height of 60 gives 100.
 */
export const StackedCoinsPicture = ({ height = 120 }: { height?: number }) => (
  <Svg width={(height * 200) / 120} height={height} viewBox="0 0 200 120">
    <Ellipse cx={100} cy={108} rx={88} ry={9} fill="#F5F3FF" />
    <Stack x={100} y={94} count={6} />
    <Stack x={52} y={102} count={3} />
    <Stack x={146} y={102} count={4} />
    <Sparkle x={40} y={40} size={18} color="#A498F5" />
    <Sparkle x={154} y={28} size={22} color="#FFD36B" />
    <Sparkle x={178} y={54} size={12} color="#654CF0" />
    <Sparkle x={64} y={16} size={10} color="#FFB020" />
  </Svg>
)
