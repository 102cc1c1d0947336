import type { Destination } from '@/Model/destination'

/** A modal that the server sends with a notification. */
export interface NotificationModalContent {
  type: string
  imageUrl: string
  /** Without a `destination` of its own the button follows the modal's. */
  button: { text: string; buttonColor?: string; textColor?: string; destination?: Destination }
  destination?: Destination
}

export const BlankModal: NotificationModalContent = { type: 'IMAGE', imageUrl: '', button: { text: '확인' } }

/** The tabs of the notification list. */
export type NotificationCategory = 'RESEARCH' | 'VOTE' | 'ETC'

/** Without a `destination` the record itself says where a press leads. */
export interface Notification extends Destination {
  _id: string
  userId: string
  /** A `NotificationType` value or another text. */
  type: string
  category: NotificationCategory
  title: string
  content: string
  checked: boolean
  createdAt: string
  /** Orders the list and pages it. */
  pulledupAt: string
  detail?: string
  destination?: Destination
  modal?: NotificationModalContent
}

export const BlankNotification: Notification = {
  _id: '',
  userId: '',
  type: '',
  category: 'ETC',
  title: '',
  content: '',
  checked: false,
  createdAt: '',
  pulledupAt: '',
}

/** Newest first in each category. */
export type NotificationsByCategory = Record<NotificationCategory, Notification[]>
