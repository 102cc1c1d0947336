/*
 * Folds content away under a tappable head. While open, the head gives up its bottom border and
 * padding so that it runs on into the content, and the caret turns upside down.
 */
import { type ReactNode, useState } from 'react'
import { Pressable, StyleSheet, Text, TouchableOpacity } from 'react-native'
import { DownCaretSymbol } from '@/Component/Symbol'
import { moderateScale } from '@/Helper/scale'
import { paymentOrderStyles } from './paymentOrderStyles'

interface Props {
  title: string
  /** Stays in view while the section is closed. */
  Summary?: ReactNode
  /**
   * Mounted only while the section is open, so whatever state the children keep is lost on
   * closing.
   */
  children: ReactNode
}

/** Closed at first. A tap on its head opens it, a tap anywhere on it closes it again. */
export const FoldingSection = ({ title, Summary, children }: Props) => {
  const [open, setOpen] = useState(false)
  // The wrapper around the children isn't accessible itself. Otherwise a screen reader would take
  // it as one element and couldn't reach the rows inside one by one.
  return (
    <>
      <TouchableOpacity
        role="button"
        aria-expanded={open}
        activeOpacity={0.8}
        onPress={() => setOpen(!open)}
        style={[
          paymentOrderStyles.section,
          styles.head,
          open ? styles.open : paymentOrderStyles.bottomBorder,
        ]}
      >
        <Text style={[paymentOrderStyles.heading, styles.title]}>{title}</Text>
        {Summary}
        <DownCaretSymbol size={24} style={open && styles.turned} />
      </TouchableOpacity>
      {open && (
        <Pressable accessible={false} tabIndex={-1} onPress={() => setOpen(false)}>
          {children}
        </Pressable>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(8) },
  open: { paddingBottom: 0 },
  title: { flex: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
})
