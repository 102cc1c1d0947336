/*
 * Shows the floating buttons over the project list: one scrolls back to the top, the other starts
 * a registration. The list's ref and motion come from the module-wide screen store, which the list
 * section uses too, so both work on the same list without passing props. Pressing the create
 * button only sets a modal in the landing store.
 */
import { Pressable, StyleSheet, Text } from 'react-native'
import { FloatingButtons } from '@/Component/List'
import { PlusSymbol } from '@/Component/Symbol'
import { shadowStyles } from '@/Component/Theme/globalStyles'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useAppStore } from '@/Store/appStore'
import { useResearchStore } from '@/Store/Research/researchStore'
import { useResearchLandingStore } from '../ResearchLandingScreenProvider'
import { useResearchLandingScreenStore } from '../researchLandingScreenStore'

const { grey, purple } = themeColors()

export const ResearchLandingCreateIconSection = () => {
  const store = useResearchLandingStore()
  const { researchListRef, researchListMotion } = useResearchLandingScreenStore.getState()

  const onPressCreateIcon = () => {
    // The login check comes first and may show a modal of its own; if it refuses, no registration
    // modal follows.
    if (!useAppStore.getState().checkLoginAndShowModal('RESEARCH_UPLOAD')) return
    // The draft is read at the moment of the press, so the button needs no subscription. A draft
    // leads to 'PREV', none to 'LINK'.
    const { researchDraft } = useResearchStore.getState()
    store.getState().showModal({ modalType: researchDraft ? 'PREV' : 'LINK' })
  }

  return (
    <FloatingButtons
      motion={researchListMotion}
      onPressTopIcon={() => researchListRef.current?.scrollToOffset({ offset: 0, animated: true })}
      CreateButton={
        <Pressable role="button" onPress={onPressCreateIcon} style={[styles.create, shadowStyles.floating]}>
          <PlusSymbol size={16} strokeWidth={3} color={grey.white} />
          <Text style={styles.text}>등록하기</Text>
        </Pressable>
      }
    />
  )
}

const styles = StyleSheet.create({
  create: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(6),
    paddingVertical: moderateScale(13),
    paddingHorizontal: moderateScale(18),
    borderRadius: 100,
    backgroundColor: purple.main,
  },
  text: { ...font.semibold, fontSize: moderateScale(15), color: grey.white },
})
