import { type RefObject, useEffect, useRef, useState } from 'react'
import { type KeyboardTypeOptions, StyleSheet, TextInput } from 'react-native'
import type { WebViewHandle } from '@/Device/contract'

const kinds: KeyboardTypeOptions[] = [
  'default',
  'number-pad',
  'decimal-pad',
  'numeric',
  'email-address',
  'phone-pad',
  'url',
  'ascii-capable',
  'numbers-and-punctuation',
  'name-phone-pad',
  'twitter',
  'web-search',
  'visible-password',
]

/**
 * Raises the phone's keyboard for a page, which can't choose its kind everywhere: an unseen field takes the focus for
 * a moment. The second value is that field.
 */
export const usePageKeyboard = (view: RefObject<WebViewHandle | null>) => {
  const field = useRef<TextInput>(null)
  const [asked, setAsked] = useState<{ kind: KeyboardTypeOptions }>()

  // Only once the field has the new kind.
  useEffect(() => {
    if (!asked) return
    field.current?.focus()
    view.current?.focus()
  }, [asked, view])

  const raise = (name: string) => setAsked({ kind: kinds.find(kind => kind === name) ?? 'default' })

  return [
    raise,
    <TextInput
      key="keyboard"
      ref={field}
      aria-hidden
      tabIndex={-1}
      keyboardType={asked?.kind}
      style={styles.unseen}
    />,
  ] as const
}

// Android gives the focus only to what has a size.
const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, padding: 0, opacity: 0 },
})
