/*
 * Maps each toast type to the function that draws it, handing on just the fields its component
 * takes. The `Record` makes a type without an entry a compile error.
 */
import type { ReactElement } from 'react'
import type { Toast } from '@/Helper/toast'
import { BottomBlackToast } from './BottomBlackToast'
import { NotificationToast } from './NotificationToast'

/** How each type of toast is drawn. */
export const toastConfig: Record<Toast['type'], (toast: Toast) => ReactElement> = {
  blackToast: ({ text1, props }) => (
    <BottomBlackToast text1={text1} renderLeadingIcon={props?.renderLeadingIcon} />
  ),
  notificationToast: ({ text1, text2, props }) => (
    <NotificationToast text1={text1} text2={text2} props={props} />
  ),
}
