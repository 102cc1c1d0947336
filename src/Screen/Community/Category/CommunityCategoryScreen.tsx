import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useShallow } from 'zustand/react/shallow'
import { ScreenHeader } from '@/Component/Header'
import { createListMotion, EndlessList } from '@/Component/List'
import { themeColors } from '@/Component/Theme/theme'
import { VoteFeedItemKeyExtractor } from '@/Component/Vote'
import { useAppNavigation } from '@/Navigation/navigation'
import type { ScreenProps } from '@/Navigation/routes'
import { useUserStore } from '@/Store/Member/userStore'
import {
  categoryFeed,
  type ScrollableList,
  useCommunityCategoryScreenStore,
} from '@/Store/Vote/communityCategoryScreenStore'
import { feedLook } from '../feedLook'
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
  const title = useCommunityCategoryScreenStore(
    ({ selectedCategory }) => selectedCategory && (selectedCategory.label ?? '기타'),
  )
  const pages = useCommunityCategoryScreenStore(useShallow(categoryFeed.read))
  const blockedUserIds = useUserStore(state => state.userRelation.blockedUserIds)
  const { getCategoryVotes, getOlderCategoryVotes } = useCommunityCategoryScreenStore.getState()
  const [motion] = useState(createListMotion)

  useEffect(() => {
    const { setSelectedCategory, clearStatesAfterClosing } = useCommunityCategoryScreenStore.getState()
    setSelectedCategory(category)
    return clearStatesAfterClosing
  }, [category])

  return (
    <View style={styles.screen}>
      <ScreenHeader title={title ?? '커뮤니티'} LeftComponents="BACK_BUTTON" />
      <EndlessList
        {...feedLook}
        listRef={bindList}
        motion={motion}
        pages={pages}
        rows={pages.items.filter(({ authorId }) => !blockedUserIds.includes(authorId))}
        renderItem={({ item }) => <VoteFeedRow vote={item} navigation={navigation} logNames={logNames} />}
        keyExtractor={VoteFeedItemKeyExtractor}
        onRefresh={() => getCategoryVotes()}
        onOlder={getOlderCategoryVotes}
        nearEnd={0.8}
        Empty={<CommunityCategoryEmpty />}
        Failed={<CommunityCategoryFailed />}
        spinnerColor="#BDB5EC"
      />
      <CommunityCategoryCreateIconSection motion={motion} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColors().grey.white },
})
