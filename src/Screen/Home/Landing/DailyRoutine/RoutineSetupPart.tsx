/*
 * Explains the routine in illustrated steps and ends with a button that starts the choice. The
 * steps are constant data, which RoutineSetupPart maps to rows with a short bar between
 * neighbours. The button's handler comes from useOpenRoutineSetting, which shows the setting modal
 * to a member and sends a visitor to log in.
 */
import { Fragment, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { SectionContainer } from '@/Component/Container'
import { CreditSymbol } from '@/Component/Symbol'
import { H1 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { CalendarTickPicture, MedalStarPicture, TickCirclePicture } from '../Resource/setupPictures'
import { useOpenRoutineSetting } from './useOpenRoutineSetting'

/**
 * Each phrase is a text of its own in a wrapping row, so that a coin can stand between phrases.
 * The strings therefore carry the spaces at their edges themselves.
 */
const Words = ({ text }: { text: string }) => <H1 style={styles.text}>{text}</H1>
const OrangeWords = ({ text }: { text: string }) => <H1 style={[styles.text, styles.orange]}>{text}</H1>
const Coin = () => <CreditSymbol size={14} color="#FF8F1F" style={styles.coin} />

/**
 * These elements are made once, when the module loads, so they can't depend on props or state.
 * `name` serves only as the key.
 */
const steps: { name: string; picture: ReactNode; words: ReactNode }[] = [
  { name: 'choose', picture: <TickCirclePicture />, words: <Words text="루틴 3개 고르고" /> },
  {
    name: 'keep',
    picture: <CalendarTickPicture />,
    words: (
      <>
        <Words text="매일 달성하면 " />
        <Coin />
        <OrangeWords text="30" />
        <Words text=" 받아요" />
      </>
    ),
  },
  {
    name: 'win',
    picture: <MedalStarPicture />,
    words: (
      <>
        <Words text="연속 7일 참여시 " />
        <OrangeWords text="최대 " />
        <Coin />
        <OrangeWords text="1,000" />
        <Words text=" 받아요" />
      </>
    ),
  },
]

/** Invites to choose a routine. */
export const RoutineSetupPart = () => {
  const openRoutineSetting = useOpenRoutineSetting()
  return (
    <SectionContainer>
      {steps.map(({ name, picture, words }, place) => (
        <Fragment key={name}>
          {place > 0 && <View style={styles.bar} />}
          <View style={styles.step}>
            <View style={styles.picture}>{picture}</View>
            <View style={styles.words}>{words}</View>
          </View>
        </Fragment>
      ))}
      <RadiusButtonV3
        text="루틴 고르기"
        color="PURPLE"
        variant="SOLID"
        onPress={openRoutineSetting}
        style={styles.button}
      />
    </SectionContainer>
  )
}

/**
 * The bar is centred under the pictures by arithmetic: (36 - 2) / 2 = 17 is its left margin. A new
 * width for the picture or the bar needs a new margin.
 */
const styles = StyleSheet.create({
  step: { flexDirection: 'row', alignItems: 'center' },
  picture: { alignItems: 'center', width: 36, marginRight: 14 },
  words: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', flex: 1 },
  text: { ...font.semibold, fontSize: moderateScale(16), color: '#37373E' },
  orange: { color: themeColors().orange.text },
  coin: { marginRight: 2 },
  bar: {
    width: 2,
    height: 20,
    marginVertical: 4,
    marginLeft: 17,
    backgroundColor: themeColors().grey.disabled,
  },
  button: { minHeight: 48, marginTop: moderateScale(24) },
})
