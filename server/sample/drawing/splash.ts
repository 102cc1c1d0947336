/** What members see while the app starts: as high as a phone, calm below, where the app may have to add a word. */
import { white } from './colours'
import { type Motif, motifs } from './motifs'
import { circle, oval, star } from './pen'
import { svg, words } from './scenes'

const [width, height] = [390, 844]

const at = (thing: Motif, x: number, y: number, size: number, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size / 100}) translate(-50 -50)">${motifs[thing]}</g>`

const evening =
  `<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="#5f47e8"/><stop offset="1" stop-color="#a79bfa"/></linearGradient></defs>` +
  `<rect width="${width}" height="${height}" fill="url(#sky)"/>` +
  circle(330, 90, 170, 'rgba(255,255,255,.08)') +
  circle(330, 90, 100, 'rgba(255,255,255,.1)') +
  star(52, 96, 7, white) +
  star(352, 330, 9, white) +
  star(36, 420, 5, white)

const hill = oval(330, 900, 330, 190, '#8472f0') + oval(70, 920, 300, 170, '#6f5ae6')

/** The owl looks over its hill, with what it promises above it. */
const promise = (title: string[], things: string) =>
  svg(
    width,
    height,
    evening +
      words(['톨바네'], 32, 168, 20, '#eeebff', 700) +
      words(title, 32, 218, 31, white, 800) +
      things +
      at('owl', 195, 698, 190) +
      hill,
  )

export const splashes: Record<string, string> = {
  SPLASH_IMAGE: svg(
    width,
    height,
    evening +
      circle(195, 372, 130, 'rgba(255,255,255,.16)') +
      at('owl', 195, 372, 190) +
      `<g text-anchor="middle">${words(['톨바네'], 195, 556, 34, white, 800)}</g>` +
      hill,
  ),
  SPLASH_IMAGE_A: promise(
    ['소소하지만', '확실한 보상'],
    at('credit', 84, 430, 74, -12) + at('credit', 300, 400, 52, 10) + at('gift', 236, 506, 92, 6),
  ),
  SPLASH_IMAGE_B: promise(
    ['소통하며', '보상받는 커뮤니티'],
    at('chat', 108, 440, 112, -6) + at('balance', 286, 490, 92, 6) + at('credit', 316, 376, 44, 10),
  ),
}
