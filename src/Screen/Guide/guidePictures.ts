/*
 * Holds the words and the picture for the steps between the first and the last. `GuideFeaturePage`
 * looks an entry up by the current step; the order of the tour comes from `allGuideSteps`, not
 * from the order here.
 */
import type { GuideStep } from './guideStore'

interface GuidePicture {
  title: string
  text: string
  /**
   * `require` of an image gives a numeric asset id in React Native.
   */
  picture: number
}

/**
 * The `Record` type demands an entry for each middle step, so a step added to the list without one
 * fails to compile. The paths must stay literal strings, since the bundler resolves them at build
 * time.
 */
export const guidePictures: Record<Exclude<GuideStep, 'FIRST' | 'LAST'>, GuidePicture> = {
  RESEARCH_PARTICIPATE: {
    title: '프로젝트에 참여하고\n크레딧을 받아보세요',
    text: '설문, 인터뷰, 실험까지. 나에게 맞는 프로젝트를 골라 의견을 들려주세요.',
    picture: require('./Picture/research-participate.webp'),
  },
  RESEARCH_UPLOAD: {
    title: '궁금한 게 있다면\n직접 프로젝트를 열어보세요',
    text: '누구에게, 언제까지, 몇 명에게 물어볼지 정하면 참여자를 모아 드려요.',
    picture: require('./Picture/research-upload.webp'),
  },
  RESEARCH_PAYMENT: {
    title: '모은 크레딧으로\n등록 비용을 낼 수 있어요',
    text: '카드나 계좌이체와 함께 크레딧을 현금처럼 쓸 수 있어요.',
    picture: require('./Picture/research-payment.webp'),
  },
  COMMUNITY_LANDING: {
    title: '커뮤니티에서\n요즘 이야기를 만나보세요',
    text: '다른 사람들은 어떻게 생각하는지 투표로 바로 확인해요.',
    picture: require('./Picture/community-landing.webp'),
  },
  COMMUNITY_VOTE: {
    title: '투표하면\n결과가 바로 보여요',
    text: '나와 같은 선택을 한 사람이 얼마나 되는지 볼 수 있어요.',
    picture: require('./Picture/community-vote.webp'),
  },
  COMMUNITY_COMMENT: {
    title: '댓글로\n생각을 나눠보세요',
    text: '어떤 선택을 한 사람의 댓글인지 함께 보여요. 익명으로도 쓸 수 있어요.',
    picture: require('./Picture/community-comment.webp'),
  },
  MYPAGE: {
    title: '내 활동과 크레딧은\n마이페이지에 모여요',
    text: '참여한 프로젝트와 투표, 크레딧 내역을 한눈에 확인해요.',
    picture: require('./Picture/mypage.webp'),
  },
  STORE: {
    title: '크레딧은 스토어에서\n선물로 바꿔보세요',
    text: '커피 한 잔부터 집으로 오는 선물까지 골라 담을 수 있어요.',
    picture: require('./Picture/store.webp'),
  },
  PARTNER: {
    title: '소속 단체가 있다면\n파트너 혜택을 누려보세요',
    text: '마이페이지에서 단체의 혜택과 공용 통장을 만나요.',
    picture: require('./Picture/partner.webp'),
  },
}
