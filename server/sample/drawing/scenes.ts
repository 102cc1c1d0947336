/*
 * Composes whole SVG pictures, as strings, out of motifs and lines of text: a scene, a wide banner
 * and a tall poster. Each begins with its tinted ground, since SVG paints in the order of the
 * markup and the ground would hide whatever came before it. Motifs are then scaled from their
 * square of 100 to the wanted size around a centre point, and svg wraps the result. No state is
 * kept between calls.
 */
import { ink, purple, type Tone, tones, white } from './colours'
import { type Motif, motifs } from './motifs'
import { circle, oval } from './pen'

/**
 * Family names with spaces stand in single quotes because the list goes into an attribute with
 * double quotes.
 */
const font = "Pretendard, 'Noto Sans KR', 'Apple SD Gothic Neo', 'Malgun Gothic', NanumGothic, sans-serif"

export const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`

/**
 * Here x and y are the motif's centre, while its group is moved by the upper left corner, hence
 * the half size taken off. The shadow comes first, so the motif stands on it.
 */
const place = (motif: Motif, x: number, y: number, size: number) =>
  oval(x, y + size * 0.5, size * 0.36, size * 0.05, 'rgba(51,50,90,.12)') +
  `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 100})">${motifs[motif]}</g>`

/** Soft light. */
const ground = (tone: Tone, width: number, height: number) => {
  const [from, to] = tones[tone]
  const light = `rgba(255,255,255,${tone === 'night' ? 0.08 : 0.35})`
  return (
    `<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>` +
    `<rect width="${width}" height="${height}" fill="url(#g)"/>` +
    circle(width * 0.12, height * 0.9, height * 0.42, light) +
    circle(width * 0.92, height * 0.12, height * 0.34, light)
  )
}

const farDots = (width: number, height: number) =>
  circle(width * 0.22, height * 0.2, height * 0.018, white) +
  circle(width * 0.87, height * 0.88, height * 0.022, white) +
  circle(width * 0.7, height * 0.16, height * 0.014, white)

/** Letters are drawn as exact shapes: a browser then lays them out once, not anew for each size of the picture. */
export const words = (lines: string[], x: number, y: number, size: number, colour: string, weight = 700) =>
  lines
    .map(
      (text, index) =>
        `<text text-rendering="geometricPrecision" x="${x}" y="${y + index * size * 1.3}" font-family="${font}" font-size="${size}" font-weight="${weight}" fill="${colour}">${text}</text>`,
    )
    .join('')

/** One to three things side by side, in the middle, so that a picture may be cut at any edge. */
export const drawScene = (tone: Tone, things: Motif[], width = 480, height = 320) => {
  // Three things at 480 by 320 get min(179.2, 128), so 128 each, with centres at 96.64, 240 and
  // 383.36. An empty list divides by zero, which gives Infinity; the height then decides, and just
  // the background is drawn.
  const size = Math.min(height * 0.56, (width * 0.8) / things.length)
  const first = width / 2 - ((things.length - 1) * size * 1.12) / 2
  const placed = things.map((thing, index) => place(thing, first + index * size * 1.12, height / 2, size))
  return svg(width, height, ground(tone, width, height) + farDots(width, height) + placed.join(''))
}

export interface BannerWords {
  tone: Tone
  thing: Motif
  title: string
  text: string
}

export const drawBanner = ({ tone, thing, title, text }: BannerWords, width = 960, height = 240) => {
  const isDark = tone === 'night'
  return svg(
    width,
    height,
    ground(tone, width, height) +
      farDots(width, height) +
      words([text], 56, height / 2 - 26, 28, isDark ? '#dcd7ff' : '#6b6a8e', 500) +
      words([title], 56, height / 2 + 28, 40, isDark ? white : ink) +
      place(thing, width - height * 0.56, height / 2, height * 0.72),
  )
}

/** Portrait, with its words above the picture. */
export const drawPoster = (tone: Tone, title: string[], text: string[], things: Motif[], height = 800) => {
  const isDark = tone === 'night'
  const width = 640
  const size = things.length > 1 ? 220 : 330
  const first = width / 2 - ((things.length - 1) * size * 1.1) / 2
  // The 68 for each title line matches the step in words, 52 times 1.3. A title of two lines has
  // its last baseline at 195.6, and the text starts at 278.
  return svg(
    width,
    height,
    ground(tone, width, height) +
      words(title, 56, 128, 52, isDark ? white : ink, 800) +
      words(text, 56, 142 + title.length * 68, 28, isDark ? '#dcd7ff' : '#6b6a8e', 500) +
      things.map((thing, index) => place(thing, first + index * size * 1.1, 560, size)).join('') +
      `<rect x="56" y="60" width="44" height="8" rx="4" fill="${purple}"/>`,
  )
}
