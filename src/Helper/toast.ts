import type { ReactElement } from 'react'
import { create } from 'zustand'
import type { Destination } from '@/Model/destination'

export interface Toast {
  type: 'blackToast' | 'notificationToast'
  position: 'top' | 'bottom'
  /** Milliseconds. */
  visibilityTime: number
  /** The message of a black toast, the title of a notification. */
  text1?: string
  /** The body of a notification. */
  text2?: string
  props?: {
    /** Drawn before the text of a black toast. */
    renderLeadingIcon?: () => ReactElement
    /** A `NotificationType` value picks the notification's icon. */
    type?: string
    detail?: string
    /** What a press on the notification marks as read. */
    notificationId?: string
    /** Where a press on the notification leads. */
    destination?: Destination
  }
}

/** The toast on screen; the toast hosts draw it. */
export const useToastStore = create<{ toast: Toast | null }>()(() => ({ toast: null }))

let hiding: ReturnType<typeof setTimeout> | undefined

export const hideToast = () => {
  clearTimeout(hiding)
  useToastStore.setState({ toast: null })
}

/** For whoever tries again: the last try's failure isn't to stand under this one's success. */
export const hideBlackToast = () => {
  if (useToastStore.getState().toast?.type === 'blackToast') hideToast()
}

const showToast = (toast: Toast) => {
  clearTimeout(hiding)
  useToastStore.setState({ toast })
  hiding = setTimeout(hideToast, toast.visibilityTime)
}

/** The app's usual short message, at the bottom. */
export const showBlackToast = ({
  type = 'blackToast',
  position = 'bottom',
  visibilityTime = 2_500,
  ...content
}: Partial<Toast>) => showToast({ type, position, visibilityTime, ...content })

export const tellSharingFailed = () =>
  showBlackToast({ text1: '공유하지 못했습니다.\n잠시 후 다시 시도해 주세요' })

/** A message at the top that leads somewhere, such as a push message while the app is open. */
export const showNotificationToast = ({
  type = 'notificationToast',
  position = 'top',
  visibilityTime = 3_000,
  ...content
}: Partial<Toast>) => showToast({ type, position, visibilityTime, ...content })
