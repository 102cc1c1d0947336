/*
 * Lets the user choose the purpose of a project from the list in the constants store. The form
 * around it holds only the value; the displayed name is looked up here.
 */
import { StyleSheet, View } from 'react-native'
import { moderateScale } from '@/Helper/scale'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { FormDropdown } from '../FormDropdown'
import type { InputProps } from '../formProps'
import { ResearchInputHeader } from '../ResearchInputHeader'

interface Props extends InputProps {
  editable?: boolean
  /** A value of the constant `researchPurposes`; empty while none is chosen. */
  purpose: string
  setPurpose: (purpose: string) => void
}

export const ResearchPurposeInput = ({ editable, purpose, setPurpose, style }: Props) => {
  const purposes = useDynamicResearchConstant(state => state.researchPurposes)
  // Undefined both while nothing is chosen and when the list lacks the value; the prompt stands in
  // for the name in both cases. The look follows `purpose` alone, so an unlisted value shows the
  // prompt in the chosen look.
  const current = purposes.find(({ value }) => value === purpose)
  return (
    <View style={style}>
      <ResearchInputHeader text="목적" required />
      <FormDropdown
        label="목적"
        data={purposes}
        text={current?.displayName ?? '목적 선택'}
        isChosen={purpose !== ''}
        editable={editable}
        onSelect={({ value }) => setPurpose(value)}
        style={styles.dropdown}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  dropdown: { alignSelf: 'flex-end', width: moderateScale(190), marginTop: moderateScale(10) },
})
