/*
 * Lets the form limit participants by age, in steps that open one after the other. The switch sets
 * `useAgeScreening`; below it the member picks a way, which is kept in `manuallySelectAge`, and
 * only then do the kind of age and either a range or a set of groups appear. No step holds state
 * of its own: each reads `input` and reports a partial change through `setInput`, and the lists on
 * offer come from `targetAges`.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { RadioButton } from '@/Component/Choice'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { ageGroupToName } from '@/Helper/targetText'
import { font } from '@/Resource/font'
import { FormDropdown } from '../FormDropdown'
import type { FormProps, InputProps } from '../formProps'
import { SwitchHeader } from '../ResearchInputHeader'
import { ageGroups, getAgeChoices, toggleAgeGroup } from './targetAges'
import { targetStyles } from './targetStyles'

interface Props extends FormProps, InputProps {
  title: string
}

/**
 * The switch flips `useAgeScreening` alone. The way, the range and the groups stay in `input`
 * while they are hidden, so they show up again as they were when the switch goes back on.
 */
export const TargetAgeInputComponent = ({ title, input, setInput, style }: Props) => {
  const { useAgeScreening, manuallySelectAge } = input
  // `manuallySelectAge` has three states: undefined while no way is picked, true for a range,
  // false for groups. A plain truth test would take false for "not picked" and hide the kind of
  // age from those who chose groups, hence the comparison with undefined.
  const hasWay = manuallySelectAge !== undefined
  return (
    <View style={style}>
      <SwitchHeader
        nested
        text={title}
        checked={useAgeScreening}
        onPress={() => setInput({ useAgeScreening: !useAgeScreening })}
      />
      {useAgeScreening && (
        <>
          <StandardInput input={input} setInput={setInput} />
          {hasWay && <AgeTypeInput input={input} setInput={setInput} />}
          {manuallySelectAge === true && <AgeInput input={input} setInput={setInput} />}
          {manuallySelectAge === false && <AgeGroupInput input={input} setInput={setInput} />}
        </>
      )}
    </View>
  )
}

/** A range of ages, or groups. */
const StandardInput = ({ input: { manuallySelectAge }, setInput }: FormProps) => {
  // The values are those of `manuallySelectAge` itself. While it is undefined it equals neither,
  // so no radio button is selected and the box keeps its unchosen background.
  const ways = [
    { text: '직접 설정', value: true },
    { text: '나이대별 설정', value: false },
  ]
  return (
    <View
      role="radiogroup"
      style={[targetStyles.choices, manuallySelectAge !== undefined && targetStyles.chosen]}
    >
      {ways.map(({ text, value }) => (
        <RadioButton
          key={text}
          text={text}
          selected={manuallySelectAge === value}
          textStyle={targetStyles.openText}
          selectedTextStyle={targetStyles.chosenText}
          skipBottomMargin
          onPress={() => setInput({ manuallySelectAge: value })}
        />
      ))}
    </View>
  )
}

/**
 * Unlike the way above, this choice has no empty state: one of the two is marked from the start.
 */
const AgeTypeInput = ({ input: { useKoreanAge }, setInput }: FormProps) => {
  const types = [
    { text: '만 나이', value: false },
    { text: '한국식 나이', value: true },
  ]
  return (
    <View role="radiogroup" style={styles.types}>
      {types.map(({ text, value }) => {
        // `Boolean` turns an unset `useKoreanAge` into false, so '만 나이' is the current type until
        // the other is tapped. The bar is drawn before the entry whose value is true, the second
        // one, and so stands between the two.
        const isCurrent = Boolean(useKoreanAge) === value
        return (
          <View key={text} style={styles.type}>
            {value && <Text style={styles.bar}>|</Text>}
            <TouchableOpacity
              role="radio"
              aria-checked={isCurrent}
              hitSlop={8}
              onPress={() => setInput({ useKoreanAge: value })}
            >
              <Text style={[styles.typeText, isCurrent && styles.currentType]}>{text}</Text>
            </TouchableOpacity>
          </View>
        )
      })}
    </View>
  )
}

/**
 * Writes one end at a time and leaves the other as it is. That is enough to keep the range in
 * order, because each list holds only ages that fit the other end.
 */
const AgeInput = ({ input: { targetMinAge, targetMaxAge }, setInput }: FormProps) => {
  // With 20 and 30 chosen, the lower list runs from 14 to 30 and the upper one from 20 to 80. Both
  // are built anew on each render, so picking 25 as the lower end makes the upper list start at
  // 25.
  const choices = getAgeChoices({ targetMinAge, targetMaxAge })
  return (
    <View style={styles.range}>
      <FormDropdown
        label="최소 나이"
        data={choices.min}
        text={`${targetMinAge}`}
        isChosen
        onSelect={({ value }) => setInput({ targetMinAge: value })}
        style={styles.age}
      />
      <Text style={styles.tilde}>~</Text>
      <FormDropdown
        label="최대 나이"
        data={choices.max}
        text={`${targetMaxAge}`}
        isChosen
        onSelect={({ value }) => setInput({ targetMaxAge: value })}
        style={styles.age}
      />
    </View>
  )
}

/**
 * Several groups can be chosen, so these are checkboxes. A tap sends the whole new list, not just
 * the tapped group, since `setInput` merges by field.
 */
const AgeGroupInput = ({ input: { targetAgeGroups }, setInput }: FormProps) => (
  <View style={styles.groups}>
    {ageGroups.map(group => {
      // Read from the list on each render. When the tap adds the last missing group,
      // `toggleAgeGroup` returns an empty list, and all boxes turn unchecked at once.
      const isChosen = targetAgeGroups.includes(group)
      return (
        <TouchableOpacity
          key={group}
          role="checkbox"
          aria-checked={isChosen}
          activeOpacity={0.8}
          onPress={() => setInput({ targetAgeGroups: toggleAgeGroup(targetAgeGroups, group) })}
          style={[styles.group, isChosen && styles.chosenGroup]}
        >
          <Text style={[styles.groupText, isChosen && styles.chosenGroupText]}>{ageGroupToName(group)}</Text>
        </TouchableOpacity>
      )
    })}
  </View>
)

/**
 * Read once when the module loads, so the styles below keep these colors.
 */
const { grey, blue } = themeColors()
const styles = StyleSheet.create({
  types: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: moderateScale(12) },
  type: { flexDirection: 'row' },
  bar: { marginHorizontal: moderateScale(8), color: grey.unfocused },
  typeText: { ...font.medium, fontSize: moderateScale(13), color: grey.unselected },
  currentType: { ...font.bold, color: blue.main },
  range: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: moderateScale(10),
    marginTop: moderateScale(12),
  },
  age: { width: moderateScale(88) },
  tilde: { ...font.medium, fontSize: moderateScale(14), color: grey.main },
  groups: { flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(8), marginTop: moderateScale(12) },
  group: {
    justifyContent: 'center',
    minHeight: moderateScale(36),
    paddingHorizontal: moderateScale(14),
    borderWidth: 1,
    borderColor: '#DDDDDD',
    borderRadius: 100,
  },
  chosenGroup: { borderColor: blue.main, backgroundColor: blue.mild },
  groupText: { ...font.medium, fontSize: moderateScale(13), color: grey.mild },
  chosenGroupText: { color: blue.main },
})
