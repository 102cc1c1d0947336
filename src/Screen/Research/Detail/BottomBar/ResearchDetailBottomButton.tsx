import { BottomButtonContainer } from '@/Component/Container'
import { isAuthor } from '@/Helper/isAuthor'
import { useUserStore } from '@/Store/Member/userStore'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { AuthorButtons } from './AuthorButtons'
import { UserButtons } from './UserButtons'

/** What comes next: for the author on the project's way, for everybody else on the way into it. */
export const ResearchDetailBottomButton = () => {
  const authorId = useResearchDetailScreenStore(state => state.researchDetail.authorId)
  const author = useUserStore(state => isAuthor(state.user._id, authorId))
  return <BottomButtonContainer>{author ? <AuthorButtons /> : <UserButtons />}</BottomButtonContainer>
}
