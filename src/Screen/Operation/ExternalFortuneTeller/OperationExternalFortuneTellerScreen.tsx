/*
 * Shows a web form inside the app and leaves the screen soon after the page reports that it was
 * submitted. The address, the script handed to the page and the text of the toast are read from a
 * store of constants. A message from the page goes to onMessage, which acts on the first
 * 'formSubmitted' alone.
 */
import { useEffect, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { FormGround } from '@/Component/Container/FormGround'
import { ScreenHeader } from '@/Component/Header'
import { themeColors } from '@/Component/Theme/theme'
import { WebPage } from '@/Component/WebPage'
import { showBlackToast } from '@/Helper/toast'
import { useAppNavigation } from '@/Navigation/navigation'
import { useDynamicOperationConstant } from '@/Store/Constants/dynamicOperationConstant'

const CLOSING_TIME = 300

/** A member asks for a reading of their own, on the form of an outside service. */
export const OperationExternalFortuneTellerScreen = () => {
  const { goBack } = useAppNavigation()
  const link = useDynamicOperationConstant(state => state.FORTUNE_TELLING_SUBMISSION_SITE)
  const injectedJS = useDynamicOperationConstant(state => state.FORTUNE_TELLING_SITE_JS)
  const completeText = useDynamicOperationConstant(state => state.FORTUNE_TELLING_SUBMISSION_COMPLETE_TEXT)
  // Keeps the timer and, once set, marks the submission as handled. It is a ref because nothing on
  // screen depends on it.
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Without this, leaving within the 300 ms would let goBack run later and close another screen.
  useEffect(() => () => clearTimeout(closing.current), [])

  const onMessage = ({ text }: { text: string }) => {
    // The page says it again and again.
    if (text !== 'formSubmitted' || closing.current) return
    showBlackToast({ text1: completeText, visibilityTime: 3000 })
    closing.current = setTimeout(goBack, CLOSING_TIME)
  }

  return (
    <FormGround style={styles.screen}>
      <ScreenHeader LeftComponents="BACK_BUTTON" />
      <WebPage source={{ uri: link }} scriptAfter={injectedJS} onMessage={onMessage} />
    </FormGround>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: themeColors().grey.white } })
