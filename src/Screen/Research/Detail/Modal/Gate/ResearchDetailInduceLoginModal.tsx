/*
 * Invites a guest to log in, promising credit for taking part.
 */
import { InduceLoginSheet } from './InduceLoginSheet'

export const ResearchDetailInduceLoginModal = () => (
  <InduceLoginSheet title={'지금 로그인 후 프로젝트 참여시\n크레딧을 받을 수 있어요'} />
)
