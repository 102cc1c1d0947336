/*
 * Renders a link that navigates to the cost calculator with the form's input as it stands at the
 * tap. `screenType` decides which store supplies it: the edit store, converted by
 * `extractEditToCalculateState`, or the upload store, copied. On the edit form an effect also
 * hands the record being edited to that store's start handler.
 */
import { useEffect } from 'react'
import { StyleSheet, Text, TouchableOpacity } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { CalculatorPicture } from '@/Resource/CalculatorPicture'
import { font } from '@/Resource/font'
import { useResearchEditScreenStore } from '@/Store/Research/researchEditScreenStore'
import { extractEditToCalculateState } from '@/Store/Research/researchUploadInput'
import { useResearchUploadScreenStore } from '@/Store/Research/researchUploadScreenStore'

/** Opens the cost calculator with what the form around it holds. */
export const ResearchCalculateButton = ({ screenType }: { screenType: 'UPLOAD' | 'EDIT' }) => {
  const navigation = useAppNavigation()
  const editingResearch = useResearchEditScreenStore(state => state.editingResearch)
  const isEdit = screenType === 'EDIT'

  // The store keeps this very record, so the start doesn't start itself again.
  useEffect(() => {
    // A record without an `_id` isn't started, and the upload form starts none, although the hook
    // above subscribes to the edit store in both cases: hooks can't be called conditionally.
    if (isEdit && editingResearch._id)
      useResearchEditScreenStore.getState().handleResearchEditStart(editingResearch)
  }, [isEdit, editingResearch])

  // Reading with `getState` inside the handler gives the current values without rendering the
  // button again at each change of the input.
  const openCalculator = () =>
    navigation.navigate(
      'ResearchCalculateScreen',
      isEdit
        ? {
            screenType,
            initialInput: extractEditToCalculateState(
              useResearchEditScreenStore.getState().researchEditInput,
            ),
            editingResearch,
          }
        : { screenType, initialInput: { ...useResearchUploadScreenStore.getState().researchUploadInput } },
    )

  return (
    <TouchableOpacity role="link" activeOpacity={0.8} onPress={openCalculator} style={styles.link}>
      <Text style={styles.text}>예상 등록 비용 알아보기</Text>
      <CalculatorPicture size={moderateScale(22)} />
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: moderateScale(6),
    minHeight: moderateScale(44),
    paddingHorizontal: moderateScale(12),
  },
  text: {
    ...font.medium,
    fontSize: moderateScale(13),
    textDecorationLine: 'underline',
    color: themeColors().grey.main,
  },
})
