import type { Member, World } from '../world'

/** Stands in for a participant whose form told nothing; a question that isn't listed is answered with "네". */
const answers: Record<string, string> = {
  '거주 지역': '서울특별시',
  '가구 구성': '부부와 미혼자녀의 2세대 가구',
  '가구 인원': '3명',
  '결혼 여부': '기혼',
  '자녀 여부': '네, 자녀가 있어요',
  '미혼 자녀 여부': '네, 미혼인 자녀가 있어요',
  직업: '직장인',
  직장인: '사무직',
  직원: '대리급',
  '반려동물 양육 여부': '네, 키우고 있어요',
  '반려동물 종류': '강아지',
  학력: '대학교 졸업',
  '대학 이수 전공': '인문사회',
  '자녀 수': '1명',
  '자녀의 나이': '초등학생',
  '자녀의 취학상태': '초등학교 재학',
}

/**
 * The form of a welcome project tells the platform its participant's answers. Projects that are screened on them open
 * to the member only then. Nothing happens for any other project.
 */
export const takeWelcomeAnswers = (world: World, member: Member, researchId: string) => {
  const { WELCOME_PROJECT_INFOS = [], SPECIAL_WELCOME_PROJECT_INFO } = world.constants.research ?? {}
  const special = SPECIAL_WELCOME_PROJECT_INFO?.projectInfo
  const project = [...WELCOME_PROJECT_INFOS, ...(special ? [special] : [])].find(
    each => each.researchId === researchId,
  )
  const place = `${member.user._id}/${researchId}`
  const given = world.formAnswers.get(place)
  const properties = (project?.advancedPropertyKeys ?? []).map(key => ({
    key,
    values: given ? (given.get(key) ?? ['해당 없음']) : [answers[key] ?? '네'],
    updatedAt: world.stamp(),
  }))
  world.formAnswers.delete(place)
  member.activities.advancedProperties.unshift(...properties)
}
