import { EmptyGuide } from '@/Component/Container'
import { useCommunityCategoryScreenStore } from '@/Store/Vote/communityCategoryScreenStore'

/** Nobody knows yet whether the category has votes. */
export const CommunityCategoryFailed = () => (
  <EmptyGuide
    title="투표를 불러오지 못했어요"
    text="인터넷 연결을 확인하고 다시 시도해 주세요."
    button={{
      text: '다시 시도',
      onPress: () => useCommunityCategoryScreenStore.getState().getCategoryVotes(),
    }}
  />
)
