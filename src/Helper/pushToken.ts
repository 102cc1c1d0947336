import { push } from '@/Device/push'

/** What the platform takes for a device whose push service gives no token. */
let lastKnown = 'testFcmToken'

/** This device's push token, or the last one known while the service gives none. */
export const getPushToken = async () => {
  try {
    lastKnown = await push.getToken()
  } catch (error) {
    console.log('FCM 토큰 가져오기 실패:', error)
  }
  return lastKnown
}
