/*
 * Gives the permissions that are set from outside, or `granted` when none is, and asks nobody.
 * Requests and opened settings are only noted: a request changes no answer, it reads the same one
 * as its check.
 */
import type { Permissions } from './contract'
import { answerFromOutside, rememberForOutside } from './fromOutside'

const getNotifications = async () => answerFromOutside('notificationPermission') ?? 'granted'

const getMicrophone = async () => answerFromOutside('microphonePermission') ?? 'granted'

export const permissions: Permissions = {
  getNotifications,
  requestNotifications: () => {
    rememberForOutside('permissionRequests', 'notifications')
    return getNotifications()
  },
  getMicrophone,
  requestMicrophone: () => {
    rememberForOutside('permissionRequests', 'microphone')
    return getMicrophone()
  },
  requestTracking: async () => rememberForOutside('permissionRequests', 'tracking'),
  openAppSettings: async () => rememberForOutside('openedSettings', 'app'),
}
