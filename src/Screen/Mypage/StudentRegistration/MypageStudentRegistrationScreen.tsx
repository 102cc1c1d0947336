import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { axiosTryStudentRegister } from '@/Api/users'
import { FormGround } from '@/Component/Container/FormGround'
import { ScreenHeader } from '@/Component/Header'
import { themeColors } from '@/Component/Theme/theme'
import { WebPage } from '@/Component/WebPage'
import type { WebViewHandle } from '@/Device/contract'
import { STUDENT_FORM_EMAIL_FIELD_ID } from '@/Model/settings'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { findChange } from '@/Store/Member/findChange'
import { useUserStore } from '@/Store/Member/userStore'
import { fillEmail } from './fillEmail'
import { MypageStudentRegistrationModal } from './MypageStudentRegistrationModal'

/** The outside form by which a member proves to be a student. */
export const MypageStudentRegistrationScreen = () => {
  const form = useDynamicResearchConstant(state => state.STUDENT_VERIFICATION_FORM_URL)
  const detectSubmission = useDynamicResearchConstant(state => state.STUDENT_VERIFICATION_FORM_DETECT_JS)
  const email = useUserStore(state => state.user.email)
  const view = useRef<WebViewHandle>(null)
  const isSubmitted = useRef(false)
  const [modalVisible, setModalVisible] = useState(false)

  const takeMessage = async ({ text }: { text: string }) => {
    // The page says it again and again.
    if (text !== 'formSubmitted' || isSubmitted.current) return
    isSubmitted.current = true
    const { isStudentUser } = useUserStore.getState()
    if (!(await axiosTryStudentRegister(findChange(() => isStudentUser())))) return
    useUserStore.getState().refreshUserInfo()
    setModalVisible(true)
  }

  return (
    <FormGround style={styles.screen}>
      <ScreenHeader LeftComponents="BACK_BUTTON" />
      <WebPage
        ref={view}
        source={{ uri: form }}
        scriptAfter={fillEmail({ fieldId: STUDENT_FORM_EMAIL_FIELD_ID, email: email ?? '' })}
        onLoadEnd={({ good }) => {
          // Apart from the other script, which runs also when this one breaks off.
          if (good) view.current?.runScript(detectSubmission)
        }}
        onMessage={takeMessage}
      />
      <MypageStudentRegistrationModal modalVisible={modalVisible} setModalVisible={setModalVisible} />
    </FormGround>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: themeColors().grey.white } })
