/*
 * Draws a step's question as one heading, in which nested pieces can stand out in bold.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { H1 } from '@/Component/Theme/StyledText'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

/** The question of a step; what matters in it stands in `Strong`. */
export const SendTitle = ({ children }: { children: ReactNode }) => (
  <H1 role="heading" style={styles.title}>
    {children}
  </H1>
)

/**
 * Repeats the title's size and line height, being an H1 of its own; only the outer text carries
 * the heading role.
 */
export const Strong = ({ children }: { children: ReactNode }) => <H1 style={styles.strong}>{children}</H1>

const styles = StyleSheet.create({
  title: { fontSize: moderateScale(20), lineHeight: moderateScale(30), ...font.regular },
  strong: { fontSize: moderateScale(20), lineHeight: moderateScale(30), ...font.bold },
})
