import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScreenHeader } from '@/Component/Header'
import { themeColors } from '@/Component/Theme/theme'
import { VoteFeedItemKeyExtractor } from '@/Component/Vote'
import { useAppNavigation } from '@/Navigation/navigation'
import type { ScreenProps } from '@/Navigation/routes'
import { type ScrollableList, useCommunityCategoryScreenStore } from '@/Store/communityCategoryScreenStore'
import { VoteFeed } from '../VoteFeed'
import { VoteFeedRow } from '../VoteFeedRow'
import { getCategoryLogNames } from '../voteLogNames'
import { CommunityCategoryCreateIconSection } from './Section/CommunityCategoryCreateIconSection'
import { CommunityCategoryEmpty } from './Section/CommunityCategoryEmpty'
import { CommunityCategoryFailed } from './Section/CommunityCategoryFailed'

const bindList = (list: ScrollableList | null) => {
  const { categoryVoteListRef } = useCommunityCategoryScreenStore.getState()
  categoryVoteListRef.current = list
  return () => {
    if (categoryVoteListRef.current === list) categoryVoteListRef.current = null
  }
}

/** The votes of one category, newest first. */
export const CommunityCategoryScreen = ({ route }: ScreenProps<'CommunityCategoryScreen'>) => {
  const { category } = route.params
  const navigation = useAppNavigation()
  const logNames = getCategoryLogNames(category.value)
  const { selectedCategory, selectedCategoryVotes, inProgress, failed, gettingOlder, noMoreOlderVotes } =
    useCommunityCategoryScreenStore()

  useEffect(() => {
    const { setSelectedCategory, clearStatesAfterClosing } = useCommunityCategoryScreenStore.getState()
    setSelectedCategory(category)
    return clearStatesAfterClosing
  }, [category])

  return (
    <View style={styles.screen}>
      <ScreenHeader title={selectedCategory?.label ?? '커뮤니티'} LeftComponents="BACK_BUTTON" />
      <VoteFeed
        listRef={bindList}
        items={selectedCategoryVotes}
        renderItem={({ item }) => <VoteFeedRow vote={item} navigation={navigation} logNames={logNames} />}
        keyExtractor={VoteFeedItemKeyExtractor}
        Empty={inProgress ? null : failed ? <CommunityCategoryFailed /> : <CommunityCategoryEmpty />}
        spinnerColor="#BDB5EC"
        refreshing={inProgress}
        onRefresh={() => useCommunityCategoryScreenStore.getState().getCategoryVotes()}
        gettingOlder={gettingOlder}
        onEndReached={() => {
          if (!noMoreOlderVotes) useCommunityCategoryScreenStore.getState().getOlderCategoryVotes()
        }}
        onEndReachedThreshold={0.8}
      />
      <CommunityCategoryCreateIconSection />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColors().grey.white },
})
