/*
 * Shows a partner's quiz in a web page and waits for its results. A script in the page posts a
 * message once the result element exists, and the first such message marks onboarding as complete
 * and opens a modal. The modal offers signup or going back, and has no other way out through its
 * own handler, which does nothing.
 */
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { StandardModal } from '@/Component/Modal'
import { themeColors } from '@/Component/Theme/theme'
import { WebPage } from '@/Component/WebPage'
import { moderateScale } from '@/Helper/scale'
import { setStorage } from '@/Helper/storage'
import { post, toLiteral } from '@/Model/constants/pageScripts'
import { HOLMAR_QUIZ_URL, HOLMAR_RESULT_ELEMENT_ID } from '@/Model/settings'
import { useAppNavigation } from '@/Navigation/navigation'
import { useBackKey } from '@/Navigation/useBackKey'
import { saveActionLog } from '@/Store/eventLogging'

/** Tells when the quiz shows its results, now or later. */
const resultScript = `{
  const hasResults = () => document.getElementById(${toLiteral(HOLMAR_RESULT_ELEMENT_ID)})
  if (hasResults()) ${post('formSubmitted')}
  else {
    const observer = new MutationObserver(() => {
      if (!hasResults()) return
      observer.disconnect()
      ${post('formSubmitted')}
    })
    observer.observe(document.body, { childList: true, subtree: true })
  }
}`

/** Whoever comes from a partner's quiz finishes it here, and is invited to stay. */
export const HolmarOnboardingScreen = () => {
  const [modalVisible, setModalVisible] = useState(false)
  // Turns true with the first good load and stays so. Until then the back key works as usual, so a
  // page that fails to load doesn't hold anybody.
  const [hasPage, setHasPage] = useState(false)
  // A ref, since it changes at once: a second message could arrive before a state change has been
  // rendered.
  const handled = useRef(false)

  useEffect(() => {
    saveActionLog({ name: 'AUTH_start_holmar_onboarding' })
  }, [])
  // Only a page that has come keeps the visitor.
  useBackKey(() => hasPage)

  const onMessage = async ({ text }: { text: string }) => {
    // Other messages from the page are passed over, and so are repeats, for instance when the page
    // loads again with its results and the script posts once more.
    if (text !== 'formSubmitted' || handled.current) return
    // Set before the first await; after it, a second message could slip in during the write and be
    // logged twice.
    handled.current = true
    saveActionLog({ name: 'AUTH_complete_holmar_onboarding' })
    // The modal waits for the write, so both of its buttons leave a screen whose completion is
    // already stored.
    await setStorage('COMPLETE_ONBOARDING', 'true')
    setModalVisible(true)
  }

  return (
    <View style={styles.screen}>
      <WebPage
        source={{ uri: HOLMAR_QUIZ_URL }}
        scriptAfter={resultScript}
        onLoadEnd={({ good }) => good && setHasPage(true)}
        onMessage={onMessage}
      />
      {modalVisible && <HolmarOnboardingModal />}
    </View>
  )
}

const HolmarOnboardingModal = () => {
  // Signup replaces the quiz, so going back from there doesn't return to it; the later button
  // simply goes back.
  const { replace, goBack } = useAppNavigation()
  return (
    <StandardModal
      setModalVisible={() => {}}
      options={{ force: true, buttonVertical: true }}
      header="10초면 진행해요!"
      title={'지금 회원가입하고\n2배 이상 보상 받으세요'}
      Buttons={[
        <RadiusButtonV3
          key="signup"
          color="PURPLE"
          text="가입하러 가기"
          onPress={() => replace('AuthLandingScreen')}
          style={styles.button}
        />,
        <RadiusButtonV3
          key="later"
          color="PURPLE"
          variant="LIGHT"
          text="다음에 하기"
          onPress={goBack}
          style={styles.button}
        />,
      ]}
    />
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColors().grey.white },
  button: { minHeight: moderateScale(48) },
})
