export * from './CheckBox'
export * from './CircleCheckBox'
export * from './RadioButton'
export * from './RadioButtonGroup'
