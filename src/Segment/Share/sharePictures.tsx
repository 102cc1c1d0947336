/*
 * Draws three round icons as vector pictures. They share one disc whose view box of 57 units is
 * scaled to the device, so the shapes inside are given in units of that box and need no scaling of
 * their own.
 */
import type { ReactNode } from 'react'
import { themeColors } from '@/Component/Theme/theme'
import Svg, { Circle, Path } from '@/Device/svg'
import { moderateScale } from '@/Helper/scale'

const Disc = ({ color, children }: { color: string; children: ReactNode }) => (
  <Svg width={moderateScale(57)} height={moderateScale(57)} viewBox="0 0 57 57" fill="none">
    <Circle cx={28.5} cy={28.5} r={28.5} fill={color} />
    {children}
  </Svg>
)

export const KakaoPicture = () => (
  <Disc color="#FEE500">
    <Path
      d="M28.5 16.5c-8.3 0-15 5.1-15 11.5c0 4.1 2.8 7.7 7 9.7l-1.5 5.5c-.1.5.4.9.8.6l6.5-4.3c.7.1 1.4.1 2.2.1c8.3 0 15-5.2 15-11.6s-6.7-11.5-15-11.5z"
      fill="#2E2620"
    />
  </Disc>
)

export const LinkPicture = () => (
  <Disc color={themeColors().purple.pastel}>
    <Path
      d="M25 32l7-7M26.5 22.5l3.6-3.6a6.2 6.2 0 0 1 8.8 8.8l-3.6 3.6M30.5 34.5l-3.6 3.6a6.2 6.2 0 0 1-8.8-8.8l3.6-3.6"
      stroke={themeColors().purple.text}
      strokeWidth={3}
      strokeLinecap="round"
    />
  </Disc>
)

/**
 * The dots stand 10 units apart, with the middle one at 28.5, the centre of the disc.
 */
export const MorePicture = () => (
  <Disc color={themeColors().grey.inactive}>
    {[18.5, 28.5, 38.5].map(x => (
      <Circle key={x} cx={x} cy={28.5} r={2.6} fill={themeColors().grey.main} />
    ))}
  </Disc>
)
