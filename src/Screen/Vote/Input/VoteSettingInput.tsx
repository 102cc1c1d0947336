/*
 * Draws the settings of a vote as checkboxes: multiple choice on its own at the top, the others as
 * rows in a bordered box. It keeps no state, since each press sends the one changed setting to the
 * caller, who passes the new values back. When not editable it serves as a plain display.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { CheckBox, CircleCheckBox } from '@/Component/Choice'
import { H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'

interface VoteSettingValues {
  challenge: boolean
  allowMultiChoice: boolean
  revealDemoInfo: boolean
  anonymous: boolean
  supportCommentChoice: boolean
}

/**
 * setInput receives only the setting that was pressed, so the caller has to merge it into the
 * others.
 */
interface Props {
  editable: boolean
  input: VoteSettingValues
  setInput: (change: Partial<VoteSettingValues>) => void
}

export const VoteSettingInput = ({ editable, input, setInput }: Props) => {
  // Each row carries its label, its state and the change a press makes. The first one is inverted:
  // with revealDemoInfo false it is checked, and a press sends { revealDemoInfo: true }. A
  // challenge has no row for choosing a comment, which leaves two rows instead of three.
  const rows = [
    {
      text: '성별/연령 표시 없이 소통할래요',
      selected: !input.revealDemoInfo,
      flip: { revealDemoInfo: !input.revealDemoInfo },
    },
    {
      text: '익명으로 소통하고 싶어요',
      selected: input.anonymous,
      flip: { anonymous: !input.anonymous },
    },
    ...(input.challenge
      ? []
      : [
          {
            text: '고민을 상담하고 싶어요 😢',
            selected: input.supportCommentChoice,
            flip: { supportCommentChoice: !input.supportCommentChoice },
          },
        ]),
  ]

  // The label is the key of its row, so no two may read the same. Rows after the first get a line
  // above them, which keeps the top edge of the box free of a double line.
  return (
    <>
      <TouchableOpacity
        role="checkbox"
        aria-checked={input.allowMultiChoice}
        disabled={!editable}
        activeOpacity={0.7}
        onPress={() => setInput({ allowMultiChoice: !input.allowMultiChoice })}
        style={styles.multiple}
      >
        <CheckBox color="PURPLE" checked={input.allowMultiChoice} />
        <H3 style={styles.text}>복수 선택</H3>
      </TouchableOpacity>
      <View style={styles.box}>
        {rows.map(({ text, selected, flip }, place) => (
          <TouchableOpacity
            key={text}
            role="checkbox"
            aria-checked={selected}
            disabled={!editable}
            activeOpacity={0.7}
            onPress={() => setInput(flip)}
            style={[styles.row, place > 0 && styles.ruled, !editable && styles.fixed]}
          >
            <H3 style={styles.text}>{text}</H3>
            <CircleCheckBox size={16} active={selected} activeColor={purple.text} inactiveColor="#DDDDDD" />
          </TouchableOpacity>
        ))}
      </View>
    </>
  )
}

/**
 * Stands below the component that uses purple, which works because the component runs only after
 * the whole module has been loaded.
 */
const { grey, purple } = themeColors()
const styles = StyleSheet.create({
  multiple: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: moderateScale(6),
    minHeight: 44,
  },
  box: { borderWidth: 1, borderColor: grey.disabled, borderRadius: 10, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: moderateScale(48),
    paddingHorizontal: moderateScale(14),
    backgroundColor: grey.white,
  },
  ruled: { borderTopWidth: 1, borderTopColor: grey.disabled },
  fixed: { backgroundColor: '#EEEEEE' },
  text: { flexShrink: 1, color: grey.deep },
})
