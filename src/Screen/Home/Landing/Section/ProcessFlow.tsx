/*
 * Draws the stages of a project, inspection, payment and registration, as a row of labelled marks
 * joined by short lines. The status is first turned into plain step data, and the component maps
 * that data to a check mark or a dot without looking at the status again. A new rule therefore
 * belongs in listSteps, a new look in the styles.
 */
import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { CheckSymbol } from '@/Component/Symbol'
import { H3 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import type { ResearchAuthorStatus } from '@/Helper/researchState'
import { font } from '@/Resource/font'

const { grey, purple } = themeColors()

const PURPLE = purple.main
const RED = '#FF6B6B'

interface Step {
  label: string
  /** The dot of the step that is under way. */
  active?: string
  done?: boolean
}

/**
 * NEED_PAYMENT ticks the first step off and lights the second in purple. Every other status leaves
 * the first step under way, red with a longer label for NEED_MODIFICATION and purple otherwise.
 * The last step has neither field, so it stays a grey dot. Labels double as React keys and must
 * differ within one list.
 */
const listSteps = (status: ResearchAuthorStatus): Step[] => {
  const isPaying = status === 'NEED_PAYMENT'
  const isReturned = status === 'NEED_MODIFICATION'
  return [
    isPaying
      ? { label: '검수', done: true }
      : { label: isReturned ? '검수 (반려됨)' : '검수', active: isReturned ? RED : PURPLE },
    { label: '결제', active: isPaying ? PURPLE : undefined },
    { label: '등록 완료' },
  ]
}

/** The way of a project until members can take part in it. */
export const ProcessFlow = ({ status }: { status: ResearchAuthorStatus }) => (
  <View style={styles.flow}>
    {listSteps(status).map(({ label, active, done }, place) => (
      <Fragment key={label}>
        {place > 0 && <View style={styles.line} />}
        <View style={styles.step}>
          {done ? (
            <CheckSymbol size={8} color="#AAB2C1" />
          ) : (
            <View style={[styles.dot, active !== undefined && { backgroundColor: active }]} />
          )}
          <H3 style={[styles.label, active !== undefined && styles.activeLabel]}>{label}</H3>
        </View>
      </Fragment>
    ))}
  </View>
)

const styles = StyleSheet.create({
  flow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  line: { width: 20, height: 1, backgroundColor: grey.disabled },
  step: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dot: { width: 5, height: 5, borderRadius: 3, backgroundColor: grey.disabled },
  label: { color: grey.mild },
  activeLabel: { ...font.semibold, color: '#37373E' },
})
