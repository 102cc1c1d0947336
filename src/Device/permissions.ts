import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications'
import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency'
import { Linking, Platform } from 'react-native'
import type { PermissionAnswer, Permissions } from './contract'

const toAnswer = ({ granted, canAskAgain }: { granted: boolean; canAskAgain: boolean }): PermissionAnswer => {
  if (granted) return 'granted'
  return canAskAgain ? 'denied' : 'blocked'
}

export const permissions: Permissions = {
  getNotifications: async () => toAnswer(await getPermissionsAsync()),
  requestNotifications: async () =>
    toAnswer(
      await requestPermissionsAsync({ ios: { allowAlert: true, allowBadge: true, allowSound: true } }),
    ),
  requestTracking: async () => {
    if (Platform.OS === 'ios') await requestTrackingPermissionsAsync()
  },
  openAppSettings: () => Linking.openSettings(),
}
