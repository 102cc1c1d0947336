import { useCommunityCategoryScreenStore } from '@/Store/communityCategoryScreenStore'
import { CategoryNotice } from './CategoryNotice'

/** Nobody knows yet whether the category has votes. */
export const CommunityCategoryFailed = () => (
  <CategoryNotice
    title="투표를 불러오지 못했어요"
    text="인터넷 연결을 확인하고 다시 시도해 주세요."
    button="다시 시도"
    onPress={() => useCommunityCategoryScreenStore.getState().getCategoryVotes()}
  />
)
