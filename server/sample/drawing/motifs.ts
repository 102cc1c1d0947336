/** Small flat drawings, each in a square of 100 by 100. */
import {
  blue,
  brown,
  coral,
  cream,
  green,
  grey,
  ink,
  mint,
  pink,
  purple,
  red,
  sand,
  white,
  yellow,
} from './colours'
import { circle, heart, line, oval, rect, shape, star } from './pen'

/**
 * The gap is measured from the middle line at x 50 to the centre of one eye, so the two centres
 * lie twice the gap apart: the default 13 puts them at 37 and 63. The bread passes 9 for a narrow
 * face, with eyes at 41 and 59, and the cat passes 14 for a wide one. The radius stays 3.6
 * whatever the gap.
 */
const eyes = (y = 52, gap = 13, colour = ink) =>
  circle(50 - gap, y, 3.6, colour) + circle(50 + gap, y, 3.6, colour)
/**
 * As with the eyes, the gap runs from the middle line to one centre, so it has to be larger than
 * the gap of the eyes for the cheeks to sit outside them. The baby has eyes at 38 and 62 and
 * cheeks, with a gap of 20, at 30 and 70. Ten units of height between the two rows keep them from
 * touching there.
 */
const cheeks = (y = 61, gap = 23) => oval(50 - gap, y, 5, 3.2, pink) + oval(50 + gap, y, 5, 3.2, pink)
/**
 * The height given is that of the corners of the mouth, and wide is half its width. The curve's
 * control point lies a full wide below the corners, but a quadratic curve reaches just half that
 * depth. With 62 and 5 the path is M45 62q5 5 10 0: it runs from x 45 to 55 and sinks to 64.5. A
 * wider smile is therefore a deeper one too.
 */
const smile = (y = 60, wide = 6) => line(`M${50 - wide} ${y}q${wide} ${wide} ${wide * 2} 0`, ink, 3)

/**
 * Body and handle come first, since the liquid has to lie on top of the white body, where it shows
 * as an opening at the rim. The body runs from 24 to 70, so the liquid and the heart are centred
 * on 47 and not on 50; the handle takes up the room on the right. Its path starts and ends at x
 * 70, the edge of the body, and must move along if the body's width changes. Coffee and mug differ
 * in the liquid's colour and the steam.
 */
const cup = (liquid: string) =>
  rect(24, 38, 46, 44, white, 8) +
  line('M70 48h6a9 9 0 0 1 0 18h-6', white, 6) +
  oval(47, 41, 19, 5, liquid) +
  heart(47, 60, 11, coral)
/**
 * Each wisp starts at y 30 and climbs to 19 and then to 9. The t command mirrors the control point
 * of the curve before it, so the upper half bends the other way and the wisp becomes an S. With
 * round ends the strokes reach down to 32, still clear of the cup, whose liquid starts at 36. It
 * is a plain string and not a function, as nothing in it varies.
 */
const steam = line('M38 30q-5-6 0-11t0-10M54 30q-5-6 0-11t0-10', white, 4)

/**
 * The content is joined on last so that it lies over the white paper, which covers x 24 to 76 and
 * y 14 to 86. Nothing clips it, so the caller places it in the same 100 by 100 square and below
 * the clip, which ends at y 21. The clipboard's rows are at 36, 52 and 68: for the first, the tick
 * goes from 32,36 through 36,40 to 43,32, and its bar lies level with it from y 33 to 39.
 */
const sheet = (content: string) =>
  rect(24, 14, 52, 72, white, 7) + rect(38, 8, 24, 13, purple, 5) + circle(50, 14, 2.5, white) + content

/**
 * The screen's content goes between the white glass and the button, in the coordinates of the
 * whole square and not of the glass. It isn't cut off at the edge, so it has to stay within x 33
 * to 67 and y 15 to 83; the blocks of the phone motif keep to 38 to 62 and end at 76. The button's
 * 87.5 is the middle of the dark strip left between the glass at 83 and the case's end at 92.
 */
const phone = (screen: string) =>
  rect(29, 8, 42, 84, ink, 9) + rect(33, 15, 34, 68, white, 4) + screen + circle(50, 87.5, 2, grey)

/**
 * The beam slopes from 34 on the left to 26 on the right, and everything that hangs from it
 * repeats this difference of 8: the strings fall 22 on both sides, to 56 and 48, where the flat
 * tops of the plates begin. Whoever tilts the beam must move the strings and the plate of that
 * side by the same amount. Two colours are passed in because the drawing is used twice. The golden
 * one shrinks it to .7 and shifts it by 15, which leaves the middle in place: 50 times .7 plus 15
 * is 50.
 */
const scales = (colour: string, plate: string) =>
  rect(47, 22, 6, 58, colour, 3) +
  rect(32, 78, 36, 7, colour, 3.5) +
  line('M20 34 80 26', colour, 5) +
  circle(50, 24, 6, colour) +
  line('M20 34 10 56M20 34 30 56M80 26 70 48M80 26 90 48', colour, 2.5) +
  shape('M6 56h28a14 12 0 0 1-28 0Z', plate) +
  shape('M66 48h28a14 12 0 0 1-28 0Z', plate)

/**
 * The handle is drawn before the body because its ends reach down to y 38, two units below the
 * body's upper edge at 36; the body then hides them and the handle seems to come out of the bag.
 * The arc's radius of 13 is half the distance between the ends at 37 and 63, so it forms an exact
 * half circle with its top at 15.
 */
const bag = (colour: string) =>
  line('M37 38V28a13 13 0 0 1 26 0v10', ink, 4) +
  shape('M22 36h56l5 44a7 7 0 0 1-7 8H24a7 7 0 0 1-7-8Z', colour) +
  heart(50, 60, 12, white)

/**
 * Each value is bare markup without an svg element, put together once when the module loads. Later
 * pieces cover earlier ones, so the order of the terms matters. No motif carries an id, which lets
 * one picture hold the same motif twice; a gradient with an id would end that. Some positions are
 * computed: in the calendar, day 6 falls in column 2 and row 1, at 58,62, and is the purple one.
 * The owl's own middle is x 118, which halved and moved by -9 gives 50.
 */
export const motifs = {
  // Eating and drinking
  coffee: steam + cup(brown),
  mug: cup(cream),
  icedcoffee:
    shape('M29 30h42l-6 56a5 5 0 0 1-5 4H40a5 5 0 0 1-5-4Z', white) +
    shape('M31.5 44h37l-4 42a3 3 0 0 1-3 2H39a3 3 0 0 1-3-2Z', brown) +
    rect(37, 50, 11, 11, '#c88f6d', 3) +
    rect(51, 58, 11, 11, '#c88f6d', 3) +
    rect(24, 24, 52, 9, white, 4.5) +
    line('M54 24 60 6', coral, 5),
  icecream:
    shape('M32 50h36L50 94Z', sand) +
    line('M38 60 56 78M62 60 44 78', brown, 2) +
    circle(50, 36, 22, pink) +
    circle(36, 46, 9, pink) +
    circle(50, 49, 9, pink) +
    circle(64, 46, 9, pink) +
    circle(50, 13, 6, red) +
    line('M40 30 43 26M58 34 61 38M48 40 44 42', white, 3),
  hamburger:
    shape('M14 44a36 28 0 0 1 72 0Z', sand) +
    rect(12, 44, 76, 9, green, 4.5) +
    rect(14, 52, 72, 6, yellow, 2) +
    rect(13, 58, 74, 12, brown, 6) +
    shape('M14 72h72a12 14 0 0 1-12 12H26a12 14 0 0 1-12-12Z', sand) +
    oval(36, 30, 3, 1.8, cream) +
    oval(52, 25, 3, 1.8, cream) +
    oval(66, 32, 3, 1.8, cream),
  chicken:
    line('M58 62 76 80', cream, 11) +
    circle(82, 78, 8, cream) +
    circle(75, 86, 8, cream) +
    shape('M12 42C10 20 32 8 50 14c20 7 26 28 14 46-6 9-14 10-26 8C22 66 13 56 12 42Z', '#e0913f') +
    line('M24 40c0-10 8-17 18-17', '#f8c582', 6) +
    oval(50, 44, 3, 2, '#b96c25') +
    oval(40, 54, 3, 2, '#b96c25') +
    oval(56, 30, 3, 2, '#b96c25'),
  bowl:
    line('M36 30q-5-6 0-11t0-10M62 30q-5-6 0-11t0-10', white, 4) +
    oval(50, 46, 38, 9, sand) +
    line('M24 46q8-8 16 0t16 0 18 0', yellow, 4) +
    circle(40, 42, 5, white) +
    circle(40, 42, 2.5, yellow) +
    oval(62, 43, 6, 3, green) +
    shape('M10 46h80c0 24-14 40-28 40H38C24 86 10 70 10 46Z', coral) +
    line('M20 58h60', white, 3) +
    line('M66 38 92 12M74 40 97 18', brown, 3),
  bread:
    shape('M18 48c-8-22 20-28 32-28s40 6 32 28l-4 4v28a6 6 0 0 1-6 6H28a6 6 0 0 1-6-6V52Z', brown) +
    shape('M24 47c-6-16 16-21 26-21s32 5 26 21l-4 4v26a3 3 0 0 1-3 3H31a3 3 0 0 1-3-3V51Z', cream) +
    eyes(56, 9) +
    smile(62, 5),
  // Around the house
  house:
    shape('M10 50 50 16l40 34Z', coral) +
    rect(20, 48, 60, 38, white, 4) +
    rect(42, 60, 16, 26, purple, 3) +
    rect(26, 56, 11, 11, blue, 2) +
    rect(63, 56, 11, 11, blue, 2) +
    rect(66, 22, 9, 17, brown, 2),
  plant:
    line('M50 60V28', green, 4) +
    shape('M50 40C30 40 26 26 28 16 44 18 52 26 50 40Z', mint) +
    shape('M50 50c0-18 12-24 24-24 2 16-8 26-24 24Z', green) +
    shape('M30 58h40l-5 28a5 5 0 0 1-5 4H40a5 5 0 0 1-5-4Z', coral) +
    rect(26, 54, 48, 9, red, 4),
  blanket:
    rect(14, 26, 72, 52, purple, 12) +
    line('M14 44h72M14 60h72M34 26v52M58 26v52', '#a293f7', 4) +
    shape('M58 26h16a12 12 0 0 1 12 12v22Z', cream) +
    line('M22 78v8M34 78v8M46 78v8M58 78v8M70 78v8', purple, 3),
  calendar:
    rect(16, 22, 68, 62, white, 8) +
    shape('M16 40V30a8 8 0 0 1 8-8h52a8 8 0 0 1 8 8v10Z', coral) +
    line('M32 16v12M68 16v12', ink, 5) +
    [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10]
      .map(day => circle(28 + (day % 4) * 15, 50 + Math.floor(day / 4) * 12, 4, day === 6 ? purple : grey))
      .join(''),
  moon:
    shape('M66 74A36 36 0 1 1 50 12 30 30 0 0 0 66 74Z', yellow) +
    star(72, 26, 9, white) +
    star(84, 48, 6, white) +
    line('M30 50q4 4 8 0', ink, 3),
  alarm:
    line('M28 82 22 90M72 82 78 90', ink, 5) +
    circle(28, 24, 11, coral) +
    circle(72, 24, 11, coral) +
    circle(50, 54, 34, ink) +
    circle(50, 54, 27, white) +
    line('M50 36v18l12 8', purple, 5),
  // Work and study
  clipboard: sheet(
    [36, 52, 68]
      .map(
        (y, index) =>
          line(`M32 ${y}l4 4 7-8`, index === 2 ? grey : mint, 4) + rect(50, y - 3, 18, 6, grey, 3),
      )
      .join(''),
  ),
  paper:
    shape('M22 10h40l18 18v56a6 6 0 0 1-6 6H22a6 6 0 0 1-6-6V16a6 6 0 0 1 6-6Z', white) +
    shape('M62 10 80 28H66a4 4 0 0 1-4-4Z', grey) +
    rect(28, 40, 38, 6, purple, 3) +
    rect(28, 54, 38, 6, grey, 3) +
    rect(28, 68, 24, 6, grey, 3),
  chart:
    rect(12, 16, 76, 68, white, 9) +
    rect(24, 52, 12, 22, blue, 3) +
    rect(44, 38, 12, 36, purple, 3) +
    rect(64, 26, 12, 48, coral, 3),
  phone: phone(
    rect(38, 22, 24, 14, purple, 3) +
      rect(38, 41, 24, 5, grey, 2.5) +
      rect(38, 50, 16, 5, grey, 2.5) +
      rect(38, 66, 24, 10, mint, 5),
  ),
  flask:
    shape('M40 12h20v24l22 40a9 9 0 0 1-8 13H26a9 9 0 0 1-8-13l22-40Z', white) +
    shape('M31 56h38l11 21a6 6 0 0 1-6 9H26a6 6 0 0 1-6-9Z', mint) +
    rect(35, 8, 30, 8, grey, 4) +
    circle(44, 68, 4, white) +
    circle(58, 74, 6, white) +
    circle(54, 46, 3, mint),
  microphone:
    rect(36, 10, 28, 48, purple, 14) +
    line('M42 24h16M42 34h16', '#b9adf9', 4) +
    line('M26 46a24 24 0 0 0 48 0M50 71v15M36 88h28', ink, 5),
  briefcase:
    line('M36 30v-8a6 6 0 0 1 6-6h16a6 6 0 0 1 6 6v8', ink, 5) +
    rect(12, 30, 76, 54, brown, 9) +
    rect(12, 50, 76, 7, '#8a553a') +
    rect(43, 46, 14, 15, yellow, 4),
  cap:
    shape('M50 22 96 42 50 62 4 42Z', ink) +
    shape('M24 52v18c12 12 40 12 52 0V52L50 63Z', purple) +
    line('M90 44v22', yellow, 4) +
    circle(90, 70, 5, yellow),
  book:
    shape('M50 26C38 16 22 16 10 20v56c12-4 28-4 40 6 12-10 28-10 40-6V20c-12-4-28-4-40 6Z', white) +
    line('M50 26v56', grey, 3) +
    line('M20 34q10-2 20 2M20 48q10-2 20 2M60 36q10-4 20-2M60 50q10-4 20-2', blue, 4),
  laptop:
    rect(18, 20, 64, 46, ink, 6) +
    rect(24, 26, 52, 34, white, 2) +
    rect(30, 33, 22, 5, purple, 2.5) +
    rect(30, 43, 34, 5, grey, 2.5) +
    shape('M8 68h84l-4 10a5 5 0 0 1-5 3H17a5 5 0 0 1-5-3Z', grey),
  // Going out
  bag: bag(coral),
  ecobag:
    line('M36 40V22a14 10 0 0 1 28 0v18', sand, 5) +
    rect(20, 36, 60, 52, cream, 6) +
    circle(50, 62, 13, mint) +
    line('M50 70V56M50 62l6-5', white, 3),
  box:
    shape('M12 34 50 18l38 16v40L50 90 12 74Z', sand) +
    shape('M50 50 88 34v40L50 90Z', '#dcb37a') +
    line('M31 26 69 42v12', coral, 7),
  shirt:
    shape('M34 18 12 32l9 18 10-5v41h38V45l10 5 9-18-22-14a16 12 0 0 1-32 0Z', blue) +
    heart(50, 54, 10, white),
  shoe:
    shape('M12 38c10 8 20 6 26-4l24 20c14 2 26 6 26 18H12Z', coral) +
    rect(10, 70, 80, 10, white, 5) +
    line('M42 44l6-6M50 50l6-6M58 56l6-5', white, 3.5),
  plane:
    shape('M6 54 94 14 66 88 48 66Z', white) +
    shape('M48 66 94 14 36 60v24Z', grey) +
    line('M10 80q10-8 20-4', white, 3),
  suitcase:
    line('M40 28V12h20v16', ink, 5) +
    rect(20, 26, 60, 56, mint, 10) +
    line('M36 36v36M50 36v36M64 36v36', '#8de0c6', 4) +
    circle(32, 87, 5, ink) +
    circle(68, 87, 5, ink),
  mountain:
    circle(74, 26, 11, yellow) +
    shape('M4 84 38 26l32 58Z', green) +
    shape('M38 26 50 47l-7-3-6 6-6-5-5 3Z', white) +
    shape('M46 84 70 46l26 38Z', mint),
  car:
    shape('M22 44 32 24h36l12 20Z', blue) +
    shape('M30 42 37 29h11v13ZM53 42V29h12l8 13Z', white) +
    rect(8, 42, 84, 28, blue, 10) +
    circle(28, 70, 11, ink) +
    circle(72, 70, 11, ink) +
    circle(28, 70, 4, grey) +
    circle(72, 70, 4, grey) +
    rect(84, 50, 8, 7, yellow, 3),
  ticket:
    shape('M10 30h80v12a8 8 0 0 0 0 16v12H10V58a8 8 0 0 0 0-16Z', purple) +
    line('M66 34v4M66 46v4M66 58v4', white, 3) +
    star(38, 50, 13, yellow),
  popcorn:
    circle(34, 30, 10, cream) +
    circle(50, 24, 12, white) +
    circle(66, 30, 10, cream) +
    circle(42, 34, 9, yellow) +
    circle(60, 35, 9, white) +
    shape('M24 38h52l-7 48a5 5 0 0 1-5 4H36a5 5 0 0 1-5-4Z', white) +
    shape('M35 38h10l2 52h-8ZM55 38h10l-4 52h-8Z', red),
  gift:
    rect(18, 42, 64, 44, purple, 6) +
    rect(12, 32, 76, 15, '#9584f5', 5) +
    rect(44, 32, 12, 54, yellow) +
    line('M50 32C30 32 28 14 38 14s12 12 12 18c0-6 2-18 12-18s8 18-12 18Z', yellow, 5),
  card:
    rect(8, 26, 84, 54, green, 9) +
    rect(8, 38, 84, 10, '#2f8464') +
    circle(74, 66, 7, yellow) +
    circle(64, 66, 7, coral) +
    rect(17, 60, 26, 6, white, 3),
  // Free time
  headphones:
    line('M18 60V50a32 32 0 0 1 64 0v10', ink, 7) +
    rect(10, 54, 18, 30, coral, 8) +
    rect(72, 54, 18, 30, coral, 8) +
    shape('M56 38v24a7 6 0 1 1-5-5V44l-12 4V42Z', purple),
  gamepad:
    shape('M30 30h40c18 0 24 42 16 50-8 6-16-10-24-10H38c-8 0-16 16-24 10C6 72 12 30 30 30Z', purple) +
    line('M32 42v16M24 50h16', white, 5) +
    circle(64, 54, 4, yellow) +
    circle(73, 45, 4, coral),
  camera:
    rect(32, 20, 26, 16, ink, 5) +
    rect(10, 30, 80, 52, ink, 10) +
    circle(50, 56, 20, white) +
    circle(50, 56, 14, blue) +
    circle(45, 51, 4, white) +
    rect(74, 38, 9, 7, yellow, 3),
  dumbbell:
    rect(24, 46, 52, 8, grey, 4) +
    rect(20, 28, 12, 44, purple, 5) +
    rect(68, 28, 12, 44, purple, 5) +
    rect(9, 36, 10, 28, ink, 4) +
    rect(81, 36, 10, 28, ink, 4),
  palette:
    shape(
      'M50 14c26 0 42 16 42 34 0 16-16 16-24 14-8-1-10 6-6 12s0 14-14 14C24 88 8 70 8 50s18-36 42-36Z',
      sand,
    ) +
    circle(30, 42, 7, coral) +
    circle(48, 30, 7, yellow) +
    circle(68, 36, 7, blue) +
    circle(28, 62, 7, mint),
  umbrella:
    line('M50 20v58a8 8 0 0 1-16 0', ink, 4) +
    shape('M8 52a42 38 0 0 1 84 0q-7-8-14 0-7-8-14 0-7-8-14 0-7-8-14 0-7-8-14 0-7-8-14 0Z', coral) +
    line('M20 66v8M78 64v8M66 78v8', blue, 4),
  // People and feelings
  chat:
    rect(36, 40, 56, 36, yellow, 12) +
    shape('M68 70h14v18Z', yellow) +
    rect(8, 14, 62, 42, purple, 12) +
    shape('M18 50h16L18 70Z', purple) +
    circle(25, 35, 4.5, white) +
    circle(39, 35, 4.5, white) +
    circle(53, 35, 4.5, white),
  worry:
    shape(
      'M14 16h72a8 8 0 0 1 8 8v36a8 8 0 0 1-8 8H58L44 84V68H14a8 8 0 0 1-8-8V24a8 8 0 0 1 8-8Z',
      '#dcd7ff',
    ) + heart(50, 40, 20, coral),
  greenlight:
    rect(30, 6, 40, 88, ink, 16) +
    circle(50, 24, 10, '#5c5a86') +
    circle(50, 50, 10, '#5c5a86') +
    heart(50, 74, 15, mint),
  balance: scales(ink, coral),
  goldenbalance:
    circle(50, 50, 48, yellow) +
    circle(50, 50, 41, '#ffd878') +
    `<g transform="translate(15 15) scale(.7)">${scales('#9a6414', '#e2962f')}</g>`,
  adult:
    circle(50, 50, 42, red) +
    circle(50, 50, 33, white) +
    `<text x="50" y="63" text-anchor="middle" font-family="Pretendard, Arial, sans-serif" font-weight="800" font-size="36" fill="${red}">19</text>`,
  flower:
    line('M50 52v38', green, 5) +
    shape('M50 78c-2-14-14-16-22-14 2 12 10 18 22 14Z', mint) +
    [0, 72, 144, 216, 288]
      .map(turn => `<g transform="rotate(${turn} 50 36)">${oval(50, 20, 10, 14, pink)}</g>`)
      .join('') +
    circle(50, 36, 9, yellow),
  letter: rect(10, 24, 80, 56, white, 8) + line('M14 30 50 58l36-28', grey, 5) + heart(50, 58, 13, coral),
  baby:
    circle(50, 52, 32, '#ffd9bf') +
    line('M50 20q10-8 4-14', brown, 5) +
    eyes(52, 12) +
    cheeks(62, 20) +
    smile(62, 5),
  cat:
    shape('M20 50 18 14l24 16h16l24-16-2 36Z', '#f3a45c') +
    oval(50, 56, 34, 30, '#f3a45c') +
    line('M44 30v10M50 28v12M56 30v10', '#d97f37', 4) +
    eyes(54, 14) +
    shape('M46 62h8l-4 5Z', coral) +
    line('M50 67q-4 6-9 3M50 67q4 6 9 3', ink, 2.5) +
    line('M10 58l14 2M10 68l14-2M90 58l-14 2M90 68l-14-2', white, 2),
  dog:
    oval(50, 54, 32, 31, cream) +
    shape('M24 30C8 28 6 58 18 66c8 0 10-20 12-32ZM76 30c16-2 18 28 6 36-8 0-10-20-12-32Z', brown) +
    eyes(50, 13) +
    oval(50, 60, 6, 4.5, ink) +
    line('M50 64v4q-4 5-8 2M50 68q4 5 8 2', ink, 2.5) +
    shape('M46 73h8v5a4 4 0 0 1-8 0Z', coral),
  // The app's own owl, drawn on a ground of 240 by 240.
  owl:
    '<g transform="translate(-9 -10) scale(.5)">' +
    shape(
      'M52 30C64 44 90 50 118 50C146 50 172 44 184 30C195 52 194 74 187 96C197 136 192 182 164 206C150 217 86 217 72 206C44 182 39 136 49 96C42 74 41 52 52 30Z',
      white,
    ) +
    shape(
      'M55 46C63 55 73 60 84 62C80 72 71 78 60 79C54 68 53 56 55 46ZM181 46C173 55 163 60 152 62C156 72 165 78 176 79C182 68 183 56 181 46Z',
      purple,
    ) +
    shape(
      'M46 124C28 146 26 180 46 206C68 198 80 174 74 148C70 134 60 126 46 124ZM190 124C208 146 210 180 190 206C168 198 156 174 162 148C166 134 176 126 190 124Z',
      '#e3deff',
    ) +
    line('M94 164q8 9 16 0q8 9 16 0q8 9 16 0M102 182q8 9 16 0q8 9 16 0', '#d3cbfb', 4) +
    line(
      'M115.5 103a23.5 23.5 0 1 0-47 0 23.5 23.5 0 1 0 47 0ZM167.5 103a23.5 23.5 0 1 0-47 0 23.5 23.5 0 1 0 47 0ZM115.5 100q2.5-2 5 0',
      ink,
      4,
    ) +
    circle(95, 104, 10, ink) +
    circle(141, 104, 10, ink) +
    circle(92, 100, 3.2, white) +
    circle(138, 100, 3.2, white) +
    shape('M108 121h20l-10 15Z', coral) +
    oval(69, 133, 8, 5, '#ffc6d2') +
    oval(167, 133, 8, 5, '#ffc6d2') +
    '</g>',
  credit:
    circle(50, 50, 40, yellow) +
    circle(50, 50, 32, '#ffd878') +
    line('M62 38a17 17 0 1 0 0 24', '#c8862a', 8),
} satisfies Record<string, string>

/**
 * The names come from the object's keys, so a new drawing needs no second list, and removing one
 * makes the code that names it fail to compile. This depends on the object being checked with
 * satisfies: an annotation of Record<string, string> would widen the keys to string, and any
 * misspelt name would pass.
 */
export type Motif = keyof typeof motifs
