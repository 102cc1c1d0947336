/*
 * Holds the questions of the sample forms as data and makes them reachable by a word in an
 * address. The general themes and the welcome forms are given their titles and field ids by two
 * small builders and meet in one map when the module loads. The welcome questions serve a second
 * purpose, as questionAbout looks them up by key for the app itself. formDetector is the text of a
 * script: it checks the page once and again after each change below the body, so it can report the
 * same state more than once.
 */
import type { PropertyQuestion } from '@/Model/conditions'
import { post } from '@/Model/constants/pageScripts'
import { emailFields, pushTokenFields } from '@/Model/constants/welcomeProjects'
import { here } from '../http/here'

export interface FormQuestion {
  /** The screening question that it answers, for the forms of the welcome projects. */
  key?: string
  text: string
  /** None where the participant speaks instead. */
  options: string[]
  /**
   * Set where the text asks for all answers that apply, and left out elsewhere.
   */
  many?: boolean
  /** A sentence to read aloud. */
  sentence?: string
}

/**
 * Pages keep their order, and a page may hold several questions. Among the forms here, welcome-1
 * alone gets a pushTokenFieldId.
 */
export interface OutsideForm {
  title: string
  text: string
  /** Each page is a document of its own. */
  pages: FormQuestion[][]
  emailFieldId: string
  pushTokenFieldId?: string
}

/**
 * Reads the first email field while the module loads, because themes calls this at once. An empty
 * list of fields would therefore make the import itself throw.
 */
const general = (title: string, text: string, pages: FormQuestion[][]): OutsideForm => ({
  title,
  text,
  pages,
  emailFieldId: emailFields[0].id,
})

/**
 * Several questions share this very array, as they do the next one, so a change to it shows in all
 * of them.
 */
const frequency = ['거의 매일', '일주일에 2~3번', '한 달에 2~3번', '거의 없음']
const agreement = ['매우 그렇다', '그렇다', '보통이다', '그렇지 않다']

/**
 * A key here becomes the word in the form's address and a member of Theme, so renaming one changes
 * the address as well. It has no type annotation, which would widen the keys to string.
 */
const themes = {
  food: general('한 끼의 선택', '평소 식사하는 모습을 떠올리며 편하게 답해 주세요.', [
    [
      { text: '저녁을 밖에서 사 먹거나 시켜 먹는 날은 얼마나 되나요?', options: frequency },
      {
        text: '메뉴를 고를 때 중요하게 보는 것을 모두 골라 주세요.',
        options: ['가격', '맛', '건강', '양', '배달 시간'],
        many: true,
      },
    ],
    [
      { text: '혼자 먹는 식사가 편안한가요?', options: agreement },
      { text: '새로 나온 메뉴는 한 번쯤 먹어 보는 편인가요?', options: agreement },
    ],
  ]),
  app: general('화면을 함께 만들어 주세요', '정답은 없어요. 처음 든 느낌이 가장 좋은 답이에요.', [
    [
      {
        text: '하루에 휴대폰을 얼마나 쓰나요?',
        options: ['2시간 이하', '2~4시간', '4~6시간', '6시간 이상'],
      },
      { text: '앱에서 원하는 것을 금방 찾는 편인가요?', options: agreement },
    ],
    [
      { text: '어떤 버튼이 가장 눈에 띄나요?', options: ['지금 시작하기', '둘러보기', '나중에 하기'] },
      { text: '다시 쓰고 싶은 화면이었나요?', options: agreement },
    ],
  ]),
  life: general('요즘 어떻게 지내세요?', '최근 한 달을 떠올리며 답해 주세요. 3분이면 충분해요.', [
    [
      { text: '잠은 보통 몇 시간 자나요?', options: ['5시간 이하', '6시간', '7시간', '8시간 이상'] },
      {
        text: '쉬는 날 주로 하는 일을 모두 골라 주세요.',
        options: ['산책이나 운동', '영상 보기', '친구 만나기', '집안일', '아무것도 안 하기'],
        many: true,
      },
    ],
    [
      { text: '요즘 하루가 만족스러운가요?', options: agreement },
      { text: '한 달 뒤에도 같은 조사에 참여할 수 있나요?', options: ['네, 좋아요', '아니요, 괜찮아요'] },
    ],
  ]),
  shopping: general('장바구니 속 이야기', '가장 최근에 산 물건 하나를 떠올려 주세요.', [
    [
      { text: '온라인에서 물건을 얼마나 자주 사나요?', options: frequency },
      { text: '사기 전에 후기를 꼼꼼히 읽나요?', options: agreement },
    ],
    [
      {
        text: '구매를 망설이게 하는 것을 모두 골라 주세요.',
        options: ['배송비', '복잡한 결제', '적은 후기', '교환과 반품', '품질'],
        many: true,
      },
      { text: '포장이 간소해도 괜찮은가요?', options: agreement },
    ],
  ]),
  voice: general('목소리로 남기는 하루', '조용한 곳에서 편안한 목소리로 읽어 주세요.', [
    [
      {
        text: '아래 문장을 소리 내어 읽고 녹음해 주세요.',
        options: [],
        sentence: '오늘 하루도 애썼어요. 이제 천천히 숨을 쉬고 눈을 감아요.',
      },
      { text: '읽고 나니 마음이 차분해졌나요?', options: agreement },
    ],
  ]),
}

/** The answers that screened projects ask for. Their words are those of the conditions. */
const welcome: FormQuestion[][][] = [
  [
    [
      {
        key: '거주 지역',
        text: '어느 지역에 살고 있나요?',
        options: ['서울특별시', '경기도', '인천광역시', '부산광역시', '대전광역시', '그 밖의 지역'],
      },
    ],
  ],
  [
    [
      {
        key: '가구 구성',
        text: '누구와 같이 살고 있나요?',
        options: [
          '1인 가구',
          '부부만 사는 1세대 가구',
          '부부와 미혼자녀의 2세대 가구',
          '편부모와 미혼자녀의 2세대 가구',
          '3세대 이상 가구',
        ],
      },
    ],
    [{ key: '가구 인원', text: '나를 포함해 모두 몇 명인가요?', options: ['1명', '2명', '3명', '4명 이상'] }],
  ],
  [
    [
      { key: '결혼 여부', text: '혼인 상태를 알려 주세요.', options: ['미혼', '기혼', '그 밖'] },
      {
        key: '자녀 여부',
        text: '자녀가 있나요?',
        options: ['네, 자녀가 있어요', '아니요, 자녀가 없어요'],
      },
    ],
    [
      {
        key: '미혼 자녀 여부',
        text: '미혼인 자녀가 있나요?',
        options: ['네, 미혼인 자녀가 있어요', '아니요, 없어요'],
      },
    ],
  ],
  [
    [
      {
        key: '직업',
        text: '어떤 일을 하고 있나요?',
        options: ['직장인', '대학생', '대학원생', '자영업', '주부', '구직 중'],
      },
    ],
    [
      {
        key: '직장인',
        text: '직장에 다닌다면 어떤 일인가요?',
        options: ['사무직', '전문직', '서비스직', '해당 없음'],
      },
    ],
  ],
  [
    [
      {
        key: '반려동물 양육 여부',
        text: '반려동물과 함께 살고 있나요?',
        options: ['네, 키우고 있어요', '아니요, 키우지 않아요'],
      },
    ],
    [
      {
        key: '반려동물 종류',
        text: '어떤 친구인가요?',
        options: ['강아지', '고양이', '다른 친구', '해당 없음'],
      },
    ],
  ],
  [
    [
      {
        key: '학력',
        text: '최종 학력이 어떻게 되나요?',
        options: ['고등학교 졸업 이하', '대학교 재학', '대학교 졸업', '대학원 이상'],
      },
    ],
    [
      {
        key: '대학 이수 전공',
        text: '어떤 분야를 공부했나요?',
        options: ['인문사회', '자연과학', '공학', '예체능', '의약학', '해당 없음'],
      },
    ],
  ],
  [
    [{ key: '운전면허 보유 여부', text: '운전면허를 갖고 있나요?', options: ['네', '아니요'] }],
    [
      { key: '실제 도로 운전 경험', text: '도로에서 운전해 본 적이 있나요?', options: ['네', '아니요'] },
      { key: '자차 소유 여부', text: '내 차가 있나요?', options: ['네', '아니요'] },
    ],
  ],
]

/** How the app itself asks for an answer that one of the welcome forms collects. */
export const questionAbout = (key: string): PropertyQuestion | undefined => {
  // The list is nested as forms, pages and questions, so flattening two levels leaves the plain
  // questions. The first match wins, which means that a key should occur once. For '가구 인원' the
  // result has four options, each with its text as both content and value. An unknown key gives
  // undefined.
  const question = welcome.flat(2).find(each => each.key === key)
  return (
    question && {
      content: question.text,
      options: question.options.map(option => ({ content: option, value: option })),
    }
  )
}

/**
 * Kept apart from the welcome list because a form's place in that list sets its number. As a
 * result questionAbout doesn't find these keys: '자녀 수' gives undefined.
 */
const specialQuestions: FormQuestion[][] = [
  [{ key: '자녀 수', text: '자녀가 몇 명인가요?', options: ['1명', '2명', '3명 이상'] }],
  [
    {
      key: '자녀의 나이',
      text: '막내는 몇 살인가요?',
      options: ['미취학', '초등학생', '중고등학생', '성인'],
    },
    {
      key: '자녀의 취학상태',
      text: '지금 다니는 곳은 어디인가요?',
      options: ['어린이집이나 유치원', '초등학교 재학', '중고등학교 재학', '해당 없음'],
    },
  ],
]

/**
 * The email field is found by how its description begins. The third entry of the welcome list
 * becomes welcome-3 and looks for '3일차', so moving an entry changes both its address and its email
 * field. If no description matches, the form is still built, with an empty id.
 */
const welcomeForm = (pages: FormQuestion[][], fieldOf: string): OutsideForm => ({
  title: '우리, 조금 더 친해져요',
  text: '답변은 나에게 맞는 프로젝트를 찾는 데만 쓰여요.',
  pages,
  emailFieldId: emailFields.find(({ description }) => description.startsWith(fieldOf))?.id ?? '',
})

/** By the word in its address, `/forms/food`. */
export const outsideForms = new Map<string, OutsideForm>([
  ...Object.entries(themes),
  ...welcome.map((pages, index): [string, OutsideForm] => [
    `welcome-${index + 1}`,
    {
      ...welcomeForm(pages, `${index + 1}일차`),
      ...(index === 0 && { pushTokenFieldId: pushTokenFields[0].id }),
    },
  ]),
  ['welcome-special', welcomeForm(specialQuestions, 'Special')],
])

/**
 * The pattern accepts any number, while the map holds welcome-1 to welcome-7, one for each entry
 * of the welcome list. The compiler won't notice a number beyond that, so callers have to keep
 * within it.
 */
type Theme = keyof typeof themes | 'welcome-special' | `welcome-${number}`

/** "closed" takes no answers any more; "answered" offers to change the answers that were given before. */
export const formAddress = (form: Theme, state?: 'closed' | 'answered') =>
  here(`/forms/${form}${state ? `?state=${state}` : ''}`)

/** Finds out in a form what its participant sees. */
export const formDetector = `{
  const tell = () => {
    if (document.querySelector('.form-sent')) ${post('formSubmitted')}
    if (document.querySelector('.form-closed')) ${post('formClosed')}
  }
  new MutationObserver(tell).observe(document.body, { childList: true, subtree: true })
  tell()
}`
