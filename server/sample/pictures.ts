/*
 * Draws the app's pictures as SVG at the moment their path is asked for. drawPicture takes the
 * prefix off the path, and draw tries one table after another: icons, squares, posters, scenes,
 * banners, splashes, emotions and zodiac animals. What none of them knows goes to drawAsked, which
 * reads tone and motifs from the path itself, in the form that scene and square write. The keys of
 * the tables are paths without an extension and have to match the addresses that the sample data
 * uses.
 */
import { here } from '../http/here'
import { type Tone, tones } from './drawing/colours'
import { emotions, zodiac } from './drawing/faces'
import { type Motif, motifs } from './drawing/motifs'
import { type BannerWords, drawBanner, drawPoster, drawScene, svg } from './drawing/scenes'
import { splashes } from './drawing/splash'

/** The address of a picture of some things, which is drawn when somebody asks for it. */
export const scene = (tone: Tone, ...things: Motif[]) =>
  here(`/resources/scenes/${tone}/${things.join('+')}.svg`)
/**
 * Goes with the pattern in drawAsked: a change to the form of this address has to be made there
 * too.
 */
export const square = (tone: Tone, thing: Motif) => here(`/resources/squares/${tone}/${thing}.svg`)

/** Things on nothing, by path. */
const icons: Record<string, Motif> = {
  'votes/categories/COUNSELING': 'worry',
  'votes/categories/GREEN_LIGHT': 'greenlight',
  'votes/categories/BALANCE': 'balance',
  'votes/categories/OFFICE': 'briefcase',
  'votes/categories/UNIV_STUDENT': 'cap',
  'votes/categories/FOOD': 'bowl',
  'votes/categories/SHOPPING': 'bag',
  'votes/categories/ADULT': 'adult',
  'votes/categories/UNDEFINED': 'chat',
  'votes/event/SYMBOL': 'goldenbalance',
  'home-landing/guide-paper': 'paper',
  'home-landing/guide-chart': 'chart',
  'home-landing/guide-chat': 'chat',
  'products/login-chicken': 'chicken',
  'products/login-coffee': 'icedcoffee',
  'products/login-hamburger': 'hamburger',
  'products/login-icecream': 'icecream',
  'products/login-megabox': 'popcorn',
  'products/login-naverpay': 'card',
}

/**
 * One motif on a coloured square, 320 by 320. The keys order-1 to order-5 belong to the five
 * orders that ordersOf makes, in the same sequence.
 */
const squares: Record<string, [Tone, Motif]> = {
  'products/coffee': ['peach', 'icedcoffee'],
  'products/icecream': ['rose', 'icecream'],
  'products/hamburger': ['lemon', 'hamburger'],
  'products/chicken': ['lemon', 'chicken'],
  'products/movie': ['lilac', 'popcorn'],
  'products/blanket': ['sky', 'blanket'],
  'products/calendar': ['mint', 'calendar'],
  'products/order-1': ['sky', 'blanket'],
  'products/order-2': ['peach', 'mug'],
  'products/order-3': ['mint', 'ecobag'],
  'products/order-4': ['lemon', 'calendar'],
  'products/order-5': ['peach', 'coffee'],
  'partners/lab': ['mint', 'flask'],
  'partners/association': ['sky', 'book'],
  'partners/partner-lab/logo': ['mint', 'flask'],
  'partners/partner-startup/logo': ['lemon', 'laptop'],
}

const scenes: Record<string, [Tone, ...Motif[]]> = {
  'share/research': ['lilac', 'clipboard'],
  'share/partner-registration': ['sky', 'owl'],
  'share/vote': ['lemon', 'balance'],
  'share/gift': ['rose', 'gift'],
  'share/flower': ['mint', 'flower'],
  'share/letter': ['peach', 'letter'],
  'share/delivery': ['sky', 'box'],
}

/**
 * The key is a placement and the position, counted from 1, of a destination in the banners of
 * notices.ts. The words here have to suit the destination at that position.
 */
const banners: Record<string, BannerWords> = {
  'RESEARCH_NOTICE-1': {
    tone: 'lilac',
    thing: 'clipboard',
    title: '내 설문, 어떻게 올리죠?',
    text: '프로젝트 진행 가이드',
  },
  'RESEARCH_NOTICE-2': {
    tone: 'mint',
    thing: 'owl',
    title: '톨바네 처음 사용 설명서',
    text: '1분이면 충분해요',
  },
  'RESEARCH_PARTICIPATION-1': {
    tone: 'night',
    thing: 'moon',
    title: '오늘의 운세 보고 10크레딧',
    text: '매일 아침 7시에 바뀌어요',
  },
  'RESEARCH_UPLOAD_ESTIMATE_COST-1': {
    tone: 'sky',
    thing: 'chart',
    title: '비용이 궁금하다면',
    text: '방식별 차이를 알아보세요',
  },
  'COMMUNITY_AD-1': {
    tone: 'rose',
    thing: 'letter',
    title: '오늘 마음은 어땠나요?',
    text: '한 번 누르면 감정 일기 끝',
  },
  'COMMUNITY_AD-2': {
    tone: 'lemon',
    thing: 'credit',
    title: '이만큼이나 모았어요',
    text: '내 크레딧 내역 보기',
  },
  'COMMUNITY_AD-3': {
    tone: 'sky',
    thing: 'cap',
    title: '새 학기 응원 이벤트',
    text: '학생 인증하고 쿠폰 받기',
  },
  'COMMUNITY_HOT-1': {
    tone: 'peach',
    thing: 'chat',
    title: 'HOT 투표가 되는 법',
    text: '커뮤니티 활동 가이드',
  },
  'COMMUNITY_HOT-2': {
    tone: 'lilac',
    thing: 'balance',
    title: '오늘의 한 표는 어디로?',
    text: '하루 한 번 10크레딧',
  },
  'COMMUNITY_HOT-3': {
    tone: 'mint',
    thing: 'gift',
    title: '모은 크레딧, 어디에 쓰죠?',
    text: '톨바네 사용 설명서',
  },
  'MYPAGE_NOTICE-1': {
    tone: 'lilac',
    thing: 'microphone',
    title: '톨바네 새 소식',
    text: '공지사항 모아 보기',
  },
  'MYPAGE_AD-1': {
    tone: 'peach',
    thing: 'letter',
    title: '불편한 점을 들려주세요',
    text: '한 줄이어도 좋아요',
  },
  'MYPAGE_AD-2': {
    tone: 'sky',
    thing: 'briefcase',
    title: '우리 팀도 파트너가 될까?',
    text: '공용 통장으로 함께 쓰는 크레딧',
  },
  'MYPAGE_STUDENT-1': {
    tone: 'lemon',
    thing: 'cap',
    title: '새 학기 응원 이벤트',
    text: '학생이라면 놓치지 마세요',
  },
}

/**
 * Each entry is the list of arguments for drawPoster and is spread into the call, so the order of
 * its parts matters.
 */
const posters: Record<string, Parameters<typeof drawPoster>> = {
  'events/routine': [
    'lilac',
    ['하루 세 번,', '30크레딧'],
    ['운세 보고, 투표하고,', '오늘의 감정을 남겨요'],
    ['moon', 'balance'],
    // As high as the window that shows it, 7 to 10.
    914,
  ],
  'notices/project-guide-1': [
    'sky',
    ['질문을 모아', '폼을 만들어요'],
    ['자주 쓰는 폼 서비스면 돼요', '참여 링크만 준비해 주세요'],
    ['clipboard'],
  ],
  'notices/project-guide-2': [
    'mint',
    ['검수가 끝나면', '바로 모집 시작'],
    ['보통 하루 안에 답을 드려요', '결과는 알림으로 알려 드려요'],
    ['chart', 'owl'],
  ],
  'notices/student-event': [
    'lemon',
    ['새 학기를', '응원해요!'],
    ['학생 인증을 마치고', '첫 프로젝트에 참여해 보세요'],
    ['cap', 'book'],
  ],
}

/**
 * These words come out of a requested path. Object.hasOwn looks at the table's own keys only, so a
 * word such as "constructor", which every plain object inherits, does not pass as a tone.
 */
const isTone = (word: string): word is Tone => Object.hasOwn(tones, word)
const isMotif = (word: string): word is Motif => Object.hasOwn(motifs, word)
/**
 * Gives undefined for a key that the table doesn't hold itself, inherited names included, so draw
 * can go on to the next table.
 */
const lookUp = <Entry>(record: Record<string, Entry>, key: string) =>
  Object.hasOwn(record, key) ? record[key] : undefined
const onNothing = (drawing: string) => svg(100, 100, drawing)

/** `scenes/lilac/cat+bread.svg` and `squares/sky/cat.svg` say themselves what is to be seen. */
const drawAsked = (path: string) => {
  // For "scenes/lilac/cat+bread.svg" this yields "scenes", "lilac" and "cat+bread". The pattern
  // spans the whole path, so further folders or another extension don't match.
  const [, kind, tone = '', words = ''] = /^(scenes|squares)\/(\w+)\/([\w+]+)\.svg$/.exec(path) ?? []
  // The cut to three comes before the filter: an unknown word uses up one of the three places, and
  // a fourth word is never drawn in its stead.
  const things = words.split('+').slice(0, 3).filter(isMotif)
  if (!isTone(tone) || things.length === 0) return undefined
  // A square has its size given here, while a scene takes the default size of drawScene.
  return kind === 'scenes' ? drawScene(tone, things) : drawScene(tone, things, 320, 320)
}

const draw = (path: string) => {
  // Only .png and .jpg are taken off. An address ending in .svg keeps its extension, which
  // drawAsked needs in order to recognise it.
  const name = path.replace(/\.(png|jpg)$/, '')
  // The part after the last slash; without a slash lastIndexOf gives -1 and the whole name
  // remains.
  const file = name.slice(name.lastIndexOf('/') + 1)
  const icon = lookUp(icons, name)
  if (icon) return onNothing(motifs[icon])
  // The empty list stands in for a missing entry, so that taking it apart gives undefined instead
  // of throwing.
  const [squareTone, thing] = lookUp(squares, name) ?? []
  if (squareTone && thing) return drawScene(squareTone, [thing], 320, 320)
  const poster = lookUp(posters, name)
  if (poster) return drawPoster(...poster)
  const [sceneTone, ...things] = lookUp(scenes, name) ?? []
  if (sceneTone) return drawScene(sceneTone, things, 800, 400)
  // Banners, splashes and emotions are keyed by file name alone. The check of the folder keeps a
  // file of the same name elsewhere from being taken for one of them.
  const banner = name.startsWith('banners/') && lookUp(banners, file)
  if (banner) return drawBanner(banner, 960, bannerHeight(file))
  const splash = name.startsWith('etc/') && lookUp(splashes, file)
  if (splash) return splash
  const emotion = name.startsWith('operation/daily-emotions/') && lookUp(emotions, file)
  if (emotion) return onNothing(emotion)
  // "zodiac01" gives index 0. For any other kind of path the number is NaN, and for "zodiac00" the
  // index is -1; neither finds an animal, so the path goes on to drawAsked.
  const animal = zodiac[Number(/^operation\/zodiacs\/zodiac(\d\d)$/.exec(name)?.[1]) - 1]
  return animal ? onNothing(animal) : drawAsked(path)
}

/** Each place of the app has banners of its own shape. */
const bannerHeight = (file: string) => {
  // The width is 960 for each of them. MYPAGE_AD-2 is 411 high, COMMUNITY_HOT-1 is 320 and
  // MYPAGE_STUDENT-1 is 240.
  if (file.startsWith('MYPAGE_AD')) return 411
  return file.startsWith('COMMUNITY_') ? 320 : 240
}

/** The picture that lies at a path, such as "/resources/votes/event/SYMBOL.png"; nothing when there is none. */
export const drawPicture = (path: string): { type: string; content: string } | undefined => {
  const content = draw(path.replace('/resources/', ''))
  // The type is SVG even when the path ends in .png, so whoever serves the picture has to go by
  // this type and not by the extension.
  return content ? { type: 'image/svg+xml', content } : undefined
}
