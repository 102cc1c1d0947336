/*
 * Draws one option of a vote, either as a choice to press or as a result with a bar and a number.
 * VoteOption picks between the two and decides who carries the frame: the row itself, or a box
 * around picture and row when the option has a picture. OptionResult draws the result and may let
 * its number count up. The selection and the numbers all come from the parent; nothing here stores
 * a vote.
 */
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { FastImageContainer } from '@/Component/Container'
import { CheckSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import type { VoteOptionEntry } from '@/Model/vote'
import { font } from '@/Resource/font'
import { EnlargeablePicture } from './EnlargeablePicture'
import { MARK_SIZE, SelectedIcon } from './SelectedIcon'
import { useCounting } from './useCounting'
import { VoteResultBar } from './VoteResultBar'

const { grey, purple } = themeColors()

interface Props {
  voteOption: VoteOptionEntry
  showResult: boolean
  selected: boolean
  /**
   * Without it a choice looks the same, but a press does nothing.
   */
  onPress?: () => void
  onPressImage?: () => void
  /**
   * A percentage. It sets the length of the bar even where the number shown is a head count.
   */
  ratio: number
  /** Who chose this option. */
  participantsNum: number
  /** A percentage in place of a head count. */
  showRatio: boolean
  /**
   * Only changes colours: the bar, the text and the number.
   */
  won: boolean
  inactive?: boolean
  /** One of several that may be chosen together. */
  multiple?: boolean
  /** A result that shows up meanwhile counts up. */
  counting?: boolean
  /** A row may be used for another vote, whose result arrives anew. */
  voteId: string
}

/**
 * The rest, called result, carries the numbers and flags that only OptionResult needs. A new prop
 * meant for results reaches it without being listed here.
 */
export const VoteOption = ({
  voteOption: { content = '', imageUrl },
  showResult,
  selected,
  onPress,
  onPressImage,
  inactive = false,
  multiple = false,
  voteId,
  ...result
}: Props) => {
  // Later entries win, so an inactive option keeps the border of a selected one but gets the grey
  // ground.
  const frame = [
    styles.frame,
    imageUrl ? styles.withPicture : styles.plain,
    selected && styles.selected,
    inactive && styles.inactive,
  ]
  // Beside a picture the row only fills the remaining width; a second frame would draw another
  // border inside the first.
  const ownFrame = imageUrl ? styles.besidePicture : frame
  // The key belongs to the vote: when the row is used for another one, OptionResult starts anew,
  // and its counting with it. The choice takes no argument from the press, so onPress never sees
  // the event.
  const row = showResult ? (
    <OptionResult key={voteId} content={content} selected={selected} style={ownFrame} {...result} />
  ) : (
    <TouchableOpacity
      role={multiple ? 'checkbox' : 'radio'}
      aria-checked={selected}
      activeOpacity={0.6}
      onPress={() => onPress?.()}
      style={[styles.content, styles.choice, ownFrame]}
    >
      <Text lineBreakStrategyIOS="hangul-word" style={[styles.text, selected && styles.selectedText]}>
        {content}
      </Text>
      {selected && <SelectedIcon style={styles.mark} />}
    </TouchableOpacity>
  )
  if (!imageUrl) return row
  // Trimming matters for an option without text: its label is then just the word for picture, with
  // no blank before it. Picture and row are separate buttons, so enlarging doesn't choose the
  // option.
  return (
    <View style={frame}>
      <EnlargeablePicture label={`${content} 사진`.trim()} onPress={onPressImage} style={styles.picture}>
        <FastImageContainer source={{ uri: imageUrl }} style={styles.fullHeight} />
      </EnlargeablePicture>
      {row}
    </View>
  )
}

/**
 * Picked from Props, so the two can't drift apart.
 */
type ResultProps = Pick<
  Props,
  'selected' | 'ratio' | 'participantsNum' | 'showRatio' | 'won' | 'counting'
> & { content: string; style: StyleProp<ViewStyle> }

const OptionResult = ({
  content,
  selected,
  ratio,
  participantsNum,
  showRatio,
  won,
  counting = false,
  style,
}: ResultProps) => {
  // Counts whichever number is shown, the percentage or the heads.
  const number = useCounting(showRatio ? ratio : participantsNum, counting)
  // A ratio of 40 with 12 voters reads 40% if showRatio is set, else 12명. The bar gets the ratio
  // itself and not the counted number. It comes first, so the text lies above it.
  return (
    <View style={[styles.content, styles.result, style]}>
      <VoteResultBar ratio={ratio} color={won ? purple.pastel : '#EEEEEE'} />
      {selected && (
        <View role="img" aria-label="내 선택">
          <CheckSymbol size={14} color={purple.text} />
        </View>
      )}
      <Text lineBreakStrategyIOS="hangul-word" style={[styles.text, won && styles.wonText]}>
        {content}
      </Text>
      <Text style={[styles.number, won && styles.wonText]}>{`${number}${showRatio ? '%' : '명'}`}</Text>
    </View>
  )
}

/**
 * A choice keeps 24 + MARK_SIZE free at the right: 16 from the edge to the mark, the mark itself,
 * and 8 up to the text. MARK_SIZE is added unscaled because the disc isn't scaled either. The
 * picture fills its column absolutely, so its own size never sets the height of the row.
 */
const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: '#DDDDDD',
    backgroundColor: grey.white,
  },
  plain: { minHeight: moderateScale(44), borderRadius: moderateScale(23) },
  withPicture: { minHeight: moderateScale(100), borderRadius: 8 },
  selected: { borderColor: purple.main },
  inactive: { backgroundColor: '#EEEEEE' },
  // A long text makes the row higher, and the picture with it.
  picture: { width: '30%' },
  fullHeight: { ...StyleSheet.absoluteFill, height: '100%' },
  besidePicture: { flex: 1 },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(8),
    paddingVertical: moderateScale(10),
    paddingHorizontal: moderateScale(16),
  },
  result: { overflow: 'hidden' },
  // The mark of a choice comes and goes without moving the text.
  choice: { paddingRight: moderateScale(24) + MARK_SIZE },
  mark: { position: 'absolute', right: moderateScale(16) },
  // Without a least width a text without blanks breaks, too.
  text: {
    flex: 1,
    minWidth: 0,
    ...font.medium,
    fontSize: moderateScale(14),
    lineHeight: moderateScale(20),
    color: grey.main,
  },
  selectedText: { color: purple.text },
  wonText: { color: purple.deep },
  number: {
    ...font.bold,
    fontSize: moderateScale(14),
    fontVariant: ['tabular-nums'],
    color: grey.mild,
  },
})
