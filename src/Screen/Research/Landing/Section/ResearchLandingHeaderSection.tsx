/*
 * Draws the filter row of the list: a checkbox for the projects one can join, and a pill that
 * opens the choice of a type. Both parts select just the values they show and act through
 * store.getState() when pressed. Pressing the pill only opens the modal and leaves the present
 * type as it is.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { CheckBox } from '@/Component/Choice'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import {
  isOutsideType,
  useResearchLandingContext,
  useResearchLandingStore,
} from '../ResearchLandingScreenProvider'
import { ProjectTypeFilterIcon } from './ProjectTypeFilterIcon'

/** What the list shows: it stays on top while the projects pass below. */
export const ResearchLandingHeaderSection = () => (
  <View style={styles.row}>
    <AvailableFilter />
    <TypeFilterNew />
  </View>
)

const AvailableFilter = () => {
  // The switch is hidden for an outside type but keeps its value, so it applies again as soon as
  // another type is chosen.
  const hasFilter = useResearchLandingContext(state => !isOutsideType(state.selectedProjectType))
  const on = useResearchLandingContext(state => state.showParticipatable)
  const store = useResearchLandingStore()
  // The empty view holds the left place: with space-between, a pill standing alone would move to
  // the left edge.
  if (!hasFilter) return <View />
  return (
    <Pressable
      role="checkbox"
      aria-checked={on}
      onPress={() => store.getState().toggleShowParticipatable()}
      style={styles.filter}
    >
      <CheckBox checked={on} />
      <Text style={[styles.filterText, on && styles.activeText]}>참여 가능한 프로젝트만</Text>
    </Pressable>
  )
}

/**
 * Without a type the pill reads '전체' and keeps its plain colour; a chosen type gives its own name
 * and the active colour.
 */
const TypeFilterNew = () => {
  const type = useResearchLandingContext(state => state.selectedProjectType)
  const store = useResearchLandingStore()
  return (
    <Pressable
      role="button"
      onPress={() => store.getState().showModal({ modalType: 'TYPE_SELECT' })}
      style={styles.choice}
    >
      <View style={[styles.pill, type && styles.activePill]}>
        <Text style={styles.pillText}>{type?.displayName ?? '전체'}</Text>
        <ProjectTypeFilterIcon />
      </View>
    </Pressable>
  )
}

const { blue, grey } = themeColors()
/**
 * The row needs its solid background, since projects pass below it while it sticks. Both controls
 * have the same unscaled minimum height of 44, so the row does not shrink when the checkbox is
 * hidden.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 5,
    paddingHorizontal: moderateScale(21),
    borderBottomWidth: 1,
    borderBottomColor: '#EDF5FD',
    backgroundColor: grey.white,
  },
  filter: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(8), minHeight: 44 },
  filterText: { ...font.medium, fontSize: moderateScale(14), color: grey.mild },
  activeText: { color: blue.text },
  choice: { justifyContent: 'center', minHeight: 44 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(4),
    paddingVertical: moderateScale(5),
    paddingRight: moderateScale(8),
    paddingLeft: moderateScale(14),
    borderRadius: 100,
    backgroundColor: grey.inactive,
  },
  activePill: { backgroundColor: blue.pastel },
  pillText: { ...font.medium, fontSize: moderateScale(13), color: grey.deep },
})
