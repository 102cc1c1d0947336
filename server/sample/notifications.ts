/*
 * Writes the notifications of one sample member, in three categories, out of what the other sample
 * functions have already put into the world. It reads the member's participations and orders as
 * well as the projects, votes, comments, notices and products, so it has to run after all of those
 * are added. First the news of each category is gathered in no special order, then one loop at the
 * end sorts it and fills in the fields that each notification shares. Without the member
 * 'member-certified' nothing is written.
 */
import type { Notification, NotificationCategory } from '@/Model/notification'
import { here } from '../http/here'
import { timesBefore } from '../rules/ago'
import type { World } from '../world'

/**
 * What an entry has to say for itself; the loop at the end supplies the id, the owner, the
 * category and the read state.
 */
type News = Partial<Notification> & Pick<Notification, 'title' | 'content' | 'createdAt'>

/** What the member with the long histories has heard, longer than one page of each list. All of it has happened. */
export const addSampleNotifications = (world: World) => {
  const ago = timesBefore(world.now())
  const member = world.members.get('member-certified')
  if (!member) return
  const { researchParticipations, voteParticipations, notifications } = member.activities
  // Takes only the text and the time of a comment, so that its other fields don't spread into the
  // notification. The default steps in when the lookup finds no comment or reply, where taking
  // undefined apart would throw.
  const said = ({ content, createdAt } = { content: '', createdAt: '' }) => ({ content, createdAt })
  const isOwn = ({ authorId }: { authorId: string }) => authorId === member.user._id
  // An id that the world doesn't know becomes an empty list and drops out in flatMap. Hidden
  // projects are left out as well, so no news leads to one.
  const projects = ['project-fridge', ...researchParticipations.map(({ researchId }) => researchId)]
    .flatMap(researchId => world.researches.get(researchId) ?? [])
    .filter(({ hidden }) => !hidden)
  const votes = voteParticipations
    .flatMap(({ voteId }) => world.votes.get(voteId) ?? [])
    // The answer there is news enough.
    .filter(({ _id }) => _id !== 'vote-one-thing')

  // Where an entry tells of a comment, project, vote, order, notice or product, it takes over the
  // time of that thing, so the two agree. Entries with a fixed age have to be kept in step by
  // hand: 15 and 24 days are the ages that addSampleNotices gives to the student event and the
  // introduction.
  const news: Record<NotificationCategory, News[]> = {
    RESEARCH: [
      {
        type: 'NEW_COMMENT_TO_RESEARCH',
        title: '프로젝트에 새 댓글이 달렸어요',
        ...said(world.researchComments.get('project-small-library')?.at(-1)),
        detail: '동네 책방에 바라는 점 한 가지',
        researchId: 'project-small-library',
      },
      {
        type: 'NEW_REPLY_TO_RESEARCH',
        title: '내 댓글에 답글이 달렸어요',
        ...said(world.researchComments.get('project-first-day')?.find(isOwn)?.replies[0]),
        detail: '첫 출근 날, 무엇이 가장 떨렸나요?',
        researchId: 'project-first-day',
      },
      ...projects.map(({ _id: researchId, title: content, createdAt }) => ({
        title: '참여할 수 있는 새 프로젝트',
        content,
        researchId,
        createdAt,
      })),
    ],
    VOTE: [
      {
        type: 'NEW_REPLY_TO_VOTE',
        title: '내 댓글에 답글이 달렸어요',
        ...said(world.voteComments.get('vote-one-thing')?.find(isOwn)?.replies?.[0]),
        detail: '오늘 고마웠던 일 하나씩 적고 가요',
        voteId: 'vote-one-thing',
      },
      {
        title: 'HOT 투표가 도착했어요',
        content: '단톡방에서 마지막 말은 누가 하나요?',
        voteId: 'vote-thumbs-up',
        createdAt: world.votes.get('vote-thumbs-up')?.beenHotAt ?? '',
      },
      {
        type: 'NEW_COMMENT_TO_VOTE',
        title: '내 투표에 새 댓글이 달렸어요',
        ...said(world.voteComments.get('vote-golden-seat')?.[0]),
        detail: '버스에서 명당자리는 어디?',
        voteId: 'vote-golden-seat',
      },
      ...votes.map(({ _id: voteId, title: content, createdAt }) => ({
        title: '새 투표가 올라왔어요',
        content,
        voteId,
        createdAt,
      })),
    ],
    ETC: [
      {
        title: '이번 주 소식',
        content: '톨바네의 새로운 소식을 확인해 보세요',
        destination: { inAppLink: 'NOTICE' },
        createdAt: ago(0.05),
      },
      // Leads nowhere but to its own text.
      {
        title: '늘 함께해 주셔서 고마워요',
        content: '오늘도 편안한 하루 보내세요. 톨바네가 응원할게요.',
        createdAt: ago(0.8),
      },
      {
        title: '크레딧이 들어왔어요',
        content: '받은 크레딧을 확인해 보세요',
        inAppLink: 'CREDIT',
        createdAt: ago(2),
      },
      {
        title: '새 학기 응원 이벤트가 열렸어요',
        content: '학생 인증을 마치고 응원 쿠폰을 받아 보세요',
        destination: { noticeId: 'notice-student-event' },
        createdAt: ago(15),
      },
      {
        title: '톨바네 사람들을 소개해요',
        content: '함께하는 분들의 이야기를 읽어 보세요',
        destination: { outerLink: here('/web/guide/user') },
        createdAt: ago(24),
      },
      {
        type: 'WIN_EXTRA_CREDIT',
        title: '추가 크레딧에 당첨되었어요',
        content: '12,000크레딧을 받았어요',
        detail: '가을맞이 이벤트',
        destination: { inAppLink: 'CREDIT' },
        createdAt: ago(60.5),
      },
      ...member.orders
        .filter(({ paidAt }) => paidAt)
        .map(({ lineItems: [{ name }], createdAt }) => ({
          title: '주문이 접수되었어요',
          content: name,
          screen: 'MypageCommerceOrderListScreen',
          createdAt,
        })),
      // The guides are the oldest.
      ...world.notices.slice(-4).map(({ _id: noticeId, title: content, createdAt }) => ({
        title: '새 안내가 올라왔어요',
        content,
        noticeId,
        createdAt,
      })),
      ...[...world.products.values()].map(({ name: content, createdAt }) => ({
        title: '스토어에 새 상품이 들어왔어요',
        content,
        screen: 'StoreLandingScreen',
        createdAt,
      })),
    ],
  }
  // The times are compared as strings, which gives the right order as long as they share one ISO
  // format. Ids are numbered after sorting, so notification-VOTE-1 is the newest vote news.
  for (const category of ['RESEARCH', 'VOTE', 'ETC'] as const) {
    // The empty type stands before the spread and yields to an entry's own; the fields after the
    // spread win over it. Only the two newest of each category, index 0 and 1, are left unread.
    notifications[category] = news[category]
      .sort((one, other) => (one.createdAt < other.createdAt ? 1 : -1))
      .map((each, index) => ({
        type: '',
        ...each,
        _id: `notification-${category}-${index + 1}`,
        userId: member.user._id,
        category,
        checked: index > 1,
        pulledupAt: each.createdAt,
      }))
  }
}
