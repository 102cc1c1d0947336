/*
 * The same login sheet, worded for the welcome projects.
 */
import { InduceLoginSheet } from './InduceLoginSheet'

export const ResearchDetailInduceLoginWelcomeModal = () => (
  <InduceLoginSheet
    title={'지금 로그인 후 내일도\n웰컴 프로젝트를 참여해보세요!'}
    content="비로그인 시 첫 번째 프로젝트만 참여 가능해요"
  />
)
