import type { ReactNode } from 'react'
import {
  type ModalProps,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { CloseCross } from './CloseCross'
import type { DismissableProps } from './ModalOptions'
import { ModalWindow } from './ModalWindow'
import { Overlay } from './Overlay'
import { Sheet } from './Sheet'
import { useSelfOpening } from './useSelfOpening'

interface SheetProps extends DismissableProps {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  headerTextStyle?: StyleProp<TextStyle>
  /** Settings of the platform's window; they win over the kit's own. */
  modalProps?: Partial<ModalProps>
}

/** The header shows only while the member can close the sheet. A screen reader calls the sheet by it, or by its name. */
type Title = { name?: string; headerText: string } | { name: string; headerText?: string }

/** A sheet from below with free content. */
export const FreeStyleModal = ({
  name,
  children,
  style,
  headerText,
  headerTextStyle,
  modalProps,
  ...owner
}: SheetProps & Title) => {
  const { visible, forced, dismiss } = useSelfOpening(owner)
  return (
    <ModalWindow name={name ?? headerText} visible={visible} onRequestClose={dismiss} {...modalProps}>
      <Overlay onPress={dismiss} style={styles.overlay}>
        <Sheet style={style}>
          {!forced && (
            <View style={styles.headerRow}>
              <View style={styles.crossRoom} />
              <Text role="heading" style={[styles.header, headerTextStyle]}>
                {headerText}
              </Text>
              <CloseCross onPress={dismiss} />
            </View>
          )}
          {children}
        </Sheet>
      </Overlay>
    </ModalWindow>
  )
}

const styles = StyleSheet.create({
  overlay: { justifyContent: 'flex-end' },
  headerRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 20,
    paddingHorizontal: 16,
  },
  crossRoom: { width: 32 },
  header: {
    flexShrink: 1,
    ...font.semibold,
    fontSize: moderateScale(16),
    color: '#292A2F',
    textAlign: 'center',
  },
})
