import { EmptyGuide } from '@/Component/Container'
import { useAppNavigation } from '@/Navigation/navigation'
import { useCommunityCategoryScreenStore } from '@/Store/Vote/communityCategoryScreenStore'

/** Invites to write the first vote of a category. */
export const CommunityCategoryEmpty = () => {
  const navigation = useAppNavigation()
  const onPressUploadVote = () => {
    const { selectedCategory } = useCommunityCategoryScreenStore.getState()
    navigation.navigate('VoteUploadScreen', { categoryValue: selectedCategory?.value })
  }
  return (
    <EmptyGuide
      title="아직 게시글이 없어요."
      text="첫 게시글의 주인공이 되어보세요!"
      button={{ text: '게시글 작성하기', onPress: onPressUploadVote }}
    />
  )
}
