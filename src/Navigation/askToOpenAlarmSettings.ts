import { permissions } from '@/Device/permissions'
import { systemAlert } from '@/Device/systemAlert'

/** Only in its own settings can a phone's switch for notifications be moved. `onConfirm` runs before the member goes there. */
export const askToOpenAlarmSettings = async (onConfirm?: () => void) => {
  const confirmed = await systemAlert.ask({
    title: '알림 설정',
    message: '알림을 해제하기 위해 설정 화면으로 이동합니다.',
    cancel: '취소',
    confirm: '확인',
  })
  if (!confirmed) return
  onConfirm?.()
  await permissions.openAppSettings()
}
