import Svg, { Circle, Path, Rect } from '@/Device/svg'
import { Sparkle } from './Sparkle'

/** A phone that hands out coins: for an offer from outside that brings no picture of its own. */
export const OfferwallPicture = ({ height = 150 }: { height?: number }) => (
  <Svg width="100%" height={height} viewBox="0 0 334 150" preserveAspectRatio="xMidYMid slice">
    <Rect x={-300} y={0} width={934} height={150} fill="#DDEBFD" />
    <Circle cx={167} cy={142} r={96} fill="#C7DFFB" />
    <Rect x={138} y={24} width={58} height={110} rx={11} fill="#1B58B5" />
    <Rect x={143} y={33} width={48} height={88} rx={5} fill="#FFFFFF" />
    <Rect x={151} y={45} width={32} height={5} rx={2.5} fill="#8BBFF5" />
    <Rect x={151} y={55} width={22} height={5} rx={2.5} fill="#DDEBFD" />
    <Rect x={151} y={97} width={32} height={13} rx={6.5} fill="#2467CE" />
    <Path d="M161 69v18l14-9z" fill="#599BDF" />
    <Circle cx={216} cy={104} r={20} fill="#F59A2A" />
    <Circle cx={216} cy={101} r={20} fill="#FFB84D" />
    <Path d="M222 94a9.5 9.5 0 1 0 0 14" fill="none" stroke="#FFFFFF" strokeWidth={4} strokeLinecap="round" />
    <Circle cx={117} cy={74} r={13} fill="#F59A2A" />
    <Circle cx={117} cy={72} r={13} fill="#FFB84D" />
    <Sparkle x={96} y={40} size={20} color="#FFFFFF" />
    <Sparkle x={234} y={50} size={26} color="#FFFFFF" />
    <Sparkle x={250} y={78} size={12} color="#599BDF" />
  </Svg>
)
