import { type ReactNode, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ModalWindow } from './ModalWindow'

interface Props {
  /** What a screen reader calls it. */
  name: string
  children?: ReactNode
}

/** A whole page above the app, which only its owner can close. */
export const FullPagePopup = ({ name, children }: Props) => {
  const [visible, setVisible] = useState(false)
  useEffect(() => setVisible(true), [])
  return (
    <ModalWindow name={name} visible={visible} transparent={false} animationType="none">
      <View style={styles.page}>{children}</View>
    </ModalWindow>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.4)' } })
