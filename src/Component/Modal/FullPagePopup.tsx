import { type ReactNode, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ModalWindow } from './ModalWindow'

/** A whole page above the app, which only its owner can close. */
export const FullPagePopup = ({ children }: { children?: ReactNode }) => {
  const [visible, setVisible] = useState(false)
  useEffect(() => setVisible(true), [])
  return (
    <ModalWindow visible={visible} transparent={false} animationType="none">
      <View style={styles.page}>{children}</View>
    </ModalWindow>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.4)' } })
