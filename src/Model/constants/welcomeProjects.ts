/*
 * Fixed content for a run of seven question projects, plus one extra project meant for some
 * members only. Each entry ties a project's id to its credit, its texts and the screening
 * questions it covers. The conditions for the extra project name questions from the second and
 * third projects, so they can be judged only once both are answered. The field ids at the end
 * belong to the forms of the same eight projects.
 */
import type { AdvancedCondition } from '@/Model/conditions'

/** One of the projects by which a new member and the platform get to know each other, one a service day. */
export interface WelcomeProjectInfo {
  /**
   * Tells all eight entries apart. `order` can't, because the special project has 3 just like the
   * third regular one.
   */
  researchId: string
  /** Its place in the sequence, from 1. */
  order: number
  /**
   * The regular seven add up to 1500 (200 + 100 + 300 + 300 + 200 + 300 + 100); the special
   * project brings 300 more.
   */
  credit: number
  header: string
  question: string
  flavorText: string
  /** The screening questions that its form answers. */
  advancedPropertyKeys: string[]
}

/**
 * Entries stand in ascending `order` without gaps, so the project with order n sits at index n -
 * 1: order 4 is at index 3. Inserting or removing one means renumbering those after it.
 */
export const welcomeProjects: WelcomeProjectInfo[] = [
  {
    researchId: '65b000000000000000000001',
    order: 1,
    credit: 200,
    header: '우리가 친해지는 첫 번째 질문',
    question: '어느 지역에 살고 있나요?',
    flavorText: '우리가 친해지는 첫 번째 질문',
    advancedPropertyKeys: ['거주 지역'],
  },
  {
    researchId: '65b000000000000000000002',
    order: 2,
    credit: 100,
    header: '우리가 친해지는 두 번째 질문',
    question: '누구와 같이 살고 있나요?',
    flavorText: '두 번째 질문이 도착했어요! 오늘도 회원님을 알아가고 싶어요',
    advancedPropertyKeys: ['가구 구성', '가구 인원'],
  },
  {
    researchId: '65b000000000000000000003',
    order: 3,
    credit: 300,
    header: '우리가 친해지는 세 번째 질문',
    question: '혼인 상태에 대해 알려주세요!',
    flavorText: '세 번째 질문이 도착했어요! 회원님과 더 가까워진 것 같아 기뻐요',
    advancedPropertyKeys: ['결혼 여부', '자녀 여부', '미혼 자녀 여부'],
  },
  {
    researchId: '65b000000000000000000004',
    order: 4,
    credit: 300,
    header: '우리가 친해지는 네 번째 질문',
    question: '어떤 일을 하고 있나요?',
    flavorText: '네 번째 질문이 도착했어요! 회원님의 답변에 점점 더 빠져들고 있어요',
    advancedPropertyKeys: ['직업', '대학생', '대학원생', '직장인', '임원', '직원'],
  },
  {
    researchId: '65b000000000000000000005',
    order: 5,
    credit: 200,
    header: '우리가 친해지는 다섯 번째 질문',
    question: '반려동물이 있나요?',
    flavorText: '다섯 번째 질문이 도착했어요! 회원님을 알아가는 시간이 특별해요',
    advancedPropertyKeys: ['반려동물 양육 여부', '반려동물 종류'],
  },
  {
    researchId: '65b000000000000000000006',
    order: 6,
    credit: 300,
    header: '우리가 친해지는 여섯 번째 질문',
    question: '최종 학력이 어떻게 되나요?',
    flavorText: '여섯 번째 질문이 도착했어요! 회원님에 대해 정말 많이 알게 되었어요',
    advancedPropertyKeys: ['학력', '대학 이수 전공'],
  },
  {
    researchId: '65b000000000000000000007',
    order: 7,
    credit: 100,
    header: '우리가 친해지는 마지막 질문',
    question: '운전면허를 갖고 있나요?',
    flavorText: '회원님에 대해 많이 알았어요! 이제 회원님께 꼭 맞는 프로젝트를 추천할 수 있어요',
    advancedPropertyKeys: ['운전면허 보유 여부', '실제 도로 운전 경험', '자차 소유 여부'],
  },
]

/** Offered after the third project to members who live with unmarried children. */
export const specialWelcomeProject: WelcomeProjectInfo = {
  researchId: '65b000000000000000000011',
  order: 3,
  credit: 300,
  header: '우리가 친해지는 깜짝 추가 질문',
  question: '자녀에 대해 자랑해주세요!',
  flavorText: '',
  advancedPropertyKeys: ['자녀 수', '자녀의 나이', '자녀의 취학상태'],
}

/**
 * Both keys repeat entries of `advancedPropertyKeys` letter for letter: '가구 구성' from the second
 * project and '미혼 자녀 여부' from the third. Rename one in a single place and the condition names a
 * question that no project here covers.
 */
export const specialWelcomeConditions: AdvancedCondition[] = [
  {
    key: '가구 구성',
    allowingValues: ['부부와 미혼자녀의 2세대 가구', '편부모와 미혼자녀의 2세대 가구', '3세대 이상 가구'],
  },
  { key: '미혼 자녀 여부', allowingValues: ['네, 미혼인 자녀가 있어요'] },
]

/** Fields of the welcome projects' forms that the app fills with the member's e-mail. */
export const emailFields = [
  { id: '4188a59f-d596-4bbd-9544-aa2cbbeefdff', description: '1일차 거주 지역폼' },
  { id: '14a3564f-4f56-4b40-8b6c-3404dbe9fa19', description: '2일차 가구 구성폼' },
  { id: '4c143ecb-61a9-4dd6-96b1-e0f72839fa5a', description: '3일차 가족 구성폼' },
  { id: '43ad0435-2b2d-4dad-9699-101c3e841582', description: 'Special 자녀정보 폼' },
  { id: '36774f12-3f1f-4155-b9ca-881ea9db0912', description: '4일차 직업폼' },
  { id: 'cffd0a16-f783-42e6-9992-b6b74deca4be', description: '5일차 반려동물폼' },
  { id: '2d25e7f3-a899-4a48-8511-f15109196f93', description: '6일차 학력폼' },
  { id: 'f4b30b7a-26e8-4f0d-8fc9-e33067cda9b1', description: '7일차 운전 경험폼' },
]

/** The same for the device's push token. */
export const pushTokenFields = [
  { id: 'ac19c79f-52bb-4874-8c0e-92e9c33b87a0', description: '1일차 거주 지역폼 FCM 토큰 필드' },
]
