/*
 * Lays out a full page in three parts: a scrolling block of texts, an owl in the middle and a
 * button at the bottom. The caller supplies the contents and what the button does, while the page
 * itself deals with the back key. When space is short the owl gives way first, then the texts
 * scroll, and the button keeps its place.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button/RadiusButtonV3'
import { FullViewPage } from '@/Component/Container/FullViewPage'
import { H1, H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useBackKey } from '@/Navigation/useBackKey'
import { font } from '@/Resource/font'
import { GreetingOwl } from '@/Resource/GreetingOwl'
import { useStandsAlone } from './useStandsAlone'

interface Props {
  Top: ReactNode
  Logo: ReactNode
  title: string
  text: string
  /** Below the text. */
  children?: ReactNode
  /**
   * Outside the scrolling block, so it stays in view with the button however long the text is.
   */
  AboveButton?: ReactNode
  /**
   * Spread into the button before the fixed variant and styles, so a caller sets the words and the
   * action but not the look.
   */
  button: { text: string; onPress: () => void }
}

/** Stands in the way of the whole app: the back key doesn't leave it. */
export const BlockingPage = ({ Top, Logo, title, text, children, AboveButton, button }: Props) => {
  useStandsAlone()
  // Answers true to every press, which claims the key and leaves nothing for it to do.
  useBackKey(() => true)

  return (
    <FullViewPage
      style={styles.page}
      PageContent={
        <>
          {/* The operators' text may be longer than a small phone. */}
          <ScrollView style={styles.upperBlock}>
            {Top}
            {Logo}
            <H1 style={styles.title}>{title}</H1>
            <H2 style={styles.text}>{text}</H2>
            {children}
          </ScrollView>
          <View style={styles.owlRoom}>
            <GreetingOwl style={styles.owl} />
          </View>
          <View>
            {AboveButton}
            <RadiusButtonV3 {...button} variant="LIGHT" style={styles.button} textStyle={styles.buttonText} />
          </View>
        </>
      }
    />
  )
}

const { grey, purple } = themeColors()
/**
 * The upper block is as high as its content until room runs out, then shrinks and scrolls. The
 * owl's room has no height of its own: it gets what is left over, down to nothing, and clips the
 * owl to it.
 */
const styles = StyleSheet.create({
  page: {
    justifyContent: 'space-between',
    paddingHorizontal: moderateScale(16),
    paddingBottom: moderateScale(32),
    backgroundColor: purple.main,
  },
  upperBlock: { flexGrow: 0, flexShrink: 1, marginBottom: moderateScale(12) },
  // A long text takes the owl's room.
  owlRoom: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  owl: { height: '80%', maxHeight: moderateScale(200) },
  title: {
    marginBottom: moderateScale(32),
    ...font.medium,
    fontSize: moderateScale(36),
    color: grey.white,
  },
  text: { lineHeight: moderateScale(24), color: grey.white },
  button: { padding: moderateScale(16), borderRadius: 8 },
  buttonText: { ...font.bold, fontSize: moderateScale(15), color: purple.text },
})
