/*
 * Fills the screen while there is no project to show, with a spinner or a retry according to the
 * store. The two flags are read separately, so when neither is set the page is just its
 * background.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { ListFailed } from '@/Component/List'
import { themeColors } from '@/Component/Theme/theme'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'

/** Stands where the project will be. When it didn't come, this asks for it again. */
export const ResearchDetailLoading = ({ retry }: { retry: () => void }) => {
  const loading = useResearchDetailScreenStore(state => state.loading)
  const failed = useResearchDetailScreenStore(state => state.failed)
  return (
    <View style={styles.page}>
      {loading && <ActivityIndicator size="large" color={themeColors().blue.main} aria-label="불러오는 중" />}
      {failed && <ListFailed onRetry={retry} />}
    </View>
  )
}

/**
 * `flex: 1` gives the page the full height, without which nothing would be centred vertically.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themeColors().grey.white,
  },
})
