export * from './MenuBox'
export * from './MenuOptionRow'
export { PopupHost } from './PopupHost'
export * from './ThreeDotMenu'
