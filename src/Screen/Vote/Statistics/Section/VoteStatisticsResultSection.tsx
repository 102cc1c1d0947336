/*
 * Turns one count table into two boxes of bar blocks. The first has a block for each gender or age
 * group with a bar per option; the second reads the same table by column, with a block per option
 * and a bar per group. Both boxes share one maximum, and a block without votes drops out inside
 * BarGruop.
 */
import { StyleSheet, View } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import type { VoteOptionEntry } from '@/Model/vote'
import { font } from '@/Resource/font'
import { type CountTable, groupLabels } from '../countParticipations'
import { BarGruop } from './BarGruop'
import type { Standard } from './VoteStatisticsHeaderSection'

interface Props {
  standard: Standard
  /**
   * The position of an option here is its index in each row of the table, so the order must be the
   * one the votes were counted by.
   */
  options: VoteOptionEntry[]
  result: CountTable
}

/** Each group across the options, then each option across the groups, all on one scale. */
export const VoteStatisticsResultSection = ({ standard, options, result }: Props) => {
  // The labels and the columns of the second box are both built from this one list, which keeps
  // each bar beside its own name.
  const groups = Object.entries(result)
  const labels = groups.map(([group]) => groupLabels[group])
  const contents = options.map(({ content }) => content)
  // The leading 0 keeps an empty table from giving -Infinity. For { MALE: [1, 1], FEMALE: [1, 0] }
  // the maximum is 1, and the option at index 1 reads [1, 0] across the groups.
  const maxValue = Math.max(0, ...Object.values(result).flat())
  // With no votes at all the boxes would hold nothing but their chips. Leaving here also means
  // that the bars get a scale above zero.
  if (maxValue === 0) return null
  return (
    <SectionContainer style={styles.section}>
      <View style={styles.box}>
        <Chip text={standard === 'GENDER' ? '성별' : '연령대'} />
        {groups.map(([group, counts]) => (
          <BarGruop
            key={group}
            standard={groupLabels[group]}
            barTitles={contents}
            barValues={counts}
            maxValue={maxValue}
          />
        ))}
      </View>
      <View style={styles.box}>
        <Chip text="항목" />
        {contents.map((content, option) => (
          <BarGruop
            // biome-ignore lint/suspicious/noArrayIndexKey: an option is known by its position
            key={option}
            standard={content}
            barTitles={labels}
            barValues={groups.map(([, counts]) => counts[option])}
            maxValue={maxValue}
          />
        ))}
      </View>
    </SectionContainer>
  )
}

/**
 * Can stand below the component that uses it, because that component's body runs only after the
 * module has loaded.
 */
const Chip = ({ text }: { text: string }) => (
  <View style={styles.chip}>
    <H4 style={styles.chipText}>{text}</H4>
  </View>
)

const { grey, purple } = themeColors()
const styles = StyleSheet.create({
  section: { gap: moderateScale(16), marginTop: moderateScale(20) },
  box: {
    gap: moderateScale(20),
    padding: moderateScale(16),
    borderWidth: 1,
    borderColor: grey.disabled,
    borderRadius: 12,
  },
  chip: {
    alignSelf: 'flex-start',
    paddingVertical: moderateScale(4),
    paddingHorizontal: moderateScale(10),
    borderRadius: 100,
    backgroundColor: purple.mild,
  },
  chipText: { ...font.semibold, color: purple.text },
})
