/*
 * Lets the member choose the project type, with one button for all types above the grouped ones.
 * The types come from a store of constants and are grouped by `groupTypes`. Pressing a button
 * writes the choice to the landing store at once, and the buttons read it back to mark themselves;
 * the sheet closes a moment later.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { FreeStyleModal } from '@/Component/Modal'
import { ScrollingPart } from '@/Component/Modal/ScrollingPart'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import type { ProjectTypeInfo } from '@/Model/constants/projectForm'
import { font } from '@/Resource/font'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { useResearchLandingContext, useResearchLandingStore } from '../ResearchLandingScreenProvider'
import { groupTypes } from './groupTypes'

/** The choice stays in sight for a moment before the sheet leaves. */
const CLOSE_AFTER = 350

export const ResearchLandingTypeSelectModal = () => {
  const setModalVisible = useResearchLandingContext(state => state.setModalVisible)
  // Read through a subscription, so the groups are drawn again if the constants change while the
  // sheet is open.
  const types = useDynamicResearchConstant(state => state.PROJECT_TYPES)
  return (
    <FreeStyleModal name="프로젝트 유형" setModalVisible={setModalVisible} style={styles.sheet}>
      <ScrollingPart contentContainerStyle={styles.groups}>
        <TypeButton />
        {groupTypes(types).map(({ heading, types }) => (
          <View key={heading} style={styles.group}>
            <Text role="heading" style={styles.heading}>
              {heading}
            </Text>
            <TwoColumnsRow types={types} />
          </View>
        ))}
      </ScrollingPart>
    </FreeStyleModal>
  )
}

/** An odd last choice keeps its width. */
const TwoColumnsRow = ({ types }: { types: ProjectTypeInfo[] }) => (
  <View style={styles.columns}>
    {types.map(type => (
      <View key={type.value} style={styles.column}>
        <TypeButton type={type} />
      </View>
    ))}
  </View>
)

/** Without a type it stands for all of them. */
const TypeButton = ({ type }: { type?: ProjectTypeInfo }) => {
  const store = useResearchLandingStore()
  // The selector gives a boolean, so a choice redraws just the buttons whose mark changes. With
  // nothing selected both sides are `undefined`, which marks the button for all types.
  const chosen = useResearchLandingContext(state => state.selectedProjectType?.value === type?.value)
  const onPress = () => {
    // The count is remembered at the press, to be compared when the timer fires.
    const { setSelectedProjectType, modalCount } = store.getState()
    setSelectedProjectType(type)
    setTimeout(() => {
      // Read anew, since the values from the press are 350 ms old by now.
      const { modalCount: present, setModalVisible } = store.getState()
      // Keeps a late timer from closing a modal it was not started for: pressed at count 4 and
      // fired at count 5, it does nothing.
      if (present === modalCount) setModalVisible(false)
    }, CLOSE_AFTER)
  }
  return (
    <Pressable
      role="radio"
      aria-checked={chosen}
      onPress={onPress}
      style={[styles.type, chosen && styles.chosen]}
    >
      <Text style={[styles.typeText, chosen && styles.chosenText]}>{type?.displayName ?? '전체'}</Text>
    </Pressable>
  )
}

const { grey, purple } = themeColors()
/**
 * The columns' margin of -4 cancels the outer padding of the cells, so the buttons line up with
 * the heading and keep a gap of 8 between them.
 */
const styles = StyleSheet.create({
  sheet: { maxHeight: '92%' },
  groups: {
    gap: moderateScale(20),
    paddingTop: moderateScale(8),
    paddingBottom: moderateScale(24),
    paddingHorizontal: moderateScale(16),
  },
  group: { gap: moderateScale(10) },
  heading: { ...font.semibold, fontSize: moderateScale(14), color: grey.main },
  columns: { flexDirection: 'row', flexWrap: 'wrap', margin: moderateScale(-4) },
  column: { width: '50%', padding: moderateScale(4) },
  type: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: moderateScale(44),
    paddingHorizontal: moderateScale(8),
    borderWidth: 1,
    borderColor: grey.disabled,
    borderRadius: 8,
  },
  chosen: { borderColor: purple.main, backgroundColor: '#F7F6FF' },
  typeText: { ...font.medium, fontSize: moderateScale(14), color: grey.deep },
  chosenText: { ...font.semibold, color: purple.text },
})
