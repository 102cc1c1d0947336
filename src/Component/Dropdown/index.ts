export * from './CustomDropdown'
export * from './DropdownChevronIcon'
export * from './styledDropdowns'
