/*
 * Decides what opens over the home tab on a visit. The steps are tried in the order of their list,
 * and the first that answers true ends the run, so their order is their priority. Before each step
 * the chain makes sure that the tab is still free and no app modal is open, since the steps wait
 * for storage and permissions in between. The same isFree goes along to the modal, which opens
 * later still.
 */
import { localNotifications } from '@/Device/localNotifications'
import { permissions } from '@/Device/permissions'
import { getUnifiedDateString } from '@/Helper/serviceDay'
import { getStorage, getStringKeyStorage, isServerNamedKeyFree, setStringKeyStorage } from '@/Helper/storage'
import { type AppModalType, useAppStore } from '@/Store/appStore'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { useDynamicServiceConstant } from '@/Store/Constants/dynamicServiceConstant'
import { useDynamicUserConstant } from '@/Store/Constants/dynamicUserConstant'
import { useNotificationStore } from '@/Store/Member/notificationStore'
import { useUserStore } from '@/Store/Member/userStore'
import { useOperationStore } from '@/Store/operationStore'
import { useResearchStore } from '@/Store/Research/researchStore'

/** Whether the home tab is on show, with nothing of its own over it. */
type IsFree = () => boolean

/** The modal opens on the next turn: a pressed message may have led to another screen by then. */
const show = (type: AppModalType, isFree: IsFree) => {
  useAppStore.getState().showAppModal(type, undefined, { isWanted: isFree })
  return true
}

const showCaution = async (isFree: IsFree) => {
  const caution = useDynamicServiceConstant.getState().CAUTION_MODAL
  // The name comes with the service constants and serves as the storage key, so it has to pass
  // this check before it is read.
  if (!caution?.name || !isServerNamedKeyFree(caution.name)) return false
  return !(await getStringKeyStorage(caution.name)) && show('CAUTION', isFree)
}

const showNotification = async (isFree: IsFree) => {
  const { notifications, checkNotification } = useNotificationStore.getState()
  const { RESEARCH, VOTE, ETC } = notifications
  // Categories go before age: an unseen research message wins over any vote message. Messages
  // without a modal are passed over and stay unchecked.
  const unseen = [...RESEARCH, ...VOTE, ...ETC].find(({ checked, modal }) => !checked && modal)
  if (!unseen?.modal) return false
  useAppStore.getState().setAppModal(unseen.modal)
  // Checked before the modal is on show, so the next run goes on to another message.
  checkNotification({ category: unseen.category, notificationId: unseen._id })
  return show('NOTIFICATION', isFree)
}

const showTodayWelcomeProject = async (isFree: IsFree) => {
  if (!useDynamicResearchConstant.getState().SHOW_HOME_LANDING_WELCOME_PROJECT_MODAL) return false
  const { projectInfo, participated } = useResearchStore.getState().getTodayWelcomeProjectState()
  if (!useUserStore.getState().isLoggedIn() || !projectInfo || participated) return false
  const key = `saw-welcome-project-${getUnifiedDateString()}`
  // The key holds the service day, which allows one showing a day. It is written before the modal
  // opens, so a showing that is called off at the last moment still uses up the day.
  if ((await getStringKeyStorage(key)) !== null) return false
  await setStringKeyStorage(key, 'true')
  return show('TODAY_WELCOME_PROJECT', isFree)
}

const showPersonalAlarmSetting = async (isFree: IsFree) => {
  const { isLoggedIn, userNotificationSetting } = useUserStore.getState()
  // Null and a missing key both mean undecided; false is a decision and doesn't ask again.
  const isUndecided = useDynamicUserConstant
    .getState()
    .CUSTOM_ALARMS.some(({ key }) => (userNotificationSetting[key] ?? null) === null)
  return isLoggedIn() && isUndecided && show('PERSONAL_ALARM_SETTING', isFree)
}

const askForNotifications = async () => {
  // Other answers than denied let the chain go on. Once the system has been asked, the run ends
  // whatever the member chose, so that no modal follows straight upon the dialog.
  if ((await permissions.getNotifications()) !== 'denied') return false
  await permissions.requestNotifications()
  return true
}

const showRemindPermission = async (isFree: IsFree) => {
  const contents = useOperationStore.getState().dailyContentSetting?.contents ?? []
  // The reminder matters to routines with SLEEP in them; without a setting the list is empty and
  // the step is passed over.
  if (!contents.includes('SLEEP') || (await getStorage('saw-remind-permission-modal')) !== null) return false
  return !(await localNotifications.areExactAlarmsOn()) && show('REMIND_PERMISSION', isFree)
}

/** Each tells whether the member has something before them now. */
const steps = [
  showCaution,
  showNotification,
  showTodayWelcomeProject,
  showPersonalAlarmSetting,
  askForNotifications,
  showRemindPermission,
  (isFree: IsFree) => useOperationStore.getState().checkAndShowAppEventModal(isFree),
]

/**
 * Shared by all callers of the module, and set before the first await, so two calls in the same
 * turn can't both get through.
 */
let running = false

/** Opens the first thing that is due, and no more than one. A run that is still under way keeps others out. */
export const runHomeModalChain = async (isFree: IsFree) => {
  if (running) return
  running = true
  try {
    for (const step of steps) {
      // Asked anew for each step: the member may have left, or another modal may have opened,
      // while the step before was waiting.
      if (!isFree() || useAppStore.getState().appModalVisible) return
      if (await step(isFree)) return
    }
  } finally {
    running = false
  }
}
