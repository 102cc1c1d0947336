/*
 * Makes a promise of the system's alert: the confirm button alone gives true, while cancelling and
 * dismissing both give false.
 */
import { Alert } from 'react-native'
import type { SystemAlert } from './contract'

export const systemAlert: SystemAlert = {
  ask: ({ title, message, cancel, confirm }) =>
    new Promise(resolve => {
      Alert.alert(
        title,
        message,
        [
          { text: cancel, style: 'cancel', onPress: () => resolve(false) },
          { text: confirm, onPress: () => resolve(true) },
        ],
        { cancelable: true, onDismiss: () => resolve(false) },
      )
    }),
}
