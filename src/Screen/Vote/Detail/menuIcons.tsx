/*
 * Draws two icons for the vote's menu as SVG. Both spread their props after the defaults, so a
 * caller can replace the size.
 */
import Svg, { Path, type SvgProps } from '@/Device/svg'

/**
 * The stroke colour sits on the Path, so a `stroke` prop doesn't change it. LockClockIcon has its
 * fill on the Svg, where a `fill` prop recolours both paths.
 */
export const EditPencilIcon = (props: SvgProps) => (
  <Svg width={17} height={17} viewBox="0 0 17 17" fill="none" {...props}>
    <Path
      d="M3 14l.6-3.1l7.3-7.3a1.4 1.4 0 0 1 2 0l.5.5a1.4 1.4 0 0 1 0 2L6.1 13.4zM9.3 5.2l2.5 2.5"
      stroke="#666666"
      strokeWidth={1.4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)

/** A padlock behind a clock. */
export const LockClockIcon = (props: SvgProps) => (
  <Svg width={20} height={20} viewBox="0 0 20 20" fill="#666666" {...props}>
    <Path d="M5 7V5.5a4 4 0 0 1 8 0V7h.5A1.5 1.5 0 0 1 15 8.5v.1a5.9 5.9 0 0 0-6.4 8.9H4.5A1.5 1.5 0 0 1 3 16V8.5A1.5 1.5 0 0 1 4.5 7zM6.6 7h4.8V5.5a2.4 2.4 0 0 0-4.8 0z" />
    <Path
      fillRule="evenodd"
      d="M18.3 14.3a4.6 4.6 0 1 1-9.2 0a4.6 4.6 0 0 1 9.2 0zM13 11.6v3.1l2.1 1.7l.9-1.1l-1.6-1.3v-2.4z"
    />
  </Svg>
)
