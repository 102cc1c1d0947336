import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { BackButtonAndTitleScreenHeader } from '@/Component/Header'
import { themeColors } from '@/Component/Theme/theme'

interface Props {
  title: string
  children: ReactNode
}

/** A screen of my page: its name, the way back, and what it shows. */
export const MypageScreen = ({ title, children }: Props) => (
  <View style={styles.screen}>
    <BackButtonAndTitleScreenHeader title={title} />
    {children}
  </View>
)

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: themeColors().grey.white } })
