/*
 * Two buttons that open the same gift screen and differ in text and colours only. Both get their
 * handler from useOpenGift, which reads the project and the user at the press.
 */
import { StyleSheet } from 'react-native'
import { BottomButton } from '@/Component/Button'
import { themeColors } from '@/Component/Theme/theme'
import { useAppNavigation } from '@/Navigation/navigation'
import { useUserStore } from '@/Store/Member/userStore'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { barShare } from './barShare'

const useOpenGift = () => {
  const navigation = useAppNavigation()
  // The hook hands back the handler, so it has to be called while rendering, as in
  // onPress={useOpenGift()}, and not inside the press.
  return () => {
    const { researchDetail: research } = useResearchDetailScreenStore.getState()
    const sharerId = useUserStore.getState().user._id
    navigation.navigate('ResearchGiftScreen', { research, researchId: research._id, sharerId })
  }
}

export const ShareAsGiftButton = () => (
  <BottomButton
    flex={barShare.main}
    text="참여 완료! 친구에게 공유해보세요"
    onPress={useOpenGift()}
    style={styles.share}
    textStyle={styles.shareText}
  />
)

export const GiftButton = () => (
  <BottomButton flex={barShare.main} text="프로젝트 선물하기" onPress={useOpenGift()} />
)

const styles = StyleSheet.create({
  share: { backgroundColor: '#EDF5FD' },
  shareText: { color: themeColors().blue.text },
})
