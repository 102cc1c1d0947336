/*
 * Turns a trigger into a menu: a press hands the trigger's view and a draw function to the popup
 * host, which measures the trigger and the screen and then shows what draw returns. The open state
 * lives in the host, not here, so opening another popup replaces this one.
 */
import { type ReactElement, useRef } from 'react'
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { VerticalDots } from '@/Component/Symbol'
import { touchArea } from '@/Component/Theme/touchArea'
import { moderateScale } from '@/Helper/scale'
import { MenuOptionRow } from './MenuOptionRow'
import { popupShadow, usePopups } from './PopupHost'

export interface ThreeDotMenuOption {
  /**
   * Serves as the React key too, so the options of one menu need different texts.
   */
  text: string
  Icon?: ReactElement
  selected?: boolean
  onSelect: () => void
  style?: StyleProp<ViewStyle>
}

interface Props {
  menuOptions: ThreeDotMenuOption[]
  triggerIcon?: ReactElement
  /** For the three dots. */
  triggerIconStyle?: { size?: number; color?: string }
  triggerIconContainerStyle?: StyleProp<ViewStyle>
  optionsContainerStyle?: StyleProp<ViewStyle>
  /** In percent of the app's width. */
  optionsContainerWidthRatio?: number
  /** What a screen reader says of the trigger. */
  accessibilityLabel?: string
}

export const ThreeDotMenu = ({
  menuOptions,
  triggerIcon,
  triggerIconStyle,
  triggerIconContainerStyle,
  optionsContainerStyle,
  optionsContainerWidthRatio = 38,
  accessibilityLabel = '메뉴',
}: Props) => {
  const trigger = useRef<View>(null)
  const { openPopup, closePopup } = usePopups()

  // The host keeps this draw function, so an open menu goes on showing the options it had at the
  // press, even if the props change meanwhile.
  const open = () => {
    openPopup({
      trigger: trigger.current,
      // On a screen 320 wide the default 38 gives 121.6, rounded down to 121;
      // optionsContainerStyle comes last and can override it.
      draw: ({ screen }) => (
        <View
          role="menu"
          style={[
            styles.options,
            popupShadow,
            { width: Math.floor((screen.width * optionsContainerWidthRatio) / 100) },
            optionsContainerStyle,
          ]}
        >
          {menuOptions.map(({ onSelect, ...option }) => (
            <TouchableOpacity
              key={option.text}
              role="menuitem"
              onPress={() => {
                // Closing comes first: a popup that onSelect opens is then set after this clear
                // and isn't wiped by it.
                closePopup()
                onSelect()
              }}
            >
              <MenuOptionRow {...option} />
            </TouchableOpacity>
          ))}
        </View>
      ),
    })
  }

  return (
    <TouchableOpacity
      ref={trigger}
      role="button"
      aria-label={accessibilityLabel}
      onPress={open}
      style={[styles.trigger, triggerIconContainerStyle]}
    >
      {triggerIcon ?? <VerticalDots {...triggerIconStyle} />}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  trigger: touchArea(24),
  // The box starts where the touch area does, 10 px above the trigger itself; the margin lets the trigger show.
  options: {
    marginTop: 10 + moderateScale(30),
    borderRadius: 12,
    backgroundColor: '#f5f5f5',
    overflow: 'hidden',
  },
})
