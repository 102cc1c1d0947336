/*
 * Draws the notice that the service constants hold as CAUTION_MODAL and stores its name on the
 * device. Both follow from the same constant: with a notice the card is drawn and the effect
 * stores the name, without one nothing is drawn and the effect closes the app modal. The component
 * doesn't ask whether the name was stored before; that has to be settled before it opens.
 */
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { RadiusButtonV2 } from '@/Component/Button'
import { ModalContentContainer } from '@/Component/Modal'
import { ScrollingPart } from '@/Component/Modal/ScrollingPart'
import { H1, H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { isServerNamedKeyFree, setStringKeyStorage } from '@/Helper/storage'
import { font } from '@/Resource/font'
import { MegaphonePicture } from '@/Resource/MegaphonePicture'
import { useAppStore } from '@/Store/appStore'
import { useDynamicServiceConstant } from '@/Store/Constants/dynamicServiceConstant'
import { closeAndFollow } from './closeAndFollow'

const { grey, purple } = themeColors()

/** A notice that the server sends with its constants; each shows once on a device. */
export const AppCautionModal = () => {
  const caution = useDynamicServiceConstant(state => state.CAUTION_MODAL)
  const name = caution?.name

  // Depends on the name alone, so new texts under the same name don't run it again.
  useEffect(() => {
    // A notice that has no name closes the modal as well. The name serves as a storage key just as
    // the server sends it, so it is written only if isServerNamedKeyFree agrees.
    if (name === undefined) useAppStore.getState().setAppModalVisible(false)
    else if (isServerNamedKeyFree(name)) setStringKeyStorage(name, 'true')
  }, [name])

  // Has to stay below the hooks, which React needs in the same order at each render.
  if (!caution) return null
  // The contents are keyed by their text, so they must differ from one another. An empty button
  // text also falls back to the default, because of the || operator.
  return (
    <ModalContentContainer style={styles.card}>
      <ScrollingPart contentContainerStyle={styles.words}>
        {caution.title ? (
          <H1 role="heading" style={styles.title}>
            {caution.title}
          </H1>
        ) : null}
        {caution.subTitle ? <H2 style={styles.subTitle}>{caution.subTitle}</H2> : null}
        <MegaphonePicture />
        {caution.contents?.map(text => (
          <H2 key={text} style={styles.content}>
            {text}
          </H2>
        ))}
      </ScrollingPart>
      <RadiusButtonV2
        color="PURPLE"
        priority="PRIMARY"
        text={caution.button?.text || '확인'}
        onPress={() => closeAndFollow(caution.destination)}
        style={styles.button}
      />
    </ModalContentContainer>
  )
}

const styles = StyleSheet.create({
  card: {
    gap: moderateScale(20),
    maxHeight: '92%',
    paddingBottom: moderateScale(20),
    backgroundColor: '#F5F5FC',
  },
  words: { alignItems: 'center', gap: moderateScale(12) },
  title: {
    ...font.bold,
    fontSize: moderateScale(24),
    color: purple.main,
    textAlign: 'center',
  },
  subTitle: { ...font.semibold, lineHeight: moderateScale(21), textAlign: 'center' },
  content: { lineHeight: moderateScale(20), color: grey.deep, textAlign: 'center' },
  button: { minHeight: moderateScale(48) },
})
