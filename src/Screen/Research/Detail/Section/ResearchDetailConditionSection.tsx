/*
 * Draws a bordered box of labelled rows from the open project: duration, deadline, target and
 * minimum requirements. Each row but the deadline drops out when it has nothing to show, while a
 * missing deadline is replaced by a fixed word. Whether the target may be read comes from the
 * visibility hook; the requirements are listed without asking it.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { getResearchTargetTexts } from '@/Helper/researchText'
import { moderateScale } from '@/Helper/scale'
import { convertTimeToMMDDHHMM } from '@/Helper/timeText'
import { font } from '@/Resource/font'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { useVisibleParts } from './useVisibleParts'

/** How long it takes, until when, and who can take part. */
export const ResearchDetailConditionSection = () => {
  const research = useResearchDetailScreenStore(state => state.researchDetail)
  const hidingText = useDynamicResearchConstant(state => state.RESEARCH_TARGET_HIDING_TEXT)
  const visible = useVisibleParts()
  // A duration of 0 still gets its row, since only undefined is left out below.
  const { confirmedEstimatedTime, deadline, target } = research
  // The hiding text takes the target's place even if the project has none, so the row does not
  // give away whether there is one. The row goes only when the chosen text itself is empty.
  const targetText = visible.target ? target : hidingText
  // Each text also serves as the React key of its chip, so the texts have to differ from each
  // other.
  const requirements = getResearchTargetTexts(research)

  return (
    <View style={styles.box}>
      {confirmedEstimatedTime !== undefined && (
        <Row label="소요시간">
          <Text style={styles.value}>{`${confirmedEstimatedTime}분`}</Text>
        </Row>
      )}
      <Row label="마감일">
        <Text style={styles.value}>{deadline ? convertTimeToMMDDHHMM(deadline) : '상시'}</Text>
      </Row>
      {targetText ? (
        <Row label="대상">
          <Text lineBreakStrategyIOS="hangul-word" style={styles.value}>
            {targetText}
          </Text>
        </Row>
      ) : null}
      {requirements.length > 0 && (
        <Row label="최소 참여 요건">
          <View style={styles.chips}>
            {requirements.map(text => (
              <Text key={text} style={styles.chip}>
                {text}
              </Text>
            ))}
          </View>
        </Row>
      )}
    </View>
  )
}

/**
 * The label's fixed width puts the bars of all rows below each other. The bar is decoration, so it
 * is hidden from screen readers.
 */
const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text aria-hidden style={styles.separator}>
      |
    </Text>
    {children}
  </View>
)

/**
 * Read once when the module loads: a later change in what themeColors returns would not reach
 * these styles.
 */
const { blue, grey } = themeColors()
/**
 * Shared by label, separator and value, so that their first lines sit level although the row
 * aligns to the top. A different lineHeight in one of them would shift it against the others; the
 * chips, with smaller letters, use the same 20.
 */
const line = { fontSize: moderateScale(13), lineHeight: moderateScale(20) }
/**
 * In `value`, `flex: 1` with `minWidth: 0` makes a long text wrap in the room left beside the
 * label instead of widening the row. A chip needs `overflow: 'hidden'` for its rounded corners to
 * clip the background on iOS.
 */
const styles = StyleSheet.create({
  box: {
    gap: moderateScale(10),
    marginBottom: moderateScale(20),
    marginHorizontal: moderateScale(20),
    padding: moderateScale(16),
    borderWidth: 1,
    borderColor: grey.disabled,
    borderRadius: 12,
  },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  label: { ...font.semibold, ...line, width: moderateScale(84), color: grey.main },
  separator: { ...line, marginRight: moderateScale(12), color: grey.mild },
  value: { ...font.medium, ...line, flex: 1, minWidth: 0, color: grey.black },
  chips: { flexDirection: 'row', flexWrap: 'wrap', flex: 1, gap: moderateScale(6) },
  chip: {
    ...font.semibold,
    paddingHorizontal: moderateScale(8),
    borderRadius: 6,
    fontSize: moderateScale(12),
    lineHeight: moderateScale(20),
    color: blue.text,
    backgroundColor: blue.mild,
    overflow: 'hidden',
  },
})
