import { digitStandizer } from '@/Helper/text'
import { OPERATION_RESOURCE_PREFIX } from '@/Model/settings'

const FIRST_YEAR = 2020

/** The twelve animals, each with the year by which its fortune is asked for. */
export const zodiacCards = [
  '쥐띠 (子)',
  '소띠 (丑)',
  '호랑이띠 (寅)',
  '토끼띠 (卯)',
  '용띠 (辰)',
  '뱀띠 (巳)',
  '말띠 (午)',
  '양띠 (未)',
  '원숭이띠 (申)',
  '닭띠 (酉)',
  '개띠 (戌)',
  '돼지띠 (亥)',
].map((label, place) => ({ label, year: FIRST_YEAR + place }))

export const getZodiacPicture = (year: number) => ({
  uri: `${OPERATION_RESOURCE_PREFIX}/zodiacs/zodiac${digitStandizer(((year - 4) % 12) + 1)}.png`,
})

/** The first sentence stands as the title, what follows on its line as the text. */
export const splitFortune = (general: string) => {
  const [, title, body] = /^([\s\S]*?)\.(.+)/.exec(general) ?? []
  return title === undefined ? { title: general } : { title, body }
}
