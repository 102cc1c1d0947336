/*
 * Draws a switch row and, while `expand` is true, the inputs below it that narrow down who takes
 * part: an advanced condition, ages and gender. They share one `input` and one `setInput`, so a
 * change made in one goes up to the caller and comes back to the others as new props. Closing the
 * section unmounts them, but no field of `input` is cleared here.
 */
import { StyleSheet, View } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import type { FormProps } from '../formProps'
import { SwitchHeader } from '../ResearchInputHeader'
import { DerivedTarget } from './DerivedTarget'
import { ResearchAdvancedTargetInput } from './ResearchAdvancedTargetInput'
import { ResearchTargetExplainComponent } from './ResearchTargetExplainComponent'
import { TargetAgeInputComponent } from './TargetAgeInputComponent'
import { TargetGenderInputComponent } from './TargetGenderInputComponent'

interface Props extends FormProps {
  /**
   * Drives both the switch and the mounting of the inputs, so the two can't disagree.
   */
  expand: boolean
  onPress: () => void
}

/** Who may take part. What opens and closes it is the caller's. */
export const ResearchTargetInputV2 = ({ input, setInput, expand, onPress }: Props) => (
  <View>
    <SwitchHeader text="특정 대상의 데이터가 필요해요" checked={expand} onPress={onPress} />
    {expand && (
      <View style={styles.inputs}>
        <View style={styles.line} />
        <ResearchAdvancedTargetInput title="특정 조건을 충족하는 대상만" input={input} setInput={setInput} />
        <TargetAgeInputComponent title="특정 연령만 참여할 수 있어요" input={input} setInput={setInput} />
        <TargetGenderInputComponent title="특정 성별만 참여할 수 있어요" input={input} setInput={setInput} />
        <View style={styles.line} />
        <DerivedTarget input={input} />
        <ResearchTargetExplainComponent />
      </View>
    )}
  </View>
)

const styles = StyleSheet.create({
  inputs: { gap: moderateScale(20), marginTop: moderateScale(16) },
  line: { height: 1, backgroundColor: themeColors().grey.disabled },
})
