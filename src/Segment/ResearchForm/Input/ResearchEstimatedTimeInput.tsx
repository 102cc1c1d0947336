/*
 * Lets the user choose how many minutes a project takes from the list in the constants store. The
 * chosen number is held by the form around it, and the name shown for it is looked up in that list
 * on each render.
 */
import { StyleSheet, Text, View } from 'react-native'
import { moderateScale } from '@/Helper/scale'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { FormDropdown } from '../FormDropdown'
import type { InputProps } from '../formProps'
import { ResearchInputHeader } from '../ResearchInputHeader'
import { fieldStyles } from './fieldStyles'

interface Props extends InputProps {
  /** Minutes; 0 or nothing while none are chosen. */
  estimatedTime?: number
  setEstimatedTime: (minutes: number) => void
  editable?: boolean
}

export const ResearchEstimatedTimeInput = ({
  estimatedTime = 0,
  setEstimatedTime,
  editable,
  style,
}: Props) => {
  const choices = useDynamicResearchConstant(state => state.researchEstimatedTimes)
  // Undefined when the list has no such value, and then the bare number is shown. A saved 7 that
  // the list lacks reads "7" and still looks chosen, as it is above 0; an unlisted 0 reads "0" and
  // looks open.
  const current = choices.find(({ value }) => value === estimatedTime)
  return (
    <View style={style}>
      <ResearchInputHeader text="예상 소요 시간" required />
      <View style={fieldStyles.row}>
        <FormDropdown
          label="예상 소요 시간"
          data={choices}
          text={current?.displayName ?? `${estimatedTime}`}
          isChosen={estimatedTime > 0}
          editable={editable}
          onSelect={({ value }) => setEstimatedTime(value)}
          style={styles.dropdown}
        />
        <Text style={fieldStyles.unit}>분</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({ dropdown: { width: moderateScale(96) } })
