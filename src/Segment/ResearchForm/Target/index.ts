export * from './TargetAgeInputComponent'
export * from './TargetGenderInputComponent'
