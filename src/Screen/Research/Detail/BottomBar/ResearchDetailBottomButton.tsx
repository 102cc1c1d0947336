import { BottomButtonContainer } from '@/Component/Container'
import { isAuthor } from '@/Helper/isAuthor'
import { useResearchDetailScreenStore } from '@/Store/researchDetailScreenStore'
import { useUserStore } from '@/Store/userStore'
import { AuthorButtons } from './AuthorButtons'
import { UserButtons } from './UserButtons'

/** What comes next: for the author on the project's way, for everybody else on the way into it. */
export const ResearchDetailBottomButton = () => {
  const authorId = useResearchDetailScreenStore(state => state.researchDetail.authorId)
  const author = useUserStore(state => isAuthor(state.user._id, authorId))
  return <BottomButtonContainer>{author ? <AuthorButtons /> : <UserButtons />}</BottomButtonContainer>
}
