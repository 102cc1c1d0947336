/*
 * Draws one middle step of the tour: a heading, a line of text, a framed picture and a button. The
 * step comes in as a prop and picks its entry from `guidePictures`, while the button calls
 * `goNext` on the guide's store; the store then changes the step and the parent passes the new one
 * back in.
 */
import { StyleSheet, View } from 'react-native'
import { RadiusButton } from '@/Component/Button'
import { FastImageContainer } from '@/Component/Container'
import { StepButtons } from '@/Component/Motion/StepButtons'
import { H1, H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { GuideArrow } from './GuideArrow'
import { guidePictures } from './guidePictures'
import { type GuideStep, useGuideStore } from './guideStore'

interface Props {
  /**
   * The two end steps have no entry in `guidePictures`, so the type keeps them out and the lookup
   * below needs no fallback.
   */
  step: Exclude<GuideStep, 'FIRST' | 'LAST'>
}

/** A part of the app as it looks, and what it is for. */
export const GuideFeaturePage = ({ step }: Props) => {
  const { title, text, picture } = guidePictures[step]
  // The page stays mounted from one feature step to the next, so `key={step}` is what gives
  // `StepButtons` a new instance each time.
  return (
    <View style={styles.page}>
      <View style={styles.words}>
        <H1 role="heading" style={styles.title}>
          {title}
        </H1>
        <H3 style={styles.text}>{text}</H3>
      </View>
      <View style={styles.frame}>
        <FastImageContainer source={picture} style={styles.picture} />
      </View>
      <StepButtons key={step}>
        <RadiusButton type="PURPLE_CONFIRM" text="다음" onPress={useGuideStore().getState().goNext} />
      </StepButtons>
      {step === 'PARTNER' && <GuideArrow style={styles.arrow} />}
    </View>
  )
}

const { grey, purple } = themeColors()
const styles = StyleSheet.create({
  page: { flex: 1, gap: 16, padding: 16, backgroundColor: purple.mild },
  words: { gap: 8, paddingTop: moderateScale(12), paddingHorizontal: 4 },
  title: { ...font.bold, fontSize: moderateScale(20), lineHeight: moderateScale(29) },
  text: { color: grey.main, lineHeight: moderateScale(21) },
  frame: {
    flex: 1,
    overflow: 'hidden',
    marginHorizontal: moderateScale(20),
    borderWidth: 5,
    borderColor: grey.deep,
    borderRadius: 28,
    backgroundColor: grey.white,
  },
  picture: { width: '100%' },
  arrow: { position: 'absolute', top: -5, right: 0, width: '35%' },
})
