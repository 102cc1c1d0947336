/*
 * Lets the member narrow down who may take part. The heading opens and closes a group of three
 * inputs, which all read and write the same input object in the upload screen's store. Whether the
 * group is open is local state, while the conditions themselves live in the store. A summary
 * derived from that input stays visible below in both states.
 */
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import {
  ResearchAdvancedTargetInput,
  ResearchInputHeader,
  TargetAgeInputComponent,
  TargetGenderInputComponent,
} from '@/Segment/ResearchForm'
import { DerivedTarget, isTargeted } from '@/Segment/ResearchForm/Target/DerivedTarget'
import { useResearchUploadScreenStore } from '@/Store/Research/researchUploadScreenStore'

export const ResearchUploadTargetSection = () => {
  const input = useResearchUploadScreenStore(state => state.researchUploadInput)
  const setInput = useResearchUploadScreenStore(state => state.setResearchUploadInput)
  // The function runs only for the first drawing: an input that is already targeted starts open.
  // Later changes of the input neither open nor close the section; only the toggle does.
  const [expanded, setExpanded] = useState(() => isTargeted(input))

  /** What was set stays, unused, for when the section opens again. */
  const toggle = () => {
    // Only closing writes to the store. Opening leaves all three flags false, so a condition
    // applies again only once its own input turns it on.
    if (expanded) setInput({ useAdvancedTargeting: false, useAgeScreening: false, useGenderScreening: false })
    setExpanded(!expanded)
  }

  // The chip has no press handler of its own; the whole heading takes the press. Its open styles
  // come last in their arrays, so they win over the basic ones.
  return (
    <SectionContainer style={styles.section}>
      <ResearchInputHeader
        text="데이터 수집 대상"
        onPress={toggle}
        RightComponent={
          <View style={[styles.chip, expanded && styles.openChip]}>
            <Text style={[styles.chipText, expanded && styles.openChipText]}>상세 설정</Text>
          </View>
        }
      />
      {expanded && (
        <View style={styles.inputs}>
          <ResearchAdvancedTargetInput
            title="특정 조건을 충족하는 대상만"
            input={input}
            setInput={setInput}
          />
          <TargetAgeInputComponent title="특정 연령만 참여할 수 있어요" input={input} setInput={setInput} />
          <TargetGenderInputComponent
            title="특정 성별만 참여할 수 있어요"
            input={input}
            setInput={setInput}
          />
        </View>
      )}
      <DerivedTarget input={input} />
    </SectionContainer>
  )
}

const { grey, blue } = themeColors()
const styles = StyleSheet.create({
  section: { gap: moderateScale(16) },
  chip: {
    paddingVertical: moderateScale(5),
    paddingHorizontal: moderateScale(12),
    borderWidth: 1,
    borderColor: blue.main,
    borderRadius: 100,
    backgroundColor: grey.white,
  },
  openChip: { backgroundColor: blue.main },
  chipText: { ...font.semibold, fontSize: moderateScale(12), color: blue.main },
  openChipText: { color: grey.white },
  inputs: {
    gap: moderateScale(20),
    paddingVertical: moderateScale(20),
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: grey.disabled,
  },
})
