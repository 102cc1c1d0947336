/*
 * Draws an owl in layers from back to front: wing, body, ears, feathers and, last, the face. Both
 * components return bare shapes, so they need an `Svg` around them. `OwlFace` can be drawn without
 * the body, but its coordinates are those of the same ground as the whole owl.
 */
import type { ReactNode } from 'react'
import { Circle, Ellipse, G, Path, type TransformProps } from '@/Device/svg'

/**
 * Spread into the stroked shapes. `as const` keeps each value the literal 'round' instead of a
 * plain string.
 */
const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const

/**
 * Each ear begins with an absolute move and closes itself, so the two strings can be joined into a
 * single path. They mirror each other about x = 118: 55 here answers to 181 there. Change both
 * together.
 */
export const leftEar = 'M55 46C63 55 73 60 84 62C80 72 71 78 60 79C54 68 53 56 55 46z'
export const rightEar = 'M181 46C173 55 163 60 152 62C156 72 165 78 176 79C182 68 183 56 181 46z'

const INK = '#2E313D'

interface FaceProps {
  /**
   * Swaps the pupils and their highlights for two curved lids; the glasses stay.
   */
  asleep?: boolean
  /**
   * Fills the pupils when awake and colours the lids when asleep.
   */
  eyes?: string
  /**
   * Colours the rims and the bridge; the lenses stay white.
   */
  glasses?: string
  /** How thick the glasses are: a small picture needs more. */
  frame?: number
  /** In place of the usual one. */
  Beak?: ReactNode
}

/** Eyes, glasses, beak and cheeks. */
export const OwlFace = ({ asleep = false, eyes = INK, glasses = INK, frame = 4, Beak }: FaceProps) => (
  <>
    <G fill="#FFFFFF" stroke={glasses} strokeWidth={frame} {...round}>
      <Circle cx={92} cy={103} r={23.5} />
      <Circle cx={144} cy={103} r={23.5} />
      <Path d="M115.5 100q2.5-2 5 0" />
    </G>
    {asleep ? (
      <Path d="M82 103q10 9 20 0M134 103q10 9 20 0" fill="none" stroke={eyes} strokeWidth={5} {...round} />
    ) : (
      <>
        <Circle cx={95} cy={104} r={10} fill={eyes} />
        <Circle cx={141} cy={104} r={10} fill={eyes} />
        <Circle cx={92} cy={100} r={3.2} fill="#FFFFFF" />
        <Circle cx={138} cy={100} r={3.2} fill="#FFFFFF" />
      </>
    )}
    {Beak ?? <Path d="M109 122h18l-9 13z" fill="#FF9E7A" stroke="#FF9E7A" strokeWidth={4} {...round} />}
    <Ellipse cx={69} cy={133} rx={8} ry={5} fill="#FFC6D2" />
    <Ellipse cx={167} cy={133} rx={8} ry={5} fill="#FFC6D2" />
  </>
)

/**
 * The raised wing is drawn before the body, which hides its root, while the resting one lies on
 * top of the body. Only one of the two is drawn at a time.
 */
interface Props {
  asleep?: boolean
  /** Its right wing is raised behind it. */
  waving?: boolean
  /**
   * Moves, turns or scales the whole owl, face included.
   */
  transform?: TransformProps['transform']
}

/** The app's owl, for pictures, on a ground of 240 by 240. Its outline sets it off from a white page. */
export const OwlDrawing = ({ asleep, waving = false, transform }: Props) => (
  <G transform={transform} fill="none">
    {waving && (
      <>
        <Path
          d="M170 150C200 146 226 118 232 84C233 75 223 72 217 79C204 94 186 102 168 106z"
          fill="#E3DEFF"
        />
        <Path d="M202 112q11-8 18-19M196 127q15-8 25-21" stroke="#B9AEF0" strokeWidth={3.5} {...round} />
      </>
    )}
    <Path
      d="M52 30C64 44 90 50 118 50C146 50 172 44 184 30C195 52 194 74 187 96C197 136 192 182 164 206C150 217 86 217 72 206C44 182 39 136 49 96C42 74 41 52 52 30z"
      fill="#FFFFFF"
      stroke="#D3CBFB"
      strokeWidth={3}
      {...round}
    />
    <Path d={leftEar + rightEar} fill="#7559EE" />
    <Path d="M46 124C28 146 26 180 46 206C68 198 80 174 74 148C70 134 60 126 46 124z" fill="#E3DEFF" />
    {!waving && (
      <Path
        d="M190 124C208 146 210 180 190 206C168 198 156 174 162 148C166 134 176 126 190 124z"
        fill="#E3DEFF"
      />
    )}
    <Path
      d="M94 164q8 9 16 0q8 9 16 0q8 9 16 0M102 182q8 9 16 0q8 9 16 0"
      stroke="#D3CBFB"
      strokeWidth={4}
      {...round}
    />
    <OwlFace asleep={asleep} />
  </G>
)
