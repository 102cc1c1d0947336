import { axiosLoginWithJWT } from '@/Api/auth'
import { inAppMessaging } from '@/Device/inAppMessaging'
import { getStorage, setStorage } from '@/Helper/storage'
import { useAppStore } from '@/Store/appStore'
import { useUserStore } from '@/Store/Member/userStore'

/** Milliseconds that the attribution service has to say where the install came from. It takes longest on a first visit. */
const installDataDeadline = { firstVisit: 12_000, later: 3_000 }

/** Brings the member back whose session the device remembers. */
const logIn = async (token: string | null) => {
  const { setNonMemberUserInfo, setLoggedInUserInfo } = useUserStore.getState()
  if (!token) {
    setNonMemberUserInfo().catch(() => {})
    return
  }
  const result = await axiosLoginWithJWT(token)
  if (!result) return
  const { email, multiAccountIds } = result.userInfo.user
  if (email) await setStorage('EMAIL', email)
  await setLoggedInUserInfo(result)
  if ((multiAccountIds?.length ?? 0) > 1) return 'MULTI_ACCOUNT_USER'
}

/** A task that breaks is one that failed; the others go on. */
const finish = async <Result>(task: Promise<Result>) => {
  try {
    return await task
  } catch (error) {
    // Only the message: a failed request carries the session token along.
    console.log('The start goes on without one of its tasks:', String(error))
  }
}

/** Loads what the app starts with. Only the initial data decides whether that was a success. */
export const attemptStart = async () => {
  const app = useAppStore.getState()
  const token = await getStorage('JWT')
  const isFirstVisit = !(await getStorage('SAW_ONBOARDING'))
  setTimeout(
    () => app.setInstallConversionData(null),
    isFirstVisit ? installDataDeadline.firstVisit : installDataDeadline.later,
  )

  const [loaded, loginResult] = await Promise.all([
    finish(app.loadInitialData()),
    finish(logIn(token)),
    finish(app.getDynamicConstants()),
    finish(inAppMessaging.setSuppressed(false)),
  ])
  if (!loaded) return false
  if (loginResult) app.setBootstrapResult(loginResult)
  app.setBootStrapped(true)
  return true
}
