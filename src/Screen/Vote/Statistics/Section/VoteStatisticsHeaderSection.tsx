/*
 * Shows two tabs, gender and age, parted by a thin rule. The choice itself lives in the parent: a
 * press on the other tab is logged and handed up, and the next render marks the new tab as
 * selected.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { VOTE_LOGS } from '@/Model/logs/vote'
import { font } from '@/Resource/font'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'

/**
 * These values are also the keys of what countParticipations returns, and the screen looks its
 * table up by them, so both must change together.
 */
export type Standard = 'GENDER' | 'AGEGROUP'

interface Props {
  standard: Standard
  setStandard: (standard: Standard) => void
}

/**
 * The order here is the order of the tabs. Without "as const" the values would widen to string and
 * setStandard would not accept them.
 */
const words = [
  { value: 'GENDER', text: '성별', log: VOTE_LOGS.stat.select_gender_standard },
  { value: 'AGEGROUP', text: '연령', log: VOTE_LOGS.stat.select_age_standard },
] as const

/** Which of the two breakdowns shows. */
export const VoteStatisticsHeaderSection = ({ standard, setStandard }: Props) => (
  <SectionContainer>
    <View role="tablist" style={styles.row}>
      {words.map(({ value, text, log }, place) => {
        // Each pass returns a pair: the rule, then the tab. At place 0 the rule is false, which
        // React does not draw, so the rule stands only between the words.
        const selected = value === standard
        return [
          place > 0 && (
            <Text key="rule" aria-hidden style={styles.rule}>
              |
            </Text>
          ),
          <TouchableOpacity
            key={value}
            role="tab"
            aria-selected={selected}
            onPress={() => {
              // A press on the open tab neither logs nor sets anything.
              if (selected) return
              makeFirebaseLogEvent(log)
              setStandard(value)
            }}
            style={styles.word}
          >
            <H2 style={selected ? styles.selected : styles.other}>{text}</H2>
          </TouchableOpacity>,
        ]
      })}
    </View>
  </SectionContainer>
)

const { grey, purple } = themeColors()
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: moderateScale(8) },
  word: { justifyContent: 'center', minWidth: 44, minHeight: 44, alignItems: 'center' },
  rule: { color: grey.unfocused },
  selected: { ...font.bold, color: purple.deep },
  other: { color: grey.mild },
})
