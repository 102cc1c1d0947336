/*
 * Draws a box, its lid and a ribbon on a ground of 20 by 20. `forAll` switches the three fills
 * together, from blue tones to orange with a red ribbon; the shapes stay the same.
 */
import Svg, { Path } from '@/Device/svg'

interface Props {
  size?: number
  /** There is one for every participant. */
  forAll?: boolean
}

/** A box with a ribbon. */
export const RewardBoxPicture = ({ size = 20, forAll = false }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 20 20">
    <Path
      d="M3 8.5h14V16a1.5 1.5 0 0 1-1.5 1.5h-11A1.5 1.5 0 0 1 3 16z"
      fill={forAll ? '#FFB84D' : '#8BBFF5'}
    />
    <Path d="M2.5 5h15a.8.8 0 0 1 .8.8v2.7H1.7V5.8A.8.8 0 0 1 2.5 5z" fill={forAll ? '#F59A2A' : '#599BDF'} />
    <Path
      d="M8.7 5h2.6v12.5H8.7zM10 5C7.6 5 5.3 4.6 5.3 3.1C5.3 1.2 8.9 1.3 10 5C11.1 1.3 14.7 1.2 14.7 3.1C14.7 4.6 12.4 5 10 5z"
      fill={forAll ? '#D12D42' : '#2467CE'}
    />
  </Svg>
)
