/*
 * Chooses what the list says when it has no projects. The checks run in order: waiting outranks
 * failure, and failure outranks the reasons that the filters give.
 */
import { EmptyGuide } from '@/Component/Container/EmptyGuide'
import { ListFailed } from '@/Component/List'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { isOutsideType, useResearchLandingContext } from '../ResearchLandingScreenProvider'

/** Stands in the place of projects when there are none. */
export const ResearchLandingEmptyPanel = () => {
  const type = useResearchLandingContext(state => state.selectedProjectType)
  const { loading, failed } = useResearchLandingContext(state => state.selectedTypeProjects)
  const refreshing = useResearchLandingContext(state => state.refreshing)
  const showParticipatable = useResearchLandingContext(state => state.showParticipatable)
  const setSelectedProjectType = useResearchLandingContext(state => state.setSelectedProjectType)
  const tip = useDynamicResearchConstant(state => state.NO_PARTICIPATABLE_RESEARCH_TEXT)

  // `loading` belongs to the pages of a type and may be left from a former one, so it counts only
  // while a type is chosen.
  if (refreshing || (type && loading))
    return <EmptyGuide title="정보를 가져오고 있습니다." text="잠시만 기다려주세요" />
  // Choosing the same type again clears its pages and loads the first one.
  if (type && failed) return <ListFailed onRetry={() => setSelectedProjectType(type)} />
  // The switch may still be on under an outside type, where it has no effect, so the general text
  // follows there.
  if (showParticipatable && !isOutsideType(type))
    return <EmptyGuide title="참여 가능한 모든 프로젝트에 참여하였습니다." text={tip} />
  return <EmptyGuide title="해당 카테고리의 프로젝트가 없습니다" />
}
