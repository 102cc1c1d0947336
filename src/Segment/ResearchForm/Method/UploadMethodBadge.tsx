import type { ReactNode } from 'react'
import Svg, { Circle, Path } from '@/Device/svg'
import type { UploadMethod } from '@/Model/enumerations'

const line = {
  fill: 'none',
  stroke: '#FFFFFF',
  strokeWidth: 2.4,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const

/** The badges of the ways to register a project: a star, a coin, a sheet, a feather and two who work together. */
const badges: Record<UploadMethod, { color: string; drawing: ReactNode }> = {
  PAYMENT: {
    color: '#2467CE',
    drawing: (
      <Path
        d="M16 7.6l2.6 5.2l5.8.9l-4.2 4.1l1 5.8L16 20.9l-5.2 2.7l1-5.8l-4.2-4.1l5.8-.9z"
        fill="#FFD36B"
        stroke="#FFD36B"
        strokeWidth={1.2}
        strokeLinejoin="round"
      />
    ),
  },
  MANUAL_REWARD: {
    color: '#0F8A84',
    drawing: (
      <>
        <Circle cx={16} cy={16} r={7.6} {...line} />
        <Path d="M16 12.4v7.2M12.4 16h7.2" {...line} />
      </>
    ),
  },
  PAYMENT_PUBLISH: {
    color: '#4E8FE0',
    drawing: (
      <Path d="M10.5 8.5h11v15h-11zM13.8 13h4.4M13.8 16.2h4.4M13.8 19.4h2.2" {...line} strokeWidth={2} />
    ),
  },
  ZERO_REWARD: {
    color: '#8C93A6',
    drawing: (
      <Path
        d="M12 20c-1.3-6 2.6-10.6 10.6-11.2C22.8 16.4 18.6 21 12 20zM9.4 23l7.4-8"
        {...line}
        strokeWidth={2}
      />
    ),
  },
  PARTNER_EXCLUSIVE: {
    color: '#654CF0',
    drawing: (
      <>
        <Circle cx={12.8} cy={16} r={5.4} {...line} />
        <Circle cx={19.2} cy={16} r={5.4} {...line} />
      </>
    ),
  },
}

/** Dimmed while another way is chosen. The free way looks the same in both forms. */
export const UploadMethodBadge = ({ method, active }: { method: UploadMethod; active: boolean }) => {
  const badge = badges[method]
  if (!badge) return null
  return (
    <Svg width="100%" height="100%" viewBox="0 0 32 32">
      {/* Not up to the edge: between two pixels that would be cut. */}
      <Circle cx={16} cy={16} r={15.4} fill="#FFFFFF" />
      <Circle
        cx={16}
        cy={16}
        r={14}
        fill={badge.color}
        opacity={active || method === 'ZERO_REWARD' ? 1 : 0.35}
      />
      {badge.drawing}
    </Svg>
  )
}
