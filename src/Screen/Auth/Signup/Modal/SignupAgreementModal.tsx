/*
 * Asks a new member to agree to the service terms and the privacy policy before the sign-up
 * begins. Each agreement is a row with its own checkbox and a link to the text. The start button
 * works only while both are checked; it hides the modal and then puts the cursor into the email
 * field of the page behind, reached through the ref in the sign-up context.
 */
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { CheckBox } from '@/Component/Choice'
import { FreeStyleModal } from '@/Component/Modal'
import { H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { touchArea } from '@/Component/Theme/touchArea'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { openPrivacyTerms, openServiceTerms } from '@/Navigation/outsidePages'
import { font } from '@/Resource/font'
import { useSignupContext } from '../SignupScreenProvider'

/**
 * Milliseconds between hiding the modal and focusing the email field.
 */
const TIME_BEFORE_FOCUS = 100

interface AgreementProps {
  terms: string
  openTerms: () => void
  agreed: boolean
  setAgreed: (agreed: boolean) => void
}

/**
 * Pressing anywhere on the row toggles the agreement, except on the link, which takes the press
 * itself and opens the terms. The row is hidden from screen readers and from tabbing, so that the
 * checkbox and the link are reached as two separate elements. The checkbox needs its own label
 * because the sentence stands outside it.
 */
const Agreement = ({ terms, openTerms, agreed, setAgreed }: AgreementProps) => (
  <Pressable accessible={false} tabIndex={-1} onPress={() => setAgreed(!agreed)} style={styles.row}>
    <Pressable
      role="checkbox"
      aria-checked={agreed}
      aria-label={`[필수] ${terms}에 동의합니다.`}
      onPress={() => setAgreed(!agreed)}
      style={styles.box}
    >
      <CheckBox color="PURPLE" checked={agreed} />
    </Pressable>
    <H2 style={styles.text}>
      {'[필수] '}
      <H2 role="link" onPress={openTerms} style={styles.link}>
        {terms}
      </H2>
      에 동의합니다.
    </H2>
  </Pressable>
)

export const SignupAgreementModal = () => {
  // The system's request to close, such as the Android back button, leaves the sign-up screen
  // instead of merely hiding the modal, so the agreement cannot be passed by that way.
  const navigation = useAppNavigation()
  const { emailInputRef, setModalVisible } = useSignupContext()
  // Both agreements start checked, and a member can uncheck either.
  const [service, setService] = useState(true)
  const [privacy, setPrivacy] = useState(true)

  // The modal goes first and the focus follows 100 ms later. The ref is read only when the timer
  // fires, and nothing happens if the field is gone by then.
  const start = () => {
    setModalVisible(false)
    setTimeout(() => emailInputRef.current?.focus(), TIME_BEFORE_FOCUS)
  }

  return (
    <FreeStyleModal
      name="약관 동의"
      setModalVisible={setModalVisible}
      options={{ force: true }}
      modalProps={{ onRequestClose: navigation.goBack }}
    >
      <View style={styles.content}>
        <Agreement
          terms="톨바네 이용약관"
          openTerms={openServiceTerms}
          agreed={service}
          setAgreed={setService}
        />
        <Agreement
          terms="톨바네 개인정보 처리방침"
          openTerms={openPrivacyTerms}
          agreed={privacy}
          setAgreed={setPrivacy}
        />
        <RadiusButtonV3
          text="동의하고 시작하기"
          disabled={!service || !privacy}
          onPress={start}
          style={styles.button}
        />
      </View>
    </FreeStyleModal>
  )
}

const { grey } = themeColors()
const styles = StyleSheet.create({
  content: { padding: moderateScale(20), paddingTop: moderateScale(24) },
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(10), minHeight: 44 },
  box: touchArea(moderateScale(16)),
  text: { flexShrink: 1, color: grey.deep },
  link: { ...font.bold, color: grey.deep, textDecorationLine: 'underline' },
  button: { minHeight: moderateScale(50), marginTop: moderateScale(16) },
})
