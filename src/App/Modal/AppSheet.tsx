/*
 * Turns a list of button descriptions and some texts into a StandardModal that is tied to the app
 * store's visibility flag. Callers say only what a button does; closing is added here.
 */
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { StandardModal } from '@/Component/Modal'
import { moderateScale } from '@/Helper/scale'
import { useAppStore } from '@/Store/appStore'

type SheetButton = Pick<
  ComponentProps<typeof RadiusButtonV3>,
  'variant' | 'text' | 'TextComponent' | 'TextLeftIcon' | 'onPress'
>

interface Props
  extends Pick<
    ComponentProps<typeof StandardModal>,
    'Image' | 'header' | 'title' | 'TitleComponent' | 'content'
  > {
  /** Each has a variant of its own. */
  buttons: SheetButton[]
  /**
   * Left out, the buttons stand one above the other.
   */
  sideBySide?: boolean
}

/**
 * It has no onPress, so pressing it just closes the sheet.
 */
export const later: SheetButton = { variant: 'LIGHT', text: '다음에 하기' }

/** The app-wide modal as a sheet from below. Each of its buttons closes it before it does anything else. */
export const AppSheet = ({ buttons, sideBySide = false, ...texts }: Props) => {
  const setAppModalVisible = useAppStore(state => state.setAppModalVisible)
  return (
    <StandardModal
      {...texts}
      setModalVisible={setAppModalVisible}
      options={{ buttonVertical: !sideBySide }}
      Buttons={buttons.map(({ variant = 'SOLID', onPress, ...label }) => (
        <RadiusButtonV3
          key={variant}
          {...label}
          variant={variant}
          onPress={() => {
            // Closing comes first because onPress may open another app modal; closing afterwards
            // would hide that one again.
            setAppModalVisible(false)
            onPress?.()
          }}
          style={styles.button}
        />
      ))}
    />
  )
}

const styles = StyleSheet.create({ button: { minHeight: moderateScale(48) } })
