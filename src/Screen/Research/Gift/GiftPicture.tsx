/*
 * Draws the picture of a gift card type as vector shapes. A `type` picks a finished drawing from a
 * table, and the SVG scales it from a 64 by 64 grid to the wanted size. Shapes are painted in the
 * order they are written, so whatever must lie on top comes later. The table is typed by the card
 * types, so a new type does not compile until it has a drawing.
 */
import type { ReactNode } from 'react'
import Svg, { Circle, Ellipse, G, Path, Rect } from '@/Device/svg'
import type { GiftCard } from './giftCards'

/**
 * Spread into the stroked paths; `as const` keeps the literal types that the stroke props ask for.
 */
const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const

/**
 * Five petals around a centre that is painted last, over their inner edges. The x offsets serve as
 * keys and so must differ from one another. With x 20 and y 24 the first petal is centred on 20,
 * 19. This constant has to stand above the drawings, which are built while the module loads.
 */
const Flower = ({ x, y, color }: { x: number; y: number; color: string }) => (
  <G>
    {[
      [0, -5],
      [5, -1.5],
      [3, 4.5],
      [-3, 4.5],
      [-5, -1.5],
    ].map(([dx, dy]) => (
      <Circle key={`${dx}`} cx={x + dx} cy={y + dy} r={4} fill={color} />
    ))}
    <Circle cx={x} cy={y} r={3} fill="#FFD36B" />
  </G>
)

/** Drawn on 64 by 64. */
const drawings: Record<GiftCard['type'], ReactNode> = {
  GIFT: (
    <>
      <Rect x={12} y={30} width={40} height={26} rx={4} fill="#A13EC9" />
      <Rect x={8} y={20} width={48} height={12} rx={4} fill="#C169E3" />
      <Rect x={28} y={20} width={8} height={36} fill="#FFD36B" />
      <Path
        d="M32 20c-4-12-16-10-14-3c1 3 8 3 14 3zM32 20c4-12 16-10 14-3c-1 3-8 3-14 3z"
        fill="none"
        stroke="#FFD36B"
        strokeWidth={4}
        {...round}
      />
    </>
  ),
  FLOWER: (
    <>
      <Path d="M22 32l10 26l10-26z" fill="#FFFFFF" />
      <Path d="M24 36l8 16M40 36l-8 16" stroke="#3C8A4E" strokeWidth={2.5} {...round} />
      <Path d="M18 34l14 24l14-24l-14 6z" fill="#FFE3B0" />
      <Path d="M24 50h16" stroke="#E0566E" strokeWidth={3.5} {...round} />
      <Flower x={20} y={24} color="#FF8FA8" />
      <Flower x={44} y={24} color="#FFFFFF" />
      <Flower x={32} y={15} color="#FF6F8E" />
      <Flower x={32} y={30} color="#FFB7C7" />
    </>
  ),
  LETTER: (
    <>
      <Rect x={8} y={18} width={48} height={34} rx={5} fill="#FFFFFF" />
      <Path d="M10 21l22 17l22-17" fill="none" stroke="#8CBF66" strokeWidth={3} {...round} />
      <Path d="M10 50l15-16M54 50L39 34" stroke="#D7EBC8" strokeWidth={2.5} {...round} />
      <Path d="M32 46c-9-6-10-10-7-13c3-2 6 0 7 2c1-2 4-4 7-2c3 3 2 7-7 13z" fill="#FF6F6F" />
    </>
  ),
  DELIVERY: (
    <>
      <Path d="M10 24l22-10l22 10v24L32 58L10 48z" fill="#D9A066" />
      <Path d="M10 24l22 10v24L10 48z" fill="#C68A4D" />
      <Path d="M10 24l22-10l22 10l-22 10z" fill="#EBC08F" />
      <Path d="M21 19l22 10v9l-6 3v-9L15 22z" fill="#F7E2C8" />
      <Path d="M40 48l8-4" stroke="#FFFFFF" strokeWidth={2.5} {...round} />
    </>
  ),
}

/**
 * The ellipse comes first and so lies under the drawing as its shadow. At size 72 a grid unit is
 * drawn 1.125 wide.
 */
export const GiftPicture = ({ type, size }: { type: GiftCard['type']; size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 64 64" aria-hidden>
    <Ellipse cx={32} cy={60} rx={20} ry={2.5} fill="#14161F" opacity={0.1} />
    {drawings[type]}
  </Svg>
)
