/*
 * Fills the page with the theme's main purple and centres whatever children it gets, so that they
 * need no background of their own.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { SectionContainer } from '@/Component/Container/SectionContainer'
import { themeColors } from '@/Component/Theme/theme'

export const SplashGround = ({ children }: { children: ReactNode }) => (
  <SectionContainer fullPage alignCenter style={styles.ground}>
    {children}
  </SectionContainer>
)

const styles = StyleSheet.create({
  ground: { backgroundColor: themeColors().purple.main },
})
