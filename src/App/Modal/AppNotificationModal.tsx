/*
 * Shows a notification's picture with one button beneath it. The modal's data comes from the app
 * store; a tap on the picture follows the notification's own destination, while the button prefers
 * a destination of its own. Both taps go through closeAndFollow.
 */
import { StyleSheet, View } from 'react-native'
import { RadiusButtonV2 } from '@/Component/Button'
import { BlankModal } from '@/Model/notification'
import { useAppStore } from '@/Store/appStore'
import { closeAndFollow } from './closeAndFollow'
import { PictureCard } from './PictureCard'
import { PictureCardFooter } from './PictureCardFooter'

/** The picture that a notification carries. */
export const AppNotificationModal = () => {
  const { imageUrl, button: given, destination } = useAppStore(state => state.appModal)
  // Fields that the notification gives win over the blank ones: with only a text given, the
  // colours and the destination still come from BlankModal.button.
  const button = { ...BlankModal.button, ...given }
  return (
    <>
      <PictureCard imageUrl={imageUrl} label="알림 자세히 보기" onPress={() => closeAndFollow(destination)}>
        <RadiusButtonV2
          color="PURPLE"
          priority="PRIMARY"
          text={button.text}
          onPress={() => closeAndFollow(button.destination ?? destination)}
          style={button.buttonColor ? { backgroundColor: button.buttonColor } : undefined}
          textStyle={button.textColor ? { color: button.textColor } : undefined}
        />
      </PictureCard>
      <View style={styles.footer}>
        <PictureCardFooter />
      </View>
    </>
  )
}

const styles = StyleSheet.create({ footer: { width: '80%' } })
