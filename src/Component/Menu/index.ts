export * from './MenuOptionRow'
export * from './PopupHost'
export * from './ThreeDotMenu'
