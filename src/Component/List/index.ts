export * from './EndlessList'
export * from './PullToRefresh'
export * from './stillness'
