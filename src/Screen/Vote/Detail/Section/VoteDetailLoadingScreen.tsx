/*
 * Covers its parent with a white layer until the vote can be shown: a spinner while loading, or a
 * message with two buttons after a failure. Both flags come from the detail store, while the retry
 * is handed in by the parent.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { EmptyGuide } from '@/Component/Container'
import { themeColors } from '@/Component/Theme/theme'
import { useAppNavigation } from '@/Navigation/navigation'
import { useVoteDetailContext } from '../VoteDetailProvider'

/** Stands where the vote will be. When it can't be loaded, this offers another try and the way back. */
export const VoteDetailLoadingScreen = ({ retry }: { retry: () => void }) => {
  // With neither flag set, the layer stays blank. A retry doesn't change the flags here; that is
  // left to the store.
  const loading = useVoteDetailContext(state => state.loading)
  const failed = useVoteDetailContext(state => state.failed)
  const { goBack } = useAppNavigation()
  return (
    <View style={styles.layer}>
      {loading && (
        <ActivityIndicator size="large" color={themeColors().purple.main} aria-label="불러오는 중" />
      )}
      {failed && (
        <EmptyGuide
          title="투표를 불러오지 못했습니다"
          text="인터넷 연결을 확인하고 다시 시도해 주세요."
          button={{ text: '다시 시도', onPress: retry }}
          secondButton={{ text: '돌아가기', onPress: goBack }}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themeColors().grey.white,
  },
})
