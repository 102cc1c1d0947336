import { useEffect } from 'react'
import { localNotifications } from '@/Device/localNotifications'
import { setStringKeyStorage } from '@/Helper/storage'
import { AppSheet } from './AppSheet'

/** Without the permission for exact alarms the reminders of the sleep routine come late. */
export const RequireRemindPermissionModal = () => {
  useEffect(() => {
    setStringKeyStorage('saw-remind-permission-modal', 'true')
  }, [])

  return (
    <AppSheet
      header={'리마인더 설정하고 정확한 시간에\n기상/취침 알림 받으세요'}
      title="설정한 시간에 맞춰 보내드릴까요?"
      sideBySide
      buttons={[
        { variant: 'HOLLOW', text: '괜찮아요' },
        { text: '네, 보내주세요', onPress: () => localNotifications.openExactAlarmSettings() },
      ]}
    />
  )
}
