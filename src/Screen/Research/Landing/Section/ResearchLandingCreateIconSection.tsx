import { Pressable, StyleSheet, Text } from 'react-native'
import { CreateIcon } from '@/Component/Container'
import { PlusSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { TopPicture } from '@/Resource/TopPicture'
import { useAppStore } from '@/Store/appStore'
import { useResearchStore } from '@/Store/researchStore'
import { useResearchLandingStore } from '../ResearchLandingScreenProvider'
import { useResearchLandingScreenStore } from '../researchLandingScreenStore'

/** To the top, and to a project of one's own: both float over the list. */
export const ResearchLandingCreateIconSection = () => {
  const store = useResearchLandingStore()

  const onPressTopIcon = () =>
    useResearchLandingScreenStore
      .getState()
      .researchListRef.current?.scrollToOffset({ offset: 0, animated: true })

  const onPressCreateIcon = () => {
    if (!useAppStore.getState().checkLoginAndShowModal('RESEARCH_UPLOAD')) return
    const { researchDraft } = useResearchStore.getState()
    store.getState().showModal({ modalType: researchDraft ? 'PREV' : 'LINK' })
  }

  return (
    <>
      <CreateIcon accessibilityLabel="맨 위로" onPress={onPressTopIcon} style={[styles.floating, styles.top]}>
        <TopPicture />
      </CreateIcon>
      <Pressable role="button" onPress={onPressCreateIcon} style={[styles.floating, styles.create]}>
        <PlusSymbol size={16} strokeWidth={3} color={themeColors().grey.white} />
        <Text style={styles.text}>등록하기</Text>
      </Pressable>
    </>
  )
}

const styles = StyleSheet.create({
  floating: { position: 'absolute', right: moderateScale(18), boxShadow: '0 2px 8px rgba(31, 34, 51, 0.16)' },
  top: { bottom: moderateScale(80), backgroundColor: '#EEEEEE' },
  create: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(6),
    bottom: moderateScale(18),
    paddingVertical: moderateScale(13),
    paddingHorizontal: moderateScale(18),
    borderRadius: 100,
    backgroundColor: '#654CF0',
  },
  text: { ...font.semibold, fontSize: moderateScale(15), color: themeColors().grey.white },
})
