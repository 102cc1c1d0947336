/*
 * Asks for a yes or a "later" in a sheet with two stacked buttons. Both handlers hide the sheet
 * first and end with onAnswered; the accepting one asks for the notification permission and writes
 * the user's setting in between. The sheet itself is handed only setModalVisible, which is how the
 * caller can tell closing from answering.
 */
import { RadiusButtonV3 } from '@/Component/Button'
import { StandardModal } from '@/Component/Modal'
import { themeColors } from '@/Component/Theme/theme'
import { permissions } from '@/Device/permissions'
import { moderateScale } from '@/Helper/scale'
import { BellPicture } from '@/Resource/BellPicture'
import { useUserStore } from '@/Store/Member/userStore'

interface Props {
  setModalVisible: (visible: boolean) => void
  /** After either button; whoever just closes the sheet has not answered. */
  onAnswered: () => void
}

const shape = { height: moderateScale(48) }

/** Offers to tell of the next welcome project. */
export const WelcomeProjectAlarmModal = ({ setModalVisible, onAnswered }: Props) => {
  const onPressTurnonWelcomeProjectAlarm = async () => {
    setModalVisible(false)
    // Only 'denied' leads to a request. It is awaited, so the setting and onAnswered follow after
    // the system's dialog is done with, not behind it.
    if ((await permissions.getNotifications()) === 'denied') await permissions.requestNotifications()
    useUserStore
      .getState()
      .setUserNotificationSetting({ appPush: true, researchRecommend: true, kakaoTalk: true })
    onAnswered()
  }
  const onPressLater = () => {
    setModalVisible(false)
    onAnswered()
  }

  return (
    <StandardModal
      setModalVisible={setModalVisible}
      Image={<BellPicture size={moderateScale(120)} />}
      title={'내일도 잊지 않도록 새 프로젝트가\n열리면 알림드릴까요?'}
      content="매일 참여하고 크레딧 놓치지마세요!"
      options={{ buttonVertical: true }}
      Buttons={[
        <RadiusButtonV3 key="on" text="알림받기" onPress={onPressTurnonWelcomeProjectAlarm} style={shape} />,
        <RadiusButtonV3
          key="later"
          variant="LIGHT"
          text="다음에"
          onPress={onPressLater}
          style={shape}
          textStyle={{ color: themeColors().grey.mild }}
        />,
      ]}
    />
  )
}
