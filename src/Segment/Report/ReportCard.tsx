/*
 * Shows the card on which a member picks reasons for a report and may add their own words. The
 * picks and the words belong to the parent, which hears of each change through a callback and also
 * passes in the button. The card itself only works out whether the last reason is picked: that
 * unlocks the text field and makes the list scroll down to it.
 */
import { type ReactElement, useRef } from 'react'
import { type ScrollView, StyleSheet, View } from 'react-native'
import { RadioButtonGroup } from '@/Component/Choice'
import { LinedTextInput } from '@/Component/Input'
import { ModalContentContainer } from '@/Component/Modal'
import { CloseCross } from '@/Component/Modal/CloseCross'
import { ScrollingPart } from '@/Component/Modal/ScrollingPart'
import { H1, H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

interface Props {
  /** The last one, "기타", stands for the member's own words. */
  reasons: string[]
  /**
   * Places in `reasons`, counted from 0.
   */
  selectedReasonIndexes: number[]
  /**
   * Gets the place that was pressed; what this does to the selection is up to the parent.
   */
  onSelectReason: (index: number) => void
  /**
   * Shown even while the field is locked; the card never clears them when another reason is
   * picked.
   */
  ownWords: string
  onChangeOwnWords: (words: string) => void
  /**
   * The most characters that the field accepts.
   */
  longestWords: number
  onClose: () => void
  /** Sends the report. */
  Button: ReactElement
}

/** Asks why somebody or something is reported. */
export const ReportCard = ({
  reasons,
  selectedReasonIndexes,
  onSelectReason,
  ownWords,
  onChangeOwnWords,
  longestWords,
  onClose,
  Button,
}: Props) => {
  const scroll = useRef<ScrollView>(null)
  // With five reasons, place 4 unlocks the field. The test goes by position and not by text, so a
  // reason added after the last one would take over its part.
  const usesOwnWords = selectedReasonIndexes.includes(reasons.length - 1)
  return (
    <ModalContentContainer style={styles.card}>
      <View style={styles.header}>
        <H1 role="heading" style={styles.title}>
          신고하기
        </H1>
        <CloseCross onPress={onClose} />
      </View>
      <ScrollingPart
        ref={scroll}
        // The keyboard leaves a small phone little room: the field that it writes in stays in sight.
        onLayout={() => usesOwnWords && scroll.current?.scrollToEnd({ animated: false })}
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
      >
        <H2 style={styles.question}>어떤 이유로 신고하시나요?</H2>
        <RadioButtonGroup
          options={reasons}
          selectedOptionIndexes={selectedReasonIndexes}
          onPress={onSelectReason}
          buttonStyle={styles.reason}
        />
        <LinedTextInput
          style={styles.ownWords}
          props={{
            value: ownWords,
            onChangeText: onChangeOwnWords,
            editable: usesOwnWords,
            maxLength: longestWords,
            placeholder: '기타 신고 사유를 입력해주세요',
            accessibilityLabel: '기타 신고 사유',
          }}
        />
      </ScrollingPart>
      {Button}
    </ModalContentContainer>
  )
}

/**
 * Read once, when the module loads, and before the styles that use it.
 */
const { grey } = themeColors()
/**
 * The card takes at most 92% of the height around it. Only the middle part scrolls, so the header
 * and the button stay outside the moving content. A reason is at least 44 high, unscaled, to give
 * a finger enough room.
 */
const styles = StyleSheet.create({
  card: { maxHeight: '92%', paddingBottom: moderateScale(20) },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: -8,
    marginRight: -8,
  },
  title: { ...font.bold, color: grey.black },
  scroll: { marginBottom: moderateScale(24) },
  question: { marginTop: moderateScale(4), marginBottom: moderateScale(8), color: grey.mild },
  reason: { alignItems: 'center', minHeight: 44, marginBottom: 0 },
  ownWords: { marginTop: moderateScale(12), marginLeft: moderateScale(24), fontSize: moderateScale(11) },
})
