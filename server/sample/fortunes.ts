/*
 * Composes a day's fortune by arithmetic over two fixed lists, so the same date and birth year
 * give the same texts each time. The date becomes a day number and the birth year one of twelve
 * animals, and both shift the place in each list.
 */
import { DAY } from '@/Model/durations'
import type { ZodiacFortune } from '@/Model/operation'

/** A title, then what it means; the first full stop stands between them. */
const generals = [
  '막힌 길이 열리는 날. 미뤄 둔 연락 하나가 뜻밖의 기회를 데려와요. 먼저 안부를 건네 보세요.',
  '천천히 걸을수록 멀리 가는 날. 서두르면 놓치는 것이 생겨요. 중요한 결정은 점심 이후가 좋아요.',
  '작은 친절이 크게 돌아오는 날. 먼저 양보한 자리에 좋은 사람이 앉을 거예요.',
  '정리할수록 가벼워지는 날. 책상 위부터 비워 보세요. 잊고 있던 물건이 반가운 소식이 돼요.',
  '귀가 밝아지는 날. 오늘 들은 말 가운데 하나가 고민의 답이 될 거예요.',
  '주머니가 든든해지는 날. 새는 지출을 막으면 생각보다 많이 남아요. 충동구매는 내일로 미뤄요.',
  '웃음이 약이 되는 날. 가벼운 농담 한마디가 어색한 사이를 풀어 줘요.',
  '몸의 신호를 듣는 날. 물 한 잔과 십 분 산책이 오후를 바꿔요.',
  '새로운 취미가 눈에 들어오는 날. 잘하지 못해도 괜찮으니 가볍게 시작해 보세요.',
  '기다린 만큼 받는 날. 조용히 해 온 일이 드디어 눈에 띄어요.',
  '약속이 겹치기 쉬운 날. 일정을 한 번 더 확인하면 하루가 순해져요.',
  '마음이 넓어지는 날. 지난 서운함을 내려놓으면 밤에 잠이 잘 와요.',
]

const details = [
  '오래된 친구에게서 반가운 연락이 와요. 저녁 약속을 비워 두세요.',
  '집중력이 좋은 하루예요. 어려운 일부터 시작하면 일찍 끝나요.',
  '가족과 나누는 이야기 속에 힌트가 있어요. 식사를 함께해 보세요.',
  '조금 느려도 괜찮아요. 꼼꼼함이 오늘의 무기가 돼요.',
  '새 신발을 신은 것처럼 발걸음이 가벼워요. 평소와 다른 길로 걸어 보세요.',
  '말보다 글이 잘 통하는 날이에요. 고마운 마음은 짧은 메시지로 전해요.',
  '작은 지출이 큰 기쁨이 돼요. 나를 위한 간식 하나쯤은 괜찮아요.',
]

/** The same all day for the years of one zodiac animal, and another one tomorrow. */
export const fortuneOf = (date: string, birthYear: number): ZodiacFortune => {
  const day = Math.floor(Date.parse(date) / DAY)
  // 1996 gives 2004 % 12 = 0 and 1997 gives 1. The factor 5 below shares no divisor with the
  // twelve generals, so on one day no two animals get the same one.
  const animal = (birthYear + 8) % 12
  // For 1996 these are 1900, 1912, 1924 and so on, cut off at the year of the date.
  const years = Array.from(
    { length: 17 },
    (_, index) => 1900 + ((birthYear - 1900) % 12) + index * 12,
  ).filter(year => year <= Number(date.slice(0, 4)))
  return {
    date,
    general: generals[(day + animal * 5) % generals.length],
    details: Object.fromEntries(
      years.map((year, index) => [`${year}`, details[(day + animal + index * 3) % details.length]]),
    ),
  }
}
