/*
 * Shows how a challenge ended, as a drawing with two lines of text below. The one flag `won`
 * decides the owl's pose, what surrounds it and both texts, so they can't contradict each other.
 * The drawing is hidden from screen readers, which leaves the texts to tell the result.
 */
import { StyleSheet, Text, View } from 'react-native'
import Svg, { Circle, Ellipse, G, Path } from '@/Device/svg'
import { font } from '@/Resource/font'
import { OwlDrawing } from './OwlDrawing'
import { Sparkle } from './Sparkle'

/** The owl with a cup after a challenge that enough people answered, or asleep after any other. */
export const ChallengeResultPicture = ({ won }: { won: boolean }) => (
  <View style={styles.picture}>
    <Svg width={220} height={190} viewBox="0 0 220 190" aria-hidden>
      <Ellipse cx={110} cy={178} rx={74} ry={8} fill="#DDD8FB" />
      <OwlDrawing asleep={!won} transform="translate(18 12) scale(0.76)" />
      {won ? (
        <>
          <Cup />
          <Sparkle x={34} y={34} size={18} color="#FFB020" />
          <Sparkle x={192} y={40} size={22} color="#7559EE" />
          <Sparkle x={26} y={110} size={12} color="#7559EE" />
        </>
      ) : (
        <Path
          d="M170 58h14l-14 16h14M190 30h18l-18 20h18"
          fill="none"
          stroke="#A498F5"
          strokeWidth={5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
    </Svg>
    <Text style={styles.title}>{won ? '챌린지 성공!' : '챌린지가 끝났어요'}</Text>
    <Text style={styles.text}>{won ? '보상 크레딧을 받아 가세요' : '다음 챌린지에서 다시 만나요'}</Text>
  </View>
)

/**
 * Drawn from its own corner and then moved: its foot ends at 70, so it stands at 170, the upper
 * edge of the shadow. The handles come first because the bowl has to cover their ends.
 */
const Cup = () => (
  <G transform="translate(140 100)">
    <Path
      d="M8 12H-4c0 16 6 24 16 26M48 12h12c0 16-6 24-16 26"
      fill="none"
      stroke="#F59A1F"
      strokeWidth={5}
    />
    <Path d="M6 4h44v16c0 16-9 27-22 27S6 36 6 20z" fill="#FFC043" />
    <Path d="M28 4h22v16c0 16-9 27-22 27z" fill="#FFB020" />
    <Path d="M24 46h8v12h-8zM12 58h32a4 4 0 0 1 4 4v8H8v-8a4 4 0 0 1 4-4z" fill="#F59A1F" />
    <Circle cx={28} cy={22} r={7} fill="#FFF1CF" />
  </G>
)

/**
 * The font is spread before the size and colour, so that these win if it should hold its own.
 */
const styles = StyleSheet.create({
  picture: { alignItems: 'center' },
  title: { marginTop: 12, ...font.bold, fontSize: 20, color: '#3F2CA8' },
  text: { marginTop: 6, ...font.regular, fontSize: 14, color: '#4B4F5E' },
})
