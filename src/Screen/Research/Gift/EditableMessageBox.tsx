/*
 * Shows a message centred over a picture and lets the member edit it in place. The box keeps just
 * the `editing` flag; the text belongs to the parent, so each accepted keystroke goes out through
 * `onMessageChange` and comes back as `message`. Pressing the pill swaps the heading for a focused
 * input with a counter, and losing focus swaps it back. There is no confirm or cancel step,
 * because the parent already holds the text by then.
 */
import { type ReactNode, useState } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { BlackTextInput, growing } from '@/Component/Input'
import { PencilSymbol } from '@/Component/Symbol'
import { H1, H3, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

interface Props {
  /** The letter card under the message. */
  Picture: ReactNode
  message: string
  onMessageChange: (message: string) => void
  fontColor: string
}

/**
 * Compared with `text.length`, which counts UTF-16 units, so an emoji uses up two or more of the
 * 36. The counter under the input uses the same measure.
 */
const LONGEST = 36

/** A message on its card. A text that would be too long is refused whole. */
export const EditableMessageBox = ({ Picture, message, onMessageChange, fontColor }: Props) => {
  const [editing, setEditing] = useState(false)
  return (
    <View style={styles.box}>
      {Picture}
      <View style={styles.content}>
        {editing ? (
          <>
            <BlackTextInput
              autoFocus
              multiline
              value={message}
              onChangeText={text => {
                // The input shows `message`, so a refused text leaves it as it was: with 30
                // characters present, pasting 10 more makes 40, and none of the 10 is taken.
                // Exactly 36 still passes.
                if (text.length <= LONGEST) onMessageChange(text)
              }}
              onBlur={() => setEditing(false)}
              placeholder="메시지를 입력해주세요"
              placeholderTextColor="#555555"
              accessibilityLabel="메시지"
              {...growing}
              style={[styles.message, styles.field, { color: fontColor }, growing.style]}
            />
            <H4 style={{ color: fontColor }}>{`${message.length}/${LONGEST}`}</H4>
          </>
        ) : (
          <>
            <H1 style={[styles.message, { color: fontColor }]}>{message}</H1>
            <TouchableOpacity
              accessibilityRole="button"
              activeOpacity={0.8}
              onPress={() => setEditing(true)}
              style={styles.pill}
            >
              <PencilSymbol size={16} color={grey.main} />
              <H3 style={styles.pillText}>메시지 수정</H3>
            </TouchableOpacity>
          </>
        )}
      </View>
    </View>
  )
}

/**
 * Stands below the component that uses it, which works because the component's body runs at
 * render, after the module has loaded.
 */
const { grey } = themeColors()
const styles = StyleSheet.create({
  box: { width: '100%', borderRadius: 20, overflow: 'hidden' },
  content: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(16),
    padding: moderateScale(20),
  },
  message: {
    ...font.semibold,
    // A word that is longer than the card breaks.
    maxWidth: '100%',
    fontSize: moderateScale(18),
    lineHeight: moderateScale(26),
    textAlign: 'center',
  },
  field: { width: '80%' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(4),
    minHeight: 40,
    paddingHorizontal: moderateScale(14),
    borderRadius: 100,
    backgroundColor: 'rgba(255, 255, 255, 0.92)',
  },
  pillText: { color: grey.main },
})
