import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { KeyboardAvoidingContainer } from '@/Component/Container'
import { BackButtonAndTitleScreenHeader } from '@/Component/Header'
import { themeColors } from '@/Component/Theme/theme'

interface Props {
  title: string
  children: ReactNode
}

/** A screen of my page: its name, the way back, and what it shows. */
export const MypageScreen = ({ title, children }: Props) => (
  <KeyboardAvoidingContainer style={styles.screen}>
    <BackButtonAndTitleScreenHeader title={title} />
    {children}
  </KeyboardAvoidingContainer>
)

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: themeColors().grey.white } })
