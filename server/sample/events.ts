/*
 * Fills the world that it is given with sample data for earning credits, changing it in place and
 * returning nothing. The advertisements are stored first, each under an id made from its appkey;
 * obstacles and a finished mission then refer to some of them by the bare appkey. The lucky draw
 * and the weekly idol are single objects, so a second call replaces them.
 */
import type { World } from '../world'
import { scene, square } from './pictures'

/** The offerwall, the lucky draw, and last week's top earner. */
export const addSampleEvents = (world: World) => {
  const advertisements = [
    {
      appkey: 'walk-with-me',
      app_nm: '같이걷기 앱 설치하고 첫 산책 기록하기',
      ad_category: 'PINCRUX',
      credit: 500,
      action_plan: '앱을 설치하고 1,000걸음을 걸으면 완료돼요',
      add_img1: scene('mint', 'shoe', 'phone'),
      participantsNum: 812,
      context:
        '1. 참여하기를 눌러 앱을 설치해 주세요.\n2. 걸음 기록을 허용하고 산책을 시작해 주세요.\n3. 1,000걸음을 채우면 크레딧이 들어와요.\n\n이미 설치한 적이 있다면 크레딧을 받을 수 없어요.',
    },
    {
      appkey: 'fresh-basket',
      app_nm: '새벽장바구니 회원가입',
      ad_category: 'PINCRUX',
      credit: 1200,
      action_plan: '새로 가입하고 알림을 켜면 완료돼요',
      add_img2: scene('lemon', 'ecobag', 'bread'),
      participantsNum: 2034,
      context: '처음 가입하는 분만 참여할 수 있어요.\n가입한 뒤 알림 받기를 켜 주세요.',
    },
    {
      appkey: 'night-radio',
      app_nm: '밤라디오에서 사연 한 편 듣기',
      ad_category: 'PINCRUX',
      credit: 150,
      action_plan: '사연 한 편을 끝까지 들으면 완료돼요',
      add_img1: scene('night', 'moon', 'headphones'),
      participantsNum: 5000,
      context: '선착순 5,000명까지 참여할 수 있어요.',
    },
    {
      appkey: 'weekend-market',
      app_nm: '주말장터에서 첫 주문하기',
      ad_category: 'PINCRUX',
      credit: 2500,
      action_plan: '물건을 받고 구매를 확정하면 완료돼요',
      add_img1: scene('peach', 'bag', 'box'),
      participantsNum: 318,
      context:
        '1. 주말장터에 가입하고 첫 주문을 해 주세요.\n2. 물건을 받으면 구매를 확정해 주세요.\n3. 확정된 주문을 확인한 뒤 크레딧을 드려요.',
    },
  ]
  for (const advertisement of advertisements) {
    // The same id serves as the key and as a field of the record, for example
    // offerwall-night-radio. The obstacles and missions below don't use this prefix.
    const _id = `offerwall-${advertisement.appkey}`
    world.pincruxAdvertisements.set(_id, { _id, ...advertisement })
  }

  world.pincruxObstacles.set('night-radio', '21').set('weekend-market', '55')
  // The key joins a member and an appkey with a slash, so both parts must match entries that
  // exist.
  world.pincruxMissions.set('member-certified/weekend-market', { ticket: world.newId(), state: 'DONE' })

  world.luckyDraw = {
    code: 'CARD-OF-THE-DAY',
    name: '행운의 카드',
    prizes: [
      { name: '10크레딧', credit: 10 },
      { name: '50크레딧', credit: 50, imageUrl: square('lemon', 'credit') },
      { name: '300크레딧', credit: 300, imageUrl: square('lilac', 'gift') },
    ],
  }

  // The total has to equal the sum of its details: 4300 + 210 + 300 + 10 = 4820.
  world.weeklyIdol = {
    userNickname: '빵굽는사람',
    credit: 4820,
    creditDetails: [
      { label: '프로젝트 참여', credit: 4300 },
      { label: '오늘의 루틴', credit: 210 },
      { label: 'HOT 투표', credit: 300 },
      { label: '그 밖', credit: 10 },
    ],
    backgroundImageUrl: square('lemon', 'bread'),
  }
}
