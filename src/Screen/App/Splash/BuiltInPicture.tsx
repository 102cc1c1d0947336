/*
 * Draws the splash pictures out of vector shapes and styled text, so they need no download.
 * "DEFAULT" is an owl above the logo, laid out by the parent. "A" and "B" share one layout, a
 * greeting near the top and an owl at the bottom, and take their words and floating shapes from
 * one table.
 */
import { StyleSheet, View } from 'react-native'
import { H1 } from '@/Component/Theme/StyledText'
import Svg, { Circle, Path } from '@/Device/svg'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { GreetingOwl } from '@/Resource/GreetingOwl'
import { Logo } from '@/Resource/Logo'
import type { SplashPicture } from './splashPictures'

/** Things that float around the owl: coins to win, and things to talk about. */
const Coins = () => (
  <Svg viewBox="0 0 390 240" style={styles.things}>
    <Circle cx={66} cy={70} r={25} fill="#FFCE5C" />
    <Path d="M75 61a13 13 0 1 0 0 18" fill="none" stroke="#FFFFFF" strokeWidth={6} strokeLinecap="round" />
    <Circle cx={38} cy={150} r={15} fill="#FFCE5C" />
    <Circle cx={346} cy={166} r={20} fill="#FFCE5C" />
    <Path d="M353 159a10 10 0 1 0 0 14" fill="none" stroke="#FFFFFF" strokeWidth={5} strokeLinecap="round" />
    <Circle cx={338} cy={48} r={10} fill="#FFCE5C" />
  </Svg>
)
/**
 * The first path is a white bubble with a tick in it, the second a purple one with three dots.
 * Each dot is a stroke only 0.1 long: its round caps make it a disc about 7 units wide.
 */
const Bubbles = () => (
  <Svg viewBox="0 0 390 240" style={styles.things}>
    <Path
      d="M34 44h64a14 14 0 0 1 14 14v22a14 14 0 0 1-14 14H62L44 110V94H34a14 14 0 0 1-14-14V58a14 14 0 0 1 14-14z"
      fill="#FFFFFF"
    />
    <Path d="M52 70l10 10l20-21" fill="none" stroke="#654CF0" strokeWidth={6} strokeLinecap="round" />
    <Path
      d="M320 140h36a14 14 0 0 1 14 14v14a14 14 0 0 1-14 14h-6v14l-14-14h-16a14 14 0 0 1-14-14v-14a14 14 0 0 1 14-14z"
      fill="#7559EE"
    />
    <Path d="M326 161h.1M338 161h.1M350 161h.1" stroke="#FFFFFF" strokeWidth={7} strokeLinecap="round" />
  </Svg>
)

/**
 * Has no entry for "DEFAULT", so BuiltInPicture must return before it looks here. A further
 * greeting needs an entry under its own SplashPicture name.
 */
const greetings = {
  A: { text: '소소하지만\n확실한 보상', Things: Coins },
  B: { text: '소통하며\n보상받는 커뮤니티', Things: Bubbles },
}

/** Ships with the app, for a start without the operators' pictures. The browser's page holds a copy of "DEFAULT". */
export const BuiltInPicture = ({ picture }: { picture: SplashPicture }) => {
  if (picture === 'DEFAULT') {
    return (
      <>
        <GreetingOwl style={styles.owl} />
        <Logo color="#FFFFFF" style={styles.logo} />
      </>
    )
  }
  const { text, Things } = greetings[picture]
  // Things comes before the owl and is positioned absolutely, so it lies behind the owl and adds
  // no height to the scene.
  return (
    <>
      <View style={styles.greeting}>
        <Logo color="#FFFFFF" style={styles.smallLogo} />
        <H1 style={styles.text}>{text}</H1>
      </View>
      <View style={styles.scene}>
        <Things />
        <GreetingOwl style={styles.bigOwl} />
      </View>
    </>
  )
}

/**
 * The aspect ratio of `things` repeats the 390 by 240 view box: on a screen 390 wide the shapes
 * stand 240 high, undistorted. Change both together.
 */
const styles = StyleSheet.create({
  owl: { width: '44%' },
  logo: { width: '46%', marginTop: '5.3%', marginBottom: '14%' },
  greeting: { position: 'absolute', top: '11%', width: '100%', paddingHorizontal: moderateScale(32) },
  smallLogo: { width: '36%' },
  text: {
    marginTop: moderateScale(24),
    ...font.bold,
    fontSize: moderateScale(30),
    lineHeight: moderateScale(42),
    color: '#FFFFFF',
  },
  scene: { position: 'absolute', bottom: 0, alignItems: 'center', width: '100%' },
  things: { position: 'absolute', width: '100%', aspectRatio: 390 / 240 },
  bigOwl: { height: 228 },
})
