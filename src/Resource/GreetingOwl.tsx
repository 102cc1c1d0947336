import type { StyleProp, ViewStyle } from 'react-native'
import Svg, { Circle, Ellipse, G, Path } from '@/Device/svg'

const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const

/** The whole owl, waving, before a disc that sets it off from white and purple alike. Give it a width or a height. */
export const GreetingOwl = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Svg viewBox="0 0 240 240" fill="none" style={[{ aspectRatio: 1 }, style]} aria-hidden>
    <Circle cx={122} cy={122} r={112} fill="#C8C7FF" />
    <Ellipse cx={118} cy={227} rx={60} ry={6} fill="#3F2CA8" opacity={0.14} />
    <Path
      d="M82 222q6-4 10-12 3 8 3 13M95 222q4-6 3-12 5 7 10 11M128 222q6-4 10-12 3 8 3 13M141 222q4-6 3-12 5 7 10 11"
      stroke="#FFB45C"
      strokeWidth={6}
      {...round}
    />
    <Path d="M170 150C200 146 226 118 232 84C233 75 223 72 217 79C204 94 186 102 168 106z" fill="#E3DEFF" />
    <Path
      d="M52 30C64 44 90 50 118 50C146 50 172 44 184 30C195 52 194 74 187 96C197 136 192 182 164 206C150 217 86 217 72 206C44 182 39 136 49 96C42 74 41 52 52 30z"
      fill="#FFFFFF"
    />
    <Path
      d="M55 46C63 55 73 60 84 62C80 72 71 78 60 79C54 68 53 56 55 46zM181 46C173 55 163 60 152 62C156 72 165 78 176 79C182 68 183 56 181 46z"
      fill="#7559EE"
    />
    <Path d="M46 124C28 146 26 180 46 206C68 198 80 174 74 148C70 134 60 126 46 124z" fill="#E3DEFF" />
    <Path
      d="M202 112q11-8 18-19M196 127q15-8 25-21M40 166q8 5 14-1M44 184q7 4 13-2"
      stroke="#B9AEF0"
      strokeWidth={3.5}
      {...round}
    />
    <Path
      d="M94 164q8 9 16 0q8 9 16 0q8 9 16 0M102 182q8 9 16 0q8 9 16 0"
      stroke="#DAD4F7"
      strokeWidth={4}
      {...round}
    />
    <G stroke="#2E313D" strokeWidth={3.5} {...round}>
      <Circle cx={92} cy={103} r={23.5} />
      <Circle cx={144} cy={103} r={23.5} />
      <Path d="M115.5 100q2.5-2 5 0" />
    </G>
    <G fill="#2E313D">
      <Circle cx={95} cy={104} r={9.5} />
      <Circle cx={141} cy={104} r={9.5} />
    </G>
    <G fill="#FFFFFF">
      <Circle cx={92} cy={100} r={3.2} />
      <Circle cx={138} cy={100} r={3.2} />
    </G>
    <Path d="M109 122h18l-9 13z" fill="#FF9E7A" stroke="#FF9E7A" strokeWidth={4} {...round} />
    <G fill="#FFC6D2">
      <Ellipse cx={69} cy={133} rx={8} ry={5} />
      <Ellipse cx={167} cy={133} rx={8} ry={5} />
    </G>
  </Svg>
)
