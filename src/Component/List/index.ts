export * from './PullToRefresh'
export * from './stillness'
