export * from './AlarmIconV2'
export * from './NotificationButtonSegment'
