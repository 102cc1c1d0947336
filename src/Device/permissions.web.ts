import type { Permissions } from './contract'
import { answerFromOutside, rememberForOutside } from './fromOutside'

const getNotifications = async () => answerFromOutside('notificationPermission') ?? 'granted'

export const permissions: Permissions = {
  getNotifications,
  requestNotifications: () => {
    rememberForOutside('permissionRequests', 'notifications')
    return getNotifications()
  },
  requestTracking: async () => rememberForOutside('permissionRequests', 'tracking'),
  openAppSettings: async () => rememberForOutside('openedSettings', 'app'),
}
