export * from './AlarmIconV2'
export type { NotificationTab } from './findNewsTab'
export * from './NotificationButtonSegment'
