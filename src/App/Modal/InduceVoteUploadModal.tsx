/*
 * Invites the member to write a vote with the help of AI; its one button leads to the upload
 * screen when logged in and to the login landing otherwise.
 */
import { appNavigation } from '@/Navigation/navigation'
import { useUserStore } from '@/Store/Member/userStore'
import { AppSheet } from './AppSheet'

export const InduceVoteUploadModal = () => {
  const isLoggedIn = useUserStore(state => state.isLoggedIn())
  return (
    <AppSheet
      header="이제 AI에게 물어보세요"
      title="게시글 제목부터 선택지까지 AI의 추천으로 작성할 수 있어요 🗳️"
      buttons={[
        {
          text: '작성하러 가기',
          onPress: () => appNavigation.navigate(isLoggedIn ? 'VoteUploadScreen' : 'AuthLandingScreen'),
        },
      ]}
    />
  )
}
