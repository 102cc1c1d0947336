/*
 * Makes ready-styled dropdowns out of `CustomDropdown`. `dropdownOf` takes a base look and returns
 * a component that pairs each base style with the caller's and passes everything on as `props`.
 * The components differ only in their base look; data, selection and the popup stay with
 * `CustomDropdown`.
 */
import type { TextStyle, ViewStyle } from 'react-native'
import { moderateScale } from '@/Helper/scale'
import {
  CustomDropdown,
  type DropdownOption,
  type DropdownProps,
  type DropdownStyles,
} from './CustomDropdown'

interface BaseStyles {
  buttonStyle?: ViewStyle
  buttonTextStyle?: TextStyle
  dropdownStyle?: ViewStyle
  rowStyle?: ViewStyle
  rowTextStyle?: TextStyle
}

/**
 * A style can come beside `props` or inside it. Beside it, it is laid over the base style; inside,
 * it is spread last and takes the place of the whole pair. For `BlankDropdown`, a `rowStyle` of {
 * minHeight: 50 } beside `props` keeps the base's `justifyContent`, while inside `props` it drops
 * it.
 */
type StyledDropdownProps<Option extends DropdownOption> = DropdownProps<Option> & DropdownStyles

/** A dropdown with a look of its own; callers' styles replace what they name. */
const dropdownOf =
  (base: BaseStyles) =>
  <Option extends DropdownOption>({
    data,
    onSelect,
    props,
    buttonStyle,
    buttonTextStyle,
    dropdownStyle,
    rowStyle,
    rowTextStyle,
  }: StyledDropdownProps<Option>) => (
    <CustomDropdown
      data={data}
      onSelect={onSelect}
      props={{
        buttonStyle: [base.buttonStyle, buttonStyle],
        buttonTextStyle: [base.buttonTextStyle, buttonTextStyle],
        dropdownStyle: [base.dropdownStyle, dropdownStyle],
        rowStyle: [base.rowStyle, rowStyle],
        rowTextStyle: [base.rowTextStyle, rowTextStyle],
        ...props,
      }}
    />
  )

/**
 * Shared by the button and the list of `BorderedDropdown`, so that their edges match.
 */
const thinBorder = { borderWidth: 1, borderColor: '#cccccc', borderRadius: 10 }

/**
 * `dropdownOf` returns a new component on each call, so call it once at module level: during a
 * render React would see another type each time, mount the button anew and lose its choice.
 */
export const BlankDropdown = dropdownOf({
  buttonTextStyle: { fontSize: moderateScale(13), textAlign: 'left' },
  dropdownStyle: { marginTop: moderateScale(3) },
  rowStyle: { justifyContent: 'flex-start' },
  rowTextStyle: { fontSize: moderateScale(13) },
})

export const BorderedDropdown = dropdownOf({
  buttonStyle: {
    ...thinBorder,
    justifyContent: 'flex-start',
    paddingVertical: moderateScale(3),
    paddingHorizontal: moderateScale(5),
    backgroundColor: 'white',
  },
  buttonTextStyle: { marginLeft: moderateScale(16), fontSize: moderateScale(14), textAlign: 'left' },
  dropdownStyle: { ...thinBorder, marginTop: moderateScale(3), paddingHorizontal: moderateScale(10) },
  rowStyle: { justifyContent: 'flex-start' },
  rowTextStyle: { fontSize: moderateScale(14), textAlign: 'left' },
})

export const BorderlessDropdown = dropdownOf({
  buttonStyle: {
    justifyContent: 'center',
    paddingVertical: moderateScale(3),
    paddingHorizontal: moderateScale(10),
    borderRadius: 10,
  },
  buttonTextStyle: { marginLeft: moderateScale(16), fontSize: moderateScale(14), textAlign: 'left' },
  dropdownStyle: { marginTop: moderateScale(3), paddingHorizontal: moderateScale(10), borderRadius: 10 },
  rowTextStyle: { fontSize: moderateScale(14) },
})

/** `CustomDropdown` without a look and settings of its own. */
export const SimpleDropdown = <Option extends DropdownOption>(props: DropdownProps<Option>) => (
  <CustomDropdown {...props} />
)
