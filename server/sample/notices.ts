/*
 * Publishes the sample notices, two events and the banners by replacing those three lists of the
 * world. The texts and destinations are constants, and addSampleNotices adds what depends on the
 * moment or the place: creation times, ids and picture addresses. Banners and notifications refer
 * to notices by id, and pictures.ts draws the pictures by the paths built here, so ids, paths and
 * the order of entries have to agree across these files.
 */
import type { Destination } from '@/Model/destination'
import type { Notice } from '@/Model/operation'
import { here } from '../http/here'
import { timesBefore } from '../rules/ago'
import type { World } from '../world'

/** The first four are the guides that the app's own texts lead to. */
const notices: (Omit<Notice, 'createdAt' | 'imageUrls'> & { imageUrls?: string[] })[] = [
  {
    _id: '65c000000000000000000001',
    title: '톨바네에 오신 것을 환영해요',
    content:
      '톨바네에서는 프로젝트에 참여하고, 투표하고, 하루를 기록하며 크레딧을 모을 수 있어요.\n모은 크레딧은 선물로 바꾸거나 나만의 프로젝트를 여는 데 써 보세요.',
    row: { showOnHomeLanding: true, name: 'welcome-row', title: '톨바네가 처음이신가요? 1분 안에 알아보기' },
    bottomButton: {
      text: '1분 안에 알아보기',
      backgroundColor: '#654CF0',
      textColor: '#FFFFFF',
      destination: { inAppLink: 'GUIDE' },
    },
  },
  {
    _id: '65c000000000000000000002',
    title: '프로젝트(설문, 인터뷰) 진행 가이드',
    content:
      '1. 질문을 담은 폼을 준비해 주세요.\n2. 프로젝트를 등록하면 운영팀이 검수해요.\n3. 결제가 끝나면 참여자 모집이 시작돼요.',
    imageUrls: [
      here('/resources/notices/project-guide-1.png'),
      here('/resources/notices/project-guide-2.png'),
    ],
  },
  {
    _id: '65c000000000000000000003',
    title: '커뮤니티 활동 가이드',
    content: '서로의 고민에 한 표를 더해 주세요. 모두가 편안하도록 혐오와 비방은 가려질 수 있어요.',
  },
  {
    _id: '662da87cd3598b6d9ddf073f',
    title: '올바른 프로젝트 참여 방법',
    content:
      '아래 내용을 지키지 않은 참여는 무효 처리되어 크레딧이 지급되지 않을 수 있어요.\n\n1. 시작하기 전에 소요시간과 참여 요건을 확인해 주세요.\n\n2. 문항을 끝까지 읽고 솔직하게 답해 주세요. 모든 문항에 같은 번호로 답하면 무효 처리돼요.\n\n3. 한번 시작한 응답은 자리를 비우지 말고 한 번에 마쳐 주세요. 오랫동안 움직임이 없으면 참여가 자동으로 종료돼요.\n\n4. 답변을 제출한 뒤에는 참여 완료 안내가 나올 때까지 기다려 주세요.',
  },
  { _id: '65c000000000000000000004', title: '톨바네 사람들을 소개해요', contentUrl: here('/web/guide/user') },
  {
    _id: 'notice-student-event',
    title: '새 학기 응원 이벤트',
    content: '학생 인증을 마치고 첫 프로젝트에 참여하면 응원 쿠폰을 드려요.',
    imageUrls: [here('/resources/notices/student-event.png')],
    bottomButton: {
      text: '학생 메뉴로 가기',
      backgroundColor: '#654CF0',
      textColor: '#FFFFFF',
      destination: { inAppLink: 'STUDENT' },
    },
  },
  {
    _id: 'notice-delivery',
    title: '명절 연휴 배송 안내',
    content: '연휴 동안 교환하신 상품은 연휴가 끝난 뒤 차례대로 보내 드려요.',
  },
]

/**
 * Destinations by placement. The position in a list becomes the number in the banner's id and
 * picture: the second of COMMUNITY_AD, which leads to CREDIT, shows COMMUNITY_AD-2. Reordering a
 * list without the banners in pictures.ts would put the wrong words over a link.
 */
const banners: Record<string, Destination[]> = {
  RESEARCH_NOTICE: [{ noticeId: '65c000000000000000000002' }, { inAppLink: 'GUIDE' }],
  RESEARCH_PARTICIPATION: [{ inAppLink: 'FORTUNE' }],
  RESEARCH_UPLOAD_ESTIMATE_COST: [{ noticeId: '65c000000000000000000002' }],
  COMMUNITY_AD: [{ inAppLink: 'EMOTION' }, { inAppLink: 'CREDIT' }, { noticeId: 'notice-student-event' }],
  COMMUNITY_HOT: [{ noticeId: '65c000000000000000000003' }, { inAppLink: 'VOTE' }, { inAppLink: 'GUIDE' }],
  MYPAGE_NOTICE: [{ inAppLink: 'NOTICE' }],
  MYPAGE_AD: [{ inAppLink: 'FEEDBACK' }, { inAppLink: 'PARTNER' }],
  MYPAGE_STUDENT: [{ noticeId: 'notice-student-event' }],
}

/** What the operators publish: notices, an event and banners. */
export const addSampleNotices = (world: World) => {
  const ago = timesBefore(world.now())
  // The first notice is 60 days old and each next one nine days younger, down to 6 for the
  // seventh; an eighth would lie in the future. Reversing puts the newest first and the four
  // guides last, where addSampleNotifications takes them with slice(-4). The empty imageUrls
  // stands before the spread, so a notice with pictures keeps its own.
  world.notices = notices
    .map((notice, index) => ({ imageUrls: [], ...notice, createdAt: ago(60 - index * 9) }))
    .reverse()

  // One open event with all that its card needs, and one closed event with the bare minimum.
  world.events = [
    {
      _id: 'event-routine',
      name: 'event-routine',
      closed: false,
      showOnLanding: true,
      modalType: 'CARD',
      modalImageUrl: here('/resources/events/routine.png'),
      modalButtons: [
        {
          text: '오늘의 루틴 시작하기',
          backgroundColor: '#654CF0',
          textColor: '#FFFFFF',
          destination: { inAppLink: 'FORTUNE' },
        },
      ],
      destination: { inAppLink: 'FORTUNE' },
    },
    { _id: 'event-autumn', name: 'event-autumn', closed: true },
  ]

  // Flattens the table into one list, in which the banners of a placement stay together and in
  // order.
  world.banners = Object.entries(banners).flatMap(([placement, destinations]) =>
    destinations.map((destination, index) => ({
      _id: `banner-${placement}-${index + 1}`,
      placement,
      destination,
      imageUrls: [here(`/resources/banners/${placement}-${index + 1}.png`)],
    })),
  )
}
