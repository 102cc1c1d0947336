export type ButtonColor = 'BLUE' | 'RED' | 'PURPLE' | 'GREY'
export type ButtonPriority = 'PRIMARY' | 'SECONDARY' | 'TERNARY'
export type ButtonVariant = 'SOLID' | 'LIGHT' | 'HOLLOW' | 'INVERTED'

export interface ButtonLook {
  background: string
  label: string
}

export const busyLook: ButtonLook = { background: '#999999', label: '#FFFFFF' }
