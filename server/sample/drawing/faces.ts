/** Faces, each in a square of 100 by 100: the nine emotions of the diary, and the twelve animals of the fortune. */
import { blue, brown, coral, cream, grey, ink, mint, pink, red, sand, white, yellow } from './colours'
import { both, circle, heart, line, oval, shape } from './pen'

/**
 * The pieces are joined as text, and what comes later is painted over what came before: first the
 * disc, which leaves a margin of 8 on every side of the square, then a pale shine at the upper
 * left, then the features. Features therefore cover the shine where they meet it, and inside them
 * the order counts too: in SURPRISE the white of the eye has to come before its pupil.
 */
const face = (colour: string, features: string) =>
  circle(50, 50, 42, colour) + oval(36, 24, 12, 6, 'rgba(255,255,255,.35)') + features
/**
 * Only the left eye is placed here, and both supplies its partner, so pieces handed to it are
 * drawn for the left half. ANGER and SADNESS share these eyes; the other emotions draw their own.
 */
const eyes = both(circle(35, 46, 5, ink))
/**
 * The colour is the shared red, #ef5d68, written as 239, 93, 104 so that it can be given 35
 * percent opacity and let the colour of the face through. It doesn't follow when red changes in
 * colours.ts.
 */
const blush = both(oval(25, 58, 6, 4, 'rgba(239,93,104,.35)'))

/** By the value that the diary keeps. */
export const emotions: Record<string, string> = {
  LOVE: face(pink, heart(34, 42, 12.4, red) + heart(66, 42, 12.4, red) + line('M36 62q14 14 28 0')),
  SURPRISE: face(yellow, both(circle(35, 44, 8, white) + circle(35, 44, 4, ink)) + oval(50, 68, 7, 9, ink)),
  ANGER: face('#f4716b', both(line('M26 34 42 41')) + eyes + line('M38 69q12-9 24 0')),
  JOY: face(
    '#ffd257',
    both(line('M27 46q8-10 16 0')) +
      blush +
      shape('M33 58h34a17 17 0 0 1-34 0Z', ink) +
      oval(50, 72, 8, 4, coral),
  ),
  GUILT: face(
    '#b9a5ea',
    both(line('M28 36 41 31')) +
      both(line('M29 47h13')) +
      line('M40 66q5-5 10 0t10 0') +
      shape('M80 26q8 12 0 16-8-4 0-16Z', blue),
  ),
  SADNESS: face(
    '#7fb5ee',
    both(line('M27 38 40 33')) +
      eyes +
      line('M38 68q12-10 24 0') +
      shape('M32 54q7 11 0 15-7-4 0-15Z', white),
  ),
  ANTICIPATION: face(
    '#ffb968',
    both(circle(35, 46, 8, ink) + circle(38, 43, 3, white) + circle(32, 49, 1.5, white)) +
      blush +
      line('M40 62q10 10 20 0'),
  ),
  BOTHER: face(
    '#b3bccb',
    both(line('M27 46h15', ink, 5)) + line('M40 66h20') + line('M70 20h10l-10 10h10', white, 3),
  ),
  FEAR: face(
    '#8fd3c5',
    both(line('M27 33q7-5 14-2') + circle(35, 46, 7, white) + circle(35, 47, 3, ink)) +
      line('M34 67l6-5 6 5 6-5 6 5 6-5'),
  ),
}

/**
 * The gap is measured from the middle at 50, so the eyes stand twice as far apart: the default 14
 * puts them at 36 and 64. The monkey passes 11 to get 39 and 61, which centres each eye on the
 * light patch around it, and the pig passes 16 for its broad head.
 */
const dots = (y = 48, gap = 14) => circle(50 - gap, y, 4, ink) + circle(50 + gap, y, 4, ink)
/**
 * Reaches 3.6 below y. The animals that have this nose call mouth with a y that is 4 greater, as
 * in nose(61) and mouth(65), so the mouth starts right under it; move the two together.
 */
const nose = (y: number, colour = ink) => oval(50, y, 5, 3.6, colour)
/**
 * Two strokes that both start at the middle, just under the nose, and swing outwards. For y = 65
 * they end at 41 and 59, both at height 66, after dipping not quite 3 below the start. The second
 * M is absolute and brings the pen back to the middle; without it the right half would go on from
 * the end of the left one.
 */
const mouth = (y: number) => line(`M50 ${y}q-5 5-9 1M50 ${y}q5 5 9 1`, ink, 2.5)
/**
 * Sits at 54 instead of 50 to leave room for ears, horns or a comb: the default size covers 18 to
 * 82 across and 24 to 84 down. Those parts have to come before the head in the sum, so that it
 * hides their lower ends, and the eyes, nose and mouth after it, or the head would cover them. The
 * snake and the horse have other shapes and draw their heads themselves.
 */
const head = (colour: string, wide = 32, high = 30) => oval(50, 54, wide, high, colour)

/** In the order of the years: the rat comes first. */
export const zodiac: string[] = [
  both(circle(22, 28, 16, grey) + circle(22, 28, 9, pink)) +
    head('#d9dbea') +
    dots() +
    nose(61, coral) +
    mouth(65),
  both(shape('M28 32C12 32 8 20 12 10c4 10 12 12 22 14Z', cream) + oval(16, 44, 11, 6, brown)) +
    head(brown) +
    oval(50, 68, 20, 13, cream) +
    dots(48) +
    both(circle(43, 67, 2.5, ink)),
  both(circle(24, 30, 11, '#f3a45c') + circle(24, 30, 5, cream)) +
    head('#f3a45c') +
    line('M50 26v11M41 28v8M59 28v8', ink, 4) +
    both(line('M20 52h7M21 61h7', ink, 3.5)) +
    oval(50, 65, 13, 9, cream) +
    dots() +
    nose(60) +
    mouth(64),
  both(oval(36, 20, 8, 20, white) + oval(36, 22, 4, 14, pink)) +
    head(white, 31, 27) +
    dots(52) +
    nose(61, coral) +
    mouth(65) +
    both(oval(25, 62, 5, 3, pink)),
  both(line('M36 26 28 10M31 17l-7 1', yellow, 5) + shape('M22 46 6 38l6 18Z', mint)) +
    head('#54c9a5') +
    shape('M44 26 50 14l6 12Z', yellow) +
    oval(50, 68, 20, 12, '#bff0dd') +
    dots(48) +
    both(circle(43, 65, 2, ink)) +
    line('M42 73q8 5 16 0', ink, 2.5),
  line('M22 82c20 8 54 4 54-12S40 58 40 42', '#7ccf8f', 15) +
    oval(44, 32, 20, 17, '#7ccf8f') +
    circle(37, 30, 3.6, ink) +
    circle(52, 30, 3.6, ink) +
    line('M44 42v7M44 49l-4 5M44 49l4 5', red, 2.5),
  both(shape('M30 30 28 8l14 16Z', '#c98a5e')) +
    shape('M42 14h16l6 26H36Z', ink) +
    oval(50, 54, 24, 33, '#c98a5e') +
    oval(50, 75, 17, 13, cream) +
    dots(48, 12) +
    both(circle(44, 74, 2.5, ink)),
  both(line('M32 32C14 30 10 14 22 12c8 0 10 8 4 12', sand, 7) + oval(18, 52, 10, 5, cream)) +
    circle(38, 28, 9, white) +
    circle(50, 24, 10, white) +
    circle(62, 28, 9, white) +
    head(cream, 27, 30) +
    dots(50, 12) +
    nose(64, brown) +
    mouth(68),
  both(circle(17, 50, 11, '#e3b48a')) +
    head('#9c6b4e', 33, 32) +
    both(circle(39, 48, 13, '#f3d3b3')) +
    oval(50, 65, 22, 15, '#f3d3b3') +
    dots(48, 11) +
    both(circle(47, 60, 1.6, ink)) +
    line('M40 68q10 7 20 0', ink, 2.5),
  shape('M36 26c-4-16 8-16 9-8 1-12 12-12 11 0 6-8 14-2 7 10Z', red) +
    head(white, 29, 31) +
    dots(46, 12) +
    shape('M40 56h20L50 68Z', yellow) +
    oval(50, 74, 6, 8, red),
  both(shape('M26 30C8 26 6 58 18 64c8 0 10-18 12-30Z', brown)) +
    head(sand) +
    oval(50, 66, 15, 12, cream) +
    dots() +
    nose(60) +
    mouth(64),
  both(shape('M26 36 22 14l20 12Z', '#ff9db4')) +
    head(pink, 34, 31) +
    dots(48, 16) +
    oval(50, 62, 13, 9, '#ff8ba7') +
    both(oval(45, 62, 2.2, 3.4, ink)),
]
