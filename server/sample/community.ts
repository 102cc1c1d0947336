/** The votes of the sample life, as members wrote them: the newest first. */
import type { Vote } from '@/Model/vote'
import { here } from '../http/here'
import { scene, square } from './pictures'

/**
 * The number is a place in the choices of the same vote, counted from 0. In vote-last-dumpling the
 * 3 beside "처음부터 아홉 개짜리를 시키면 됩니다" means the fourth choice, 반으로 나눠 먹기, and the 2 of the answer
 * below it means 가위바위보. It is a plain number, so the compiler notices neither a place past the end
 * nor choices that were put in another order: whoever moves, adds or removes a choice has to
 * renumber the comments of that vote. The order of comments matters as well, because an answer
 * belongs to whatever stands before it.
 */
export type SampleComment = [text: string, choice: number]

/**
 * Mixes two kinds of fields. Those of Vote can be written straight into a record, such as
 * anonymous, conditions, closed or imageUrls, and Partial lets a record give only the ones that
 * set it apart. The others describe the vote in short form: choices carry a weight instead of a
 * count, comments carry a place instead of a writer's full answer, and hotFor is an age in days
 * instead of a moment. The short form holds no dates, so the sample doesn't grow old with the
 * calendar.
 */
export interface SampleVote extends Partial<Vote> {
  /**
   * Title, content and category are declared again without a question mark, which takes back what
   * Partial loosened: a record that lacks one of them doesn't compile. The same goes for choices
   * and voters, so even the advertisement, for which nobody has voted, has to say voters: 0.
   */
  title: string
  /**
   * Some texts speak about other fields and have to change together with them. vote-brunch says
   * that several may be picked and sets allowMultiChoice. vote-trip-photos asks about three
   * pictures, and its choices name them in the order of imageUrls: the plane, the mountain, the
   * suitcase. A comment of vote-exam-snack remarks that the vote is over, which holds because
   * closed is set.
   */
  content: string
  /**
   * The value of a category, such as FOOD, not its Korean label. Each one used in this record is
   * listed in server/sample/constants.ts, and a new one needs an entry there too; as a plain
   * string it gets no help from the compiler. The votes under GREEN_LIGHT and ADULT, the two
   * categories marked anonymous there, set anonymous here as well.
   */
  category: string
  /** Each with how much it is liked compared with the others. */
  choices: [text: string, weight: number, picture?: string][]
  /** Members who voted. */
  voters: number
  /** Each with the place of what its writer chose, from 0. One that begins with "↳" answers the one before it. */
  comments?: SampleComment[]
  /** A nickname; otherwise somebody of the crowd. */
  by?: string
  /** How many days ago it became hot. */
  hotFor?: number
}

/**
 * Each key is a vote's id. The order of the entries carries meaning, and JavaScript keeps it for
 * text keys like these, whereas a key made only of digits would jump to the front. The hotFor
 * values rise down the list, from 0.4 to 12.5 days, in step with newest first, so a new hot vote
 * belongs between its neighbours in age. Weights are ratios and needn't add up to voters: in
 * vote-last-dumpling 3, 4, 5 and 2 make 14, so 가위바위보 has 5 of 14 parts, about 36 percent, beside
 * 41 voters. The record is built once, on import, and every importer shares its objects.
 */
export const recentVotes: Record<string, SampleVote> = {
  'vote-last-dumpling': {
    title: '마지막 만두 하나, 누가 먹어야 할까?',
    content: '셋이서 만두 열 개를 시켰는데 꼭 하나가 남아요. 매번 눈치 싸움… 여러분의 규칙은요?',
    category: 'FOOD',
    choices: [
      ['먼저 집는 사람', 3],
      ['계산한 사람', 4],
      ['가위바위보', 5],
      ['반으로 나눠 먹기', 2],
    ],
    voters: 41,
    comments: [
      ['가위바위보 져 본 사람만 아는 서러움…', 1],
      ['처음부터 아홉 개짜리를 시키면 됩니다', 3],
      ['↳ 천재세요?', 2],
      ['계산한 사람이 양보하는 게 제일 멋져요', 0],
    ],
  },
  'vote-reply-speed': {
    title: '소개팅 다음 날, 답장은 언제가 좋아요?',
    content: '바로 보내자니 급해 보이고 늦게 보내자니 관심 없어 보일까 봐 세 시간째 고민 중이에요.',
    category: 'GREEN_LIGHT',
    anonymous: true,
    choices: [
      ['보고 싶을 때 바로', 6],
      ['한 시간 뒤 자연스럽게', 3],
      ['저녁에 안부처럼', 2],
    ],
    voters: 67,
    comments: [
      ['고민하는 동안 이미 세 시간 지났어요. 지금입니다!', 0],
      ['바로 답장 오면 오히려 좋던데요', 0],
      ['↳ 저도요. 밀고 당기기는 피곤해요', 0],
    ],
  },
  'vote-desk-plant': {
    title: '회사 책상에 놓을 식물 골라 주세요',
    content:
      '햇빛은 오후에 한 시간 정도 들어와요. 물은 월요일마다 줄 수 있어요. 죽이지 않을 자신이 있는 쪽으로!',
    category: 'OFFICE',
    choices: [
      ['키 작은 다육이', 3, square('mint', 'plant')],
      ['꽃 피는 화분', 2, square('rose', 'flower')],
      ['그냥 식물 그림', 4],
    ],
    voters: 23,
    imageUrls: [scene('mint', 'plant', 'laptop')],
    comments: [
      ['그림은 물 안 줘도 되니까 최고', 2],
      ['다육이는 물을 안 줄수록 잘 커요', 0],
    ],
  },
  'vote-rain-or-snow': {
    title: '평생 한 가지 날씨만 고른다면?',
    content: '매일매일 같은 날씨예요. 신중하게 골라 주세요.',
    category: 'BALANCE',
    choices: [
      ['매일 맑지만 35도', 2],
      ['매일 시원하지만 비', 5],
    ],
    voters: 118,
    challenge: true,
    imageUrls: [scene('sky', 'umbrella')],
    comments: [
      ['35도면 에어컨 값이 월급보다 많이 나와요', 1],
      ['비 오는 날 창가에 앉아 있는 게 제일 좋아요', 1],
      ['빨래는 어떻게 말리죠…', 0],
      ['↳ 건조기 사면 해결!', 1],
    ],
  },
  'vote-team-project': {
    title: '조별 과제에 안 나오는 조원, 이름 빼도 될까요?',
    content:
      '연락도 안 되고 자료도 안 줘요. 발표는 모레예요. 마지막으로 한 번 더 기회를 줄지, 솔직하게 말씀드릴지 고민돼요.',
    category: 'UNIV_STUDENT',
    choices: [
      ['바로 뺀다', 5],
      ['오늘까지 기다려 본다', 4],
      ['교수님께 먼저 여쭤본다', 3],
    ],
    voters: 52,
    revealDemoInfo: true,
    comments: [
      ['저는 기다렸다가 같이 낮은 점수 받았어요. 빼세요.', 0],
      ['사정이 있을 수도 있으니 전화 한 번만 더 해 보세요', 1],
      ['교수님께 말씀드리는 게 제일 깔끔해요', 2],
    ],
  },
  'vote-winter-coat': {
    title: '5년 입은 코트, 수선할까요 새로 살까요?',
    content: '안감이 터졌어요. 수선비는 8만 원, 마음에 드는 새 코트는 21만 원이에요.',
    category: 'SHOPPING',
    choices: [
      ['수선해서 더 입기', 5],
      ['이참에 새로 사기', 4],
    ],
    voters: 36,
    imageUrls: [scene('peach', 'shirt', 'bag')],
    comments: [
      ['5년이면 정들었을 텐데 고쳐 입어요', 0],
      ['겨울 끝나면 할인해요. 올해만 수선!', 0],
    ],
  },
  'vote-quit-or-stay': {
    title: '퇴사하고 한 달 쉬고 싶은데 괜찮을까요?',
    content:
      '모아 둔 돈은 석 달 치 생활비 정도예요. 다음 회사는 아직 정해지지 않았고요. 먼저 쉬어 본 분들의 이야기가 듣고 싶어요.',
    category: 'COUNSELING',
    supportCommentChoice: true,
    commentChosen: false,
    by: '아침산책',
    choices: [
      ['쉬어도 괜찮아요', 5],
      ['다음 자리부터 정하고', 6],
    ],
    voters: 58,
    comments: [
      ['저는 두 달 쉬고 더 좋은 곳에 갔어요. 쉬는 동안 매일 한 시간은 이력서를 고쳤어요.', 0],
      ['석 달 치면 생각보다 금방이에요. 면접을 몇 개 잡아 두고 나오세요', 1],
      ['↳ 이 말이 맞아요. 마음이 훨씬 편해요', 1],
      ['한 달 무급 휴직이 되는지 먼저 물어보는 건 어때요?', 0],
    ],
  },
  'vote-golden-seat': {
    title: '버스에서 명당자리는 어디?',
    content: '매일 한 시간씩 버스를 타는 사람으로서 진지합니다.',
    category: 'BALANCE',
    challenge: true,
    by: '아침산책',
    choices: [
      ['맨 앞 높은 자리', 3],
      ['내리는 문 바로 뒤', 4],
      ['맨 뒤 구석', 2],
    ],
    voters: 9,
    comments: [['내리는 문 뒤가 겨울엔 추워요', 0]],
  },
  'vote-brunch': {
    title: '주말 아침, 나를 일으키는 음식은?',
    content: '여러 개 골라도 돼요!',
    category: 'FOOD',
    allowMultiChoice: true,
    choices: [
      ['갓 구운 빵', 5, square('lemon', 'bread')],
      ['뜨끈한 국물', 4, square('peach', 'bowl')],
      ['커피 한 잔이면 충분', 5, square('lilac', 'coffee')],
      ['그냥 더 잔다', 6, square('night', 'moon')],
    ],
    voters: 74,
    comments: [
      ['더 잔다에 한 표… 아니 두 표', 3],
      ['빵 냄새는 못 참죠', 0],
    ],
  },
  'vote-lost-wallet': {
    title: '지갑을 주웠는데 현금이 꽤 들어 있어요',
    content: '연락처는 없고 도장 찍힌 카페 쿠폰만 있어요. 가장 빨리 주인을 찾는 방법은 뭘까요?',
    category: 'COUNSELING',
    allowNonMemberComment: true,
    choices: [
      ['경찰서에 맡긴다', 7],
      ['쿠폰의 카페에 물어본다', 4],
      ['주운 자리에 메모를 남긴다', 1],
    ],
    voters: 31,
    comments: [
      ['경찰서에 맡기면 찾아갔을 때 문자가 와요', 0],
      ['카페 단골일 테니 거기도 살짝 말해 두면 좋겠어요', 1],
    ],
  },
  'vote-thumbs-up': {
    title: '단톡방에서 마지막 말은 누가 하나요?',
    content: '“넵!” “넵 감사합니다!” “넵 들어가세요!” … 끝이 없어요.',
    category: 'OFFICE',
    choices: [
      ['막내', 3],
      ['질문한 사람', 5],
      ['이모티콘이 끝낸다', 6],
    ],
    voters: 88,
    hotFor: 0.4,
    imageUrls: [scene('lemon', 'chat')],
    comments: [
      ['저희 팀은 엄지 하나로 합의했어요', 2],
      ['↳ 평화 협정이네요', 2],
      ['금요일 6시의 넵은 진심이에요', 0],
    ],
  },
  'vote-men-skincare': {
    title: '아침 세안, 물로만 vs 세안제까지',
    content: '남자 피부 기준으로 궁금해요. 대상이 아닌 분도 결과는 볼 수 있어요.',
    category: 'SHOPPING',
    conditions: { useGenderScreening: true, targetGenders: ['MALE'], restrictNonMemberParticipation: true },
    applyScreeningOnComment: true,
    choices: [
      ['물로만', 4],
      ['세안제까지', 5],
    ],
    voters: 29,
    comments: [['건조하면 물로만 하세요', 0]],
  },
  'vote-cafe-ad': {
    title: '골목커피 여름 메뉴, 가장 궁금한 건?',
    content: '새 메뉴를 구경하고 크레딧도 받아 가세요.',
    category: 'FOOD',
    isAdvertisement: true,
    outerLink: here('/advertisers/cafe'),
    credit: 30,
    goalParticipants: 500,
    by: '톨바네',
    choices: [['보러 가기', 1]],
    voters: 0,
    imageUrls: [scene('peach', 'icedcoffee', 'bread')],
  },
  'vote-trip-photos': {
    title: '세 장 중 대표 사진 골라 주세요!',
    content: '혼자 다녀온 첫 여행이에요. 액자에 딱 한 장만 넣을 거예요.',
    category: 'COUNSELING',
    imageUrls: [scene('sky', 'plane'), scene('mint', 'mountain'), scene('rose', 'suitcase', 'camera')],
    choices: [
      ['첫 번째, 비행기 창밖', 2],
      ['두 번째, 산꼭대기', 5],
      ['세 번째, 짐 가방과 나', 4],
    ],
    voters: 45,
    comments: [
      ['산이요! 보기만 해도 시원해요', 1],
      ['짐 가방 사진은 이야기가 있어 보여요', 2],
    ],
  },
  'vote-name-cat': {
    title: '길에서 만난 고양이, 이름을 지어 주세요',
    content: '어제부터 우리 집에서 살게 됐어요. 주황색이고 빵 굽는 자세를 좋아해요.',
    category: 'COUNSELING',
    imageUrls: [scene('peach', 'cat', 'bread')],
    choices: [
      ['식빵이', 7],
      ['호박이', 5],
      ['월요일에 왔으니 월월이', 3],
      ['감자', 4],
      ['아직은 고양이', 1],
    ],
    voters: 132,
    hotFor: 1.1,
    creditEvent: {
      modalImageUrl: square('lemon', 'credit'),
      modalButton: {
        text: '내 크레딧 보기',
        backgroundColor: '#654CF0',
        textColor: '#FFFFFF',
        destination: { inAppLink: 'CREDIT' },
      },
    },
    comments: [
      ['식빵이는 운명이에요', 0],
      ['고양이 이름이 월월이라니 너무 헷갈려요 ㅋㅋㅋ', 3],
      ['↳ 그래서 좋아요', 2],
      ['데려와 주셔서 고마워요. 건강하게 지내길!', 0],
      ['호박이 한 표요. 가을에 태어난 것 같은 색이네요', 1],
    ],
  },
  'vote-one-thing': {
    title: '오늘 고마웠던 일 하나씩 적고 가요',
    content: '거창하지 않아도 좋아요. 댓글에 하나씩 남겨 주세요. 투표는 거들 뿐!',
    category: 'COUNSELING',
    choices: [
      ['나도 있었다', 8],
      ['이제 찾아볼게요', 3],
    ],
    voters: 97,
    hotFor: 2.2,
    comments: [],
  },
  'vote-camping-video': {
    title: '불멍 영상, 잠들기 전에 보시나요?',
    content: '두 시간짜리 모닥불 영상을 틀어 두면 잠이 잘 와요. 저만 그런가요?',
    category: 'SHOPPING',
    embeddedYoutubeUrl: 'https://www.youtube.com/watch?v=campfire001',
    choices: [
      ['저도 봐요', 4],
      ['빗소리가 더 좋아요', 5],
      ['조용해야 자요', 3],
    ],
    voters: 27,
    comments: [['빗소리에 빠지면 못 나와요', 1]],
  },
  'vote-lunch-alone': {
    title: '점심은 혼자 먹고 싶다고 말해도 될까요?',
    preContentImageUrls: [scene('lemon', 'bowl', 'headphones')],
    content: '팀 분위기는 좋은데 하루에 한 시간은 혼자 있고 싶어요. 서운해하지 않게 말하는 방법이 있을까요?',
    category: 'OFFICE',
    choices: [
      ['솔직하게 말한다', 6],
      ['일주일에 두 번만', 5],
      ['운동 간다고 한다', 4],
    ],
    voters: 63,
    revealDemoInfo: true,
    comments: [
      ['요즘은 다들 이해해요. 저도 수요일은 혼자 먹어요', 0],
      ['운동 간다고 했다가 진짜 운동하게 됐어요', 2],
    ],
  },
  'vote-exam-snack': {
    title: '시험 기간 밤샘 간식 최강자는?',
    content: '도서관에서 소리 안 나는 걸로요!',
    category: 'UNIV_STUDENT',
    closed: true,
    choices: [
      ['초콜릿', 6],
      ['젤리', 4],
      ['삶은 달걀', 1],
      ['잠이 보약', 5],
    ],
    voters: 71,
    comments: [
      ['삶은 달걀은 냄새가…', 0],
      ['마감됐네요! 저는 젤리였어요', 1],
    ],
  },
  'vote-new-year': {
    title: '올해 첫 목표, 지금도 하고 있나요?',
    content: '지난달까지 받은 투표예요. 결과를 보고 같이 힘내요.',
    category: 'COUNSELING',
    choices: [
      ['네, 아직!', 3],
      ['쉬는 중이에요', 5],
      ['목표가 뭐였죠?', 6],
    ],
    voters: 84,
    comments: [['목표를 다시 세우면 그날이 새해입니다', 1]],
  },
  'vote-adult-drinks': {
    title: '첫 잔은 무엇으로 시작하나요?',
    content: '어른들만의 이야기예요.',
    category: 'ADULT',
    anonymous: true,
    conditions: { useAgeScreening: true, manuallySelectAge: true, targetMinAge: 19, targetMaxAge: 0 },
    choices: [
      ['맥주', 6],
      ['막걸리', 3],
      ['물 먼저', 4],
    ],
    voters: 38,
    comments: [['물 먼저 마시면 다음 날이 달라요', 2]],
  },
  'vote-old-phone': {
    title: '3년 쓴 휴대폰, 배터리만 바꿀까요?',
    content: '화면도 속도도 멀쩡한데 오후 네 시면 꺼져요.',
    category: 'SHOPPING',
    choices: [
      ['배터리만 교체', 8],
      ['새 휴대폰', 3],
    ],
    voters: 34,
    imageUrls: [scene('sky', 'phone')],
    CTAButtonAfterParticipation: {
      text: '휴대폰 습관 조사 참여하기',
      textColor: '#FFFFFF',
      buttonColor: '#5B9FE6',
      destination: { researchId: 'project-banking-app' },
    },
    comments: [['배터리 갈고 2년 더 썼어요', 0]],
  },
  'vote-crush-sign': {
    title: '매일 커피를 사다 주는 동료, 그린라이트?',
    content: '제 취향도 정확히 기억해요. 그런데 팀원 모두에게 친절한 분이긴 해요…',
    category: 'GREEN_LIGHT',
    anonymous: true,
    choices: [
      ['그린라이트', 5],
      ['그냥 좋은 사람', 6],
      ['물어봐야 안다', 3],
    ],
    voters: 156,
    hotFor: 3.5,
    comments: [
      ['모두에게 사 주면 좋은 사람, 나만 사 주면 그린라이트', 1],
      ['↳ 정답이네요', 1],
      ['한번 먼저 사 드려 보세요. 표정을 보면 알 수 있어요', 2],
      ['후기 꼭 남겨 주세요!', 0],
    ],
  },
  'vote-late-friend': {
    title: '30분씩 늦는 친구와의 여행, 가도 될까요?',
    content: '기차를 타야 해요. 좋은 친구인데 시간 약속만은…',
    category: 'COUNSELING',
    choices: [
      ['약속을 한 시간 당겨 말한다', 8],
      ['그냥 다음 기차', 2],
      ['이번엔 혼자', 3],
    ],
    voters: 91,
    hotFor: 4.8,
    comments: [
      ['한 시간 당겨 말하면 딱 맞춰 와요. 경험담입니다', 0],
      ['출발 전날 같은 집에서 자는 방법도 있어요', 0],
    ],
  },
  'vote-noodle-water': {
    title: '라면 물, 정량 vs 조금 적게',
    content: '국물 한 숟갈이 인생을 바꿉니다.',
    category: 'FOOD',
    choices: [
      ['봉지에 적힌 대로', 4],
      ['조금 적게, 진하게', 6],
    ],
    voters: 203,
    hotFor: 6,
    imageUrls: [scene('peach', 'bowl')],
    comments: [
      ['조금 적게 넣고 달걀은 나중에!', 1],
      ['개발한 분들을 믿습니다. 정량이요', 0],
      ['↳ 정량파 반가워요', 0],
    ],
  },
  'vote-meeting-camera': {
    title: '화상 회의, 카메라 켜나요?',
    content: '모두 끄고 있으면 벽에 대고 말하는 기분이에요.',
    category: 'OFFICE',
    choices: [
      ['늘 켠다', 3],
      ['말할 때만', 6],
      ['고장 났다고 한다', 4],
    ],
    voters: 77,
    hotFor: 8.3,
    comments: [['제 카메라는 3년째 고장이에요', 2]],
  },
  'vote-first-class': {
    title: '1교시 수업, 신청한 과거의 나에게 한마디',
    content: '알람 다섯 개가 울리는 중입니다.',
    category: 'UNIV_STUDENT',
    choices: [
      ['왜 그랬어', 7],
      ['덕분에 하루가 길다', 2],
      ['내일은 꼭 간다', 5],
    ],
    voters: 64,
    hotFor: 10,
    imageUrls: [scene('night', 'alarm', 'cap')],
    comments: [['과거의 나는 늘 자신만만했다…', 0]],
  },
  'vote-gift-budget': {
    title: '친한 동료 결혼식, 축하는 얼마가 적당할까요?',
    content: '밥은 꼭 먹을 거예요. 매번 어려운 문제…',
    category: 'OFFICE',
    choices: [
      ['5만 원', 2],
      ['10만 원', 8],
      ['마음 가는 만큼', 4],
    ],
    voters: 110,
    hotFor: 12.5,
    comments: [
      ['밥 먹으면 10, 못 가면 5가 요즘 기준이래요', 1],
      ['금액보다 와 준 게 기억에 남아요', 2],
    ],
  },
}

/** Short ones from earlier weeks, the member's own among them. */
export const earlierVotes: [title: string, category: string, ...options: string[]][] = [
  ['찍먹 부먹 말고, 남은 소스는?', 'FOOD', '버린다', '밥에 비빈다'],
  ['양말은 짝을 맞춰 개나요?', 'BALANCE', '당연하죠', '신을 때 찾아요'],
  ['첫 출근 날 가방에 넣을 것', 'OFFICE', '슬리퍼', '텀블러', '여벌 양말'],
  ['수강 신청 성공률 높은 곳', 'UNIV_STUDENT', '집', '피시방', '학교 도서관'],
  ['비 오는 날 약속, 나갈까요?', 'COUNSELING', '나간다', '미룬다'],
  ['책갈피 대신 쓰는 것', 'SHOPPING', '영수증', '휴지', '접는다'],
  ['민트 초코에 대한 솔직한 마음', 'FOOD', '사랑해요', '치약이에요'],
  ['여행 가서 일찍 일어나기 vs 늦잠', 'BALANCE', '일찍', '늦잠'],
  ['상사와 엘리베이터 단둘이', 'OFFICE', '날씨 이야기', '휴대폰 보기', '계단으로 간다'],
  ['학식 최고의 메뉴', 'UNIV_STUDENT', '돈가스', '제육볶음', '라면'],
  ['옷장 정리는 언제 하나요?', 'SHOPPING', '계절마다', '이사할 때'],
  ['친구 생일, 12시에 연락하나요?', 'COUNSELING', '정각에', '아침에', '당일이면 됐죠'],
  ['김밥 꼬다리 먼저 vs 나중', 'FOOD', '먼저', '나중'],
  ['평생 커피 금지 vs 평생 빵 금지', 'BALANCE', '커피 금지', '빵 금지'],
  ['메일 끝인사 고르기', 'OFFICE', '감사합니다', '수고하세요', '좋은 하루 보내세요'],
  ['동아리는 몇 개가 적당할까요?', 'UNIV_STUDENT', '하나', '둘', '셋 이상'],
  ['새 신발, 비 오는 날 신나요?', 'SHOPPING', '아껴 둔다', '신는다'],
  ['혼자 노래방 가 보셨나요?', 'COUNSELING', '자주 가요', '아직이에요'],
  ['떡볶이에 꼭 넣는 것', 'FOOD', '달걀', '어묵', '치즈'],
  ['에어컨 온도 전쟁의 승자는?', 'OFFICE', '24도', '26도'],
  ['버스에서 자리 양보, 말없이 vs 말 걸고', 'BALANCE', '말없이', '말 걸고'],
  ['과제는 언제 시작하나요?', 'UNIV_STUDENT', '받은 날', '전날', '당일 새벽'],
  ['장바구니에 담고 며칠 기다리나요?', 'SHOPPING', '바로 산다', '사흘', '잊어버린다'],
  ['잠 안 올 때 하는 일', 'COUNSELING', '양 세기', '영상 보기', '일어나서 청소'],
  ['수박은 숟가락으로 vs 잘라서', 'FOOD', '숟가락', '잘라서'],
  ['한 달 휴가 vs 매주 금요일 휴무', 'BALANCE', '한 달 휴가', '금요일 휴무'],
]

/** What people were grateful for one day: enough for several pages of comments. */
export const gratitudes = [
  '버스 기사님이 기다려 주셨어요',
  '엄마가 반찬을 보내 주셨어요',
  '하늘이 정말 예뻤어요',
  '오랜만에 푹 잤어요',
  '동료가 커피를 사 줬어요',
  '잃어버린 장갑을 찾았어요',
  '강아지가 현관까지 마중 나왔어요',
  '시험이 끝났어요!',
  '아이가 처음으로 글씨를 썼어요',
  '엘리베이터를 잡아 준 이웃',
  '점심 메뉴가 딱 먹고 싶던 거였어요',
  '친구가 먼저 연락해 줬어요',
  '비 오기 전에 빨래를 걷었어요',
  '좋아하는 노래가 라디오에 나왔어요',
  '아픈 데 없이 하루가 갔어요',
  '할머니 목소리를 들었어요',
  '회의가 30분 일찍 끝났어요',
  '화분에 새싹이 났어요',
  '길 물어본 분이 끝까지 데려다줬어요',
  '저녁노을을 봤어요',
  '택배가 하루 일찍 왔어요',
  '따뜻한 물로 샤워했어요',
  '동생이 설거지를 해 놨어요',
  '책을 한 권 다 읽었어요',
  '지하철에 자리가 났어요',
  '칭찬을 들었어요. 쑥스럽지만 좋았어요',
  '고양이가 무릎에 올라왔어요',
  '운동을 미루지 않았어요',
  '빵집 마지막 소금빵이 제 거였어요',
  '오해가 풀렸어요',
  '아침에 일어났더니 눈이 왔어요',
  '선생님께 안부를 전했어요',
  '통장에 생각보다 돈이 남았어요',
  '퇴근길에 붕어빵을 만났어요',
  '아무 일도 없어서 고마웠어요',
  '남편이 도시락을 싸 줬어요',
  '오래 고민하던 걸 결정했어요',
  '병원 결과가 괜찮대요',
  '새로 산 이불이 포근해요',
  '옆자리 분이 우산을 씌워 줬어요',
  '첫 월급을 받았어요',
  '웃긴 영상을 보고 한참 웃었어요',
  '아빠가 사랑한다고 했어요',
  '여기 댓글을 읽으니 따뜻해졌어요',
]
