/*
 * Invites a visitor to log in, with the title and optional content supplied by the caller and the
 * header and picture fixed. One button leads to the login landing screen, the other just closes
 * the sheet.
 */
import { StyleSheet } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { StandardModal } from '@/Component/Modal'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { StackedCoinsPicture } from '@/Resource/StackedCoinsPicture'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'

/** Tells a visitor what taking part brings to members. */
export const InduceLoginSheet = (texts: { title: string; content?: string }) => {
  const navigation = useAppNavigation()
  const { setResearchDetailModalVisible } = useResearchDetailScreenStore.getState()
  // Shared by both buttons, so either choice leaves the modal hidden.
  const close = () => setResearchDetailModalVisible(false)
  const logIn = () => {
    // Closing first keeps the sheet from still being open when the visitor returns from logging
    // in.
    close()
    navigation.navigate('AuthLandingScreen', {})
  }
  return (
    <StandardModal
      Image={<StackedCoinsPicture height={moderateScale(140)} />}
      header="10초면 진행해요!"
      {...texts}
      Buttons={[
        <RadiusButtonV3 key="logIn" text="로그인 하러 가기" onPress={logIn} style={styles.button} />,
        <RadiusButtonV3
          key="later"
          variant="LIGHT"
          text="다음에 하기"
          onPress={close}
          style={styles.button}
        />,
      ]}
      setModalVisible={setResearchDetailModalVisible}
      options={{ buttonVertical: true }}
    />
  )
}

const styles = StyleSheet.create({ button: { minHeight: moderateScale(48) } })
