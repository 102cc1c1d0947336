/*
 * Draws the options as a menu as wide as its caller says, and hands a tapped one back together
 * with its index. It keeps no choice itself: `isShown` is asked about each option on every
 * drawing, and the marked row scrolls itself into view once it is laid out.
 */
import { useRef } from 'react'
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { popupShadow } from '@/Component/Menu/PopupHost'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import type { DropdownOption, DropdownStyles } from './CustomDropdown'

interface Props<Option extends DropdownOption>
  extends Pick<DropdownStyles, 'dropdownStyle' | 'rowStyle' | 'rowTextStyle'> {
  data: readonly Option[]
  width: number
  /** The option that the button shows: it is marked and in view. */
  isShown: (option: Option) => boolean
  /**
   * The index is the option's place in `data`. Values serve as React keys, so they have to differ
   * within one list, also as text: 1 and '1' would clash.
   */
  onSelect: (option: Option, index: number) => void
}

/** The options of a dropdown; a long list scrolls. */
export const DropdownList = <Option extends DropdownOption>({
  data,
  width,
  isShown,
  onSelect,
  dropdownStyle,
  rowStyle,
  rowTextStyle,
}: Props<Option>) => {
  const list = useRef<ScrollView>(null)
  return (
    <View role="menu" style={[styles.list, popupShadow, { width }, dropdownStyle]}>
      <ScrollView ref={list} style={styles.scroll} keyboardShouldPersistTaps="handled">
        {data.map((option, index) => {
          const isMarked = isShown(option)
          return (
            <TouchableOpacity
              key={option.value}
              role="menuitem"
              aria-current={isMarked}
              onPress={() => onSelect(option, index)}
              onLayout={event => {
                const { y, height } = event.nativeEvent.layout
                // Scrolling one row less far leaves the option before it in sight: a row 40 high
                // at 200 scrolls the list to 160. Without animation the list seems to open there.
                if (isMarked) list.current?.scrollTo({ y: y - height, animated: false })
              }}
              style={[styles.row, isMarked && styles.shownRow, rowStyle]}
            >
              <Text style={[styles.text, rowTextStyle]}>{option.displayName}</Text>
            </TouchableOpacity>
          )
        })}
      </ScrollView>
    </View>
  )
}

const { grey } = themeColors()
/**
 * Before scaling, 260 holds six and a half rows of the least height, 40.
 */
const styles = StyleSheet.create({
  list: { borderRadius: 10, backgroundColor: grey.white, overflow: 'hidden' },
  // Half a row at the end tells that the list goes on.
  scroll: { maxHeight: moderateScale(260) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: moderateScale(40),
    paddingVertical: moderateScale(8),
    paddingHorizontal: moderateScale(12),
    borderRadius: 6,
  },
  shownRow: { backgroundColor: grey.inactive },
  text: { flexShrink: 1, ...font.regular, color: grey.deep },
})
